import { gradient, mist, shine } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { lot } from './kit/light';
import { cut, drawing, rect } from './kit/shapes';
import { color } from './palette';

/** The workbench from above, under its lamp: four trays, from which everything runs to the plate in the middle. */

const [width, height] = [654, 500];
const [x, y] = [width / 2, 236];
/** Middles of the trays. */
const trays = [
  [88, 92],
  [width - 88, 92],
  [88, 380],
  [width - 88, 380],
] as const;

/** Boards with their grain and the scratches of thirty years. */
const boards = (() => {
  const edges = [0, 96, 204, 300, 412, height];
  const planks = edges.slice(1).map((to, i) => {
    const from = edges[i] ?? 0;
    const tint = ['#3a2d22', '#33271e', '#3e3025', '#30251c', '#382b21'][i] ?? '';
    return (
      rect(0, from, width, to - from, tint) +
      rect(0, to - 3, width, 3, '#0f0b08') +
      rect(0, from, width, 1, '#6b543f')
    );
  });
  const grain = { seed: 5, color: '#120c07', grain: [0.006, 0.16], edge: [0.42, 0.8], opacity: 0.8 } as const;
  const scratches = Array.from({ length: 26 }, (_, i) => {
    const [from, length] = [lot(i) * width, 14 + lot(i + 40) * 60];
    const at = lot(i + 80) * height;
    return `M${from},${at}l${length},${(lot(i + 120) - 0.5) * 26}`;
  });
  return (
    planks.join('') +
    mist(rect(0, 0, width, height, '#fff'), grain) +
    `<path d="${scratches.join('')}" stroke="#8d7256" stroke-opacity="0.22" stroke-width="1.5" fill="none"/>`
  );
})();

/** A tool that somebody has put down. */
const tool = (
  name: string,
  [left, top, size, turn]: readonly [number, number, number, number],
  tint: string,
) => {
  const place = (dx: number, dy: number) =>
    `transform="translate(${left + dx},${top + dy}) rotate(${turn},${size / 2},${size / 2})"`;
  return (
    `<g ${place(5, 8)} opacity="0.55">${glyph(name, 0, 0, size, '#050302')}</g>` +
    `<g ${place(-1, -1.5)} opacity="0.8">${glyph(name, 0, 0, size, '#c9b79c')}</g>` +
    `<g ${place(0, 0)}>${glyph(name, 0, 0, size, tint)}</g>`
  );
};

/** The drawing that lies under it all, held by the plate. */
const plan = (() => {
  const [w, h] = [430, 330];
  const lines = Array.from({ length: 14 }, (_, i) => `M${i * 32 + 8},0V${h}`).join('');
  const rows = Array.from({ length: 10 }, (_, i) => `M0,${i * 34 + 10}H${w}`).join('');
  const gear = (cx: number, cy: number, r: number) =>
    `<circle cx="${cx}" cy="${cy}" r="${r}"/><circle cx="${cx}" cy="${cy}" r="${r * 0.62}"/><path d="M${cx - r - 12},${cy}h${2 * r + 24}M${cx},${cy - r - 12}v${2 * r + 24}"/>`;
  return (
    `<g transform="translate(${x - w / 2},${y - h / 2}) rotate(-5,${w / 2},${h / 2})">` +
    `${rect(6, 10, w, h, '#05030299')}${rect(0, 0, w, h, '#2b4a60')}` +
    `<path d="${lines}${rows}" stroke="#7fa8c2" stroke-opacity="0.16" fill="none"/>` +
    `<g fill="none" stroke="#b9d6e6" stroke-opacity="0.5" stroke-width="2">${gear(58, 66, 34)}${gear(w - 58, h - 62, 40)}` +
    `<path d="M${w - 120},34h84v46h-84zM${w - 100},34v46M24,${h - 92}l70,-18l14,40l-70,18z"/></g>` +
    `<path d="M${w},${h}h-46l46,-40z" fill="#466b84"/></g>`
  );
})();

/** From a tray to the plate: a cable in its channel. */
const cables = trays.map(([fromX, fromY]) => {
  const side = fromX < x ? 1 : -1;
  const down = fromY < y ? 1 : -1;
  const path = `M${fromX + side * 54},${fromY}H${x - side * 132}L${x - side * 92},${fromY + down * 40}V${y - down * 74}`;
  const line = (w: number, tint: string, more = '') =>
    `<path d="${path}" fill="none" stroke="${tint}" stroke-width="${w}" ${more}/>`;
  return (
    line(16, '#05080c', 'stroke-opacity="0.7"') +
    line(10, color.steel2) +
    line(4, color.amber, 'stroke-dasharray="14 10" stroke-opacity="0.95"')
  );
});

