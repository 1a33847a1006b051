import { stamp } from './kit/controls';
import { pictures } from './kit/Drawing';
import { brassIn, bulb } from './kit/fairground';

import { lot } from './kit/light';
import { parcel, ribbons } from './kit/parcel';
import { circle, cut, drawing, rect } from './kit/shapes';
import { color } from './palette';

/** The board over the counter, on two chains. */
const [width, height] = [440, 124];
const chain = (x: number) =>
  Array.from(
    { length: 4 },
    (_, i) =>
      `<ellipse cx="${x}" cy="${4 + i * 7}" rx="3" ry="4.5" fill="none" stroke="#8aa2b7" stroke-width="2"/>`,
  ).join('');
const bulbs = [38, 116].flatMap((y) =>
  Array.from({ length: 14 }, (_, i) => bulb(24 + i * 30.2, y - (y > 99 ? 4 : 0), 4.2, lot(i + y) > 0.12)),
);

/** What has come in today. */
const pile = [
  `<g transform="translate(6,30) scale(0.74)">${parcel(ribbons.green)}</g>`,
  `<g transform="translate(212,22) scale(0.8)">${parcel(ribbons.blue)}</g>`,
  `<g transform="translate(102,-8) scale(0.98)">${parcel(ribbons.red)}</g>`,
].join('');

pictures(
  'uiRes/shop',
  {
    gift_board: drawing(
      width,
      height,
      chain(60) +
        chain(width - 60) +
        cut([0, 26, width, 98, 14], { fill: '#3a2412', line: brassIn(0.55), lineWidth: 3 }) +
        cut([14, 48, width - 28, 54, 8], { fill: '#0b1017', line: '#05080c' }) +
        rect(18, 51, width - 40, 2, '#ffffff14') +
        bulbs.join(''),
    ),
    gift_pile: drawing(370, 156, pile),
  },
  { atlas: null },
);

/** A chain of gifts: how many of them are bought, and that nothing is left. */
const pearl = (fill: string, line: string) =>
  drawing(24, 24, circle(12, 12, 9, { fill, line, lineWidth: 2 }));
pictures('uiRes/common2', {
  ty_hslid_round_02: pearl(color.gain, '#d6ffcb'),
  ty_hslid_round_03: pearl(color.edge, color.edgeBright),
  ui_pearl: pearl('#0b1017', color.edge),
  ui_sold_out: stamp('已售罄', color.caption),
});
pictures('uiRes/shop', {
  extra_gift: drawing(80, 80, `<g transform="translate(-1,2) scale(0.43)">${parcel(ribbons.red)}</g>`),
});
