import { color, paint, rarity } from '../palette';
import type { Drawing } from './Drawing';
import { circle, cut, drawing, rect, sliced, states } from './shapes';

const buttonLooks = {
  amber: { up: paint('amber'), down: paint('amberPressed'), line: '#ffe0a6', glow: '#fff2d0' },
  steel: { up: paint('steel'), down: paint('steelPressed'), line: color.edgeBright, glow: '#8fb0cc' },
  gray: { up: paint('gray'), down: paint('grayPressed'), line: '#7c868f', glow: '#a9b2ba' },
};

/** Button of any size from 40 × 40; the pressed state gives way by two pixels. */
export function button(kind: keyof typeof buttonLooks): Drawing {
  const look = buttonLooks[kind];
  const face = (fill: string, line: string, shade: string) => cut(0, 1, 72, 70, 14, { fill, line }) + shade;
  return states(72, 72, '18,18,18,18', [
    face(look.up, look.line, `<path d="M16,4H69" stroke="${look.glow}" stroke-width="2" opacity=".35"/>`),
    face(look.down, look.line, `<path d="M16,4H69" stroke="#000" stroke-width="2" opacity=".35"/>`),
    face(paint('amberDark'), color.amber, ''),
  ]);
}

/** Tab with an icon above its name, or the name alone: normal, pressed, selected. */
export function tab(): Drawing {
  return states(60, 60, '16,16,16,16', [
    cut(0, 1, 60, 58, 12, { fill: '#121a24', line: color.edgeFaint }),
    cut(0, 1, 60, 58, 12, { fill: color.steel1, line: color.edge }),
    cut(0, 1, 60, 58, 12, { fill: paint('amberDark'), line: color.amber }),
  ]);
}

/** Frame of an item; its rarity colours the edge and a faint foot. */
export function itemFrame(rare: number): Drawing {
  const line = rarity[rare] ?? rarity[0];
  const foot = `<path d="M3,70H89V80L80,89H3Z" fill="${line}" opacity=".25"/>`;
  return sliced(
    92,
    92,
    '24,14,24,14',
    cut(0, 0, 92, 92, 10, { fill: paint('cell'), line, lineWidth: 3 }) + foot,
  );
}

/** Ground and fill of a progress bar: "name" and "name$bar". */
export function progress<N extends string>(name: N, fill: string): Record<N | `${N}$bar`, Drawing> {
  const ground = sliced(24, 12, '3,4,3,4', rect(0, 0, 24, 12, '#0b1017', 3));
  const bar = sliced(24, 12, '3,4,3,4', rect(2, 2, 20, 8, fill, 2));
  return { [name]: ground, [`${name}$bar`]: bar } as Record<N | `${N}$bar`, Drawing>;
}

/** Tick box: empty, pressed, ticked. */
export function checkBox(): Drawing {
  const box = (line: string) => cut(1, 1, 38, 38, 8, { fill: '#0f1721', line });
  return states(40, 40, '', [
    box(color.edgeBright),
    box(color.amber),
    `${box(color.amber)}<path d="M11,20L18,27L30,13" fill="none" stroke="${color.gold}" stroke-width="5"/>`,
  ]);
}

/** Switch: off, pressed, on. */
export function toggle(): Drawing {
  const ground = (fill: string, line: string) => cut(1, 1, 78, 38, 10, { fill, line });
  const knob = (x: number, fill: string) => cut(x, 7, 30, 26, 6, { fill });
  return states(80, 40, '', [
    ground('#0f1721', color.edge) + knob(7, color.caption),
    ground('#0f1721', color.edgeBright) + knob(25, color.text),
    ground(paint('amberDark'), color.amber) + knob(43, paint('amber')),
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
