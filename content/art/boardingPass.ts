import { gradient, mist } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { lot } from './kit/light';
import { drawing, rect } from './kit/shapes';

/** What every boss carries: a boarding pass from the night on which the Ring fell. */

const [width, height] = [590, 176];
const stub = 446;
const print = '#5b4a33';

const text = (words: string, x: number, y: number, size: number, fill: string, more = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}" ${more}>${words}</text>`;

/** The sheet, with a bite where it is torn off. */
const sheet =
  `M14,2H${stub - 8}a8,8 0 0 0 16,0H${width - 2}V${height - 16}L${width - 16},${height - 2}` +
  `H${stub + 8}a8,8 0 0 0 -16,0H2V14Z`;

const barcode = Array.from({ length: 30 }, (_, i) =>
  lot(i * 3.3) < 0.42 ? '' : rect(stub + 20 + i * 3.6, 134, 1 + lot(i) * 2.4, 26, print),
).join('');

const stamp =
  '<g transform="translate(378,106) rotate(-13)" fill="none" stroke="#b3261e" stroke-opacity="0.78">' +
  '<rect x="-54" y="-25" width="108" height="50" rx="6" stroke-width="4"/>' +
  `${text('下班了', 0, 11, 30, '#b3261e', 'text-anchor="middle" font-weight="bold" fill-opacity="0.82" stroke="none"')}</g>`;

const line = (x: number, y: number, length: number) => rect(x, y, length, 1.6, '#a08e6a');

const paper = [
  gradient(
    'paper',
    [
      [0, '#f6eed8'],
      [1, '#cbbb97'],
    ],
    'x2="0.3" y2="1"',
  ),
  `<clipPath id="sheet"><path d="${sheet}"/></clipPath><g clip-path="url(#sheet)">`,
  rect(0, 0, width, height, 'url(#paper)'),
  mist(rect(0, 0, width, height, '#fff'), {
    seed: 8,
    color: '#7a5c34',
    grain: [0.012, 0.02],
    edge: [0.46, 0.85],
    opacity: 0.42,
  }),
  rect(0, 0, width, 34, '#a4551a'),
  text('VORLANE', 22, 25, 22, '#f1ead6', 'font-weight="bold" letter-spacing="5"'),
  text('登机牌', stub - 20, 25, 20, '#ffe3b0', 'text-anchor="end" font-weight="bold"'),
  text('登机口', stub + 20, 25, 20, '#f1ead6'),
  text('7', stub + 72, 118, 92, '#22313f', 'text-anchor="middle" font-weight="bold"'),
  barcode,
  text('乘客', 146, 62, 17, print),
  line(146, 104, 170),
  text('登机牌归', 146, 126, 17, print),
  line(146, 162, 280),
  '</g>',
  `<path d="M${stub},14V${height - 12}" stroke="${print}" stroke-width="2" stroke-dasharray="5 6" fill="none"/>`,
].join('');

pictures(
  'uiRes/bossCommon',
  {
    pass: drawing(width, height, paper + stamp),
    /** Somebody else took it. */
    pass_lost: drawing(width, height, paper),
  },
  { atlas: null },
);
