import type { LayoutNode } from '#engine';
import { box, image, view } from './boxes';
import { fill, node } from './node';

/**
 * Page with one thing in its middle, before a picture of its own that is as high as the longest screen. All of it
 * hangs on the lower edge, near the thumb; a tall screen shows more of the sky.
 */
export function stagePage(picture: string, children: readonly LayoutNode[]): LayoutNode {
  return view([
    box('bg', { ...fill, hit: 'area' }, [
      image('', picture, { left: 0, bottom: -45, width: 750, height: 1667 }),
    ]),
    ...children,
  ]);
}

/** The counter of the quartermaster at the head of a page, 376 high; what children hold lies on it or before it. */
export function supplyCounter(children: readonly LayoutNode[]): LayoutNode {
  return box('', { left: 0, right: 0, top: 92, height: 376, hit: 'through' }, [
    node('Panel', '', { left: 0, right: 0, top: 0, height: 290, scroll: 'none', touchable: false }, [
      image('', 'uiRes/shop/store.jpg'),
      image('', 'hero_pics/trooper.png', { x: -44, y: 24, width: 364, height: 520 }),
    ]),
    image('', 'uiRes/shop/counter.png', { left: 0, bottom: 0, touchable: false }),
    ...children,
  ]);
}
