/*
 * Builds pictures as strings of SVG elements without an svg tag around them, so the caller
 * supplies the canvas. Paint is grey throughout: black for the body, white where it is hottest,
 * with opacity shaping the soft edges. Many outlines are lists of points from around(), which
 * templates turn into "x,y" text. Functions that take a time draw a single moment, so a moving
 * picture needs one call for each frame.
 */
import { arc, around, during, easeOut, lot, ring } from '../../art/kit/light';

/**
 * Shared by light, band, sweep and rays, and not reset: url(#id) must find its own gradient when
 * several drawings land in one document. Equal calls therefore return different text.
 */
let gradients = 0;

/** A round light; `heat` is how far its white goes. */
export function light(x: number, y: number, radius: number, heat: number, opacity = 1): string {
  // A light that has shrunk or faded to nothing adds no markup and uses up no id.
  if (radius <= 0 || opacity <= 0) return '';
  const id = `light${gradients++}`;
  const stops = [0, 0.12, 0.25, 0.4, 0.6, 0.8, 1].map((at) => {
    // White holds out to 0.4 of `heat` and is gone at 1.4 of it: with heat 0.5, the stop at 0.4
    // gets 153 and the one at 0.8 gets 0. The check for zero heat avoids 0 / 0 at the centre,
    // which would write NaN into the colour.
    const hot = heat && Math.round(255 * Math.min(1, Math.max(0, 1.4 - at / heat)));
    return `<stop offset="${at}" stop-color="rgb(${hot},${hot},${hot})" stop-opacity="${(1 - at) ** 1.7}"/>`;
  });
  return (
    `<radialGradient id="${id}">${stops.join('')}</radialGradient>` +
    `<circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${id})" opacity="${opacity}"/>`
  );
}

/** A band that is brightest along its middle line. */
export function band(
  width: number,
  height: number,
  stops: readonly (readonly [at: number, opacity: number])[],
): string {
  // One number serves three ids: the plain one for the colours across, "f" for the fade along the
  // height and "m" for the mask that multiplies the two.
  const id = `band${gradients++}`;
  const lines = Array.from({ length: 17 }, (_, i) => {
    // Runs from 1 at the left edge to 0 at the ninth stop and back to 1. White ends at about 0.38,
    // so just the seven inner stops are lighter than black.
    const off = Math.abs(i / 8 - 1);
    const hot = Math.round(255 * Math.max(0, 1 - off * 2.6));
    return `<stop offset="${i / 16}" stop-color="rgb(${hot},${hot},${hot})" stop-opacity="${(1 - off) ** 1.4}"/>`;
  });
  const fades = stops.map(
    ([at, opacity]) => `<stop offset="${at}" stop-color="#fff" stop-opacity="${opacity}"/>`,
  );
  return (
    `<linearGradient id="${id}">${lines.join('')}</linearGradient>` +
    `<linearGradient id="${id}f" x2="0" y2="1">${fades.join('')}</linearGradient>` +
    `<mask id="${id}m"><rect width="${width}" height="${height}" fill="url(#${id}f)"/></mask>` +
    `<rect width="${width}" height="${height}" fill="url(#${id})" mask="url(#${id}m)"/>`
  );
}

/** Spikes around a middle, long and short by turns. */
function spikes(middle: number, reaches: readonly number[], width: number, turn = 0): string {
  return reaches
    .map((reach, i) => {
      const angle = turn + (i * 360) / reaches.length;
      const [x, y] = around(middle, middle, angle, reach);
      // The base lies across the middle, so `width` is half of its breadth. Four reaches give four
      // triangles, 90 degrees apart.
      const [left, right] = [-90, 90].map((side) => around(middle, middle, angle + side, width));
      return `M${left}L${x},${y}L${right}Z`;
    })
    .join('');
}

/**
 * The white core is painted last, at 74% of the length and 55% of the width, and needs the same
 * turn to stay inside its dark rim.
 */
export const star = (middle: number, reaches: readonly number[], width: number, turn = 0): string =>
  `<path d="${spikes(middle, reaches, width, turn)}" fill="#000" opacity=".75"/>` +
  `<path d="${spikes(
    middle,
    reaches.map((reach) => reach * 0.74),
    width * 0.55,
    turn,
  )}" fill="#fff"/>`;

