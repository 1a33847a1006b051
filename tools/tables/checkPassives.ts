import { PassiveTriggerType } from '#src/Bus/Battle/ECS/Const/passive-trigger-type';
import { SkillTargetType } from '#src/Bus/Battle/ECS/Const/SkillTargetType';
import type { Report } from '../build/Step';
import type { Cells } from './collectRows';

/** Targets that don't depend on places, which replays of a report don't share with the server. */
const placeless: readonly unknown[] = [
  SkillTargetType.None,
  SkillTargetType.LowHpNEnemy,
  SkillTargetType.LowHpNFriend,
  SkillTargetType.SelfCamp,
  SkillTargetType.AllEnemy,
  SkillTargetType.Self,
  SkillTargetType.HighAtkNFriend,
];

/** What happens to nobody else, so that there is no target to take over. */
const alone: readonly unknown[] = [
  PassiveTriggerType.XSecond,
  PassiveTriggerType.EnterFightXSecond,
  PassiveTriggerType.HpChangeValueOverX,
  PassiveTriggerType.HurtValueOverXPer,
];

/** Reports passive skills that would go off at somebody else in the replay of a fight, or never. */
export function checkPassives(skills: { readonly [id: string]: Cells }, report: Report): void {
  for (const [id, { trigger_type, target_type, trigger_pro }] of Object.entries(skills)) {
    if (!Array.isArray(trigger_type)) continue;
    const complain = (what: string) => report.error(`cfg_skillV2 ${id}`, what);
    if (typeof trigger_pro !== 'number') complain('has no trigger_pro and never goes off');
    if (!placeless.includes(target_type)) complain(`target_type ${target_type} depends on places`);
    const triggers = trigger_type.map((entry) => (Array.isArray(entry) ? entry[1] : undefined));
    if (target_type === SkillTargetType.None && triggers.some((type) => alone.includes(type))) {
      complain('is set off by nobody whom it could have as its target');
    }
  }
}
