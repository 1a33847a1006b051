import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { number } from './texts';

/** A place for an energy stone. Records fill `frame`, `icon`, and what it gives into `gain`. */
export function stoneCell(children: readonly LayoutNode[] = []): LayoutNode {
  return box('', { width: 97, height: 124 }, [
    image('', ui.emptyCell, { left: 0, top: 0, width: 97, height: 97 }),
    image('', '', { name: 'frame', left: 0, top: 0, width: 97, height: 97, visible: false }),
    image('', '', { name: 'icon', left: 6, top: 6, width: 85, height: 85, visible: false }),
    number('', '', { name: 'gain', centerX: 0, bottom: 0, color: color.text }),
    ...children,
  ]);
}