/** A cloud of facets, as everything here has. It breaks up from its edges. */
export function puff(size: number, time: number, seed: number): string {
  const middle = size / 2;
  const balls = Array.from({ length: 9 }, (_, i) => {
    // Ball 0 holds the middle while the other eight drift outwards around it.
    const spread = i === 0 ? 0 : size * (0.15 + 0.06 * time);
    const [x, y] = around(middle, middle, i * 45 + lot(seed + i) * 30, spread);
    // The offsets 20 and 40 keep the draws for size and shrinking apart from those for the angle,
    // as i stays below 9. Each ball starts to shrink at its own moment.
    const radius =
      size * (0.2 + lot(seed + i + 20) * 0.07) * (1 - during(time, 0.15 + lot(seed + i + 40) * 0.5, 1.25));
    const corners = Array.from({ length: 7 }, (_, k) => around(x, y, k * (360 / 7) + i * 17, radius));
    // The lit facet is moved up and to the left. Its farthest corner is about 0.88 of the radius
    // from the ball's centre, still within the flat sides at 0.90.
    const lit = Array.from({ length: 7 }, (_, k) =>
      around(x - radius * 0.16, y - radius * 0.2, k * (360 / 7) + i * 17, radius * 0.62),
    );
    return { body: `M${corners.join('L')}Z`, top: `M${lit.join('L')}Z` };
  });
  // All bodies come before all tops, so no ball hides the lit facet of another.
  const path = (part: 'body' | 'top') => balls.map((ball) => ball[part]).join('');
  return (
    `<path d="${path('body')}" fill="#000"/><path d="${path('top')}" fill="#2c2c2c"/>` +
    `<path d="${balls[0]?.top ?? ''}" fill="#3e3e3e"/>`
  );
}

/** The blade's way, from its start to its end; the oldest part goes first. */
export function sweep(size: number, time: number): string {
  const middle = size / 2;
  // The head's span begins before time 0, so the first frame already shows a blade; the tail sets
  // off later and catches up.
  const head = -105 + 210 * easeOut(during(time, -0.35, 0.55));
  const tail = -105 + 210 * during(time, 0.12, 1.1) ** 1.4;
  if (tail >= head) return '';
  const outer = middle * 0.95;
  /** A sickle that is thickest near its head; `from` and `to` are shares of its thickness. */
  const sickle = (from: number, to: number): string => {
    const steps = 14;
    const sides = [from, to].map((depth) =>
      Array.from({ length: steps + 1 }, (_, i) => {
        const share = i / steps;
        // Thickness is zero at both ends and greatest at a share of about 0.68, since 0.68 ** 1.8
        // is 0.5. A share above 1 would make the sine negative and its power NaN.
        const thick = middle * 0.5 * Math.sin(Math.PI * share ** 1.8) ** 0.8;
        return around(middle, middle, tail + (head - tail) * share, outer - thick * depth);
      }),
    );
    // The inner side is reversed so that the outline returns to its start without crossing itself.
    const [above = [], below = []] = sides;
    return `M${[...above, ...below.reverse()].join('L')}Z`;
  };
  const id = `sweep${gradients++}`;
  const [from, to] = [tail, head].map((angle) => around(middle, middle, angle, outer));
  // The gradient is tied to the tail and head points, so the fade follows the blade as it turns.
  const ends = `gradientUnits="userSpaceOnUse" x1="${from?.[0]}" y1="${from?.[1]}" x2="${to?.[0]}" y2="${to?.[1]}"`;
  return (
    `<linearGradient id="${id}" ${ends}><stop offset="0" stop-opacity=".15"/><stop offset=".7" stop-opacity=".9"/></linearGradient>` +
    `<path d="${sickle(0, 1)}" fill="url(#${id})"/><path d="${sickle(0.06, 0.42)}" fill="#fff"/>`
  );
}

/** A discharge from the upper to the lower edge. */
export function bolt(width: number, height: number, seed: number): string {
  const line = (spread: number, from: number, to: number, shift: number): string => {
    const count = Math.max(2, Math.round((to - from) / 22));
    const points = Array.from({ length: count + 1 }, (_, i) => {
      // The ends keep a quarter of the sideways play, so the bolt starts and lands near the
      // middle.
      const free = i === 0 || i === count ? 0.25 : 1;
      return [
        width / 2 + (lot(seed + i + shift) - 0.5) * width * spread * free,
        from + ((to - from) * i) / count,
      ];
    });
    return `M${points.join('L')}`;
  };
  const main = line(0.6, 2, height - 2, 0);
  const side = line(0.85, height * 0.3, height * 0.72, 31);
  // Wide faint strokes lie under a thin white one, which makes a glow without a filter: 15, 7.8
  // and 3 wide for the main line.
  const draw = (path: string, thick: number): string =>
    [
      [5, '#000', 0.22],
      [2.6, '#000', 0.5],
      [1, '#fff', 1],
    ]
      .map(
        ([size, fill, opacity]) =>
          `<path d="${path}" fill="none" stroke="${fill}" stroke-width="${Number(size) * thick}" stroke-opacity="${opacity}" stroke-linejoin="bevel"/>`,
      )
      .join('');
  return draw(main, 3) + draw(side, 1.4);
}

