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

/** Ground of a card in a tip, by quality 0 to 8. */
export const rareFrameBgSrc: readonly string[] = [
  '',
  frame('ty_quality_white_bg'),
  frame('ty_quality_blue_bg'),
  frame('ty_quality_purple_bg'),
  frame('ty_quality_orange_bg'),
  frame('ty_quality_red_bg'),
  frame('rare_06'),
  frame('rare_07'),
  frame('rare_08'),
];
