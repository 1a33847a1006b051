import type { Component, IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { FighterUIType } from '../ECS/Comps/FighterComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { TransformComp } from '../ECS/Comps/TransformComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { getTarRotation } from '../ECS/facing';
import { heroParts, reportMonsterParts, tableMonsterParts } from '../FighterParts';
import type { IFighterCfg } from '../fightData/fighterCfgs';
import type { IMonsterData } from '../fightData/monsters';
import { WorldCtrl } from './WorldCtrl';

/** How a fighter comes into a fight. */
export interface FighterEntry {
  readonly pos?: Readonly<IPos> | undefined;
  /** Where it goes before the first round. */
  readonly standPos?: IPos | undefined;
  readonly showType?: FighterUIType;
}

/** Makes fighters, which stay hidden until the fight shows them, and keeps the player's enemies. */
export abstract class FighterCtrl extends WorldCtrl {
  private readonly enemys: IEntity[] = [];

  /** A hero on a side; whoever asked for him keeps him. Nothing for a class without a model. */
  createHeroFighter(campType: number, cfg: IFighterCfg, entry: FighterEntry = {}): IEntity | undefined {
    return this.create(heroParts(cfg, campType, { mapId: this.curMapId ?? 0, ...entry }), entry.showType);
  }

  /** A hero of another player. */
  createEnemyFighter(cfg: IFighterCfg, entry?: FighterEntry): IEntity | undefined {
    return this.oppose(this.createHeroFighter(2, cfg, entry));
  }

  /** A monster of a report; nothing when the tables lack it. */
  createMonsterFighterByFighterCfg(cfg: IFighterCfg, entry: FighterEntry = {}): IEntity | undefined {
    const parts = reportMonsterParts(cfg, { mapId: this.curMapId ?? 0, ...entry });
    return this.oppose(this.create(parts, entry.showType));
  }

  /** A monster by the tables. */
  createMonsterFighter(monster: IMonsterData, entry: FighterEntry = {}): IEntity | undefined {
    const parts = tableMonsterParts(monster, { mapId: this.curMapId ?? 0, ...entry });
    return this.oppose(this.create(parts, entry.showType));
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

  private create(
    parts: readonly Component[] | undefined,
    showType: FighterUIType = FighterUIType.NORMAL,
  ): IEntity | undefined {
    const fighter = parts && this.world?.addEntityToWorld(parts);
    if (fighter) RoleInfoComp.initEntityFighterUIInfo(fighter, showType);
    return fighter;
  }

  private oppose(fighter: IEntity | undefined): IEntity | undefined {
    if (fighter) this.enemys.push(fighter);
    return fighter;
  }
}
