import type { LayoutNode } from '#engine';
import {
  box,
  caption,
  color,
  fill,
  grid,
  hbox,
  image,
  label,
  list,
  middle,
  number,
  plainButton,
  primaryButton,
  redDot,
  richText,
  stagePage,
  ui,
} from '../../kit';

const centred = { centerY: 0 } as const;

/** Something that the machine can give. */
const prize = (size: number, children: readonly LayoutNode[] = []) =>
  box('', { width: size, height: size }, [
    image('', '', { name: 'frame', ...fill }),
    image('', '', { name: 'icon', left: 3, right: 3, top: 3, bottom: 3 }),
    number('', '', { name: 'num', right: 8, bottom: 5 }),
    ...children,
  ]);

/** What a wish costs, on the button that pays for it. */
const price = (ref: string) =>
  image(ref, ui.pill, { ...centred, width: 128, height: 52 }, [
    image('', '', { name: 'icon', left: 10, ...centred, width: 40, height: 40 }),
    label('', '', { name: 'num', left: 58, ...centred, fontSize: 28, bold: true, color: color.value }),
  ]);

const wish = (ref: string, text: string, tint: string, cost: string) =>
  hbox('', { centerX: 0, ...centred, height: 52, gap: 14 }, [
    label(ref, text, { name: '_txt', ...centred, fontSize: 30, bold: true, color: tint }),
    price(cost),
  ]);

const luck = [
  image('', 'uiRes/pray/icon_luck.png', { left: 8, ...centred, width: 64, height: 64 }),
  caption('', '幸运值', { left: 78, ...centred, fontSize: 24 }),
  label('delaySignNum', '', { left: 158, ...centred, fontSize: 28, bold: true, color: color.gold }),
  image('', 'uiRes/common2/ty_btn_arrow_01.png', { right: 18, ...centred, width: 18, height: 28 }),
  redDot('getRedDot'),
];

const line = hbox('', { width: 540, height: 38, gap: 4 }, [
  caption('', '', { name: 'lab_pre', ...centred, fontSize: 22 }),
  label('', '', { name: 'lab_name', ...centred, fontSize: 22, color: color.value }),
  caption('', '', { name: 'lab_next', ...centred, fontSize: 22 }),
  label('', '', { name: 'lab_item', ...centred, fontSize: 22 }),
  caption('', '', { name: 'lab_last', ...centred, fontSize: 22 }),
]);

/** Whose prizes the lines name. */
const whose = (ref: string, text: string, top: number) =>
  box(ref, { left: 0, top, width: 104, height: 74 }, [
    label('', text, { name: '_txt', centerX: 0, ...centred, fontSize: 24 }),
  ]);

/** The machine with its crystal, and around it what a wish can bring. */
const machine = box('', { centerX: 0, bottom: 386, width: 700, height: 770, hit: 'through' }, [
  image('', 'uiRes/pray/machine.png', { hit: 'through' }),
  image('crystal', 'uiRes/pray/crystal.png', {
    centerX: 0,
    top: 186,
    anchorX: 0.5,
    anchorY: 1,
    hit: 'through',
  }),
  grid('list_item_special', prize(96, [box('', { name: 'effPos2', ...middle })]), {
    left: 92,
    top: 184,
    width: 516,
    height: 312,
    repeatX: 2,
    gapX: 324,
    gapY: 12,
  }),
  image('', 'uiRes/pray/glass.png', { left: 73, top: 169, touchable: false }),
  grid('list_item_normal', prize(84), {
    left: 82,
    top: 544,
    width: 536,
    height: 84,
    repeatY: 1,
    gapX: 6,
    scroll: 'horizontal',
  }),
  richText('title', '', { left: 130, top: 668, width: 440, height: 98 }),
]);

/** A machine of the old fairground that takes wishes. */
export default stagePage('uiRes/cashew/fairground.jpg', [
  machine,
  image('', ui.glass, { left: 24, top: 108, width: 400, height: 72 }, [
    caption('', '剩余', { left: 24, ...centred, fontSize: 24 }),
    label('countDownDate', '', { left: 82, ...centred }),
  ]),
  image('luckBtn', ui.glass, { right: 24, top: 108, width: 286, height: 72 }, luck),
  image('', ui.panel, { left: 24, right: 24, bottom: 238, height: 148 }, [
    whose('allRecord', '全服', 0),
    whose('playerRecord', '我的', 74),
    image('', ui.divider, { left: 104, top: 20, width: 2, height: 108 }),
    list('list_record', line, { left: 128, top: 14, width: 550, height: 120, gapY: 2 }),
    hbox('', { right: 24, top: 18, height: 30, gap: 2 }, [
      caption('', '许愿', { ...centred }),
      label('curSignNum', '', { ...centred, fontSize: 22, color: color.value }),
      caption('', '次', { ...centred }),
    ]),
  ]),
  plainButton('btn_getOne', '', { left: 24, bottom: 142, width: 343, height: 84 }, [
    wish('one_txt', '许愿1次', color.text, 'one_consume'),
    redDot('getRedDot1', { name: 'getRedDot' }),
  ]),
  primaryButton('btn_getTen', '', { right: 24, bottom: 142, width: 343, height: 84 }, [
    wish('ten_txt', '许愿10次', color.onAmber, 'ten_consume'),
  ]),
]);
