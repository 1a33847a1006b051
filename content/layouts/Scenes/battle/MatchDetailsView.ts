import {
  caption,
  color,
  grid,
  groupTitle,
  image,
  itemCell,
  label,
  popupView,
  prefab,
  primaryButton,
  ui,
} from '../../kit';

/** An enemy; a tap tells what he can do. */
const enemy = prefab({ width: 128, height: 160 }, [
  image('', ui.heroFrame, { left: 8, top: 0, width: 112, height: 112 }),
  image('face', '', { left: 12, top: 4, width: 104, height: 104 }),
  caption('name', '', { left: 0, right: 0, top: 122, align: 'center', fontSize: 20, overflow: 'ellipsis' }),
]);

/** The stage that comes next: who waits there, what it brings, and the way into the fight. */
export default popupView({ width: 654, height: 776, title: '' }, [
  label('desc', '', {
    left: 32,
    top: 96,
    width: 590,
    height: 84,
    color: color.caption,
    fontSize: 24,
    leading: 8,
    wordWrap: true,
  }),
  groupTitle('敌方信息', { left: 32, right: 32, top: 196 }),
  grid('enemy_list', enemy, { centerX: 0, top: 250, repeatY: 1, gapX: 18 }),
  groupTitle('首通奖励', { left: 32, right: 32, top: 436 }),
  grid('goods_list', itemCell('', { width: 102, height: 102 }), {
    centerX: 0,
    top: 490,
    width: 542,
    height: 102,
    repeatY: 1,
    gapX: 8,
    scroll: 'horizontal',
  }),
  caption('txt_openlv', '', { centerX: 0, bottom: 100, fontSize: 26, color: color.loss }),
  label('txt_lv', '前往升级', {
    centerX: 0,
    bottom: 24,
    height: 72,
    valign: 'middle',
    color: color.energy,
    underline: true,
    touchable: true,
  }),
  primaryButton('challenge_sure', '进入战斗', { centerX: 0, bottom: 40, width: 320, height: 84 }),
]);
