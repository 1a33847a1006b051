import { wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { glow, lot } from './kit/light';
import { drawing, rect } from './kit/shapes';
import { color, paint } from './palette';

/** The simulator: a dark hall with enemies of light, and the squad that trains on them. */

const [width, height] = [590, 250];
const horizon = 118;

/** Lines of the floor that meet at the horizon. */
const floor = (() => {
  const far = Array.from(
    { length: 17 },
    (_, i) => `M${width / 2 + (i - 8) * 16},${horizon}L${width / 2 + (i - 8) * 92},${height}`,
  );
  const across = [0, 6, 16, 32, 58, 98].map((y) => `M0,${horizon + y}H${width}`);
  return `<path d="${[...far, ...across].join('')}" stroke="${color.energy}" stroke-opacity="0.32" stroke-width="1.5" fill="none"/>`;
})();

/** An enemy of light stands on its own beam. */
const ghost = (sign: string, x: number, foot: number, size: number, strength: number) =>
  `<path d="M${x + size * 0.18},${foot}H${x + size * 0.82}L${x + size * 0.95},${foot - size}H${x + size * 0.05}Z" fill="${color.energy}" fill-opacity="${strength * 0.13}"/>` +
  `<ellipse cx="${x + size / 2}" cy="${foot}" rx="${size * 0.42}" ry="${size * 0.07}" fill="${color.energy}" fill-opacity="${strength * 0.5}"/>` +
  `<g fill-opacity="${strength}">${glyph(sign, x, foot - size, size, color.energy)}</g>`;

const fighter = (sign: string, x: number, foot: number, size: number) =>
  `<ellipse cx="${x + size / 2}" cy="${foot}" rx="${size * 0.4}" ry="${size * 0.07}" fill="#000" fill-opacity="0.6"/>` +
  glyph(sign, x, foot - size, size, paint('bone'));

/** Lines of the projector over everything that it makes. */
const scan = Array.from({ length: height / 5 }, (_, i) => rect(0, i * 5, width, 2, '#05080c40')).join('');

const sparks = Array.from({ length: 26 }, (_, i) =>
  rect(230 + lot(i) * 350, 14 + lot(i + 40) * 150, 3, 3, `${color.energy}${i % 3 ? '66' : 'cc'}`),
).join('');

/** Enemies of light, beaten. */
const settled = drawing(
  104,
  104,
  `${glow(52, 52, 52, color.energy, 0.5)}<circle cx="52" cy="52" r="38" fill="#0c1c27" stroke="${color.energy}" stroke-width="3"/>` +
    glyph('death-skull', 26, 24, 52, color.energy) +
    Array.from({ length: 14 }, (_, i) => {
      const half = Math.sqrt(36 ** 2 - (i * 5 - 33) ** 2);
      return rect(52 - half, 19 + i * 5, 2 * half, 1.5, '#0c1c2799');
    }).join(''),
);

pictures('uiRes/battlequick', {
  settled,
  simulator: drawing(
    width,
    height,
    wash(0, height, [
      [0, '#0a1219'],
      [0.47, '#15394b'],
      [0.48, '#0c1c27'],
      [1, '#0a131b'],
    ]) +
      glow(400, horizon, 190, color.energy, 0.4) +
      floor +
      ghost('shambling-zombie', 300, 150, 66, 0.55) +
      ghost('shambling-zombie', 384, 146, 60, 0.5) +
      ghost('shambling-zombie', 470, 152, 68, 0.55) +
      ghost('brute', 410, 214, 128, 0.95) +
      ghost('shambling-zombie', 322, 206, 96, 0.85) +
      sparks +
      scan +
      fighter('sprint', 60, 186, 84) +
      fighter('shield-bash', 146, 222, 112) +
      fighter('sprint', 20, 236, 96) +
      `<path d="M1,1H${width - 1}V${height - 1}H1Z" fill="none" stroke="${color.edge}" stroke-width="2"/>`,
  ),
});
