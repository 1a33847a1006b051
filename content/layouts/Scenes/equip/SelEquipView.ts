import {
  box,
  caption,
  color,
  emptyNote,
  fill,
  grid,
  groupTitle,
  heading,
  image,
  label,
  listRow,
  popupView,
  scrollPanel,
  turnArrows,
  wayRow,
} from '../../kit';

/** A piece beside the one that is worn: how much better it is, or worse. */
const piece = listRow({ width: 602, height: 104 }, [
  image('', '', { name: 'frame', left: 8, top: 8, width: 88, height: 88 }),
  image('', '', { name: 'skin', left: 10, top: 10, width: 84, height: 84 }),
  heading('', '', { name: 'name', left: 112, top: 16, fontSize: 26 }),
  caption('', '', { name: 'level', left: 112, top: 58 }),
  caption('', '', { name: 'score', left: 270, top: 58, color: color.text }),
  image('', '', { name: 'arrow', right: 118, centerY: 0, width: 30, height: 30 }),
  label('', '', { name: 'more', right: 22, centerY: 0, fontSize: 28, bold: true }),
]);

/** What can be worn in one place, on pages that a finger turns, and the ways to more. */
export default popupView({ title: '', width: 690, height: 940 }, [
  grid('worn', piece, { left: 44, top: 96, repeatX: 1, repeatY: 1 }),
  scrollPanel('list_panel', { left: 44, top: 216, width: 602, height: 446, scroll: 'horizontal' }, [
    grid('page', piece, { repeatX: 1, repeatY: 4, gapX: 24, gapY: 10, width: 602, height: 446 }),
  ]),
  box('scrollTips_box', { ...fill, hit: 'through' }, turnArrows(8, 412)),
  emptyNote('nothing', '背包里没有能装在这里的装备', { top: 260, centerY: null }),
  box('box_gain', { left: 40, right: 40, top: 686, bottom: 40 }, [
    groupTitle('获取途径', { left: 4, right: 0, top: 0 }),
    grid('list_access', wayRow(), { left: 0, top: 46, repeatX: 2, gapX: 8, gapY: 10 }),
  ]),
]);
