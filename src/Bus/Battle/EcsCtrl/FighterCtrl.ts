import type { Component, IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { FighterUIType } from '../ECS/Comps/FighterComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { TransformComp } from '../ECS/Comps/TransformComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { getTarRotation } from '../ECS/facing';
import type { IFighterCfg } from '../fightData/fighterCfgs';
import type { IMonsterData } from '../fightData/monsters';
import { type FighterPlace, heroParts, reportMonsterParts, tableMonsterParts } from '../rules/FighterParts';
import { WorldCtrl } from './WorldCtrl';

/** Makes fighters, which stay hidden until the fight shows them, and keeps the player's enemies. */
export abstract class FighterCtrl extends WorldCtrl {
  private readonly enemys: IEntity[] = [];

  /** A hero on a side; whoever asked for him keeps him. Nothing for a class without a model. */
  createHeroFighter(
    campType: number,
    cfg: IFighterCfg,
    world = this.world,
    showType?: FighterUIType,
    standPos?: IPos,
    pos?: Readonly<IPos>,
  ): IEntity | undefined {
    return create(heroParts(cfg, campType, this.placeOf(pos, standPos)), world, showType);
  }

  /** A hero of another player. */
  createEnemyFighter(cfg: IFighterCfg, pos?: Readonly<IPos>, standPos?: IPos): IEntity | undefined {
    return this.oppose(this.createHeroFighter(2, cfg, this.world, undefined, standPos, pos));
  }

  /** A monster of a report; nothing when the tables lack it. */
  createMonsterFighterByFighterCfg(
    cfg: IFighterCfg,
    pos?: Readonly<IPos>,
    world = this.world,
    standPos?: IPos,
    showType?: FighterUIType,
  ): IEntity | undefined {
    return this.oppose(create(reportMonsterParts(cfg, this.placeOf(pos, standPos)), world, showType));
  }

  /** A monster by the tables. */
  createMonsterFighter(
    monster: IMonsterData,
    pos?: Readonly<IPos>,
    world = this.world,
    standPos?: IPos,
    showType?: FighterUIType,
  ): IEntity | undefined {
    return this.oppose(create(tableMonsterParts(monster, this.placeOf(pos, standPos)), world, showType));
  }

  getEnemys(): IEntity[] {
    return this.enemys;
  }

  showEnemys(): void {
    if (this.world) RoleStateComp.enableShowEntity(this.world, this.enemys);
  }

  hideEnemys(): void {
    if (this.world) RoleStateComp.unableShowEntity(this.world, this.enemys);
  }

  clearEnemys(): void {
    for (const enemy of this.enemys.splice(0)) {
      this.world?.removeComp(enemy, EAFCompType.ModelShowComp);
      this.world?.destroyEntity(enemy);
    }
  }

  /** Has all enemies look at a place. */
  initEnemysRotation(pos: Readonly<IPos>): void {
    for (const enemy of this.enemys) {
      const trans = enemy[EAFCompType.Transform];
      if (trans) TransformComp.setTransRot(enemy, getTarRotation(trans, pos));
    }
  }

  /** The first enemy, whatever the id. */
  getMonsterEnemy(_mid?: number): IEntity | undefined {
    return this.enemys[0];
  }

  private placeOf(pos: Readonly<IPos> | undefined, standPos: IPos | undefined): FighterPlace {
    return { mapId: this.curMapId ?? 0, pos, standPos };
  }

  private oppose(fighter: IEntity | undefined): IEntity | undefined {
    if (fighter) this.enemys.push(fighter);
    return fighter;
  }
}

function create(
  parts: readonly Component[] | undefined,
  world: ECSWorld | undefined,
  showType: FighterUIType = FighterUIType.NORMAL,
): IEntity | undefined {
  const fighter = parts && world?.addEntityToWorld(parts);
  if (fighter) RoleInfoComp.initEntityFighterUIInfo(fighter, showType);
  return fighter;
}
