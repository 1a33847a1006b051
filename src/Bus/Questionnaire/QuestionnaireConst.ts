export const QuestionnaireConst = {
  /** The window, and the type of its tab. */
  TAB_QUESTIONNAIRE_NAME: 'questionnaire',
  VIEW_ID: 391006,
  /** On the main screen. */
  BUTTON_ID: 205,
  /** Characters that an answer in one's own words may have. */
  MAX_TEXT: 70,
} as const;
