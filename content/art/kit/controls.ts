import { color, paint, rarity } from '../palette';
import { gradient, stops } from './atmosphere';
import type { Drawing } from './Drawing';
import { glyph } from './icons';
import { brow, type Cut, circle, cut, drawing, foot, rect, sliced, states } from './shapes';

const buttonLooks = {
  amber: { up: paint('amber'), down: paint('amberPressed'), line: '#ffe0a6', lineDown: '#e9b05c' },
  steel: { up: paint('steel'), down: paint('steelPressed'), line: color.edgeBright, lineDown: color.edge },
  gray: { up: paint('gray'), down: paint('grayPressed'), line: '#868f98', lineDown: '#5a636b' },
} as const;

/** Button of any size from 40 × 40. */
export function button(kind: keyof typeof buttonLooks): Drawing {
  const { up, down, line, lineDown } = buttonLooks[kind];
  const shape: Cut = [0, 1, 72, 70, 14];
  const raised =
    brow(shape, 2, { fill: '#fff', opacity: 0.28 }) + foot(shape, 4, { fill: '#000', opacity: 0.2 });
  const sunk = brow(shape, 5, { fill: '#000', opacity: 0.28 });
  return states(72, 72, '18,18,18,18', [
    cut(shape, { fill: up, line }) + raised,
    cut(shape, { fill: down, line: lineDown }) + sunk,
    cut(shape, { fill: paint('amberDark'), line: color.amber }),
  ]);
}

/** Button without other states, for images that are pressed by a script. */
export function plainButton(kind: keyof typeof buttonLooks, width: number, height: number): Drawing {
  const { up, line } = buttonLooks[kind];
  const shape: Cut = [0, 0, width, height, 12];
  const svg = cut(shape, { fill: up, line }) + foot(shape, 3, { fill: '#000', opacity: 0.2 });
  return sliced(width, height, '16,16,16,16', svg);
}

/** Cross that closes a window, and the same under a finger; with room for the finger around it. */
export function closeButton(): Drawing {
  const size = 72;
  const up = glyph('cancel', 18, 18, 36, color.caption);
  const down = glyph('cancel', 20, size + 20, 32, color.amber);
  return { ...drawing(size, size * 2, up + down), states: 2 };
}

/** Tab with an icon above its name, or the name alone. */
export function tab(): Drawing {
  const shape: Cut = [0, 1, 120, 58, 12];
  const lit = foot(shape, 4, { fill: color.amber, opacity: 0.55 });
  return states(120, 60, '18,18,18,18', [
    cut(shape, { fill: '#121a24', line: color.edgeFaint }),
    cut(shape, { fill: color.ink, line: color.edge }),
    cut(shape, { fill: paint('amberDark'), line: color.amber }) + lit,
  ]);
}

/** The two highest rarities have dark colours of their own: a second, bright line runs around them. */
const brightLines: Readonly<
  Record<number, { line: string; lineWidth: number; frame: number; glow: string }>
> = {
  7: { line: '#c9d6e2', lineWidth: 2, frame: 5, glow: '#7f97ad' },
  8: { line: '#ff8aa4', lineWidth: 1, frame: 3, glow: rarity[8] },
};

/** Frame of an item: its rarity colours the edge and lights the ground from below; the foot is dark for a number. */
export function itemFrame(rare: number): Drawing {
  const line = rarity[rare] ?? rarity[0];
  const bright = brightLines[rare];
  const frame = bright?.frame ?? 3;
  const shape: Cut = [0, 0, 92, 92, 10];
  const strength = rare < 2 ? 0.34 : 0.66;
  const light = `<radialGradient id="light" cx="0.5" cy="0.7" r="0.8">${stops([
    [0, bright?.glow ?? line, strength],
    [0.5, bright?.glow ?? line, strength * 0.45],
    [1, bright?.glow ?? line, 0.03],
  ])}</radialGradient>`;
  const dark = gradient('dark', [
    [0, color.ink, 0],
    [1, color.ink, 0.8],
  ]);
  const svg =
    light +
    dark +
    cut(shape, { fill: '#121b26' }) +
    cut(shape, { fill: 'url(#light)' }) +
    foot(shape, 30, { fill: 'url(#dark)' }, frame) +
    brow(shape, 2, { fill: '#fff', opacity: 0.16 }, frame) +
    cut(shape, { line, lineWidth: frame }) +
    (bright ? cut(shape, bright) : '');
  return sliced(92, 92, '24,14,32,14', svg);
}

