import { pictures } from './kit/Drawing';
import { drawing } from './kit/shapes';
import { color } from './palette';

/** A flat facet, by its corners. */
const facet = (fill: string, ...corners: readonly (readonly [x: number, y: number])[]): string =>
  `<polygon points="${corners.map((corner) => corner.join(',')).join(' ')}" fill="${fill}"/>`;

/** A box seen from the front and a little from the right; `right` is the end of its side. */
function block(x: number, y: number, width: number, height: number, shades: readonly string[]): string {
  const [front = '', side = '', top = ''] = shades;
  const [depth, rise] = [width * 0.2, width * 0.1];
  const [right, foot] = [x + width, y + height];
  return [
    facet(top, [x, y], [x + depth, y - rise], [right + depth, y - rise], [right, y]),
    facet(side, [right, y], [right + depth, y - rise], [right + depth, foot - rise], [right, foot]),
    facet(front, [x, y], [right, y], [right, foot], [x, foot]),
  ].join('');
}

const olive = ['#4b5236', '#343a27', '#656d49'];
const wood = ['#6e5136', '#4a3523', '#8c6a48'];
const steel = ['#46586b', '#2f3d4c', '#647a90'];

const crate = [
  block(80, 420, 220, 130, wood),
  facet(wood[1] ?? '', [80, 460], [300, 460], [300, 466], [80, 466]),
  facet(wood[1] ?? '', [80, 506], [300, 506], [300, 512], [80, 512]),
  facet(color.amber, [166, 474], [214, 474], [214, 498], [166, 498]),
].join('');

const slits = [0, 1, 2, 3, 4, 5].map((i) =>
  facet('#1b2116', [116, 290 + i * 16], [206, 290 + i * 16], [206, 298 + i * 16], [116, 298 + i * 16]),
);

const set = [
  facet(steel[2] ?? '', [276, 232], [282, 232], [302, 56], [299, 56]),
  block(96, 250, 188, 158, olive),
  block(112, 216, 40, 22, steel),
  ...slits,
  facet('#12202b', [222, 286], [272, 286], [272, 316], [222, 316]),
  facet(color.energy, [228, 292], [266, 292], [266, 310], [228, 310]),
  facet(color.ink, [244, 290], [248, 290], [248, 312], [244, 312]),
  ...[332, 364].map((y) =>
    facet(steel[2] ?? '', [238, y], [256, y], [264, y + 10], [256, y + 22], [238, y + 22], [230, y + 10]),
  ),
  facet(color.amber, [96, 262], [284, 262], [284, 272], [96, 272]),
].join('');

/** Who is only heard: a radio on a crate. */
pictures(
  'hero_pics',
  {
    radio: drawing(
      420,
      600,
      `<ellipse cx="210" cy="556" rx="150" ry="14" fill="#000" fill-opacity=".3"/>${crate}${set}`,
    ),
  },
  { atlas: null },
);
