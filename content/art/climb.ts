import { shine } from './kit/atmosphere';
import { lying } from './kit/crowd';
import { pictures } from './kit/Drawing';
import { freeIcon } from './kit/icons';
import { drawing, rect } from './kit/shapes';
import { rimLight } from './kit/silhouette';
import { color, paint } from './palette';

/** Over the door of a lift that only goes up: a dial of 24 floors, and its hand. */

const [width, height] = [232, 172];
const [cx, cy, reach] = [116, 116, 98];

const at = (share: number, far: number) => {
  const turn = Math.PI * (1 - share);
  return [cx + Math.cos(turn) * far, cy - Math.sin(turn) * far] as const;
};
const point = (share: number, far: number) =>
  at(share, far)
    .map((n) => n.toFixed(1))
    .join();

const ticks = Array.from({ length: 24 }, (_, i) => {
  const isLarge = i === 0 || i % 6 === 5;
  const from = point(i / 23, reach - (isLarge ? 20 : 14));
  return `<path d="M${from}L${point(i / 23, reach - 5)}" stroke="${isLarge ? '#ffe3b0' : '#c98a2c'}" stroke-width="${isLarge ? 4 : 2.4}"/>`;
}).join('');
const numbers = [1, 6, 12, 18, 24]
  .map((floor) => {
    const [x, y] = at((floor - 1) / 23, reach - 32);
    return `<text x="${x.toFixed(1)}" y="${(y + 6).toFixed(1)}" font-size="17" font-weight="bold" text-anchor="middle" fill="#ffe3b0">${floor}</text>`;
  })
  .join('');
const half = (far: number, foot: number) =>
  `M${cx - far},${cy + foot}V${cy}A${far},${far} 0 0 1 ${cx + far},${cy}V${cy + foot}Z`;

pictures('uiRes/dungeons', {
  floor_dial: drawing(
    width,
    height,
    `<path d="${half(reach + 14, 52)}" fill="#05080c" fill-opacity="0.5"/>` +
      `<path d="${half(reach + 9, 48)}" fill="${paint('steel')}" stroke="${color.ink}" stroke-width="2"/>` +
      `<path d="${half(reach, 40)}" fill="#1a120b" stroke="#c98a2c" stroke-width="3"/>` +
      `<path d="${half(reach - 44, 0)}" fill="#2c1d0f"/>${ticks}${numbers}` +
      rect(cx - 50, cy - 10, 100, 50, '#05080c', 4),
  ),
  /** Stands upright at half the house; its foot is the middle of the dial. */
  floor_hand: drawing(
    20,
    84,
    `<path d="M10,2L15,70H5Z" fill="${paint('danger')}" stroke="#2a0d0b" stroke-width="2"/><circle cx="10" cy="72" r="9" fill="${paint('brass')}" stroke="#2a0d0b" stroke-width="2"/>`,
  ),
  /** A flare over somebody who has fallen. */
  flare: drawing(
    420,
    196,
    shine(210, 84, 206, 84, [
      [0, '#fff3cf', 0.95],
      [0.3, '#ffb65c', 0.5],
      [1, '#ff8a3c', 0],
    ]) +
      '<path d="M206,62L150,188H270L214,62Z" fill="#ffe3b0" fill-opacity="0.26"/>' +
      '<ellipse cx="210" cy="186" rx="74" ry="8" fill="#ffcf85" fill-opacity="0.5"/>' +
      '<circle cx="210" cy="58" r="11" fill="#fffdf2"/>' +
      '<path d="M200,50C184,26 156,16 124,22" fill="none" stroke="#ffe3b0" stroke-width="3" stroke-dasharray="3 8" stroke-linecap="round"/>' +
      rimLight('rim', 1, '#ffe3b0', '#7f9fb8', 0.9, 0.5) +
      `<g transform="translate(158,186) scale(1.08)" filter="url(#rim)"><path d="${lying}" fill="#0d131b"/></g>`,
  ),
  icon_flare: freeIcon('firework-rocket', 'brass'),
});

pictures('uiRes/guild', {
  icon_hearten: freeIcon('trumpet-flag', 'bone'),
  icon_shield_02: freeIcon('cross-shield', 'bone'),
});
