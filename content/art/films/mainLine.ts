import { gradient } from '../kit/atmosphere';
import { type Lettering, letters } from '../kit/lettering';
import { arc, around, during, easeIn, easeOut, film, glow, lot } from '../kit/light';
import { rect } from '../kit/shapes';
import { color, paint } from '../palette';

const warning: Lettering = { size: 64, fill: paint('danger'), outline: '#2a0a0a' };

/** Slanting stripes that run along a band. */
function stripes(y: number, shift: number): string {
  const bars = Array.from({ length: 20 }, (_, i) => {
    const x = (i - 1) * 40 + shift;
    return `M${x},${y + 16}L${x + 16},${y}H${x + 36}L${x + 20},${y + 16}Z`;
  });
  return `<path d="${bars.join('')}" fill="${color.loss}"/>`;
}

// A strong enemy comes: a red band between running stripes, and a light that beats.
film('boss_coming', { width: 700, height: 170, count: 16, loop: true }, (time) => {
  const beat = 0.5 + 0.5 * Math.sin(time * Math.PI * 2);
  return (
    gradient(
      'band',
      [
        [0, '#3a0c0e', 0],
        [0.25, '#3a0c0e', 0.92],
        [0.75, '#3a0c0e', 0.92],
        [1, '#3a0c0e', 0],
      ],
      'x2="1"',
    ) +
    rect(0, 22, 700, 126, 'url(#band)') +
    glow(350, 85, 84, color.loss, 0.25 + 0.45 * beat) +
    `<clipPath id="across"><rect width="700" height="170"/></clipPath><g clip-path="url(#across)">` +
    `${stripes(4, time * 40)}${stripes(150, 40 - time * 40)}</g>` +
    letters('强敌来袭', 350, 108, warning, 'middle')
  );
});

const [width, height] = [375, 800];
const middle = [187, 400] as const;
const [columns, rows] = [6, 12];

/** Corners of the pieces: a net whose inner knots are shifted by lot. */
const knots = Array.from({ length: rows + 1 }, (_, row) =>
  Array.from({ length: columns + 1 }, (_, column): [x: number, y: number] => {
    const seed = row * 17 + column;
    const free = (at: number, end: number) => (at > 0 && at < end ? 1 : 0);
    return [
      (column / columns) * width + free(column, columns) * (lot(seed) - 0.5) * 52,
      (row / rows) * height + free(row, rows) * (lot(seed + 400) - 0.5) * 56,
    ];
  }),
);

/** Pieces of the broken screen with their middles, and how far they are from the blow: 0 to 1. */
const pieces = knots.slice(1).flatMap((lower, row) =>
  lower.slice(1).flatMap((corner, column) => {
    const upper = knots[row] ?? [];
    const [a, b, d] = [upper[column], upper[column + 1], lower[column]];
    if (!a || !b || !d) return [];
    const halves =
      lot(row * 31 + column) > 0.5
        ? [
            [a, b, corner],
            [a, corner, d],
          ]
        : [
            [a, b, d],
            [b, corner, d],
          ];
    return halves.map((corners) => {
      const x = corners.reduce((sum, [at]) => sum + at, 0) / 3;
      const y = corners.reduce((sum, [, at]) => sum + at, 0) / 3;
      const far = Math.hypot((x - middle[0]) / 0.6, y - middle[1]) / 510;
      return { path: `M${corners.join('L')}Z`, x, y, far: Math.min(1, far) };
    });
  }),
);

const glass = ['#101a24', '#16242f', '#1b2c3a', '#0d151d'];

const piece = (index: number, path: string, solid: number, edge: number): string =>
  `<path d="${path}" fill="${glass[index % glass.length]}" fill-opacity="${solid}" stroke="#dcf1ff" stroke-width="1.4" stroke-opacity="${edge}"/>`;

// The screen breaks: cracks run out from its middle, and behind them it goes dark.
film('screen_break', { width, height, count: 10 }, (time) => {
  const hit = 1 - during(time, 0, 0.5);
  const shown = pieces.map(({ path, far }, i) => {
    const crack = during(time, far * 0.5, far * 0.5 + 0.15);
    return crack ? piece(i, path, during(time, 0.3 + far * 0.3, 0.8 + far * 0.2), crack) : '';
  });
  return shown.join('') + glow(...middle, 60 + 220 * easeOut(time), '#dcf1ff', hit);
});

// Its pieces fall, those in the middle first.
film('screen_fall', { width, height, count: 10 }, (time) =>
  pieces
    .map(({ path, x, y, far }, i) => {
      const fall = during(time, far * 0.35, far * 0.35 + 0.62);
      if (fall === 1) return '';
      const turn = (lot(i + 90) - 0.5) * 120 * fall;
      const side = (x - middle[0]) * 0.5 * fall;
      const size = 1 - 0.35 * fall;
      const place = `translate(${x + side},${y + 520 * easeIn(fall) - 20 * fall}) rotate(${turn}) scale(${size}) translate(${-x},${-y})`;
      return `<g transform="${place}" opacity="${1 - fall ** 3}">${piece(i, path, 1, 0.8)}</g>`;
    })
    .join(''),
);

// The squad looks for the enemy: a beam turns in a ring.
film('searching', { width: 120, height: 120, count: 16, loop: true }, (time) => {
  const turn = time * 360;
  const beam = Array.from({ length: 8 }, (_, i) =>
    arc(60, 60, [6, 50], [turn - (i + 1) * 10, turn - i * 10], color.energy, 0.7 * (1 - i / 8)),
  );
  const found = around(60, 60, 220, 30);
  const since = (time - 220 / 360 + 1) % 1;
  return (
    arc(60, 60, [50, 54], [0, 180], color.edgeBright) +
    arc(60, 60, [50, 54], [180, 360], color.edgeBright) +
    arc(60, 60, [27, 28], [0, 180], color.edge) +
    arc(60, 60, [27, 28], [180, 360], color.edge) +
    beam.join('') +
    glow(...found, 9, color.loss, 1 - since)
  );
});
