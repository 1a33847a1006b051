import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { barValues, RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import type { ISkillState } from '../ECS/Comps/SkillState';
import { EAFCompType } from '../ECS/Const/CompType';
import { BuffProcceser } from '../ECS/Systems/AutoFightSys/BuffProcceser';
import { FightDataUtil } from './FightDataUtil';
import type { IFighterCfg } from './fighterCfgs';

/** What of a fighter begins anew when his squad is updated. */
export interface FighterResets {
  readonly unUpdateSkill?: boolean;
  /** Skills are ready at once. */
  readonly isResetCd?: boolean;
  readonly isResetNowHp?: boolean;
  readonly isResetNowPower?: boolean;
  /** Health and energy are those of the configuration; the other two don't count. */
  readonly isUseSvrNowAtt?: boolean;
}

/** Gives a fighter what his hero has by now. Buffs end before, or they would take back what he never got. */
export function updateFighter(entity: IEntity, cfg: IFighterCfg, resets: FighterResets): void {
  const fighter = entity[EAFCompType.Fighter];
  if (!fighter) return;
  for (const id of [...fighter.buffState.buffMap.keys()]) BuffProcceser.removeBuff(id, entity);
  const { now_hp, now_power } = fighter.baseData;
  const data = FightDataUtil.getHeroFighterDataV3(cfg.clasId, cfg.lvl, cfg.attObj, resets.isUseSvrNowAtt);
  if (!resets.isUseSvrNowAtt) {
    if (!resets.isResetNowHp) data.now_hp = now_hp;
    if (!resets.isResetNowPower) data.now_power = now_power;
  }
  if (!resets.unUpdateSkill) {
    const state = FightDataUtil.getSkillState(cfg.skill_items, cfg.p_skill_items);
    if (!resets.isResetCd) keepCoolDowns(fighter.skillState, state);
    fighter.skillState = state;
  }
  fighter.baseData = data;
  fighter.fightPower = cfg.fightPower;
  // hits of the last fight have no place in a new one
  const keepsHits = !resets.isResetNowHp && !resets.isUseSvrNowAtt;
  RoleInfoComp.resetFighterUIInfo(entity, barValues(fighter), undefined, keepsHits);
}

function keepCoolDowns(before: ISkillState, now: ISkillState): void {
  now.now_gcd = before.now_gcd;
  for (const { id, now_cd } of before.skillStateItems) {
    const item = now.initSkillItemMap.get(id);
    if (item) item.now_cd = now_cd;
  }
}
