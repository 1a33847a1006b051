import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { FighterUIType } from '../ECS/Comps/FighterComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { ROLE_STATE, RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { FightDataUtil } from '../fightData/FightDataUtil';
import type { PushedHero } from './players';

/** Gives a hero the health that the server has of him, with what follows from it. Whoever still comes in takes none. */
export function followHealth(hero: IEntity, { hero_init_hp, hero_now_hp }: PushedHero): void {
  const { [EAFCompType.Fighter]: fighter, [EAFCompType.RoleState]: state } = hero;
  if (!fighter || !state || state.stateTypes.includes(ROLE_STATE.NONE)) return;
  const { baseData } = fighter;
  if (baseData.hp !== hero_init_hp) FightDataUtil.changeAttValue(baseData, 'hp', hero_init_hp - baseData.hp);
  if (hero_now_hp <= 0 && !RoleStateComp.isInShowDead(fighter)) {
    RoleStateComp.setFighterDeadAndShowDead(hero);
    RoleInfoComp.setFighterUIShowType(hero, FighterUIType.UN_SHOW_ALL);
  } else if (hero_now_hp > 0 && fighter.isDead) {
    RoleStateComp.setFighterLife(hero, ROLE_STATE.FIGHT);
    RoleInfoComp.setFighterUIShowType(hero, FighterUIType.NORMAL);
  }
  RoleInfoComp.updateHp(hero, hero_now_hp, hero_init_hp);
  RoleInfoComp.updateUIInfo(hero);
}
