import type { LayoutNode } from '#engine';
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
  node,
  number,
  plainButton,
  radiationBox,
  ui,
  worldView,
} from '../../kit';

/** A boss of the jungle, and the way to it. */
const row = box('', { width: 678, height: 92 }, [
  image('', ui.row, fill),
  image('', ui.heroFrame, { left: 8, centerY: 0, width: 76, height: 76 }),
  image('', '', { name: 'bossIcon', left: 11, centerY: 0, width: 70, height: 70 }),
  heading('', '', { name: 'name', left: 98, top: 12, fontSize: 26 }),
  caption('', '', { name: 'bossLevel', left: 190, top: 18, fontSize: 21 }),
  image('', ui.lifeGround, { left: 97, bottom: 15, width: 130, height: 20 }),
  image('', ui.foeLife, { name: 'cur_hp', left: 99, bottom: 17, width: 126, height: 16 }),
  caption('', '', { name: 'rad_add', left: 242, bottom: 13, fontSize: 20, color: color.gold }),
  plainButton('', '详情', {
    name: 'details',
    right: 136,
    centerY: 0,
    width: 116,
    height: 72,
    labelStyle: { fontSize: 24 },
  }),
  plainButton('', '前往', {
    name: 'goto',
    right: 10,
    centerY: 0,
    width: 116,
    height: 72,
    labelStyle: { fontSize: 24 },
  }),
]);

/** One of the jungle's places. */
const place = (text: string, column: number): LayoutNode =>
  node(
    'Button',
    '',
    {
      skin: 'uiRes/common2/ty_btn_paging2.png',
      grid: '14,14,14,14',
      left: column * 229,
      top: 0,
      width: 220,
      height: 72,
    },
    [
      image('', 'uiRes/common2/ty_btn_paging.png', {
        name: 'light',
        grid: '14,14,14,14',
        ...fill,
        visible: false,
      }),
      label('', text, middle),
    ],
  );

/** Among bosses who let everybody pass: one goes up to one of them, or home. */
export default worldView(260, 420, [
  image('', ui.glass, { left: 24, top: 24, width: 300, height: 72 }, [
    image('', 'uiRes/headicon/icon_shield_02.png', { left: 14, centerY: 0, width: 52, height: 52 }),
    label('', '安全区', { left: 78, top: 8, bold: true, color: color.value }),
    caption('', '这里没人动手', { left: 78, bottom: 9, fontSize: 21 }),
  ]),
  radiationBox({ top: 108, visible: false }),
  plainButton('goBack', '离 开', { right: 24, top: 24, width: 132 }),
  fightButtons('rightList', { right: 8, top: 372, width: 88, height: 312 }),
  image('tap_tip', ui.toast, { centerX: 0, bottom: 64, width: 460, height: 64 }, [
    number('', '点一位首领，小队走过去', { ...middle, fontSize: 26 }),
  ]),
  image('small_map', ui.glass, { left: 24, right: 24, bottom: 24, height: 404, visible: false }, [
    box('class_btns', { left: 12, top: 12, width: 678, height: 72 }, [
      place('苗圃', 0),
      place('浅水区', 1),
      place('观景台', 2),
    ]),
    list('moster_list', row, { left: 12, top: 96, width: 678, height: 300, gapY: 8 }),
    box('details_btn', { visible: false }),
  ]),
]);
