import {
  box,
  caption,
  color,
  comradeNote,
  fill,
  heading,
  image,
  itemCell,
  label,
  list,
  middle,
  number,
  pictureHead,
  plainButton,
  popupView,
  redDot,
  rulesButton,
  ui,
} from '../../kit';

const guildMoney = 'uiRes/main-view/icon_sys_zongmengongxian.png';

/** A thing that one's contribution buys; the whole row is pressed. `lock` says which shop sells it. */
const goods = box('', { width: 638, height: 124 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  itemCell('', { name: 'item', left: 14, centerY: 0, width: 96, height: 96 }),
  heading('', '', { name: 'item_name', left: 128, top: 24 }),
  caption('', '本周可购买', { left: 128, bottom: 24 }),
  label('', '', { name: 'item_count', left: 248, bottom: 23, fontSize: 22 }),
  box('', { name: 'price', right: 18, centerY: 0, width: 176, height: 72 }, [
    image('', ui.price, fill),
    image('', guildMoney, { left: 20, centerY: 0, width: 40, height: 40 }),
    label('', '', { name: 'cost', left: 68, centerY: 0, fontSize: 28, bold: true, color: color.value }),
  ]),
  box('', { name: 'lock', right: 18, centerY: 0, width: 220, height: 52, visible: false }, [
    image('', ui.pill, fill),
    label('', '', { name: 'lock_note', ...middle, fontSize: 22, color: color.caption }),
  ]),
]);

/** The lorry that sells for what members have given. */
export default popupView({ title: '兵团商店', width: 702, height: 1016, centerY: -40 }, [
  pictureHead('uiRes/guild/store_front.jpg', { left: 32, right: 32, top: 92, height: 270 }, [
    comradeNote('store_note', { left: 16, top: 16, width: 256 }),
    rulesButton('rule_tips', { right: 14, top: 14 }),
    number('shop_lv', '', { left: 20, bottom: 16, fontSize: 30, color: color.gold }),
    image('', guildMoney, { left: 104, bottom: 12, width: 38, height: 38 }),
    number('my_contribute', '', { left: 146, bottom: 16, fontSize: 26 }),
    plainButton('btn_up', '扩建', { right: 14, bottom: 14, width: 150, height: 72 }, [redDot('up_dot')]),
  ]),
  list('list', goods, { left: 32, top: 376, width: 638, height: 608, gapY: 8 }),
  image('', ui.panelShade, { left: 32, right: 32, bottom: 30, height: 40, touchable: false }),
]);
