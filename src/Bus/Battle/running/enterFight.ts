import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { AnimComp } from '../ECS/Comps/AnimComp';
import { FighterUIType } from '../ECS/Comps/FighterComp';
import { ROLE_STATE, RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { setRotation } from '../ECS/facing';
import { MovementSystem } from '../ECS/Systems/MovementSystem';

/** How somebody comes into a fight. */
export interface Entry {
  /** Where he looks. */
  readonly ahead: Readonly<IPos>;
  /** Clip with which he appears. */
  readonly entrance: string | undefined;
}

/** Has a hero of the squad stand at a place; one without health lies there. */
export function enterHero(hero: IEntity, at: IPos | undefined, state: ROLE_STATE, entry: Entry): void {
  MovementSystem.resetEntityMotionAndTrans(hero, at);
  RoleStateComp.checkHpSetState(hero, state, FighterUIType.NORMAL, entry.entrance);
  lookAt(hero, entry.ahead);
  const model = hero[EAFCompType.ModelShowComp];
  if (model) model.isCamFollow = false;
}

/** Has an enemy begin to fight. */
export function enterEnemy(enemy: IEntity, { ahead, entrance }: Entry): void {
  RoleStateComp.setFighterLife(enemy, ROLE_STATE.FIGHT);
  if (entrance) AnimComp.setEntityAnimType(enemy, entrance, false, true);
  lookAt(enemy, ahead);
}

function lookAt(entity: IEntity, at: Readonly<IPos>): void {
  const trans = entity[EAFCompType.Transform];
  if (trans) setRotation(trans, at);
}
