import {
  box,
  cover,
  emptyNote,
  grid,
  groupTitle,
  image,
  itemCell,
  popWindow,
  scrollPanel,
  turnArrows,
  view,
  wayRow,
} from '../../kit';

/** A piece, and whether it is better than the one that is worn. */
const piece = itemCell('', {}, [
  image('', '', { name: 'arrow', right: 6, bottom: 6, width: 24, height: 24 }),
]);

/** What can be worn in one place, on pages that a finger turns; or the ways to it. */
export default view([
  cover('UImask'),
  popWindow('popView', { title: '', width: 690, height: 880 }, [
    scrollPanel('list_panel', { left: 53, top: 108, width: 584, height: 690, scroll: 'horizontal' }, [
      grid('page', piece, { repeatX: 5, repeatY: 6, gapX: 31, gapY: 26, width: 584, height: 685 }),
    ]),
    box('scrollTips_box', { left: 0, right: 0, top: 108, bottom: 0, hit: 'through' }, turnArrows(16, 320)),
    box('box_gain', { left: 40, right: 40, top: 108, bottom: 40, visible: false }, [
      emptyNote('', '背包里没有能装在这里的装备', { top: 130, centerY: null, visible: true }),
      groupTitle('获取途径', { left: 0, right: 0, top: 400 }),
      grid('list_access', wayRow(), { left: 0, top: 452, repeatX: 2, gapX: 8, gapY: 10 }),
    ]),
  ]),
]);
