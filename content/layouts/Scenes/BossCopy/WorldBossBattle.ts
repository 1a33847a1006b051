import {
  box,
  caption,
  color,
  fightButtons,
  fill,
  heading,
  image,
  label,
  list,
  middle,
  number,
  plainButton,
  radiationBox,
  ui,
  worldView,
} from '../../kit';

/** Somebody else who fights for the boss; `attack` tells whether one of us has begun. */
const rival = box('', { width: 138, height: 112 }, [
  image('', ui.glass, fill),
  image('', ui.heroFrame, { left: 8, top: 8, width: 66, height: 66 }),
  image('', '', { name: 'skin', left: 10, top: 10, width: 62, height: 62, hit: 'area' }),
  image('', '', { name: 'attack', left: 82, top: 16, width: 48, height: 48 }),
  image('', ui.lifeGround, { left: 7, top: 94, width: 124, height: 10 }),
  image('', ui.foeLife, { name: 'cur_hp', left: 8, top: 95, width: 122, height: 8 }),
  number('', '', { name: 'name', left: 8, top: 72, width: 122, fontSize: 21, overflow: 'ellipsis' }),
]);

/** Whose the boss is, under the boss's bar, and the button to take it from him. */
const owner = box('owner_info', { ...fill, hit: 'through' }, [
  image('', ui.glass, { centerX: 0, top: 244, width: 420, height: 100 }, [
    image('', ui.heroFrame, { left: 12, top: 12, width: 76, height: 76 }, [
      image('headicon', '', { left: 3, right: 3, top: 3, bottom: 3 }),
    ]),
    image('', 'uiRes/worldBoss/icon_owner.png', { left: 62, top: -14, width: 48, height: 48 }),
    caption('', '归属', { left: 112, top: 12, fontSize: 20 }),
    label('ownerName', '', {
      left: 160,
      top: 8,
      width: 240,
      bold: true,
      color: color.gold,
      overflow: 'ellipsis',
    }),
    image('', ui.lifeGround, { left: 110, top: 52, width: 154, height: 18 }),
    image('ownerHp', ui.life, { left: 112, top: 54, width: 150, height: 14 }),
    label('owner_add', '', { left: 274, top: 48, fontSize: 21, color: color.gain }),
    image('isSelf', ui.selectedRow, { right: 10, top: 8, width: 96, height: 34, visible: false }, [
      label('', '你的', { ...middle, fontSize: 21, color: color.gold }),
    ]),
  ]),
  box('robBtn', { right: 20, bottom: 64, width: 156, height: 156, hit: 'area' }, [
    image('', 'uiRes/main-view/go_challenge.png', { left: 0, top: 0, width: 156, height: 156 }),
    heading('', '抢夺归属', { centerX: 0, top: 100, fontSize: 27, color: '#ffe9c4' }),
  ]),
]);

/** Over the fight for a boss that several squads want. */
export default worldView(420, 320, [
  radiationBox(),
  plainButton('goBack', '退 出', { right: 24, top: 24, width: 132 }),
  list('rivalList', rival, { left: 12, top: 372, width: 138, height: 592, gapY: 8 }),
  fightButtons('rightList', { right: 8, top: 372, width: 88, height: 312 }),
  image('duel_tip', ui.toast, { left: 24, bottom: 114, width: 520, height: 56, visible: false }, [
    label('duel_text', '', { ...middle, fontSize: 26, color: color.value }),
  ]),
  box('wb', { ...fill, hit: 'through' }, [owner]),
]);
