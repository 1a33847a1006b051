import { blurred, gradient, shine } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { each, icon } from './kit/icons';
import { around, glow, lot, ring } from './kit/light';
import { cut, drawing, plate, rect } from './kit/shapes';
import { color, paint } from './palette';

/** Machines that keep somebody's last recording, and play it on. */

const [width, height] = [702, 480];
const x = width / 2;

/** A reel with the tape that is left on it. */
const reel = (cx: number, cy: number, tape: number, turn: number) => {
  const holes = [0, 120, 240].map((angle) => {
    const at = (a: number, r: number) => around(cx, cy, turn + angle + a, r).join();
    return `M${at(-38, 34)}L${at(-30, 80)}A80,80 0 0 1 ${at(30, 80)}L${at(38, 34)}A34,34 0 0 0 ${at(-38, 34)}Z`;
  });
  const wound = Array.from({ length: 7 }, (_, i) =>
    ring(cx, cy, 40 + ((tape - 40) * i) / 7, 1, '#8a6244', 0.5),
  );
  return (
    `<circle cx="${cx + 3}" cy="${cy + 9}" r="98" fill="#000" fill-opacity="0.5"/>` +
    `<circle cx="${cx}" cy="${cy}" r="97" fill="#0b1017"/><circle cx="${cx}" cy="${cy}" r="${tape}" fill="#4a2f20"/>${wound.join('')}` +
    `<path d="M${cx - 97},${cy}a97,97 0 1 0 194,0a97,97 0 1 0 -194,0Z${holes.join('')}" fill="url(#reel)" fill-rule="evenodd" stroke="#0b1017" stroke-width="2"/>` +
    ring(cx, cy, 95, 3, '#dfeaf2', 0.55) +
    `<circle cx="${cx}" cy="${cy}" r="24" fill="#22313f" stroke="#9fb6c8" stroke-width="4"/>` +
    [0, 120, 240]
      .map(
        (angle) =>
          `<path d="M${cx},${cy}L${around(cx, cy, turn + angle, 17).join()}" stroke="#9fb6c8" stroke-width="6"/>`,
      )
      .join('')
  );
};

const bell = (at: number) => Math.exp(-(at ** 2));

/** The voice on the scope: loud in its middle, as somebody speaks. */
const voice = (left: number, top: number, w: number, h: number, beat: boolean) => {
  const points = Array.from({ length: w / 3 }, (_, i) => {
    const share = (i * 3) / w;
    const loud = beat
      ? bell(((share * 3) % 1) * 9 - 2.6) * 0.9 - bell(((share * 3) % 1) * 9 - 3.6) * 0.5
      : Math.sin(i * 1.9) *
        Math.sin(share * Math.PI) *
        (0.25 + 0.65 * Math.abs(Math.sin(share * 11))) *
        (0.6 + lot(i) * 0.4);
    return `${i ? 'L' : 'M'}${left + i * 3},${(top + h / 2 - loud * h * 0.46).toFixed(1)}`;
  }).join('');
  const line = (tint: string, breadth: number) =>
    `<path d="${points}" fill="none" stroke="${tint}" stroke-width="${breadth}" stroke-linejoin="round"/>`;
  return blurred(line(color.energy, 7), 5) + line('#8fe6ff', 3);
};

/** A dial with its needle. */
const meter = (cx: number, cy: number, angle: number) => {
  const marks = Array.from({ length: 9 }, (_, i) => {
    const a = -48 + i * 12;
    return `<path d="M${around(cx, cy + 26, a, 44).join()}L${around(cx, cy + 26, a, 52).join()}" stroke="${i > 5 ? color.loss : '#3a2a1a'}" stroke-width="3"/>`;
  });
  return (
    cut([cx - 56, cy - 36, 112, 76, 10], { fill: '#0b1017', line: '#9fb6c8', lineWidth: 3 }) +
    cut([cx - 49, cy - 29, 98, 62, 8], { fill: '#ffdf9f' }) +
    marks.join('') +
    `<path d="M${cx},${cy + 28}L${around(cx, cy + 26, angle, 48).join()}" stroke="#3a1d02" stroke-width="3"/><circle cx="${cx}" cy="${cy + 28}" r="7" fill="#22313f"/>`
  );
};

