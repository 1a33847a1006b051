/** Whom an effect of a skill may touch, seen from the caster. */
export const TargetType = {
  All: 0,
  /** The caster's side, himself included. */
  Friend: 1,
  Enemy: 2,
  Self: 3,
  /** The caster's side without him. */
  OnlyFirend: 4,
} as const;
export type TargetType = (typeof TargetType)[keyof typeof TargetType];
