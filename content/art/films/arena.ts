import { gradient } from '../kit/atmosphere';
import { film, glow, lot } from '../kit/light';
import { color } from '../palette';

const warm = '#ffe0a6';
const turn = 2 * Math.PI;

/** A part of a flat ring, as one who stands before it sees it. */
function flatArc(radius: number, from: number, length: number, width: number, opacity: number): string {
  const [x, y, flat] = [230, 60, 0.24];
  const at = (angle: number) => `${x + Math.cos(angle) * radius},${y + Math.sin(angle) * radius * flat}`;
  const large = length > Math.PI ? 1 : 0;
  return `<path d="M${at(from)}A${radius},${radius * flat} 0 ${large} 1 ${at(from + length)}" fill="none" stroke="${warm}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round"/>`;
}

// What a tier's badge floats over: light that turns on the ground …
film('arena_eddy', { width: 460, height: 120, count: 20, loop: true }, (time) => {
  const arms = Array.from({ length: 12 }, (_, i) => {
    const arm = Math.floor(i / 4);
    const lag = (i % 4) * 0.16;
    // three arms alike: a third of the way round is a whole round
    const from = ((time + arm) / 3) * turn - lag;
    return flatArc(90 + (i % 4) * 38, from, 1.5 - lag, 5 - (i % 4) * 0.8, 0.75 - (i % 4) * 0.15);
  });
  const flat = `<g transform="translate(0,44.4) scale(1,0.26)">${glow(230, 60, 220, color.amber, 0.6)}${glow(230, 60, 120, warm, 0.7)}</g>`;
  return flat + arms.join('');
});

// … and rises from there.
film('arena_beam', { width: 340, height: 460, count: 16, loop: true }, (time) => {
  const shaft = `${gradient('shaft', [
    [0, color.amber, 0],
    [0.6, color.amber, 0.16],
    [0.9, warm, 0.45],
    [1, warm, 0],
  ])}<path d="M10,0H330L270,460H70Z" fill="url(#shaft)"/><path d="M90,0H250L220,460H120Z" fill="url(#shaft)"/>`;
  const motes = Array.from({ length: 18 }, (_, i) => {
    const risen = (time + lot(i)) % 1;
    const x = 70 + lot(i + 40) * 200 + Math.sin((risen + lot(i + 80)) * turn) * 8;
    return glow(x, 450 - risen * 400, 3 + lot(i + 120) * 5, warm, Math.sin(risen * Math.PI) * 0.9);
  });
  return shaft + motes.join('');
});

// Badges of high tiers crackle now and then …
film('badge_lightning', { width: 200, height: 190, count: 24, loop: true }, (_, picture) => {
  const strike = Math.floor(picture / 8);
  const left = 1 - (picture % 8) / 4;
  if (left <= 0) return '';
  const side = strike % 2 ? 1 : -1;
  const knots = Array.from({ length: 7 }, (_, i) => {
    const x = 100 + side * (34 + i * 7 + (lot(picture * 9 + i) - 0.5) * 20);
    return `${x.toFixed(1)},${(150 - i * 18 + lot(picture * 7 + i) * 10).toFixed(1)}`;
  });
  const line = (tint: string, width: number, opacity: number) =>
    `<path d="M${knots.join('L')}" fill="none" stroke="${tint}" stroke-width="${width}" stroke-opacity="${opacity * left}" stroke-linejoin="round"/>`;
  return line(color.energy, 7, 0.45) + line('#ffffff', 2, 1);
});

// … and their stars glint.
film('badge_twinkle', { width: 64, height: 64, count: 28, loop: true }, (time) => {
  const strength = Math.max(0, Math.sin(time * 2.4 * Math.PI)) * (time < 0.42 ? 1 : 0);
  if (strength === 0) return '';
  const ray = (length: number, width: number) =>
    `M32,${32 - length}L${32 + width},${32 - width}L${32 + length},32L${32 + width},${32 + width}L32,${32 + length}L${32 - width},${32 + width}L${32 - length},32L${32 - width},${32 - width}Z`;
  return (
    glow(32, 32, 22 * strength, warm, 0.8) +
    `<path d="${ray(28 * strength, 2.6 * strength)}" fill="#ffffff"/>`
  );
});
