/** What sets off a passive skill; the value is the one in `trigger_param` at the trigger's position. */
export const PassiveTriggerType = {
  NONE: 0,
  /** The holder casts an active skill. */
  Skill: 1,
  /** The holder strikes. */
  Atk: 2,
  Crit: 3,
  Lucky: 4,
  /** After a hit, the holder's health is below so many 1/10000. */
  HpLow: 5,
  HpHight: 6,
  Hit: 7,
  /** Every round, as cool-down and chance allow. */
  XSecond: 8,
  BeHit: 9,
  BeLucky: 10,
  BeCrit: 11,
  /** The holder puts the buff of that id on somebody. */
  AddBuff: 12,
  BeAddBuff: 13,
  Kill: 14,
  BeKill: 15,
  /** A hit would kill the holder. */
  NearDeath: 16,
  /** Every round from so many ms after the start of the fight. */
  EnterFightXSecond: 17,
  /** The holder's hit is parried. */
  Parry: 18,
  BeParry: 19,
  /** A skill changes the holder's health by more than so many points. */
  HpChangeValueOverX: 20,
  /** A skill takes more than so many 1/10000 of the holder's health. */
  HurtValueOverXPer: 21,
  /** The holder hits somebody who has one of the listed buffs. */
  HitAndHasBuff: 22,
} as const;
export type PassiveTriggerType = (typeof PassiveTriggerType)[keyof typeof PassiveTriggerType];
