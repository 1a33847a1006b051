import { gradient, stops } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { signs } from './kit/icons';
import { brow, type Cut, cut, drawing, foot, rect, sliced } from './kit/shapes';
import { color, paint } from './palette';

/** The talent tree: what its nodes stand on, and the conduits between them. */

const size = 160;
const middle = size / 2;

/** Cool light behind the silhouette, as on a hero's head. */
const light = `<radialGradient id="light" r="0.62">${stops([
  [0, '#5f87a5', 0.9],
  [0.6, '#33506a', 0.7],
  [1, '#182532', 1],
])}</radialGradient>`;

const plate: Cut = [8, 6, size - 16, size - 12, 20];

/** Corners cut on all sides: a talent that many others build on. */
const key = (reach: number) => {
  const [near, far] = [middle - reach, middle + reach];
  const c = reach * 0.34;
  return `M${near + c},${near}H${far - c}L${far},${near + c}V${far - c}L${far - c},${far}H${near + c}L${near},${far - c}V${near + c}Z`;
};

/** Where a gem goes. */
const socket = `<path d="M${size - 24},4l20,20l-20,20l-20,-20Z" fill="${color.ink}" stroke="${color.energy}" stroke-width="3"/><path d="M${size - 24},13l11,11l-11,11l-11,-11Z" fill="${paint('glass')}"/>`;

/** Dark below, where name and level stand. */
const dark = gradient('dark', [
  [0.42, color.ink, 0],
  [0.66, color.ink, 0.82],
  [1, color.ink, 0.92],
]);

const ground = (line: string) =>
  light +
  dark +
  cut(plate, { fill: color.steel0 }) +
  cut(plate, { fill: 'url(#light)' }) +
  cut(plate, { fill: 'url(#dark)', line, lineWidth: 3 }) +
  brow(plate, 2, { fill: '#fff', opacity: 0.2 }, 3) +
  foot(plate, 5, { fill: '#000', opacity: 0.3 }, 3);

/** 12 wide: a dark bed with a bright core. */
const conduit = (across: boolean) => {
  const parts = [
    [0, 12, '#05080c'],
    [2, 8, '#a85a10'],
    [4, 4, '#ff9d33'],
  ] as const;
  const lines = parts.map(([at, width, fill]) =>
    across ? rect(0, at, 24, width, fill) : rect(at, 0, width, 24, fill),
  );
  return across ? sliced(24, 12, '0,1,0,1', lines.join('')) : sliced(12, 24, '1,0,1,0', lines.join(''));
};

export const talents = pictures(
  'uiRes/Nature',
  {
    img_talent_05: drawing(size, size, ground(color.edgeBright)),
    lab_genes_b1: drawing(size, size, ground(color.energy) + socket),
    img_talent_a1: drawing(
      size,
      size,
      `${light}${dark}<path d="${key(78)}" fill="${color.ink}" stroke="#b5742b" stroke-width="2"/>` +
        `<path d="${key(70)}" fill="url(#light)"/>` +
        `<path d="${key(70)}" fill="url(#dark)" stroke="${color.amber}" stroke-width="4"/>`,
    ),
    line_across: conduit(true),
    line_down: conduit(false),
  },
  { atlas: 'res/atlas/uiRes/common1.atlas' },
);

/** What each talent is about. */
signs(
  'uiRes/nature',
  {
    body: 'muscle-up',
    firepower: 'bolter-gun',
    armor: 'abdominal-armor',
    aim: 'on-target',
    speed: 'running-shoe',
    rage: 'punch-blast',
    blood: 'heart-plus',
    shield: 'energy-shield',
    skull: 'skull-crossed-bones',
    overload: 'lightning-helix',
    command: 'rally-the-troops',
    lungs: 'lungs',
    grenade: 'grenade',
    radio: 'pocket-radio',
    scout: 'binoculars',
    whistle: 'whistle',
    flag: 'flag-objective',
    wall: 'brick-wall',
  },
  paint('bone'),
);
