import { blurred } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { cut, drawing } from './kit/shapes';
import { color } from './palette';

/** How loud a stone is: its wave now, and after the next step. */

const [width, height] = [696, 174];

const wave = (from: number, to: number, rise: number, turns: number) =>
  Array.from({ length: 121 }, (_, i) => {
    const share = i / 120;
    const fade = Math.sin(share * Math.PI) ** 0.8;
    const at = height * 0.5 - Math.sin(share * turns * 2 * Math.PI) * rise * fade;
    return `${i ? 'L' : 'M'}${(from + (to - from) * share).toFixed(1)},${at.toFixed(1)}`;
  }).join('');

const trace = (path: string, tint: string, strength: number) =>
  `${blurred(
    `<path d="${path}" fill="none" stroke="${tint}" stroke-width="7" stroke-opacity="${strength}"/>`,
    5,
  )}<path d="${path}" fill="none" stroke="${tint}" stroke-width="2.6" stroke-opacity="${strength}"/>`;

const lines = Array.from({ length: 24 }, (_, i) => `M${i * 29 + 14},6V${height - 6}`).join('');
const rows = Array.from({ length: 6 }, (_, i) => `M6,${i * 29 + 14}H${width - 6}`).join('');

pictures('uiRes/energyStone', {
  scope: drawing(
    width,
    height,
    cut([0, 0, width, height, 20], { fill: '#0c1a22' }) +
      `<path d="${lines}${rows}" stroke="${color.energy}" stroke-opacity="0.09" fill="none"/>` +
      trace(wave(170, 332, 20, 5), color.energy, 0.5) +
      trace(wave(512, 684, 56, 5), color.gain, 0.5),
  ),
  charge: (() => {
    const [w, h] = [52, 124];
    const coil = Array.from({ length: 9 }, (_, i) => `M12,${h - 20 - i * 10}L40,${h - 24 - i * 10}`).join('');
    const bolt = 'M26,122L20,96L31,80L19,58L32,40L22,22L26,2';
    return drawing(
      w,
      h,
      blurred(`<path d="${coil}${bolt}" stroke="#ff9a3c" stroke-width="8" fill="none"/>`, 5) +
        `<path d="${coil}" stroke="#ffb548" stroke-width="4.4"/><path d="${bolt}" fill="none" stroke="#fff3d6" stroke-width="3"/>`,
    );
  })(),
});
