import { host } from '#src/Bus/Battle/rules/FightHost';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { FighterComp } from '../../../Comps/FighterComp';
import type { IFighterBaseData } from '../../../Comps/FighterData';
import type { IBuffStateItem, ISkillBuffInfo } from '../../../Comps/SkillState';
import { GainType } from '../../../Const/buff-types';
import { HurtType } from '../../../Const/HurtType';

/** Which attributes of the caster lengthen a buff, and add to its most layers. */
const lasting = {
  [HurtType.Fire]: ['light_time_add_rate', 'light_layer_add'],
  [HurtType.Bleed]: ['bleed_time_add_rate', 'bleed_layer_add'],
  [HurtType.Poison]: ['poison_time_add_rate', 'poison_layer_add'],
} as const;
const isLasting = (type: number): type is keyof typeof lasting => type in lasting;

/** A buff on its way to somebody; nothing for an id without a row. */
export function getBuffData(
  { id, tempAttArr, addValue }: ISkillBuffInfo,
  caster: IEntity,
  { baseData, suppressData, fightPower }: FighterComp,
): IBuffStateItem | undefined {
  const row = host.st.getBuffItem(id);
  if (!row) {
    ELog.e(`[error]不存在buff ${id}`);
    return undefined;
  }
  return {
    ...row,
    eId: caster.id,
    tempAttArr,
    addValue,
    nowTime: (row.duration ?? 0) * 1000,
    nowInterval: (row.interval ?? Number.NaN) * 1000,
    nowOverlayCont: 1,
    nowAddAttValue: 0,
    addedAttValue: 0,
    atkAttData: { ...baseData },
    atkSuppressData: suppressData,
    atkFightPower: fightPower,
    skillOldAttMap: new Map(),
  };
}

/** How much longer a buff lasts, and how many more layers it may have, by who puts it on. */
export function getBuffDurationAddRateAndExtraOverlayer(
  { atk_type = [], gain_type }: IBuffStateItem,
  caster: IFighterBaseData,
): { durAddRate: number; extraLayerCount: number } {
  let durAddRate = 1;
  let extraLayerCount = 0;
  for (const type of atk_type) {
    if (!isLasting(type)) continue;
    const [time, layers] = lasting[type];
    durAddRate = Math.max(durAddRate, 1 + caster[time] / 10_000);
    extraLayerCount = Math.max(extraLayerCount, caster[layers]);
  }
  const isNegative =
    gain_type === GainType.ctrl || atk_type.some((type) => isLasting(type) || type === HurtType.Frost);
  if (isNegative) durAddRate *= 1 + caster.negative_time_add_rate / 10_000;
  return { durAddRate, extraLayerCount };
}
