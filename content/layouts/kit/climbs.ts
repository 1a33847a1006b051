import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, hbox, image } from './boxes';
import { plainButton } from './buttons';
import { fill, middle, type Place } from './node';
import { caption, heading, label } from './texts';

/** A tier, 702 × 92: records fill `_layer` and `_condition`; `sign` stands at the left, 72 × 72, `children` at the right. */
export function tierRow(sign: LayoutNode, children: readonly LayoutNode[] = []): LayoutNode {
  return box('', { width: 702, height: 92 }, [
    image('', ui.row, { name: 'bg', ...fill }),
    sign,
    heading('', '', { name: '_layer', left: 104, top: 12 }),
    caption('', '', { name: '_condition', left: 104, bottom: 12 }),
    ...children,
  ]);
}

/** How often one may still go in today, with the plus for one more; `vip` is how far the VIP button stands from the right. */
export function entriesStrip(vip: number): readonly LayoutNode[] {
  const small = { top: 114, height: 72 };
  return [
    image('', ui.panel, { left: 24, right: 24, top: 108, height: 84 }),
    label('_surplus', '', { left: 48, top: 134, fontSize: 26, color: color.value }),
    plainButton('btn_add', '', { left: 252, width: 72, ...small }, [
      image('', 'uiRes/common2/ty_icon_add.png', { ...middle, width: 40, height: 40 }),
    ]),
    plainButton('btn_vip', 'VIP功能', { right: vip, width: 140, labelStyle: { fontSize: 24 }, ...small }),
  ];
}

/** The best that one has reached so far, large, and out of how much. */
export function record(text: string, ref: string, rest: string, place: Place): LayoutNode {
  return box('', { height: 150, ...place }, [
    caption('', text, { left: 0, top: 0, color: color.text }),
    hbox('', { left: 0, top: 24, height: 112, gap: 8 }, [
      heading(ref, '', { centerY: 0, fontSize: 92, color: color.gold }),
      label(rest, '', { bottom: 14, fontSize: 26 }),
    ]),
  ]);
}
