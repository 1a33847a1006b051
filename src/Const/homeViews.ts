/** View of the main city. */
export const MAIN_CITY_VIEW_ID = 390101;
/** View of the field in which the squad fights by itself. */
export const FIELD_VIEW_ID = 390201;
