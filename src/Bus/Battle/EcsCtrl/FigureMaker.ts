import { AnimType } from '#src/Bus/D3/modelNames';
import type { Component, IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { FighterUIType } from '../ECS/Comps/FighterComp';
import { getRoleHudComp, HUD_TYPE } from '../ECS/Comps/RoleHUDComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { ROLE_TYPE } from '../ECS/Comps/ShownInfo';
import { getBaseRoleComps, getMovementComps } from '../ECS/roleParts';
import type { IFighterCfg } from '../fightData/fighterCfgs';
import type { IMonsterData } from '../fightData/monsters';
import { heroInfoOf, heroParts, reportMonsterParts, tableMonsterParts } from '../rules/FighterParts';
import type { CurrentMap } from './CurrentMap';
import type { WorldHolder } from './FigureWorld';

/** Where a fighter comes in, and what shows over him. */
export interface Entrance {
  readonly pos?: Readonly<IPos> | undefined;
  /** Where he stands before the fight. */
  readonly standPos?: IPos | undefined;
  readonly world?: ECSWorld | undefined;
  readonly showType?: FighterUIType | undefined;
}

/** Makes figures: fighters, who stay hidden until the fight shows them, and players who walk about. */
export class FigureMaker {
  constructor(
    private readonly figures: WorldHolder,
    private readonly map: CurrentMap,
  ) {}

  /** A hero on a side; whoever asked for him keeps him. Nothing for a class without a model. */
  hero(campType: number, cfg: IFighterCfg, entrance: Entrance = {}): IEntity | undefined {
    return this.create(heroParts(cfg, campType, this.placeOf(entrance)), entrance);
  }

  /** A monster of a report; nothing when the tables lack it. */
  reportMonster(cfg: IFighterCfg, entrance: Entrance): IEntity | undefined {
    return this.create(reportMonsterParts(cfg, this.placeOf(entrance)), entrance);
  }

  /** A monster by the tables. */
  tableMonster(monster: IMonsterData, entrance: Entrance): IEntity | undefined {
    return this.create(tableMonsterParts(monster, this.placeOf(entrance)), entrance);
  }

  /** Somebody who walks about on a map: the leader, or another player. */
  buildPlayerEntity(cfg: IFighterCfg, pos: Readonly<IPos>): IEntity | undefined {
    const { heroName: nickName, lvl, title, orgName, clasId } = cfg;
    const info = { nickName, lvl, title, orgName, heroInfo: { ...heroInfoOf(cfg), clasName: '' } };
    const radius = m.st.GetHeroData(clasId)?.radius ?? 0;
    return this.figures.world?.addEntityToWorld([
      ...getBaseRoleComps(clasId, pos, AnimType.freeidle, ROLE_TYPE.PLAYER, info),
      getRoleHudComp(HUD_TYPE.PLAYER),
      ...getMovementComps(cfg.move_speed, radius, pos, this.map.id ?? 0),
    ]);
  }

  private placeOf({ pos, standPos }: Entrance) {
    return { mapId: this.map.id ?? 0, pos, standPos };
  }

  private create(
    parts: readonly Component[] | undefined,
    { world = this.figures.world, showType = FighterUIType.NORMAL }: Entrance,
  ): IEntity | undefined {
    const fighter = parts && world?.addEntityToWorld(parts);
    if (fighter) RoleInfoComp.initEntityFighterUIInfo(fighter, showType);
    return fighter;
  }
}
