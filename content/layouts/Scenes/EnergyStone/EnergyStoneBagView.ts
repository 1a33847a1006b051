import { divider, grid, label, page, pageDots, panel, plainButton, scrollPanel, stoneCell } from '../../kit';

/** The stones that no hero wears, on pages that a finger turns. */
export default page([
  panel('', { left: 24, right: 24, top: 108, bottom: 136 }, [
    label('bag_num', '', { left: 46, top: 34, bold: true }),
    scrollPanel('list_panel', { left: 28, top: 92, width: 647, height: 796, scroll: 'horizontal' }, [
      grid('stones', stoneCell(), { width: 647, height: 796, repeatX: 5, repeatY: 6, gapX: 40, gapY: 10 }),
    ]),
    pageDots('page_list', 1, { centerX: 0, bottom: 152 }),
    divider({ left: 46, right: 46, bottom: 136 }),
    plainButton('btn_Decom', '能量石分解', { right: 46, bottom: 32, width: 240, height: 80 }),
  ]),
]);
