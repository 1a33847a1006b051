import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { plainButton } from './buttons';
import { popupView } from './frames';
import { list } from './lists';
import { fill } from './node';
import { emptyNote } from './signs';
import { caption, heading, label } from './texts';

/** A thing to choose, and where it is now. Records fill `frame`, `skin`, `name`, `state`, `note` and `selected`. */
const choice = (button: string) =>
  box('', { width: 638, height: 120 }, [
    image('', ui.row, fill),
    image('', ui.emptyCell, { name: 'frame', left: 12, centerY: 0, width: 96, height: 96 }),
    image('', '', { name: 'skin', left: 14, centerY: 0, width: 92, height: 92, hit: 'area' }),
    heading('', '', { name: 'name', left: 126, top: 24, fontSize: 26 }),
    caption('', '', { name: 'state', left: 126, bottom: 24, fontSize: 22 }),
    label('', '', { name: 'note', right: 196, bottom: 24, fontSize: 22, color: color.gold }),
    plainButton('', button, {
      name: 'selected',
      right: 18,
      centerY: 0,
      width: 152,
      height: 76,
      labelStyle: { fontSize: 26 },
    }),
  ]);

interface Pick {
  readonly title: string;
  /** What every row's button says, until the view writes another word. */
  readonly button?: string;
  /** Said in place of rows; better what would bring some. */
  readonly empty: string;
}

/** Window over a page, in which one thing is chosen for a place on it. */
export function pickView(
  { title, button = '选择', empty }: Pick,
  children: readonly LayoutNode[] = [],
): LayoutNode {
  return popupView({ title, width: 702, height: 1016 }, [
    list('selectedList', choice(button), { left: 32, top: 100, width: 638, height: 883, gapY: 12 }),
    emptyNote('nullTip', empty),
    ...children,
  ]);
}
