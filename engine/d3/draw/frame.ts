/** The frame that is being drawn, or the last one that was. */
export const frame = {
  count: 0,
  /** Passes in the 2D order so far. */
  passes: 0,
};
