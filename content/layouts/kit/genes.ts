import type { LayoutNode } from '#engine';
import { itemCell } from './cells';
import { grid } from './lists';
import type { Place, Props } from './node';
import { chosenFrame, redDot, starRow } from './signs';

/** A gene, or the slot for one. Records fill `frame`, `skin`, `stars`, `light` (chosen) and `dot`. */
export function geneCell(size = 92, props: Place = {}, children: readonly LayoutNode[] = []): LayoutNode {
  const stars = Math.min(1, size / 124);
  return itemCell('', { width: size, height: size, ...props }, [
    starRow({ centerX: 0, bottom: 4, scaleX: stars, scaleY: stars }),
    chosenFrame('', { name: 'light' }),
    redDot('', { name: 'dot' }),
    ...children,
  ]);
}

/** The seven slots of a hero side by side, for the strip of a `growPage`. */
export function geneStrip(ref: string, props: Props<'List'> = {}): LayoutNode {
  return grid(ref, geneCell(84), { left: 0, top: 0, repeatX: 7, repeatY: 1, gapX: 19, ...props });
}
