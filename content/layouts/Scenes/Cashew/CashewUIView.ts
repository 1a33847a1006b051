import { box, caption, color, hbox, image, label, middle, primaryButton, stagePage, ui } from '../../kit';

/** The tree, one piece before the other: a shake moves each by itself. */
const tree = [1, 2, 3, 4, 5, 6, 7].map((piece) =>
  image(`tree_${piece}`, `uiRes/cashew/img_cash_cow_${piece}.png`, {
    anchorX: 0.5,
    anchorY: 0.8,
    x: 340,
    y: 608,
    hit: 'through',
  }),
);

const centred = { centerY: 0 } as const;

/** What a shake gives, on the machine's display, and how many are left; all of it goes when there are none. */
const shakes = box('box_hide_group', { left: 24, right: 24, bottom: 144, height: 270, hit: 'through' }, [
  caption('', '摇一次至少', { left: 155, top: 42, fontSize: 24 }),
  image('', 'uiRes/common2/coin.png', { left: 291, top: 32, width: 52, height: 52 }),
  label('lab_money_less', '', { left: 353, top: 30, font: 'yellow_bmf' }),
  hbox('', { left: 32, bottom: 70, height: 34, gap: 4 }, [
    caption('_lab_left_des', '剩余次数：', { ...centred, fontSize: 24 }),
    label('lab_left_num', '', { ...centred, bold: true, color: color.value }),
  ]),
  hbox('', { left: 32, bottom: 28, height: 34, gap: 10 }, [
    label('lab_vip_level', '', { ...centred, bold: true, color: color.gold }),
    caption('', '金币加成', { ...centred, fontSize: 24 }),
    label('lab_vip_profit', '', { ...centred, color: color.gain }),
  ]),
]);

/** A fairground machine that gives gold to whoever shakes it. */
export default stagePage('uiRes/cashew/fairground.jpg', [
  box('main_box', { centerX: 0, bottom: 386, width: 680, height: 760, hit: 'through' }, [
    ...tree,
    box('box_ue_tree', { x: 340, y: 0, hit: 'through' }),
  ]),
  image('countDownBox', ui.glass, { centerX: 0, top: 146, width: 470, height: 52 }, [
    hbox('', { centerX: 0, ...centred, height: 36, gap: 6 }, [
      caption('countDownDes', '免费摇一摇倒计时：', { ...centred, fontSize: 24 }),
      label('countDownDate', '', { ...centred, color: color.gain }),
    ]),
  ]),
  image('', 'uiRes/cashew/lab_cash_cow_frame3.png', { centerX: 0, bottom: 298 }, [
    label('lab_num_tip', '', { centerX: 0, ...centred, fontSize: 28, color: color.gold, visible: false }),
  ]),
  image('', ui.panel, { left: 24, right: 24, bottom: 144, height: 132 }, [
    label('lab_num_click', '点击提升VIP，增加购买', {
      centerX: 0,
      ...centred,
      height: 72,
      valign: 'middle',
      underline: true,
      color: color.energy,
      visible: false,
    }),
    primaryButton('btn_challenge', '', { right: 24, ...centred, width: 320, height: 84 }, [
      label('_txt', '摇一摇', { left: 36, ...centred, fontSize: 30, bold: true, color: color.onAmber }),
      image('', ui.pill, { right: 20, ...centred, width: 132, height: 52 }, [
        image('', 'uiRes/common2/icon_diamond.png', { left: 12, ...centred, width: 40, height: 40 }),
        label('_txt2', '', { left: 62, ...centred, fontSize: 28, bold: true, color: color.value }),
      ]),
    ]),
  ]),
  shakes,
  box(
    'tween_group',
    {
      centerX: 0,
      bottom: 680,
      width: 460,
      height: 300,
      anchorX: 0.5,
      anchorY: 0.5,
      hit: 'through',
      visible: false,
    },
    [image('multiple_num', '', middle)],
  ),
]);
