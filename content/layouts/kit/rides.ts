import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { primaryButton } from './buttons';
import { grid } from './lists';
import { fill } from './node';
import { redDot } from './signs';
import { caption, label, number, richText } from './texts';

/** What a step costs. */
const cost = box('', { width: 92, height: 92, hit: 'area' }, [
  image('', ui.emptyCell, { name: 'frame', ...fill }),
  image('', '', { name: 'skin', left: 2, right: 2, top: 2, bottom: 2 }),
  number('', '', { name: 'num', right: 6, bottom: 5 }),
]);

interface RidePrice {
  /** Distance from the lower edge. */
  readonly bottom: number;
  /** Reference and text of what names the price. */
  readonly cost: readonly [ref: string, text: string];
  readonly button: readonly [ref: string, text: string];
  readonly dot: string;
  /** In the place of the button: what is still missing. */
  readonly missing?: string;
  /** There too: that it can't be better. */
  readonly full: string;
}

/** The price of the next step of a mount, with the button that pays for it. */
export function ridePrice({ bottom, cost: named, button, dot, missing, full }: RidePrice): LayoutNode {
  return image('', ui.panel, { left: 24, right: 24, bottom, height: 108 }, [
    caption(...named, { left: 24, centerY: 0, fontSize: 22 }),
    grid('list_cost', cost, {
      left: 142,
      top: 8,
      width: 308,
      height: 92,
      repeatY: 1,
      gapX: 14,
      scroll: 'horizontal',
    }),
    ...(missing
      ? [
          richText(missing, '', {
            right: 20,
            centerY: 0,
            width: 216,
            visible: false,
            style: { fontSize: 22, wordWrap: true, align: 'center' },
          }),
        ]
      : []),
    label('label_tipLv_tips', full, { right: 36, centerY: 0, color: color.gain, visible: false }),
    primaryButton(...button, { right: 16, centerY: 0, width: 228, height: 80 }, [redDot(dot)]),
  ]);
}
