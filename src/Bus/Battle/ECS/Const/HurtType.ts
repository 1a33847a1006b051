/** Kinds of damage; the rates of a kind raise and lower it. */
export const HurtType = {
  Far: 1,
  Near: 2,
  Fire: 3,
  Frost: 4,
  Poison: 5,
  Single: 6,
  Group: 7,
  /** Over time. */
  Persistence: 8,
  Physics: 9,
  Magic: 10,
  Cure: 11,
  Bleed: 12,
} as const;
export type HurtType = (typeof HurtType)[keyof typeof HurtType];
