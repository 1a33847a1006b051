import { blurred, gradient, mist, shine } from './kit/atmosphere';
import { type Drawing, pictures } from './kit/Drawing';
import { signs } from './kit/icons';
import { around, ring } from './kit/light';
import { cut, drawing, rect } from './kit/shapes';
import { color } from './palette';

/** The car on its drawing, with the eight parts that can be refitted, and the chain that leads from each to the next. */

const [width, height] = [750, 712];

/** Cells of the eight parts: along the top, and back along the foot. */
export const cell = { width: 153, height: 98 } as const;
export const cells = Array.from({ length: 8 }, (_, i) => {
  const column = i < 4 ? i : 7 - i;
  return [24 + column * 183, i < 4 ? 12 : height - 12 - cell.height] as const;
});

/** Middles of the wheels; the car looks to the left. */
const front = [194, 452] as const;
const rear = [554, 452] as const;
const wheel = 74;

type Colors = { readonly light: string; readonly body: string; readonly dark: string };
const metal: Colors = { light: '#c9d8e4', body: '#7d93a6', dark: '#3c4f60' };
const hot: Colors = { light: '#fff0c4', body: '#ffa53c', dark: '#b5601a' };

const block = (x: number, y: number, w: number, h: number, { light, body, dark }: Colors) =>
  rect(x, y, w, h, dark, 4) +
  rect(x + 2, y + 2, w - 4, h - 8, body, 3) +
  rect(x + 3, y + 2, w - 6, 3, light, 1);

const coil = (x: number, from: number, to: number, half: number, { light, dark }: Colors) => {
  const turns = 6;
  const step = (to - from) / turns;
  const path = Array.from({ length: turns }, (_, i) => {
    const y = from + i * step;
    return `M${x - half},${y + step * 0.8}L${x + half},${y + step * 0.2}`;
  }).join('');
  return (
    `<path d="${path}" stroke="${dark}" stroke-width="9" stroke-linecap="round"/>` +
    `<path d="${path}" stroke="${light}" stroke-width="5" stroke-linecap="round"/>`
  );
};

const tyre = ([x, y]: readonly [number, number], { light, body, dark }: Colors) =>
  ring(x, y, wheel - 10, 22, '#0b1017') +
  ring(x, y, wheel - 10, 17, dark) +
  Array.from({ length: 20 }, (_, i) => {
    const [a, b] = [around(x, y, i * 18, wheel - 6), around(x, y, i * 18 + 7, wheel + 3)];
    return `<path d="M${a}L${b}" stroke="${body}" stroke-width="9"/>`;
  }).join('') +
  ring(x, y, wheel - 21, 3, light);

const turned = (svg: string) => `<g transform="translate(${width},0) scale(-1,1)">${svg}</g>`;

interface Part {
  /** Where the line from its cell meets it. */
  readonly meets: readonly [x: number, y: number];
  readonly box: readonly [x: number, y: number, width: number, height: number];
  readonly draw: (colors: Colors) => string;
}

const engine: Part = {
  meets: [214, 292],
  box: [186, 272, 112, 110],
  draw: (c) =>
    block(194, 292, 94, 80, c) +
    block(202, 276, 78, 20, c) +
    [211, 233, 255]
      .map((x) => rect(x, 304, 14, 48, c.dark, 3) + rect(x + 2, 306, 4, 44, c.light, 1))
      .join('') +
    rect(190, 364, 102, 12, c.dark, 4),
};

const gearbox: Part = {
  meets: [330, 282],
  box: [286, 270, 276, 184],
  draw: (c) =>
    `<path d="M356,366L${rear[0]},${rear[1] - 10}" stroke="${c.dark}" stroke-width="15"/><path d="M356,364L${rear[0]},${rear[1] - 12}" stroke="${c.body}" stroke-width="9"/>` +
    `<path d="M292,318V376L360,388V342Z" fill="${c.body}" stroke="${c.dark}" stroke-width="4"/><path d="M296,322L357,345" stroke="${c.light}" stroke-width="3"/>` +
    `<path d="M330,332V288" stroke="${c.dark}" stroke-width="8"/><circle cx="330" cy="284" r="9" fill="${c.light}"/>`,
};

