import { caption, divider, grid, popupView, stoneCell } from '../../kit';

/** The stones of the bag that fit into a hole. */
export default popupView({ title: '选择能量石', width: 690, height: 960 }, [
  grid('list', stoneCell(), {
    left: 42,
    top: 104,
    width: 606,
    height: 750,
    repeatX: 5,
    gapX: 30,
    gapY: 10,
    scroll: 'vertical',
  }),
  divider({ left: 42, right: 42, bottom: 84 }),
  caption('', '同名的能量石只能装一颗，想换更好的，先卸下旧的', { centerX: 0, bottom: 36 }),
]);
