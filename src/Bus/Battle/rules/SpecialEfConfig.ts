/** How many stunts of the whole screen a fight may still show. Times are in ms. */
export interface SpecialEfConfig {
  /** Portraits of big skills may show. */
  canShow: boolean;
  /** Below 0 for no end of them. */
  max_sef_time: number;
  /** What is left of them. */
  now_sef_time: number;
  /** From one to the next. */
  sef_cd: number;
  sef_now_cd: number;
}
