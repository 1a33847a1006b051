import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { EAFCompType } from '../Const/CompType';
import { SkillProcceser } from '../Systems/AutoFightSys/SkillProcceser';
import { ROLE_STATE, RoleStateComp } from './RoleStateComp';

export class FighterUtil {
  /**
   * Changes somebody's health and shield, by a hit or a cure; below 0 takes. The death shows once the bar is empty.
   * What is no finite number changes nothing.
   */
  static setHurt(hurt: number, hurtShield: number, entity: IEntity, fighters: readonly IEntity[]): void {
    const { [EAFCompType.Fighter]: fighter, [EAFCompType.RoleState]: state } = entity;
    if (!fighter || !Number.isFinite(hurt + hurtShield)) return;
    const { baseData } = fighter;
    baseData.shield = Math.max(0, baseData.shield + hurtShield);
    baseData.now_hp = Math.min(baseData.hp, baseData.now_hp + hurt);
    if (baseData.now_hp <= 0 && state?.stateTypes.includes(ROLE_STATE.IMMUNE_DEAD)) baseData.now_hp = 1;
    if (baseData.now_hp <= 0) {
      RoleStateComp.setFighterDead(entity);
      return;
    }
    fighter.isDead = false;
    SkillProcceser.triggerHpChangePassive(hurt, entity, fighters);
  }
}
