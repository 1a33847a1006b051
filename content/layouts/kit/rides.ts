import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { image } from './boxes';
import { primaryButton } from './buttons';
import { itemCell } from './cells';
import { grid } from './lists';
import { redDot } from './signs';
import { caption, label, richText } from './texts';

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
    grid('list_cost', itemCell(''), {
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
