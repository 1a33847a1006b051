import type { LayoutNode } from '#engine';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { grid } from './lists';
import type { Place, Props } from './node';
import { chosenFrame, redDot, starRow } from './signs';

/** Size at which the stars of a gene are as large as their pictures. */
const fullSize = 124;

/** A gene, or the slot for one. Records fill `frame`, `skin`, `stars`, `light` (chosen) and `dot`. */
export function geneCell(
  ref: string,
  { size = 92, ...place }: Place & { size?: number } = {},
  children: readonly LayoutNode[] = [],
): LayoutNode {
  const scale = size / fullSize;
  const picture = Math.round(size * 0.72);
  return box(ref, { width: size, height: size, ...place }, [
    image('', ui.emptyCell, { name: 'frame', left: 0, right: 0, top: 0, bottom: 0 }),
    image('', '', { name: 'skin', centerX: 0, centerY: -size / 20, width: picture, height: picture }),
    starRow({ centerX: 0, bottom: 5, scaleX: scale, scaleY: scale }),
    chosenFrame('', { name: 'light' }),
    redDot('', { name: 'dot' }),
    ...children,
  ]);
}

/** The seven slots of a hero side by side, for the strip of a `growPage`. */
export function geneStrip(ref: string, props: Props<'List'> = {}): LayoutNode {
  return grid(ref, geneCell('', { size: 84 }), {
    left: 0,
    top: 0,
    repeatX: 7,
    repeatY: 1,
    gapX: 19,
    ...props,
  });
}
