import { afterglow, type Daylight, dusk } from './daylight';
import { fog, wash, washAcross } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { brassIn } from './kit/fairground';
import { icon } from './kit/icons';
import { letters } from './kit/lettering';
import { glow, lot } from './kit/light';
import { cut, drawing, rect, sliced } from './kit/shapes';
import { city, heaven, type Land } from './land';
import { color, paint } from './palette';

/** Cards for parcels from the air: as many parachutes in the sky as there are days on the card. */
const [width, height] = [702, 512];
/** Lower end of the picture on a card. */
const horizon = 326;

const cloths = [
  ['#e8d8b0', '#b5532f'],
  ['#e8d8b0', '#2f6f78'],
  ['#d8c08a', '#5d6b46'],
  ['#efe4c8', '#8a6a45'],
] as const;

/** A crate under its parachute; `size` is the breadth of the cloth. */
function parachute(x: number, y: number, size: number, seed: number): string {
  const [light, tint] = cloths[Math.floor(lot(seed) * cloths.length)] ?? cloths[0];
  const half = size / 2;
  const at = (value: number) => value.toFixed(1);
  const edges = [-1, -0.62, -0.22, 0.22, 0.62, 1].map((share) => share * half);
  const gores = edges.slice(1).map((right, i) => {
    const left = edges[i] ?? 0;
    const [top, side] = [-size * 0.52, 0.78];
    return (
      `<path d="M0,${at(top)}Q${at(left * side * 1.25)},${at(top * 0.94)} ${at(left)},0` +
      `Q${at((left + right) / 2)},${at(-size * 0.09)} ${at(right)},0Q${at(right * side * 1.25)},${at(top * 0.94)} 0,${at(top)}Z" fill="${i % 2 ? tint : light}"/>`
    );
  });
  const strings = edges.map((edge) => `M${at(edge)},0L0,${at(size * 0.62)}`).join('');
  const crate = size * 0.26;
  const swing = (lot(seed + 3) - 0.5) * 16;
  return (
    `<g transform="translate(${at(x)},${at(y)}) rotate(${at(swing)})">` +
    `<path d="${strings}" stroke="#14131c" stroke-width="${at(Math.max(0.6, size * 0.012))}" stroke-opacity="0.8"/>` +
    gores.join('') +
    `<path d="M${at(-half)},0Q0,${at(-size * 1.08)} ${at(half)},0" fill="none" stroke="#14131c" stroke-opacity="0.5" stroke-width="${at(size * 0.018)}"/>` +
    `<path d="M${at(-half * 0.72)},${at(-size * 0.3)}Q${at(-half * 0.3)},${at(-size * 0.5)} 0,${at(-size * 0.51)}" fill="none" stroke="#fff" stroke-opacity="0.6" stroke-width="${at(size * 0.03)}"/>` +
    rect(-crate / 2, size * 0.62, crate, crate * 0.86, '#6b5036') +
    rect(-crate / 2, size * 0.62, crate, crate * 0.2, '#a07a4c') +
    rect(-crate * 0.09, size * 0.62, crate * 0.18, crate * 0.86, color.amber) +
    '</g>'
  );
}

const outline = `M22,1H${width - 1}V${height - 23}L${width - 23},${height - 1}H1V22Z`;

interface Card {
  readonly days: number;
  readonly name: string;
  readonly note: string;
  readonly light: Daylight;
  readonly seed: number;
  readonly metal: readonly [dark: string, light: string];
  readonly sky: string;
}

