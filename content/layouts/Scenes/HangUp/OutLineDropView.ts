import {
  caption,
  emptyNote,
  fightHead,
  groupTitle,
  incomeTiles,
  popupView,
  primaryButton,
  spoilsGrid,
} from '../../kit';

const box = 'uiRes/battle/icon_box_05.png';

/** What the squad has brought in while it fought by itself; code fits the window to it. */
export default popupView({ width: 654, height: 900, title: '挂机结算', close: 'close_btn' }, [
  fightHead(box, ['', 'v_title', '挂机点'], ['挂机时长 ：', 'time', '00:00:00'], { left: 28, top: 88 }),
  incomeTiles(['经 验：', 'exp_speed', '0'], ['金 币：', 'coin_speed', '0'], {
    left: 32,
    top: 208,
    width: 590,
  }),
  groupTitle('挂机收益', { left: 32, right: 32, top: 328 }),
  spoilsGrid('goods_list', { left: 32, top: 380, height: 346 }),
  emptyNote('no_item_tips', '无道具获得', { centerY: null, top: 390 }),
  caption('room_tips', '', { centerX: 0, bottom: 134, visible: false }),
  primaryButton('close2_btn', '确 认', { centerX: 0, bottom: 36, width: 320, height: 84 }),
]);
