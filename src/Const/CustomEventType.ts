/** Names of the events that the game rules raise. */
export enum CustomEventType {
  /** On the global bus, with the new grade. */
  VIP_GRADE_CHANGE = 'VIP_GRADE_CHANGE',

  // On `EventListener`:
  NEUTRAL_COPY_STOP_BATTLE = 'NEUTRAL_COPY_STOP_BATTLE',
  WORLD_BOSS_AUTON_RELIFE = 'WORLD_BOSS_AUTON_RELIFE',
  MECHA_REFINE_REACH_MAX = 'MECHA_REFINE_REACH_MAX',
  /** With whether the dot shows. */
  SUIT_GENERAL_BUTTON_ROD_DOT = 'SUIT_GENERAL_BUTTON_ROD_DOT',
  /** With whether the dot shows. */
  SUIT_ELITE_BUTTON_ROD_DOT = 'SUIT_ELITE_BUTTON_ROD_DOT',
}
