/** Where the chests lie, four in a row. */
export const places = [
  [451, 119, 291, 462, 632],
  [621, 109, 286, 465, 643],
  [791, 95, 281, 469, 656],
  [961, 84, 278, 474, 669],
].flatMap(([y = 0, ...row]) => row.map((x) => ({ x, y })));

/** Where they come from. */
export const middle = { x: 374, y: 704 };

/** ms that the way of one chest takes; the next one waits for it. */
export const flight = 300;

/** A chest: closed, with a white light "2", with a golden one "3". */
export const picture = (look = ''): string => `uiRes/appraise/icon_appraisal_box${look}.png`;