function card({ days, name, note, light, seed, metal: [dark, bright], sky }: Card) {
  const land: Land = { seed, light, sun: [560, 950] };
  return drawing(
    width,
    height,
    `<clipPath id="card"><path d="${outline}"/></clipPath><g clip-path="url(#card)">` +
      `<g transform="translate(-24,-720)">${heaven(land)}${city(land, 'far', 1030, 90)}${fog(940, 110, light.fog, seed + 2, 0.6)}` +
      `${city({ ...land, seed: seed + 3 }, 'middle', 1050, 70, (x) => 0.25 + Math.abs(x - 0.55))}</g>` +
      sky +
      washAcross(width, horizon, [
        [0, '#05080c', 0.72],
        [0.42, '#05080c', 0.2],
        [0.6, '#05080c', 0],
      ]) +
      wash(horizon, height - horizon, [
        [0, '#22313f'],
        [1, '#121a24'],
      ]) +
      rect(0, horizon, width, 4, bright) +
      rect(0, horizon + 4, width, 3, '#05080c') +
      // the punched edge of a card that is torn off day by day
      Array.from(
        { length: 26 },
        (_, i) => `<circle cx="${14 + i * 27}" cy="${horizon + 2}" r="5" fill="#0d131b"/>`,
      ).join('') +
      '</g>' +
      `<path d="${outline}" fill="none" stroke="${dark}" stroke-width="7"/><path d="${outline}" fill="none" stroke="${bright}" stroke-width="3"/>` +
      letters(String(days), 34, 116, { size: 104, fill: paint('gold'), outline: '#5a2503' }, 'start') +
      letters(
        '天',
        days > 9 ? 168 : 104,
        112,
        { size: 44, fill: paint('gold'), outline: '#5a2503' },
        'start',
      ) +
      letters(name, 34, 178, { size: 42, fill: color.value, outline: color.ink }, 'start') +
      letters(note, 34, 218, { size: 23, fill: color.text, outline: color.ink }, 'start'),
  );
}

const week = (
  [
    [610, 96, 104],
    [438, 74, 84],
    [520, 176, 74],
    [348, 150, 58],
    [640, 232, 50],
    [430, 222, 44],
    [562, 60, 40],
  ] as const
)
  .toSorted((a, b) => a[2] - b[2])
  .map(([x, y, size], i) => parachute(x, y, size, i + 4))
  .join('');

const month = Array.from({ length: 30 }, (_, i) => {
  const r = (n: number) => lot(i * 13 + n + 5);
  const size = 26 + (i / 30) ** 2 * 78;
  const x = 330 + ((i * 0.7549 + r(0) * 0.06) % 1) * 345;
  const y = 44 + ((i * 0.5698 + r(1) * 0.08) % 1) * (226 - size) + size * 0.4;
  return parachute(x, y, size, i * 3 + 2);
}).join('');

/** The old freight plane that drops them. */
const plane =
  '<g transform="translate(286,62) rotate(-6) scale(0.9)"><path d="M-70,0C-64,-14 -20,-16 30,-14L62,-38H76L70,-10C74,-4 70,4 60,6L-40,10C-60,10 -72,6 -70,0Z" fill="#1b1f2c"/><path d="M-14,-2L26,40H40L22,-2Z" fill="#14131c"/><path d="M-10,-12L14,-34H24L16,-12Z" fill="#2a2f3f"/><path d="M-66,-4C-58,-12 -20,-14 28,-13" fill="none" stroke="#ffc8a4" stroke-width="2"/></g>' +
  glow(350, 35, 12, '#ff5a3c', 0.9);

pictures(
  'uiRes/yueka',
  {
    lab_weekcard_advertisement: card({
      days: 7,
      name: '周补给卡',
      note: '阿满每天打包，天上来',
      light: dusk,
      seed: 21,
      metal: ['#14202b', '#a9c0d3'],
      sky: week,
    }),
    lab_monthcard_advertisement: card({
      days: 30,
      name: '月补给卡',
      note: '三十箱，每箱都多塞了一点',
      light: afterglow,
      seed: 44,
      metal: ['#3a1d02', brassIn(0.78)],
      sky: plane + month,
    }),
  },
  { atlas: null },
);

pictures('uiRes/yueka', {
  icon_sys_yueka: icon('parachute', paint('iron')),
  /** What a card costs, on paper that hangs from it. */
  price_tag: sliced(
    96,
    64,
    '18,18,18,40',
    `<path d="M22,3H93V61H22L3,44V20Z" fill="#05080c" fill-opacity="0.45" transform="translate(0,3)"/><path d="M22,2H94V58H22L2,42V18Z" fill="#efe4c8" stroke="#5a4a30" stroke-width="2"/><circle cx="20" cy="30" r="6" fill="#5a4a30"/>`,
  ),
  /** On what only regulars get. */
  regulars: drawing(
    68,
    28,
    cut([0, 0, 68, 28, 7], { fill: '#5a2503', line: color.gold }) +
      `<text x="34" y="20" font-size="17" text-anchor="middle" fill="${color.gold}">V4专属</text>`,
  ),
});
