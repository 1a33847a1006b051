import type { LayoutNode } from '#engine';
import { ui } from '../../art/ui';
import { divider, image, page, scrollPanel } from './boxes';
import { itemCell } from './cells';
import { panel } from './frames';
import { grid } from './lists';
import { middle } from './node';
import { turnArrows } from './signs';
import { caption, label } from './texts';

const stack = itemCell('', {}, [
  image('', 'uiRes/common1/chip.png', { name: 'chip', right: 6, top: 6, visible: false }),
  image('', ui.badge, { name: 'lab_bg', left: 4, bottom: 4, width: 52, height: 28, visible: false }, [
    label('', '过期', { ...middle, fontSize: 20 }),
  ]),
]);

/** All that lies in one place, on pages that a finger turns; below them is what can be done with it. */
export const goodsPage = (room: string, actions: readonly LayoutNode[]): LayoutNode =>
  page([
    panel('main_box', { left: 24, right: 24, top: 108, bottom: 136 }, [
      caption('room', room, { left: 46, top: 34, fontSize: 24 }),
      label('cur_good_num', '', { left: 166, top: 34, bold: true }),
      caption('', '滑动查看更多', { right: 46, top: 36 }),
      scrollPanel('list_panel', { left: 46, top: 92, width: 610, height: 800, scroll: 'horizontal' }, [
        grid('goodsList', stack, { width: 610, height: 800, repeatX: 5, repeatY: 7, gapX: 37, gapY: 26 }),
      ]),
      ...turnArrows(5, 462),
      divider({ left: 46, right: 46, bottom: 136 }),
      ...actions,
    ]),
  ]);
