/*
 * Shows lists with special behaviour in two panels: one whose rows open, one that turns page by
 * page, and a row of items. Two of them replace the usual list class by naming another in `class`,
 * while layout and cells are given as for other lists.
 */
import {
  caption,
  grid,
  heading,
  image,
  itemCell,
  label,
  list,
  listRow,
  page,
  pagedList,
  panel,
  ui,
} from '../kit';

/**
 * As wide as `list_boss` and as `box_drops`, so that all three keep one edge; change the 650 in
 * all places.
 */
const boss = listRow({ width: 650, height: 88 }, [
  image('', '', { name: 'skin', left: 18, centerY: 0, width: 56, height: 56 }),
  label('', '', { name: 'name', left: 92, centerY: 0 }),
  caption('', '', { name: 'value', right: 24, centerY: 0 }),
]);

/**
 * Has the size of the `letters` list, 640 by 170, so one letter fills one page. The text is held
 * 90 from both sides and wraps at 460.
 */
const letter = image('', ui.tip, { width: 640, height: 170 }, [
  heading('', '', { name: 'title', left: 90, top: 22 }),
  label('', '', { name: 'text', left: 90, right: 90, top: 70, wordWrap: true }),
]);

/** Lists that open, and lists that turn. */
export default page([
  panel('', { left: 24, right: 24, top: 108, height: 660 }, [
    heading('', '点开一行', { left: 36, top: 28 }),
    caption('txt_boss', '', { right: 36, top: 34 }),
    list('list_boss', boss, {
      class: 'Bus/Common/ComboListRunTime',
      left: 26,
      top: 82,
      width: 650,
      bottom: 24,
      selectEnable: true,
    }),
    image('box_drops', ui.tip, { width: 650, height: 136 }, [
      grid('list_drop', itemCell(''), { centerX: 0, top: 26, height: 92, repeatY: 1, gapX: 14 }),
    ]),
  ]),
  panel('', { left: 24, right: 24, top: 792, bottom: 142 }, [
    heading('', '一次一页', { left: 36, top: 28 }),
    caption('txt_letter', '', { right: 36, top: 34 }),
    pagedList('letters', letter, { left: 31, top: 76, width: 640, height: 170 }),
    grid('list_wall', itemCell(''), {
      class: 'Bus/Common/ReverseListRuntime',
      left: 36,
      right: 36,
      bottom: 14,
      height: 92,
      repeatY: 1,
      gapX: 12,
    }),
  ]),
]);