const tray = ([cx, cy]: readonly [number, number]) => {
  const size = 128;
  const [left, top] = [cx - size / 2, cy - size / 2];
  const screw = (dx: number, dy: number) =>
    `<circle cx="${cx + dx}" cy="${cy + dy}" r="4" fill="#0b1017"/><circle cx="${cx + dx}" cy="${cy + dy - 1}" r="3" fill="${color.edgeBright}"/>`;
  return (
    cut([left + 3, top + 8, size, size, 16], { fill: '#000', opacity: 0.5 }) +
    cut([left, top, size, size, 16], { fill: '#22313f', line: color.edge, lineWidth: 3 }) +
    cut([left + 8, top + 8, size - 16, size - 16, 12], { fill: '#0b1118' }) +
    screw(54, -54) +
    screw(-54, 54)
  );
};

/** Eight corners, so that it looks heavier than anything that lies on it. */
const octagon = (r: number) => {
  const c = r * 0.42;
  return `M${x - c},${y - r}H${x + c}L${x + r},${y - c}V${y + c}L${x + c},${y + r}H${x - c}L${x - r},${y + c}V${y - c}Z`;
};
const marks = Array.from({ length: 32 }, (_, i) => {
  const angle = (i / 32) * 2 * Math.PI;
  const at = (r: number) => `${(x + Math.sin(angle) * r).toFixed(1)},${(y - Math.cos(angle) * r).toFixed(1)}`;
  return `M${at(i % 4 ? 118 : 112)}L${at(124)}`;
}).join('');
const base =
  `<path d="${octagon(140)}" transform="translate(4,12)" fill="#000" fill-opacity="0.55"/>` +
  `${gradient('base', [
    [0, '#43596d'],
    [1, '#1b2835'],
  ])}<path d="${octagon(138)}" fill="url(#base)" stroke="${color.edgeBright}" stroke-width="3"/>` +
  `<path d="${octagon(126)}" fill="#121b26" stroke="#05080c" stroke-width="3"/>` +
  `<path d="${marks}" stroke="${color.amber}" stroke-opacity="0.8" stroke-width="3"/>` +
  shine(x, y, 122, 122, [
    [0, '#ffd59a', 0.85],
    [0.5, '#f0a34a', 0.34],
    [1, '#f0a34a', 0],
  ]);

pictures(
  'uiRes/synthetic',
  {
    bench: drawing(
      width,
      height,
      `<clipPath id="bench"><path d="M22,0H${width}V${height - 22}L${width - 22},${height}H0V22Z"/></clipPath><g clip-path="url(#bench)">` +
        boards +
        plan +
        tool('spanner', [262, 392, 118, 38], '#8a96a2') +
        tool('screwdriver', [400, 400, 96, 100], '#b06a2c') +
        tool('hexagonal-nut', [236, 18, 34, 12], '#7d8894') +
        tool('hexagonal-nut', [212, 50, 26, 40], '#939eaa') +
        tool('screw', [398, 16, 40, 70], '#8a96a2') +
        tool('oil-can', [8, 196, 92, -14], '#7c3f2b') +
        tool('pencil-ruler', [556, 186, 96, 8], '#a88a52') +
        cables.join('') +
        trays.map(tray).join('') +
        base +
        shine(x, y - 40, 460, 330, [
          [0, '#ffd9a0', 0.2],
          [0.5, '#ffb35c', 0.07],
          [1, '#ffb35c', 0],
        ]) +
        shine(x, y, 620, 470, [
          [0, '#05080c', 0],
          [0.5, '#05080c', 0.06],
          [0.8, '#05080c', 0.62],
          [1, '#05080c', 0.9],
        ]) +
        `</g>${cut([0, 0, width, height, 22], { line: color.edge, lineWidth: 3 })}`,
    ),
  },
  { atlas: null },
);

/** Where mounts and armour turn before they are made. */
const turntable = (() => {
  const [w, h] = [654, 262];
  const floor = h - 42;
  const ring = (rx: number, ry: number, fill: string, line: string, down = 0) =>
    `<ellipse cx="${w / 2}" cy="${floor + down}" rx="${rx}" ry="${ry}" fill="${fill}" stroke="${line}" stroke-width="2"/>`;
  return drawing(
    w,
    h,
    `<clipPath id="hall"><path d="M18,0H${w}V${h - 18}L${w - 18},${h}H0V18Z"/></clipPath><g clip-path="url(#hall)">` +
      rect(0, 0, w, h, '#16202c') +
      shine(w / 2, 90, 380, 190, [
        [0, '#ffcf95', 0.42],
        [0.5, '#8a6a45', 0.2],
        [1, '#16202c', 0],
      ]) +
      rect(0, floor - 14, w, 80, '#0f161f') +
      ring(262, 32, '#05080c', 'none', 8) +
      ring(256, 30, '#22313f', color.edgeBright) +
      ring(226, 24, '#4a3a28', color.amber) +
      `</g>${cut([0, 0, w, h, 18], { line: color.edge, lineWidth: 3 })}`,
  );
})();

pictures('uiRes/synthetic', { turntable }, { atlas: null });

const sign = (path: string) => drawing(36, 36, `<path d="${path}" fill="${color.text}"/>`);

/** More and fewer at once. */
pictures('uiRes/synthetic', {
  plus: sign('M15,5H21V15H31V21H21V31H15V21H5V15H15Z'),
  minus: sign('M5,15H31V21H5Z'),
});
