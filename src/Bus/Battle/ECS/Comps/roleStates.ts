/** States of a fighter; the numbers are those of the attributes that set them. */
export const ROLE_STATE = {
  /** Out of fight. */
  NONE: 0,
  FIGHT: 14001,
  RIDE: 14002,
  DEAD: 14003,
  SILENCE: 14004,
  POISON: 14005,
  /** Burns. */
  LIGHT: 14006,
  FROZEN: 14007,
  /** Stunned. */
  CONK: 14008,
  /** Where nobody fights. */
  SAFE: 14009,
  CLOAKING: 14010,
  /** Taunted. */
  BE_SNEER: 14011,
  IMMUNE_DEAD: 14012,
} as const;
export type ROLE_STATE = (typeof ROLE_STATE)[keyof typeof ROLE_STATE];

/** What a state allows and forbids. */
export interface StateFlags {
  unableFight: boolean;
  unableMove: boolean;
  unableShow: boolean;
  /** Nothing but blows. */
  unableSkill: boolean;
  /** Nobody may choose it as a target. */
  unableBeAtk: boolean;
  /** Has to strike whoever taunts it. */
  mustAtk: boolean;
}

type Written = Readonly<Partial<StateFlags>>;

const held: readonly [Written, Written] = [
  { unableFight: true, unableMove: true },
  { unableFight: false, unableMove: false },
];
const none: readonly [Written, Written] = [{}, {}];

/** What is written when a state comes, and when it goes, whatever other states are there. */
export const writtenBy: Readonly<Record<ROLE_STATE, readonly [comes: Written, goes: Written]>> = {
  [ROLE_STATE.NONE]: [
    { unableFight: true, unableMove: false, unableShow: false },
    { unableFight: false, unableMove: false, unableShow: false },
  ],
  [ROLE_STATE.FIGHT]: [
    {
      unableFight: false,
      unableMove: false,
      unableSkill: false,
      unableBeAtk: false,
      mustAtk: false,
      unableShow: false,
    },
    { unableFight: true },
  ],
  [ROLE_STATE.DEAD]: held,
  [ROLE_STATE.CONK]: held,
  [ROLE_STATE.FROZEN]: held,
  [ROLE_STATE.BE_SNEER]: [{ mustAtk: true }, { mustAtk: false }],
  [ROLE_STATE.CLOAKING]: [
    { unableShow: true, unableBeAtk: true },
    { unableShow: false, unableBeAtk: false },
  ],
  [ROLE_STATE.SILENCE]: [{ unableSkill: true }, { unableSkill: false }],
  [ROLE_STATE.RIDE]: none,
  [ROLE_STATE.POISON]: none,
  [ROLE_STATE.LIGHT]: none,
  [ROLE_STATE.SAFE]: none,
  [ROLE_STATE.IMMUNE_DEAD]: none,
};