/** A tongue of fire that licks upwards. */
export function flame(width: number, height: number, time: number): string {
  // Whole turns of time repeat, so time 1 matches time 0 and the fire can loop. The factor `share`
  // pins the foot and lets the tip sway most.
  const wave = (share: number, phase: number) => Math.sin((time + phase + share * 0.9) * Math.PI * 2) * share;
  const tongue = (wide: number, high: number, phase: number, fill: string, opacity: number): string => {
    const steps = 9;
    const sides = [-1, 1].map((side) =>
      Array.from({ length: steps + 1 }, (_, i) => {
        const share = i / steps;
        // Widest at a share of about 0.3, closing to a point at the top. 0.28 and 0.72 must not
        // add up to more than 1, or the power yields NaN.
        const half = wide * Math.sin(Math.PI * (0.28 + 0.72 * share)) ** 0.9 * (1 - share * 0.25);
        return [
          width / 2 + side * half + wave(share, phase) * width * 0.13,
          height - 4 - share * high,
        ] as const;
      }),
    );
    const [left = [], right = []] = sides;
    return `<path d="M${[...left, ...right.reverse()].join('L')}Z" fill="${fill}" opacity="${opacity}"/>`;
  };
  // Painted from the largest to the smallest, each with its own phase so that they don't sway as
  // one.
  return (
    tongue(width * 0.34, height * 0.9, 0, '#000', 0.55) +
    tongue(width * 0.26, height * 0.7, 0.2, '#000', 0.75) +
    tongue(width * 0.19, height * 0.52, 0.35, '#777', 0.9) +
    tongue(width * 0.11, height * 0.34, 0.5, '#fff', 1)
  );
}

const polygon = (x: number, y: number, radius: number, corners: number, turn = 0): string =>
  `M${Array.from({ length: corners }, (_, i) => around(x, y, turn + (i * 360) / corners, radius)).join('L')}Z`;

/** A dial on the floor, as instruments have it. */
export function dial(size: number): string {
  const middle = size / 2;
  // Ticks are 7.5 degrees apart, and each sixth is long, which makes eight long ones at 45
  // degrees.
  const ticks = Array.from({ length: 48 }, (_, i) => {
    const long = i % 6 === 0;
    return arc(
      middle,
      middle,
      [middle * (long ? 0.66 : 0.72), middle * 0.78],
      [i * 7.5 - 0.9, i * 7.5 + 0.9],
      '#000',
      long ? 0.9 : 0.5,
    );
  });
  const arcs = [0, 1, 2].map(
    (i) =>
      arc(middle, middle, [middle * 0.84, middle * 0.95], [i * 120 + 8, i * 120 + 98], '#000', 0.85) +
      arc(middle, middle, [middle * 0.88, middle * 0.91], [i * 120 + 8, i * 120 + 98], '#fff', 0.8) +
      arc(middle, middle, [middle * 0.5, middle * 0.53], [i * 120 + 50, i * 120 + 140], '#000', 0.8),
  );
  return ticks.join('') + arcs.join('');
}

/** Cracks that run out from a blow on the ground. */
export function cracks(size: number): string {
  const middle = size / 2;
  return Array.from({ length: 9 }, (_, i) => {
    const angle = i * 40 + lot(i) * 22;
    const reach = middle * (0.62 + lot(i + 9) * 0.34);
    // Both sides share the same wobble, so a crack bends without changing width; the side angle
    // shrinks from 6.3 degrees near the middle to none at the tip.
    const bend = (share: number, side: number): [number, number] =>
      around(middle, middle, angle + side + Math.sin(share * 9 + i) * 7, reach * share);
    const left = [0.1, 0.35, 0.65].map((share) => bend(share, -7 * (1 - share)));
    const right = [0.65, 0.35, 0.1].map((share) => bend(share, 7 * (1 - share)));
    return `<path d="M${[...left, bend(1, 0), ...right].join('L')}Z" fill="#000"/>`;
  }).join('');
}

