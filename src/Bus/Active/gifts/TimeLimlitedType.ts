/** The kinds of success that gifts for a time follow. */
export enum TimeLimlitedType {
  ROLE_LEVEL = 1,
  SCENE_LEVEL,
  STORY,
  REWARD,
  MAT,
  EQUIP_PET,
}

export const limitedTypes = [
  TimeLimlitedType.ROLE_LEVEL,
  TimeLimlitedType.SCENE_LEVEL,
  TimeLimlitedType.STORY,
  TimeLimlitedType.REWARD,
  TimeLimlitedType.MAT,
  TimeLimlitedType.EQUIP_PET,
] as const;