const springs: Part = {
  meets: [492, 312],
  box: [468, 306, 48, 112],
  draw: (c) =>
    rect(472, 310, 40, 8, c.light, 2) + coil(492, 320, 406, 17, c) + rect(472, 406, 40, 8, c.body, 2),
};

const turbo: Part = {
  meets: [622, 296],
  box: [592, 286, 82, 72],
  draw: (c) =>
    `<path d="M622,344H670" stroke="${c.dark}" stroke-width="18"/><path d="M622,344H668" stroke="${c.body}" stroke-width="11"/>` +
    `<circle cx="622" cy="322" r="27" fill="${c.dark}"/><circle cx="622" cy="322" r="23" fill="${c.body}"/>` +
    Array.from(
      { length: 8 },
      (_, i) => `<path d="M622,322L${around(622, 322, i * 45, 19)}" stroke="${c.dark}" stroke-width="4"/>`,
    ).join('') +
    `<circle cx="622" cy="322" r="6" fill="${c.light}"/>`,
};

const dampers: Part = {
  meets: [592, 418],
  box: [542, 302, 66, 132],
  draw: (c) =>
    `<path d="M556,316L592,418" stroke="${c.dark}" stroke-width="24" stroke-linecap="round"/><path d="M570,356L592,418" stroke="${c.body}" stroke-width="17" stroke-linecap="round"/>` +
    `<path d="M556,316L571,360" stroke="${c.light}" stroke-width="8" stroke-linecap="round"/><circle cx="556" cy="314" r="8" fill="${c.light}"/>`,
};

const chassis: Part = {
  meets: [424, 420],
  box: [104, 392, 530, 42],
  draw: (c) =>
    turned(
      `<path d="M120,396H286L312,410H478L500,396H642V412H508L486,430H304L278,412H120Z" fill="${c.body}" stroke="${c.dark}" stroke-width="4"/><path d="M124,399H285L311,413H480L502,399H640" fill="none" stroke="${c.light}" stroke-width="2.4"/>`,
    ),
};

const tyres: Part = {
  meets: [front[0] + 34, front[1] + wheel - 16],
  box: [front[0] - 84, front[1] - 84, rear[0] - front[0] + 168, 168],
  draw: (c) => tyre(front, c) + tyre(rear, c),
};

const brake = ([x, y]: readonly [number, number], { light, body, dark }: Colors) =>
  `<circle cx="${x}" cy="${y}" r="36" fill="${dark}"/><circle cx="${x}" cy="${y}" r="32" fill="${body}"/>` +
  Array.from({ length: 10 }, (_, i) => {
    const [left, top] = around(x, y, i * 36, 24);
    return `<circle cx="${left.toFixed(1)}" cy="${top.toFixed(1)}" r="3" fill="${dark}"/>`;
  }).join('') +
  `<circle cx="${x}" cy="${y}" r="13" fill="${dark}"/><circle cx="${x}" cy="${y}" r="6" fill="${light}"/>` +
  `<path d="M${around(x, y, 48, 20)}L${around(x, y, 48, 40)}" stroke="${light}" stroke-width="20"/>`;

const brakes: Part = {
  meets: [front[0] - 22, front[1] + 20],
  box: [front[0] - 46, front[1] - 46, rear[0] - front[0] + 92, 92],
  draw: (c) => brake(front, c) + brake(rear, c),
};

const parts: readonly Part[] = [engine, gearbox, springs, turbo, dampers, chassis, tyres, brakes];

/** From a cell to its part; those at the foot begin at the upper edge. */
const leader = (index: number) => {
  const [left, top] = cells[index] ?? [0, 0];
  const [toX, toY] = parts[index]?.meets ?? [0, 0];
  const x = left + cell.width / 2;
  const isAbove = index < 4;
  const y = isAbove ? top + cell.height : top;
  const bend = isAbove
    ? Math.max(y + 16, toY - Math.abs(toX - x))
    : Math.min(y - 16, toY + Math.abs(toX - x));
  return { path: `M${x},${y}V${bend}L${toX},${toY}`, end: [toX, toY] as const, x, y };
};

