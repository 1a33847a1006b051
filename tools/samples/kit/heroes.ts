import { loadPictures } from './show';

/** The squad of the samples: model, name, level within the rank, rank. */
export const squad = [
  ['tanke', '铁壁', 3, 7],
  ['nvqiangshou', '夜莺', 2, 7],
  ['leiting', '雷霆', 9, 6],
  ['cike', '赤刃', 8, 6],
] as const;

/** Records of the row of heads on hero pages; the last place is locked. */
export async function heads(
  { skin = 'skin', lv = 'lv' } = {},
  dots: readonly number[] = [],
): Promise<object[]> {
  const heroes = squad.map(([model, , level, rank], index) => ({
    heroBox: {
      [skin]: `uiRes/headicon/head_${model}.png`,
      [lv]: String(level),
      rank_bg: `uiRes/advanced/junjie_0${rank}.png`,
      dot: dots.includes(index),
    },
    selectFrame: index === 0,
    lock: false,
  }));
  await loadPictures(heroes);
  return [...heroes, { heroBox: false, selectFrame: false, lock: true }];
}
