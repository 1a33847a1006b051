const frame = (name: string) => `uiRes/headicon/${name}.png`;

/** Frame of a small item card, by quality 0 to 8. */
export const rareFrameSrc: readonly string[] = [
  frame('rare_00'),
  frame('ty_quality_white'),
  frame('ty_quality_blue'),
  frame('ty_quality_purple'),
  frame('ty_quality_orange'),
  frame('ty_quality_red'),
  frame('rare_06'),
  frame('rare_07'),
  frame('rare_08'),
];
