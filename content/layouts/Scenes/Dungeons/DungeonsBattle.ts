import {
  box,
  caption,
  color,
  exitButton,
  fightButtons,
  fightClock,
  fightSign,
  floorDial,
  heading,
  image,
  inspireSign,
  middle,
  number,
  readySign,
  richText,
  twoDigits,
  ui,
  worldView,
} from '../../kit';

/** Over a floor of the tower: how high one is, what one has, and how long it may take. */
export default worldView(400, 260, [
  floorDial('_box - record', '_val', 'floor_hand', { left: 16, top: 16 }),
  fightClock({ left: 312, top: 24 }),
  exitButton('btn_exit'),
  image('_box - exp', ui.glass, { left: 262, right: 24, top: 108, height: 96 }, [
    image('', 'uiRes/goods/experience.png', { left: 10, centerY: 0, width: 76, height: 76 }),
    caption('_name', '', { right: 18, top: 12, fontSize: 20 }),
    caption('_exp', '', { left: 96, top: 12, color: color.text }),
    heading('_expNum', '0', { left: 96, top: 42, fontSize: 36, color: color.gold }),
    richText('_bonus', '', { right: 18, bottom: 14, width: 190, height: 24 }),
  ]),
  number('_des', '', { left: 24, top: 204, leading: 6, color: color.text }),
  fightButtons('list_help', { right: 8, top: 372, width: 88, height: 104 }),
  fightSign('btn_victoryRay', '胜利之光', 'uiRes/dungeons/icon_flare.png', { top: 484 }),
  inspireSign({ right: 24, top: 216 }),
  box('_box - tip', { centerX: 0, bottom: 110, width: 420, height: 110, hit: 'through' }, [
    twoDigits('_barrier', { centerX: 0, top: 20, visible: false }, [
      image('', ui.toast, { x: -145, y: -10, width: 360, height: 90, zOrder: -1 }),
      heading('', '第', { x: -52, y: 18, fontSize: 34 }),
      heading('', '关', { x: 90, y: 18, fontSize: 34 }),
    ]),
    image('_reward', ui.toast, { centerX: 0, top: 10, width: 420, height: 90, visible: false }, [
      heading('', '奖励关：打到时间结束', { ...middle, fontSize: 32, color: color.gold }),
    ]),
  ]),
  readySign(),
]);