/** The chain runs behind the cells, down on the right, and back. */
const chain = (() => {
  const row = (i: number) => (cells[i]?.[1] ?? 0) + cell.height / 2;
  const end = width - 38;
  const path = `M60,${row(0)}H${end}V${row(4)}H60`;
  const line = (breadth: number, tint: string, more = '') =>
    `<path d="${path}" fill="none" stroke="${tint}" stroke-width="${breadth}" ${more}/>`;
  return (
    line(26, '#05080c', 'stroke-opacity="0.6"') +
    line(20, '#2c3c4b') +
    line(14, '#0f161e') +
    line(10, '#8fa3b5', 'stroke-dasharray="13 7"') +
    line(3, '#0f161e', 'stroke-dasharray="3 17" stroke-dashoffset="-5"')
  );
})();

const plan = (() => {
  const [x, y, w, h] = [24, 128, 668, 456];
  const lines = Array.from({ length: 18 }, (_, i) => `M${x + i * 39},${y}V${y + h}`).join('');
  const rows = Array.from({ length: 12 }, (_, i) => `M${x},${y + 14 + i * 39}H${x + w}`).join('');
  return (
    gradient('paper', [
      [0, '#294a60'],
      [1, '#1a3040'],
    ]) +
    cut([x + 4, y + 8, w, h, 18], { fill: '#000', opacity: 0.45 }) +
    cut([x, y, w, h, 18], { fill: 'url(#paper)', line: '#5d8aa6' }) +
    `<path d="${lines}${rows}" stroke="#9cc6de" stroke-opacity="0.12" fill="none"/>` +
    mist(rect(x + 4, y + 4, w - 8, h - 8, '#fff'), {
      seed: 14,
      color: '#0d1a24',
      grain: [0.006, 0.01],
      edge: [0.44, 0.8],
      opacity: 0.6,
    })
  );
})();

/** What hides the parts, as thin as glass. */
const body = (() => {
  const shell =
    'M104,388L110,322Q114,304 140,300L206,294L262,210Q268,202 282,202H418Q432,202 440,212L486,270L626,284Q650,288 654,310L658,388H640A84,84 0 0 0 472,420H280A84,84 0 0 0 112,404Z';
  const glass = 'M232,292L276,222H344V292ZM358,222H414L462,280V292H358Z';
  return turned(
    `<path d="${shell}" fill="#bfe0f2" fill-opacity="0.1" stroke="#cfe6f3" stroke-width="3"/>` +
      `<path d="${glass}" fill="#bfe0f2" fill-opacity="0.1" stroke="#cfe6f3" stroke-opacity="0.7" stroke-width="2"/>` +
      '<path d="M351,222V400M250,186H440M262,186V202M428,186V202M610,290V330H652M112,330H140V304" fill="none" stroke="#cfe6f3" stroke-opacity="0.7" stroke-width="2.4"/>' +
      `<path d="M90,${rear[1] + wheel + 6}H666" stroke="#cfe6f3" stroke-opacity="0.5" stroke-width="2" stroke-dasharray="12 7"/>` +
      `<path d="M${front[0]},${rear[1] + wheel + 20}H${rear[0]}M${rear[0]},${rear[1] + wheel + 13}v14M${front[0]},${rear[1] + wheel + 13}v14" stroke="#cfe6f3" stroke-opacity="0.4" stroke-width="2"/>`,
  );
})();

const car = [tyres, brakes, chassis, gearbox, springs, dampers, engine, turbo]
  .map(({ draw }) => draw(metal))
  .join('');
