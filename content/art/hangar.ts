import { blurred, gradient, shine, wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { arc, around, ring } from './kit/light';
import { cut, drawing, rect } from './kit/shapes';
import { color, paint } from './palette';

/** The tube through which drones leave, and the desk with the five boxes that can be fed to one. */

const [width, height] = [750, 640];
/** Wall above it, which long screens show. */
const wall = 150;
/** Middle of the tube. */
const [x, y] = [375, 236];
/** Middles of the five places on the desk, and how large they are. */
const boxes = [0, 1, 2, 3, 4].map((i) => 24 + 67 + i * 142);
const [desk, size] = [534, 128];

const at = (angle: number, distance: number) =>
  around(x, y, angle, distance)
    .map((value) => value.toFixed(1))
    .join();

/** Rings of the tube, from the mouth to its far end. */
const depths = [214, 182, 154, 130, 110] as const;
const tube = depths
  .map((radius, i) => {
    const tint = ['#2a3a49', '#243341', '#1f2c38', '#1a2530', '#16202a'][i] ?? '';
    const ribs = Array.from(
      { length: 24 },
      (_, n) => `M${at(n * 15, radius)}L${at(n * 15, depths[i + 1] ?? 92)}`,
    );
    return (
      `<circle cx="${x}" cy="${y}" r="${radius}" fill="${tint}"/>` +
      `<path d="${ribs.join('')}" stroke="#05080c" stroke-opacity="0.5" stroke-width="2"/>` +
      ring(x, y, radius - 1, 4, '#05080c', 0.8) +
      arc(x, y, [radius - 8, radius - 4], [-62, 62], '#ffce8a', 0.85 - i * 0.12)
    );
  })
  .join('');

/** The evening at its end. */
const sky =
  `${gradient('sky', [
    [0, '#5b7688'],
    [0.5, '#e0a468'],
    [0.68, '#ffd093'],
    [0.7, '#6b4a34'],
    [1, '#3a2a22'],
  ])}<circle cx="${x}" cy="${y}" r="92" fill="url(#sky)"/>` +
  `<path d="M${x - 90},${y + 18}l26,-9l18,5l30,-16l26,14l24,-7l30,9l26,4v6H${x - 90}Z" fill="#8a5f43"/>` +
  ring(x, y, 94, 5, '#05080c');

/** The heavy ring around its mouth, with its lamps. */
const mouth =
  ring(x + 2, y + 8, 234, 46, '#000', 0.4) +
  `${gradient('steel', [
    [0, '#64829a'],
    [1, '#1d2b39'],
  ])}<circle cx="${x}" cy="${y}" r="234" fill="none" stroke="url(#steel)" stroke-width="40"/>` +
  ring(x, y, 254, 2, '#8fb0c8') +
  ring(x, y, 214, 3, '#05080c') +
  Array.from({ length: 12 }, (_, i) => {
    const angle = i * 30 + 15;
    const [a, b] = [angle - 7, angle + 7];
    const plateAt = `M${at(a, 222)}L${at(b, 222)}L${at(b, 246)}L${at(a, 246)}Z`;
    const isLamp = i % 3 === 1;
    return `<path d="${plateAt}" fill="${isLamp ? '#ffd59a' : '#0d151d'}" fill-opacity="${isLamp ? 1 : 0.55}"/>${
      isLamp ? blurred(`<path d="${plateAt}" fill="#ffb35c"/>`, 8) : ''
    }`;
  }).join('');

/** From each box a hose runs up to the drone's berth. */
const hoses = boxes
  .map((from, i) => {
    const to = x + (i - 2) * 54;
    const top = 434 + Math.abs(i - 2) * -7;
    const path = `M${from},${desk - size / 2}C${from},${top + 12} ${to},${desk - 78} ${to},${top}`;
    const line = (tint: string, breadth: number, more = '') =>
      `<path d="${path}" fill="none" stroke="${tint}" stroke-width="${breadth}" ${more}/>`;
    return (
      line('#05080c', 18, 'stroke-opacity="0.6"') +
      line('#33475a', 12) +
      line(color.amber, 4, 'stroke-dasharray="12 9"')
    );
  })
  .join('');

const berth =
  `<path d="M${x - 156},424H${x + 156}L${x + 130},462H${x - 130}Z" fill="#2f4358" stroke="${color.edgeBright}" stroke-width="2"/>` +
  rect(x - 146, 426, 292, 3, '#ffce8a', 1);

const place = (middle: number) => {
  const [left, top] = [middle - size / 2, desk - size / 2];
  return (
    cut([left + 2, top + 6, size, size, 16], { fill: '#000', opacity: 0.45 }) +
    cut([left, top, size, size, 16], { fill: '#22313f', line: color.edge, lineWidth: 3 }) +
    cut([left + 8, top + 8, size - 16, size - 16, 12], { fill: '#0a1017' })
  );
};

const hall =
  wash(-wall, wall + height, [
    [0, '#17212b'],
    [0.7, '#202d39'],
    [1, '#121a23'],
  ]) +
  [70, 640]
    .map(
      (left) =>
        rect(left, -wall, 40, wall + height, '#111922') + rect(left, -wall, 4, wall + height, '#4d667b66'),
    )
    .join('') +
  shine(x, y, 460, 400, [
    [0, '#ffc98a', 0.34],
    [0.6, '#ffb35c', 0.12],
    [1, '#ffb35c', 0],
  ]) +
  `<path d="M0,456H${width}V${height}H0Z" fill="#0e151d"/><path d="M0,456H${width}" stroke="#5f7e96" stroke-width="2"/>`;

/** The tube, with the desk and its boxes or without. */
const hangar = (desk: string) =>
  drawing(
    width,
    wall + height,
    `<mask id="soft">${wash(-wall, wall + height, [
      [0, '#000'],
      [0.08, '#fff'],
      [0.95, '#fff'],
      [1, '#000'],
    ])}</mask><g transform="translate(0,${wall})"><g mask="url(#soft)">` +
      hall +
      `<g transform="translate(${x},${y + 16}) scale(0.92) translate(${-x},${-y})">${tube}${sky}${mouth}</g>` +
      desk +
      shine(x, y + 40, 560, 470, [
        [0, '#05080c', 0],
        [0.6, '#05080c', 0.04],
        [1, '#05080c', 0.7],
      ]) +
      '</g></g>',
  );

pictures(
  'uiRes/assassin',
  { hangar: hangar(hoses + berth + boxes.map(place).join('')), launch_tube: hangar('') },
  { atlas: null },
);

/** A drone from above, as large as is wanted: its hull, and its rotors with their sizes. */
const fromAbove = (
  hull: string,
  rotors: readonly (readonly [right: number, down: number, radius: number])[],
) => {
  const [middle, center] = [44, 42];
  const sides = rotors.flatMap(([right, down, r]) =>
    right
      ? [
          [-right, down, r],
          [right, down, r],
        ]
      : [[0, down, r]],
  );
  const arms = sides.map(([right = 0, down = 0]) => `M${middle},${center}l${right},${down}`).join('');
  const rounds = sides.map(([right = 0, down = 0, r = 0], i) => {
    const [cx, cy] = [middle + right, center + down];
    const blades = [0, 120, 240].map((turn) => {
      const [a, b] = [around(cx, cy, turn + i * 40, r - 2), around(cx, cy, turn + i * 40 + 26, r - 3)];
      return `M${cx},${cy}L${a}L${b}Z`;
    });
    return (
      `<circle cx="${cx}" cy="${cy}" r="${r + 1.6}" fill="#0b1118"/><circle cx="${cx}" cy="${cy}" r="${r}" fill="#1a2530" stroke="${paint('iron')}" stroke-width="2.6"/>` +
      `<circle cx="${cx}" cy="${cy}" r="${r - 3}" fill="#8fa3b5" fill-opacity="0.16"/><path d="${blades.join('')}" fill="#a9bccd"/>` +
      `<circle cx="${cx}" cy="${cy}" r="2.6" fill="${color.amber}"/>`
    );
  });
  const outline = `<path d="${hull}" fill="none" stroke="#0b1118" stroke-width="1.8"/>`;
  const body =
    `<clipPath id="hull"><path d="${hull}"/></clipPath><path d="${hull}" fill="${paint('iron')}"/><g clip-path="url(#hull)">` +
    rect(middle, 0, 44, 88, '#22313f73') +
    rect(middle - 0.5, 0, 1, 88, '#22313f99') +
    rect(20, 50, 48, 4.5, color.amber) +
    rect(20, 56, 48, 1, '#22313f99') +
    `</g>${outline}`;
  const eye = `<circle cx="${middle}" cy="${center - 8}" r="5.4" fill="#0b1118"/><circle cx="${middle}" cy="${center - 8}" r="3.8" fill="${color.energy}"/><circle cx="${middle - 1.2}" cy="${center - 9.2}" r="1.3" fill="#fff"/>`;
  return (size: number) =>
    drawing(
      size,
      size,
      `<g transform="scale(${size / 88})"><path d="${arms}" stroke="#0b1118" stroke-width="8"/><path d="${arms}" stroke="#6f8799" stroke-width="5"/>${rounds.join('')}${body}${eye}</g>`,
    );
};

const drones = {
  swift: fromAbove('M44,14L56,30L54,58L44,70L34,58L32,30Z', [[25, -2, 13]]),
  shrike: fromAbove('M44,10L54,40L48,62H40L34,40Z', [
    [24, -10, 12],
    [0, 30, 11],
  ]),
  heron: fromAbove('M44,6L50,24L52,66L44,78L36,66L38,24Z', [
    [20, -12, 11],
    [24, 18, 14],
  ]),
};

/** On their rails, and as kits in the bag. */
pictures('uiRes/assassin', {
  swift: drones.swift(200),
  shrike: drones.shrike(200),
  heron: drones.heron(200),
});
pictures('uiRes/goods', {
  swift_kit: drones.swift(88),
  shrike_kit: drones.shrike(88),
  heron_kit: drones.heron(88),
});

/** On which rail a drone waits: the first, second and third to be launched. */
const rail = (tint: string) => drawing(30, 30, cut([0, 0, 30, 30, 6], { fill: tint, line: '#ffffff59' }));
pictures('uiRes/assassin', {
  tab_weapon_01: rail('#b5742b'),
  tab_weapon_02: rail('#3d5a73'),
  tab_weapon_03: rail('#3d5a73'),
});
