/** Events of `EventListener`, except for the first. */
export const CustomEventType = {
  /** Travels on `gEventMgr`, with the new grade. */
  VIP_GRADE_CHANGE: 'VIP_GRADE_CHANGE',
  NEUTRAL_COPY_STOP_BATTLE: 'NEUTRAL_COPY_STOP_BATTLE',
  /** The player has come back to life on the spot in the fight against a world boss. */
  WORLD_BOSS_AUTON_RELIFE: 'WORLD_BOSS_AUTON_RELIFE',
  MECHA_REFINE_REACH_MAX: 'MECHA_REFINE_REACH_MAX',
  /** Whether any ordinary suit piece has a red dot. */
  SUIT_GENERAL_BUTTON_ROD_DOT: 'SUIT_GENERAL_BUTTON_ROD_DOT',
  /** Whether any elite suit piece has a red dot. */
  SUIT_ELITE_BUTTON_ROD_DOT: 'SUIT_ELITE_BUTTON_ROD_DOT',
} as const;