/** Ground and fill of a progress bar: "name" and "name$bar". */
export function progress<N extends string>(name: N, fill: string): Record<N | `${N}$bar`, Drawing> {
  const ground = rect(0, 0, 24, 12, '#0b1017', 3);
  const bar = rect(2, 2, 20, 8, fill, 2);
  const drawings = {
    [name]: sliced(24, 12, '3,5,3,5', ground),
    [`${name}$bar`]: sliced(24, 12, '3,5,3,5', bar),
  };
  return drawings as Record<N | `${N}$bar`, Drawing>;
}

/** Steel ground with two cut corners, a fine light on its upper edge and a dark one on its lower. */
export function steelPlate(corner: number, look: { readonly fill: string; readonly line: string }): Drawing {
  const border = corner + 4;
  const size = border * 3;
  const shape: Cut = [0, 0, size, size, corner];
  const edges =
    brow(shape, 2, { fill: '#fff', opacity: 0.09 }) + foot(shape, 2, { fill: '#000', opacity: 0.35 });
  return sliced(size, size, `${border},${border},${border},${border}`, cut(shape, look) + edges);
}

/** Ground of a page's name: it comes out of the screen's left edge. */
export function titlePlate(): Drawing {
  const [width, height, corner] = [96, 64, 22];
  const steel = gradient('steel', [
    [0, '#3a5269'],
    [1, '#1b2836'],
  ]);
  const shape = `M0,0H${width}V${height - corner}L${width - corner},${height}H0Z`;
  const line = `M0,1H${width - 1}V${height - corner}L${width - corner},${height - 1}H0`;
  return sliced(
    width,
    height,
    '4,32,28,16',
    `${steel}<path d="${shape}" fill="url(#steel)"/>${rect(0, 1, width - 2, 2, '#ffffff2e')}` +
      `<path d="${line}" fill="none" stroke="${color.edgeBright}" stroke-width="2"/>${rect(0, 0, 7, height, paint('amber'))}`,
  );
}

/** Ground of the tab that is open: lit from its amber upper edge. */
export function chosenTab(): Drawing {
  const shape: Cut = [0, 0, 96, 96, 14];
  const light = gradient('light', [
    [0, color.amber, 0.55],
    [0.6, color.amber, 0.14],
    [1, color.amber, 0.06],
  ]);
  return sliced(
    96,
    96,
    '20,20,20,20',
    light +
      cut(shape, { fill: '#1b1712' }) +
      cut(shape, { fill: 'url(#light)', line: '#a8682266' }) +
      brow(shape, 4, { fill: color.amber }, 0),
  );
}

/** Ground of a hero's head: cool light from behind. */
export function heroFrame(): Drawing {
  const shape: Cut = [0, 0, 96, 96, 14];
  const light = `<radialGradient id="light" cx="0.5" cy="0.36" r="0.72">${stops([
    [0, '#7fa3bf', 0.85],
    [0.55, '#43617a', 0.6],
    [1, '#1b2936', 0.5],
  ])}</radialGradient>`;
  return sliced(
    96,
    96,
    '20,20,20,20',
    light +
      cut(shape, { fill: '#16202c' }) +
      cut(shape, { fill: 'url(#light)', line: color.edgeBright, lineWidth: 3 }),
  );
}

/** Slanting strokes, as on the edge of a loading ramp. */
export function hazard(height: number, fill: string): string {
  const stroke = height * 0.36;
  const strokes = [0, 1, 2].map((i) => {
    const x = i * stroke * 1.7;
    return `<path d="M${x + height * 0.4},0h${stroke}L${x + stroke},${height}H${x}Z" fill="${fill}" fill-opacity="${1 - i * 0.3}"/>`;
  });
  return strokes.join('');
}

