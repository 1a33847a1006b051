import { rarity } from '../../../content/art/palette';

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

/** A thing as cells show it: its picture's name, its rarity, how many. */
export const thing = (name: string, rare: number, count = 1) => ({
  frame: frames[rare],
  skin: `uiRes/goods/${name}.png`,
  num: count > 1 ? String(count) : '',
});

export const inRarity = (text: string, rare: number) => ({ text, color: rarity[rare] });
