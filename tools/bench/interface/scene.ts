/** What both sides of the comparisons draw, as plain data. */
export interface BagCell {
  readonly frame: string;
  readonly icon: string;
  readonly stars: readonly string[];
  readonly count: string;
}

export const bag = {
  atlases: ['res/atlas/uiRes/headicon.atlas', 'res/atlas/uiRes/common2.atlas'],
  pages: 6,
  columns: 5,
  rows: 7,
  cell: 92,
  gap: 37,
  width: 700,
  height: 900,
  icon: { x: 14, y: 10, size: 64 },
  star: { x: 6, y: 70, size: 12 },
  count: { x: 84, y: 62, size: 20, stroke: 4 },
} as const;

const frames = ['white', 'blue', 'purple', 'orange', 'red'].map(
  (rarity) => `uiRes/headicon/ty_quality_${rarity}.png`,
);
const icons = ['ui_close', 'ui_slider_thumb', 'ui_dot'].map((name) => `uiRes/common2/${name}.png`);
const star = 'uiRes/common2/ui_dot.png';

/** The cells of one page of a bag; with its stars a cell has eight parts. */
export function cellsOf(page: number): BagCell[] {
  return Array.from({ length: bag.columns * bag.rows }, (_, i) => ({
    frame: frames[(i + page) % frames.length] ?? '',
    icon: icons[i % icons.length] ?? '',
    stars: [star, star, star, star],
    count: String((i * 7 + page) % 99),
  }));
}

export const labelCount = 200;
/** Text of a label in a frame. */
export const labelText = (index: number, frame: number): string => `伤害 ${(index * 31 + frame * 17) % 9999}`;
export const labelPlace = (index: number): readonly [x: number, y: number] => [
  10 + (index % 5) * 145,
  10 + Math.floor(index / 5) * 32,
];