/** Tick box: empty, pressed, ticked. */
export function checkBox(): Drawing {
  const shape: Cut = [1, 1, 38, 38, 8];
  const tick = `<path d="M11,20L18,27L30,13" fill="none" stroke="${color.gold}" stroke-width="5"/>`;
  return states(40, 40, '', [
    cut(shape, { fill: color.ink, line: color.edgeBright }),
    cut(shape, { fill: color.steel1, line: color.amber }),
    cut(shape, { fill: paint('amberDark'), line: color.amber }) + tick,
  ]);
}

/** Switch: off, pressed, on. */
export function toggle(): Drawing {
  const ground: Cut = [1, 1, 78, 38, 10];
  const knob = (x: number, fill: string, line: string) => cut([x, 6, 32, 28, 7], { fill, line });
  return states(80, 40, '', [
    cut(ground, { fill: color.ink, line: color.edge }) + knob(6, paint('steel'), color.edgeBright),
    cut(ground, { fill: color.ink, line: color.edgeBright }) + knob(24, paint('steel'), color.caption),
    cut(ground, { fill: paint('amberDark'), line: color.amber }) + knob(42, paint('amber'), '#ffe0a6'),
  ]);
}

/** Dots that tell the page: others, pressed, the present one. */
export function pageDots(): Drawing {
  const dot = (fill: string) => circle(10, 10, 7, { fill });
  return states(20, 20, '', [dot(color.edge), dot(color.edgeBright), dot(color.amber)]);
}

/** A round sign with a white rim. */
export function dot(size: number, fill: string): Drawing {
  return drawing(size, size, circle(size / 2, size / 2, size / 2, { fill, line: '#fff' }));
}

/** Dark strip that fades out at both ends, between two fine lines. */
export function toast(): Drawing {
  const fading = (id: string, fill: string, opacity: number) =>
    gradient(
      id,
      [
        [0, fill, 0],
        [0.47, fill, opacity],
        [0.53, fill, opacity],
        [1, fill, 0],
      ],
      'x2="1"',
    );
  const grounds = fading('fade', '#05080c', 0.88) + fading('glow', color.amber, 0.6);
  const lines = rect(0, 0, 180, 2, 'url(#glow)') + rect(0, 54, 180, 2, 'url(#glow)');
  return sliced(180, 56, '0,84,0,84', grounds + rect(0, 0, 180, 56, 'url(#fade)') + lines);
}

/** Frame around the chosen one of several cells; it leaves the cell itself free. */
export function selection(): Drawing {
  const shape: Cut = [0, 0, 100, 100, 13];
  return sliced(100, 100, '18,18,18,18', cut(shape, { line: color.gold, lineWidth: 4 }));
}

/** Ground of the head of a thing's tip: its rarity's colour runs out to the right. */
export function qualityGround(rare: number): Drawing {
  const tint = rarity[rare] ?? rarity[0];
  const fade = gradient(
    'tint',
    [
      [0, tint, 0.5],
      [1, tint, 0.06],
    ],
    'x2="1"',
  );
  const shape: Cut = [0, 0, 240, 120, 14];
  return sliced(
    240,
    120,
    '18,18,18,18',
    fade + cut(shape, { fill: color.steel0 }) + cut(shape, { fill: 'url(#tint)' }),
  );
}

/** A word stamped across something that is over: claimed, done. */
export function stamp(text: string, fill: string): Drawing {
  const width = text.length * 26 + 28;
  const frame = `<rect x="2" y="2" width="${width - 4}" height="40" rx="4" fill="#0d131b" fill-opacity="0.75" stroke="${fill}" stroke-width="3"/>`;
  const word = `<text x="${width / 2}" y="31" font-size="26" text-anchor="middle" fill="${fill}">${text}</text>`;
  return drawing(width + 8, 74, `<g transform="translate(2,28) rotate(-12)">${frame}${word}</g>`);
}
