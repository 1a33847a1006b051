import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IFighterBaseData } from '../../../Comps/FighterData';
import { type HurtInfo, RoleInfoComp } from '../../../Comps/RoleInfoComp';
import type { ISkillStatusItem } from '../../../Comps/SkillState';
import { EAFCompType } from '../../../Const/CompType';

const whole = 10_000;

/** Share of the common cool-down that attack speed leaves. */
export const speedOf = ({ gcd }: ISkillStatusItem, { att_speed }: IFighterBaseData): number =>
  gcd ? (gcd * 1000 - att_speed * 5) / (gcd * 1000) : 1;

/** The parts in which a hit shows; `speed` shortens the time between them. */
export function getHurtDataV2(
  { id, harm_time, harm_count }: ISkillStatusItem,
  info: HurtInfo,
  speed = 1,
): HurtInfo[] {
  if (!harm_time || !harm_count?.length) return [info];
  if (harm_count.reduce((sum, share) => sum + share) !== whole) ELog.e(`技能分段伤害配置出错:${id}`);
  const { hurtEffectType } = info;
  return harm_count.map((share, i) => ({
    hurt: Math.floor((info.hurt * share) / whole),
    delayTime: (harm_time[i] ?? 0) * speed,
    ...(i === 0 && hurtEffectType && { hurtEffectType }),
  }));
}

/** Has the head-up display tell a change of health. */
export function showHurt(
  entity: IEntity,
  source: number | string,
  skill: ISkillStatusItem,
  info: HurtInfo,
  speed?: number,
): void {
  if (!entity[EAFCompType.RoleInfoComp]?.fighterUIInfo) return;
  RoleInfoComp.setHurtInfos(entity, source, getHurtDataV2(skill, info, speed));
}
