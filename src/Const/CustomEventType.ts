/** Names of events. */
export enum CustomEventType {
  /** On the global bus, with the new grade. */
  VIP_GRADE_CHANGE = 'VIP_GRADE_CHANGE',

  // On `EventListener`, kept for callers outside:
  NEUTRAL_COPY_STOP_BATTLE = 'NEUTRAL_COPY_STOP_BATTLE',
  MECHA_REFINE_REACH_MAX = 'MECHA_REFINE_REACH_MAX',
  SUIT_GENERAL_BUTTON_ROD_DOT = 'SUIT_GENERAL_BUTTON_ROD_DOT',
  SUIT_ELITE_BUTTON_ROD_DOT = 'SUIT_ELITE_BUTTON_ROD_DOT',
}

declare global {
  interface GlobalEvents {
    [CustomEventType.VIP_GRADE_CHANGE]: number;
  }

  interface RuleEvents {
    [CustomEventType.NEUTRAL_COPY_STOP_BATTLE]: undefined;
    [CustomEventType.MECHA_REFINE_REACH_MAX]: undefined;
    /** Whether the dot shows. */
    [CustomEventType.SUIT_GENERAL_BUTTON_ROD_DOT]: boolean;
    /** Whether the dot shows. */
    [CustomEventType.SUIT_ELITE_BUTTON_ROD_DOT]: boolean;
  }
}
