import {
  caption,
  grid,
  heading,
  image,
  itemCell,
  label,
  panel,
  plainButton,
  primaryButton,
  progressBar,
  ui,
  view,
} from '../kit';

export default view([
  panel('', { left: 24, right: 24, top: 108, height: 330 }, [
    heading('', '按一次，付一次', { left: 36, top: 28 }),
    caption('txt_gold', '', { right: 36, top: 34 }),
    label('txt_level', '', { left: 36, top: 108 }),
    primaryButton('btn_up', '升 级', { right: 36, top: 90, width: 220 }),
    caption('', '服务器很慢，每三次拒绝一次', { left: 36, top: 150 }),
    progressBar('bar_charge', 'blue', { left: 36, top: 248, width: 380, value: 0 }),
    caption('', '按住不放，越充越快', { left: 36, top: 276 }),
    plainButton('btn_charge', '充 能', { right: 36, top: 222, width: 220 }),
  ]),
  panel('', { left: 24, right: 24, top: 462, height: 260 }, [
    heading('', '收获', { left: 36, top: 28 }),
    plainButton('btn_win', '再来一份', { right: 36, top: 16, width: 200 }),
    grid('list_reward', itemCell('', { width: 102, height: 102 }), {
      centerX: 0,
      top: 118,
      width: 550,
      height: 102,
      repeatY: 1,
      gapX: 10,
      scroll: 'horizontal',
    }),
  ]),
  panel('', { left: 24, right: 24, top: 746, height: 446 }, [
    heading('', '提问与菜单', { left: 36, top: 28 }),
    caption('txt_choice', '点空白处打开菜单', { right: 36, top: 34 }),
    plainButton('btn_gold', '十万金币', { left: 36, top: 90, width: 300 }),
    plainButton('btn_short', '九块合金', { right: 36, top: 90, width: 300 }),
    image('open_floor', ui.tip, { left: 36, right: 36, top: 190, bottom: 36, hit: 'area' }),
  ]),
]);