const leaders = parts
  .map((_, i) => {
    const { path, end } = leader(i);
    return `<path d="${path}" fill="none" stroke="#cfe6f3" stroke-opacity="0.36" stroke-width="2"/><circle cx="${end[0]}" cy="${end[1]}" r="4" fill="#cfe6f3" fill-opacity="0.6"/>`;
  })
  .join('');

pictures(
  'uiRes/ride',
  {
    plan: drawing(
      width,
      height,
      shine(width / 2, height / 2, 420, 380, [
        [0, '#ffb35c', 0.22],
        [1, '#ffb35c', 0],
      ]) +
        plan +
        leaders +
        shine(380, 400, 330, 190, [
          [0, '#d9eefa', 0.26],
          [1, '#d9eefa', 0],
        ]) +
        car +
        body +
        chain,
    ),
  },
  { atlas: null },
);

/** A part that is chosen, with the line from its cell; `at` is where its picture lies on the plan. */
export const chosenParts = parts.map(({ draw, box: [left, top, w, h] }, i) => {
  const { path, end, x, y } = leader(i);
  const from = [Math.min(left, x) - 12, Math.min(top, y) - 12] as const;
  const to = [Math.max(left + w, x) + 12, Math.max(top + h, y) + 12] as const;
  const lit = draw(hot);
  const picture: Drawing = drawing(
    Math.ceil(to[0] - from[0]),
    Math.ceil(to[1] - from[1]),
    `<g transform="translate(${-from[0]},${-from[1]})">${blurred(lit, 7)}` +
      `<path d="${path}" fill="none" stroke="${color.amber}" stroke-width="3"/>${lit}` +
      `<circle cx="${end[0]}" cy="${end[1]}" r="6" fill="#fff3d6" stroke="${color.amber}" stroke-width="2"/></g>`,
  );
  return {
    at: from,
    picture: pictures('uiRes/ride', { [`part_${i}`]: picture }, { atlas: null })[`part_${i}`],
  };
});

/** From the side, a frame is only a line: this one lies flat. */
const flatFrame = ({ light, dark }: Colors) =>
  [`${dark}" stroke-width="13`, `${light}" stroke-width="7`]
    .map(
      (line) =>
        `<path d="M14,10V62M58,10V62M14,16H58M14,36H58M14,56H58" stroke="${line}" stroke-linecap="square"/>`,
    )
    .join('');

/** Each part by itself: what is drawn, and the square of the plan that shows it. */
const closeUps: readonly (readonly [draw: Part['draw'], x: number, y: number, size: number])[] = [
  [engine.draw, 186, 270, 112],
  [gearbox.draw, 282, 272, 120],
  [springs.draw, 434, 304, 116],
  [turbo.draw, 586, 278, 86],
  [dampers.draw, 510, 304, 128],
  [flatFrame, 0, 0, 72],
  [tyres.draw, front[0] - 80, front[1] - 80, 160],
  [brakes.draw, front[0] - 42, front[1] - 42, 84],
];
const bright: Colors = { light: '#f3f8fc', body: '#b4c6d4', dark: '#4a5f72' };
pictures(
  'uiRes/ride',
  Object.fromEntries(
    closeUps.map(([draw, x, y, size], i) => {
      const place = `scale(${72 / size}) translate(${-x},${-y})`;
      return [`img_car_icon0${i}`, drawing(72, 72, `<g transform="${place}">${draw(bright)}</g>`)];
    }),
  ),
);

const arrow = (fill: string, glowing: boolean) => {
  const path = 'M6,8L24,8L40,24L24,40L6,40L22,24Z';
  return drawing(
    48,
    48,
    (glowing ? blurred(`<path d="${path}" fill="#ff9a3c"/>`, 4) : '') +
      `<path d="${path}" fill="${fill}" stroke="${glowing ? '#fff0c4' : '#0b1017'}" stroke-width="2"/>`,
  );
};

/** Leads to the next part, once this one is far enough. */
pictures('uiRes/ride', { zj_a08: arrow(color.amber, true), zj_a09: arrow('#46586a', false) });

signs('uiRes/ride', { icon_carfix: 'car-wheel' });
