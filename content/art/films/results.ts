import { gradient } from '../kit/atmosphere';
import { glyph } from '../kit/icons';
import { around, during, easeIn, easeOut, film, glow, lot, ring, spark } from '../kit/light';
import { color, paint } from '../palette';

const width = 400;
const height = 300;
const x = width / 2;
const y = height / 2;
const light = '#ffe0a6';

/** The badge of the squad. `fill` may be a gradient. */
function badge(scale: number, fill: string, line: string = color.ink, opacity = 1): string {
  const size = 210 * scale;
  const shape = glyph('steelwing-emblem', x - size / 2, y - size / 2, size, fill);
  return `<g opacity="${opacity}" stroke="${line}" stroke-width="10" paint-order="stroke">${shape.replaceAll('currentColor', fill)}</g>`;
}

/** Beams of light behind the badge, turned by some degrees. */
function beams(turn: number, strength: number): string {
  if (strength <= 0) return '';
  const reach = 148;
  const shapes = Array.from({ length: 14 }, (_, i) => {
    const angle = turn + i * (360 / 14);
    const half = 3 + lot(i) * 4;
    return `M${x},${y}L${around(x, y, angle - half, reach)}L${around(x, y, angle + half, reach)}Z`;
  });
  return (
    `<radialGradient id="beam" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${reach}">` +
    `<stop offset=".2" stop-color="${light}" stop-opacity="${0.75 * strength}"/>` +
    `<stop offset="1" stop-color="${color.amber}" stop-opacity="0"/></radialGradient>` +
    `<path d="${shapes.join('')}" fill="url(#beam)"/>`
  );
}

/** Light that runs over the badge from left to right. */
function gleam(time: number): string {
  const from = -300 + time * 900;
  return (
    gradient(
      'gleam',
      [
        [0, '#fff', 0],
        [0.5, '#fff'],
        [1, '#fff', 0],
      ],
      `gradientUnits="userSpaceOnUse" x1="${from}" y1="0" x2="${from + 220}" y2="90"`,
    ) + badge(1, 'url(#gleam)', 'none')
  );
}

const won = (turn: number): string =>
  glow(x, y, 140, color.amber, 0.45) + beams(turn, 1) + badge(1, paint('gold'));

const popup = 16;
const flash = 15;

// A fight is won: the badge slams in with sparks. Then a light runs over it, and it stays.
film('victory', { width, height, count: popup + flash }, (_time, picture) => {
  if (picture >= popup) {
    const time = (picture - popup) / (flash - 1);
    return won(8 + time * 8) + gleam(during(time, 0.1, 0.9));
  }
  const time = picture / (popup - 1);
  const fall = during(time, 0, 0.3);
  const after = during(time, 0.3, 1);
  const hit = time >= 0.3 ? 1 - after : 0;
  const sparks = Array.from({ length: 18 }, (_, i) => {
    const angle = i * 20 + lot(i) * 12;
    const reach = 80 + lot(i + 30) * 66;
    const out = easeOut(after);
    return spark(
      around(x, y, angle, reach * Math.max(0.3, out - 0.2)),
      around(x, y, angle, reach * Math.max(0.3, out)),
      6 * hit,
      light,
      hit,
    );
  });
  return (
    glow(x, y, 140, color.amber, 0.45 * after) +
    beams(after * 8, easeOut(after)) +
    ring(x, y, 50 + easeOut(after) * 94, 14 * hit ** 2, light, hit) +
    sparks.join('') +
    badge(1.4 - 0.4 * easeIn(fall), paint('gold'), color.ink, 0.2 + 0.8 * fall) +
    glow(x, y, 150, '#ffffff', hit ** 2)
  );
});

/** The crack runs through the badge from top to bottom; each half lies on one side of it. */
const crack = ['206,40', '188,96', '212,130', '190,168', '208,204', '196,260'];

/** One half of the badge, fallen off to its side. */
function half(side: 'left' | 'right', fallen: number): string {
  const edge = side === 'left' ? 0 : width;
  const turn = (side === 'left' ? -9 : 7) * fallen;
  const shift = (side === 'left' ? -9 : 9) * fallen;
  return (
    `<clipPath id="${side}"><path d="M${edge},0L${crack[0]}L${crack.join('L')}L${edge},${height}Z"/></clipPath>` +
    `<g transform="translate(${shift},${fallen * 8}) rotate(${turn} ${x} 250)">` +
    `<g clip-path="url(#${side})">${badge(1, '#758a9d')}</g></g>`
  );
}

// A fight is lost: the badge trembles, breaks in two and loses its light.
film('defeat', { width, height, count: 24 }, (time) => {
  const come = during(time, -0.03, 0.14);
  const after = during(time, 0.36, 1);
  const hit = time >= 0.36 ? 1 - after : 0;
  const tremble = Math.sin(time * 90) * 5 * during(time, 0.12, 0.3) * (1 - during(time, 0.34, 0.4));
  const embers = Array.from({ length: 16 }, (_, i) => {
    const start = around(x, y, lot(i) * 360, 20 + lot(i + 20) * 60);
    const side = (start[0] - x) * 0.9 * easeOut(after);
    const drop = (30 + lot(i + 40) * 90) * after ** 1.6 - 20 * Math.sin(after * Math.PI);
    const at = [start[0] + side, start[1] + drop] as const;
    return spark([at[0] - side * 0.08, at[1] - 8], at, 5 * hit, i % 2 ? color.loss : '#ff9a6a', hit);
  });
  const bolt = hit && Math.max(0, 1 - after * 3);
  const line = `<path d="M${crack.join('L')}" fill="none" stroke="#fff" stroke-width="${5 * bolt}" stroke-opacity="${bolt}"/>`;
  const whole = badge(1.25 - 0.25 * easeOut(come), paint('steelLight'), color.ink, come);
  return (
    glow(x, y, 140, color.loss, 0.35 * come + 0.5 * hit) +
    (hit || after ? half('left', easeOut(after)) + half('right', easeOut(after)) : '') +
    (after ? '' : `<g transform="translate(${tremble},0)">${whole}</g>`) +
    (bolt ? line : '') +
    embers.join('')
  );
});
