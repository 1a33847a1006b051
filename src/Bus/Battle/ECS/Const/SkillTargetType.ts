/** How a skill chooses its targets; N is the first element of its `target_param`, else 1. */
export const SkillTargetType = {
  None: 0,
  /** The nearest enemy of the first class in `target_param` that has one. */
  ClassPriority: 1,
  NearNEnemy: 2,
  FarNEnemy: 3,
  /** By share of their health. */
  LowHpNEnemy: 4,
  /** Friends include the caster, here and below. */
  NearNFriend: 5,
  FarNFriend: 6,
  LowHpNFriend: 7,
  EnemySummon: 8,
  FriendSummon: 9,
  SelfSummon: 10,
  SelfCamp: 11,
  AllEnemy: 12,
  Self: 13,
  RandNEnemy: 14,
  HighAtkNFriend: 15,
} as const;
export type SkillTargetType = (typeof SkillTargetType)[keyof typeof SkillTargetType];
