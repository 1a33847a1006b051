import { caption, color, cover, grid, groupTitle, itemCell, number, popWindow, view } from '../../kit';

/** What the present idle field yields. */
export default view([
  cover('UImask'),
  popWindow('popView', { width: 620, height: 420, title: '当前产出' }, [
    caption('', '经验', { left: 36, top: 110 }),
    number('exp_speed', '', { left: 110, top: 106, color: color.value }),
    caption('', '金币', { left: 326, top: 110 }),
    number('coin_speed', '', { left: 400, top: 106, color: color.gold }),
    groupTitle('可能掉落', { left: 36, right: 36, top: 168 }),
    grid('goods_list', itemCell('', { width: 102, height: 102 }), {
      left: 36,
      top: 222,
      width: 548,
      height: 130,
      repeatY: 1,
      gapX: 9,
      scroll: 'horizontal',
    }),
  ]),
]);
