import type { LayoutNode } from '#engine';
import { bubble } from '../../art/chat';
import { color } from '../../art/palette';
import { image, scrollPanel } from './boxes';
import { grid } from './lists';
import { stagePage } from './stages';
import { label } from './texts';

/** From the lower edge to the counter. */
const counter = 910;

/**
 * The wandering trader at his van, the goods on his shelf, each 226 × 206, and at the foot what else there is. `says` is
 * what he thinks of today's goods. All of it hangs on the lower edge, as the van does.
 */
export function traderPage(goods: string, cell: LayoutNode, foot: LayoutNode): LayoutNode {
  return stagePage('uiRes/shop/van.jpg', [
    scrollPanel(
      '',
      { right: -6, bottom: counter, width: 350, height: 250, scroll: 'none', touchable: false },
      [image('', 'hero_pics/trader.png', { x: 0, y: -48, width: 378, height: 540 })],
    ),
    image('', bubble, { left: 128, bottom: counter + 54, width: 292, height: 92, touchable: false }),
    label('says', '', {
      left: 150,
      bottom: counter + 68,
      width: 240,
      height: 66,
      valign: 'middle',
      fontSize: 23,
      leading: 6,
      wordWrap: true,
      color: color.text,
    }),
    grid(goods, cell, {
      left: 30,
      bottom: 232,
      width: 690,
      height: 642,
      repeatX: 3,
      gapX: 6,
      gapY: 12,
      scroll: 'vertical',
    }),
    foot,
  ]);
}