const crystal = (cx: number, cy: number) => {
  const shard = (points: string, tint: string) =>
    `<path d="M${points.replaceAll(' ', 'L')}Z" fill="${tint}"/>`;
  const at = (dx: number, dy: number) => `${cx + dx},${cy + dy}`;
  return (
    shard([at(0, -70), at(22, -34), at(18, 52), at(0, 66)].join(' '), '#2f8fb8') +
    shard([at(0, -70), at(-22, -30), at(-16, 52), at(0, 66)].join(' '), '#bdf1ff') +
    shard([at(24, -14), at(38, 10), at(32, 56), at(18, 60)].join(' '), '#1f6a90') +
    shard([at(-26, 0), at(-40, 20), at(-32, 58), at(-16, 60)].join(' '), '#5fc4e6') +
    `<path d="M${at(0, -70)}L${at(-4, 10)}L${at(0, 66)}" stroke="#f0fdff" stroke-width="2" fill="none"/>`
  );
};

/** The glass in which the crystal stands, with what holds it. */
const glass = (cy: number) =>
  glow(x, cy, 210, '#4cc3e8', 0.5) +
  cut([x - 62, cy - 104, 124, 30, 8], { fill: 'url(#steel)', line: '#9fb6c8' }) +
  cut([x - 62, cy + 70, 124, 30, 8], { fill: 'url(#steel)', line: '#9fb6c8' }) +
  rect(x - 50, cy - 76, 100, 148, '#0c2734', 10) +
  glow(x, cy, 86, '#bff2ff', 0.85) +
  crystal(x, cy) +
  rect(x - 44, cy - 72, 10, 140, '#ffffff40', 5) +
  `<rect x="${x - 50}" y="${cy - 76}" width="100" height="148" rx="10" fill="none" stroke="#bff2ff" stroke-opacity="0.5" stroke-width="3"/>`;

const grille = (left: number, top: number) =>
  cut([left, top, 112, 76, 10], { fill: '#0b1017', line: '#9fb6c8', lineWidth: 3 }) +
  Array.from({ length: 6 }, (_, i) => rect(left + 12, top + 12 + i * 9.4, 88, 4, '#4a667f', 2)).join('');

const defs =
  gradient('steel', [
    [0, '#5d7a92'],
    [1, '#22313f'],
  ]) +
  gradient('reel', [
    [0, '#b9cbd8'],
    [1, '#55708a'],
  ]) +
  gradient('front', [
    [0, '#47606f'],
    [0.5, '#2c3e4d'],
    [1, '#1a2631'],
  ]);

/** The case: front, rivets, handle, feet, and cables to both sides. */
const shell =
  shine(x, 230, 350, 250, [
    [0, '#4cc3e8', 0.24],
    [0.6, '#2f6f8c', 0.1],
    [1, '#2f6f8c', 0],
  ]) +
  `<ellipse cx="${x}" cy="454" rx="318" ry="20" fill="#05080c" fill-opacity="0.7"/>` +
  `<path d="M60,330C10,350 24,430 0,440M642,330C692,350 678,430 702,440" fill="none" stroke="#0b1017" stroke-width="18"/><path d="M60,330C10,350 24,430 0,440M642,330C692,350 678,430 702,440" fill="none" stroke="#3f566a" stroke-width="10"/>` +
  `<path d="M${x - 120},44V14H${x + 120}V44" fill="none" stroke="#0b1017" stroke-width="20"/><path d="M${x - 120},44V14H${x + 120}V44" fill="none" stroke="#6a8296" stroke-width="12"/>` +
  [110, 530].map((left) => rect(left, 438, 62, 16, '#0b1017', 3)).join('') +
  cut([42, 36, 618, 408, 34], { fill: 'url(#front)', line: '#7f9bb0', lineWidth: 4 }) +
  cut([58, 52, 586, 376, 26], { line: '#0b1017', lineWidth: 3 }) +
  [
    [70, 404],
    [632, 76],
    [632, 390],
    [84, 72],
  ]
    .map(
      ([cx, cy]) =>
        `<circle cx="${cx}" cy="${cy}" r="7" fill="#0b1017"/><circle cx="${cx}" cy="${Number(cy) - 1}" r="5" fill="#9fb6c8"/>`,
    )
    .join('') +
  `<path d="M572,52h72v74z" fill="#c9781f" fill-opacity="0.85"/><path d="M590,52h20l34,36v20z" fill="#1a2631"/>`;

