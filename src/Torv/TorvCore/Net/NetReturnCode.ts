/** Result codes that features test by name. */
export const NetReturnCode = {
  SUCCES: 1,
  /** The boss that was challenged is already dead. */
  ERR_WORLD_BOSS_DIE: 676,
} as const;
