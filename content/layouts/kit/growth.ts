import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, image, page } from './boxes';
import { primaryButton } from './buttons';
import { itemCell } from './cells';
import { panel } from './frames';
import { grid, list } from './lists';
import { fill, type Place } from './node';
import { redDot } from './signs';
import { caption, label } from './texts';

/** An attribute now and after the next step. Records fill `name`, `now`, `arrow` and `next`. */
export function gainRow(width = 620): LayoutNode {
  return box('', { width, height: 40 }, [
    caption('', '', { name: 'name', left: 0, centerY: 0 }),
    label('', '', { name: 'now', left: 200, centerY: 0, color: color.value }),
    image('', 'uiRes/common2/ty_btn_arrow_01.png', {
      name: 'arrow',
      centerX: 60,
      centerY: 0,
      width: 16,
      height: 24,
    }),
    label('', '', { name: 'next', right: 0, centerY: 0, color: color.gain }),
  ]);
}

/** What a skill does, at the foot of a stage. Records fill `icon`, `name` and `descL`, and the `note` beside the name. */
export function skillRow(ref: string, note: Place): LayoutNode {
  return box(ref, { left: 28, right: 28, bottom: 28, height: 104 }, [
    image('', ui.row, fill),
    image('', '', { name: 'icon', left: 18, centerY: 0, width: 68, height: 68 }),
    label('', '', { name: 'name', left: 108, top: 16, color: color.value }),
    caption('', '', { top: 19, ...note }),
    label('', '', { name: 'descL', left: 108, bottom: 16 }),
  ]);
}

interface GrowPage {
  /** What to choose from, above the stage; 84 high. */
  readonly strip?: readonly LayoutNode[];
  /** The face of the page, 702 wide. */
  readonly stage: readonly LayoutNode[];
  /** References of the gain rows, the cells of the price and the button, with what it says. */
  readonly gains?: string;
  readonly price?: string;
  /** What the price shows, where that isn't only items. */
  readonly priceCell?: LayoutNode;
  readonly button: string;
  readonly text: string;
  /** Rows that gains need; three when absent. */
  readonly rows?: number;
  /** Where the squad's heads stand; none for what the whole squad shares. */
  readonly heads?: string;
  /** The line that tells what the gains make of the chosen hero. */
  readonly inPanel?: string;
}

/** A page on which something grows for a price: strip, stage, gains, price with the amber button and its `dot`, heads. */
export function growPage(zones: GrowPage, children: readonly LayoutNode[] = []): LayoutNode {
  const { strip, stage, gains = 'gains', price = 'price', button, text, rows = 3, heads, inPanel } = zones;
  const { priceCell = itemCell('') } = zones;
  const foot = heads ? 276 : 152;
  const gainsHeight = 32 + rows * 46 + (inPanel ? 34 : 0);
  return page([
    ...(strip ? [box('', { left: 24, right: 24, top: 112, height: 84 }, strip)] : []),
    box('', { left: 24, right: 24, top: strip ? 208 : 112, bottom: foot + 124 + gainsHeight }, stage),
    panel('', { left: 24, right: 24, bottom: foot + 108, height: gainsHeight }, [
      list(gains, gainRow(), {
        left: 40,
        top: 18,
        width: 620,
        height: rows * 46,
        gapY: 6,
        scroll: 'none',
      }),
      ...(inPanel ? [label(inPanel, '', { left: 40, bottom: 16, fontSize: 22, color: color.gold })] : []),
    ]),
    image('', ui.panel, { left: 24, right: 24, bottom: foot - 4, height: 104 }, [
      grid(price, priceCell, { left: 16, top: 6, width: 416, height: 92, repeatX: 4, repeatY: 1 }),
      primaryButton(button, text, { right: 20, centerY: 0, width: 216, height: 80 }, [
        redDot('', { name: 'dot' }),
      ]),
    ]),
    ...(heads ? [box(heads, { left: 24, right: 24, bottom: 136, height: 124 })] : []),
    ...children,
  ]);
}