const scope = (beat: boolean) =>
  cut([238, 338, 226, 76, 12], { fill: '#06131a', line: '#9fb6c8', lineWidth: 3 }) +
  [0, 1, 2, 3, 4].map((i) => rect(250 + i * 50, 344, 1, 64, '#4cc3e833')).join('') +
  voice(250, 346, 202, 60, beat);

/** The tape runs from reel to reel, past the crystal. */
const tape = `<path d="M96,246L150,318H250L${x - 50},258M${width - 96},246L${width - 150},318H${width - 250}L${x + 50},258" fill="none" stroke="#0b1017" stroke-width="9"/><path d="M96,246L150,318H250L${x - 50},258M${width - 96},246L${width - 150},318H${width - 250}L${x + 50},258" fill="none" stroke="#8a5a3a" stroke-width="5"/>`;
const rollers = [150, 250, width - 250, width - 150]
  .map((cx) => `<circle cx="${cx}" cy="316" r="12" fill="#22313f" stroke="#b9cbd8" stroke-width="4"/>`)
  .join('');

const echo =
  defs +
  shell +
  tape +
  rollers +
  reel(178, 178, 88, 16) +
  reel(width - 178, 178, 58, 48) +
  glass(184) +
  meter(162, 376, 18) +
  scope(false) +
  grille(484, 338);

/** An engine that beats: pistons in place of reels. */
const piston = (cx: number, rise: number) =>
  cut([cx - 42, 84, 84, 216, 14], { fill: '#0b1017', line: '#9fb6c8', lineWidth: 3 }) +
  rect(cx - 9, 96, 18, 190, '#6a8296') +
  cut([cx - 34, 108 + rise, 68, 78, 10], { fill: 'url(#reel)', line: '#dfeaf2' }) +
  [0, 1, 2].map((i) => rect(cx - 34, 126 + rise + i * 16, 68, 5, '#22313f')).join('') +
  rect(cx - 34, 180 + rise, 68, 6, '#ffb35c');
const heartbeat =
  defs +
  shell +
  piston(124, 0) +
  piston(226, 92) +
  piston(width - 226, 30) +
  piston(width - 124, 104) +
  glass(184) +
  meter(162, 376, -22) +
  scope(true) +
  grille(484, 338);

pictures(
  'uiRes/SoulEquip',
  { echo: drawing(width, height, echo), heartbeat: drawing(width, height, heartbeat) },
  { atlas: null },
);

/** Machines to choose from: ground and sign, as they lie and as they are chosen; and the strip on which a line is printed. */
pictures('uiRes/SoulEquip', {
  bg: plate(12, { fill: '#16202ce6', line: color.edge }),
  bg_on: plate(12, { fill: '#3a2a12', line: color.amber }),
  ...each({ echo_sign: 'echo-ripples', heartbeat_sign: 'heart-beats' }, (name) => icon(name, color.caption)),
  ...each({ echo_sign_on: 'echo-ripples', heartbeat_sign_on: 'heart-beats' }, (name) =>
    icon(name, paint('brass')),
  ),
  strip: plate(4, { fill: '#e9dcbf', line: '#a8946a' }),
});