/** Six-sided cells that go on from one tile to the next: four across, and as many rows as fit their height. */
export function cells(width: number, height: number): string {
  const across = width / 4;
  // Cells stand on a corner, so their width is radius * √3 and rows lie 1.5 radii apart. Joining
  // up and down also needs a height that is a multiple of 3 radii: about 110.9 for a width of 256.
  const radius = across / Math.sqrt(3);
  let paths = '';
  // Starting at -1 and running past the far edge leaves cut cells there instead of gaps. Row -1 is
  // shifted too, since -1 % 2 is -1, which counts as true.
  for (let row = -1; row * radius * 1.5 < height + radius; row++) {
    for (let column = -1; column * across < width + across; column++) {
      paths += polygon(column * across + (row % 2 ? across / 2 : 0), row * radius * 1.5, radius - 1.4, 6);
    }
  }
  return (
    `<rect width="${width}" height="${height}" fill="#000" opacity=".16"/>` +
    `<path d="${paths}" fill="#000" fill-opacity=".12" stroke="#000" stroke-width="3"/>` +
    `<path d="${paths}" fill="none" stroke="#fff" stroke-width="1" stroke-opacity=".7"/>`
  );
}

/** Light that runs out in a ring: sharp outside, soft inside. */
export function wave(size: number): string {
  const middle = size / 2;
  const rings = Array.from({ length: 12 }, (_, i) => {
    const share = i / 11;
    // Rings step by 0.02 of the middle but are 0.03 thick, so they overlap without gaps. Only the
    // outer five turn lighter than black.
    const radius = middle * (0.72 + share * 0.22);
    const hot = Math.round(255 * Math.max(0, share * 2.4 - 1.4));
    return ring(middle, middle, radius, middle * 0.03, `rgb(${hot},${hot},${hot})`, share ** 1.6);
  });
  return rings.join('');
}

/** Beams of light from a middle. */
export function rays(size: number): string {
  const middle = size / 2;
  const id = `rays${gradients++}`;
  const beams = Array.from({ length: 10 }, (_, i) => {
    const half = 4 + lot(i + 5) * 5;
    const reach = middle * (0.78 + lot(i) * 0.2);
    return `M${middle},${middle}L${around(middle, middle, i * 36 - half, reach)}L${around(middle, middle, i * 36 + half, reach)}Z`;
  });
  // Light is gone at 0.8 of the middle, so the uneven ends of longer beams don't show.
  return (
    `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${middle}" cy="${middle}" r="${middle * 0.8}">` +
    '<stop offset="0.1" stop-opacity="0.9"/><stop offset="1" stop-opacity="0"/></radialGradient>' +
    `<path d="${beams.join('')}" fill="url(#${id})"/>`
  );
}

/** The surface of a liquid with two waves, so that it can move on by one of them without an end. */
export function surf(width: number, height: number): string {
  const line = (drop: number): string =>
    Array.from({ length: 33 }, (_, i) => {
      // The first sine has two periods across the width and the second four, so a shift by half
      // the width fits exactly. Heights stay between 2 and 18 for a drop of 0.
      const y = 10 + drop + Math.sin((i / 16) * Math.PI * 2) * 6 + Math.sin((i / 8) * Math.PI * 2 + 1) * 2;
      return `${(i / 32) * width},${y}`;
    }).join('L');
  // The white line lies 1.5 lower, half its thickness, so its upper edge follows the surface.
  return (
    `<path d="M${line(0)}L${width},${height}L0,${height}Z" fill="#000"/>` +
    `<path d="M${line(1.5)}" fill="none" stroke="#fff" stroke-width="3"/>`
  );
}

/**
 * Two facets over the black body share a ridge from the top corner to near the centre; the left is
 * lighter, and the lower part stays black.
 */
export const shard = (size: number): string =>
  `<path d="M${size * 0.5},2L${size - 3},${size * 0.55}L${size * 0.45},${size - 2}L3,${size * 0.4}Z" fill="#000"/>` +
  `<path d="M${size * 0.5},2L${size * 0.52},${size * 0.5}L3,${size * 0.4}Z" fill="#999"/>` +
  `<path d="M${size * 0.5},2L${size - 3},${size * 0.55}L${size * 0.52},${size * 0.5}Z" fill="#333"/>`;
