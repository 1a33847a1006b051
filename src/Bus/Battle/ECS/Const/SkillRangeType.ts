/** Shape of the area that a cast covers; without one it touches the chosen targets alone. */
export const SkillRangeType = { Circle: 1, Rect: 2 } as const;
export type SkillRangeType = (typeof SkillRangeType)[keyof typeof SkillRangeType];
