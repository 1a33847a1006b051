import { grid, groupTitle, incomeTiles, itemCell, popupView } from '../../kit';

/** What the present idle field yields. */
export default popupView({ width: 654, height: 420, title: '当前收益', close: 'close_btn' }, [
  incomeTiles(['经验', 'exp_speed'], ['金币', 'coin_speed'], { left: 32, top: 100, width: 590 }),
  groupTitle('可能掉落', { left: 32, right: 32, top: 222 }),
  grid('goods_list', itemCell('', { width: 108, height: 108 }), {
    left: 32,
    top: 276,
    width: 590,
    height: 108,
    repeatX: 5,
    gapX: 12.5,
    gapY: 12,
    scroll: 'vertical',
  }),
]);
