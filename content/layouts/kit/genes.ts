import type { LayoutNode } from '#engine';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { listRow } from './cells';
import { grid } from './lists';
import { fill, type Place } from './node';
import { chosenFrame, redDot, starsBelow } from './signs';
import { caption, heading, label } from './texts';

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
    image('', ui.emptyCell, { name: 'frame', ...fill }),
    image('', '', { name: 'skin', centerX: 0, centerY: -size / 20, width: picture, height: picture }),
    starsBelow(size, scale),
    chosenFrame('', { name: 'light' }),
    redDot('', { name: 'dot' }),
    ...children,
  ]);
}

/** A gene with its name and what is told of it. Records fill `gene`, `name`, `strg_rank_s`, `dec` and `role_limit`. */
export function geneRow(width: number, children: readonly LayoutNode[] = []): LayoutNode {
  return listRow({ width, height: 132 }, [
    geneCell('', { name: 'gene', size: 104, left: 14, centerY: 0 }),
    heading('', '', { name: 'name', left: 136, top: 12, fontSize: 25 }),
    caption('', '', { name: 'strg_rank_s', right: 18, top: 16, fontSize: 20 }),
    label('', '', {
      name: 'dec',
      left: 136,
      top: 50,
      width: width - 154,
      fontSize: 21,
      overflow: 'ellipsis',
    }),
    caption('', '', { name: 'role_limit', left: 136, bottom: 14 }),
    ...children,
  ]);
}

/** The seven slots of a hero side by side, for the strip of a `growPage`. */
export function geneStrip(ref: string): LayoutNode {
  return grid(ref, geneCell('', { size: 84 }), {
    left: 0,
    top: 0,
    repeatX: 7,
    repeatY: 1,
    gapX: 19,
  });
}
