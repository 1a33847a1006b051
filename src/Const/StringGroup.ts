/** Fixed pieces of text that stand behind a number. */
export const StringGroup = {
  LEVEL: '级',
  LEVEL_MONSTER: '级怪物',
  ROLE_REACHED_MILITARY_RANK: '个角色达到军衔',
} as const;
