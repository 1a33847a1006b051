/** What stands behind everything else. */
export enum MainViewState {
  /** A fight, or another screen of its own. */
  NONE,
  MAIN_CITY,
  /** The field in which the squad fights by itself. */
  FIELD,
  UN_SHOW_ALL,
}
