/** Picture of the sample icons. */
export function icon(name: string): string {
  return `uiRes/samples/${name}.png`;
}

/** Frames by rarity, 0 to 8. */
export const frames = [
  'rare_00',
  'ty_quality_white',
  'ty_quality_blue',
  'ty_quality_purple',
  'ty_quality_orange',
  'ty_quality_red',
  'rare_06',
  'rare_07',
  'rare_08',
].map((name) => `uiRes/headicon/${name}.png`);
