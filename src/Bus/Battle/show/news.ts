import { stage } from '#engine';
import { ON_ENEMY_DEAD } from '#src/Const/fightEvents';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { EAFCompType } from '../ECS/Const/CompType';
import type { FightShow } from '../rules/FightHost';

/** Tells all who wait for dead monsters which ones died, and where that is on the stage. */
export function fallen(enemies: readonly IEntity[]): void {
  const mIds = enemies.map((enemy) => RoleInfoComp.getHeroId(enemy) ?? 0);
  const middle = { x: stage.width / 2, y: stage.height / 2 };
  const mPos = enemies.map((enemy) => enemy[EAFCompType.RoleHUDComp]?.pos ?? middle);
  m.gEventMgr.event(ON_ENEMY_DEAD, { mId: mIds[0] ?? 0, mIds, mPos });
}

/** Notes what fighters do; nobody is told of whoever joined later. */
export const counted: FightShow['counted'] = (fighter, kind, value) => {
  const stat = m.battle_m.records.getStatByEntityId(fighter);
  if (stat) stat[kind] += value;
};
