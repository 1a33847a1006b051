/** Keys of entries in the local storage that no single feature owns. */
export const Cachekey = {
  PREVIOUS_PWOER: 'PREVIOUS_PWOER',
  /** Ids of the players who have seen the guide for their first lost stage, as a JSON list. */
  STONGER_FIRST_FAIL: 'STONGER_FIRST_FAIL',
} as const;
