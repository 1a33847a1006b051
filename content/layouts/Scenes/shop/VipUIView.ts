import {
  box,
  caption,
  color,
  fill,
  grid,
  hbox,
  heading,
  image,
  label,
  node,
  number,
  page,
  panel,
  plainButton,
  primaryButton,
  progressBar,
  redDot,
  richText,
  scrollPanel,
  supplyCounter,
  ui,
  vbox,
} from '../../kit';

const centred = { centerY: 0 } as const;

/** Turns to the level before or after; as large as a finger. */
const arrow = (ref: string, side: object, turn: number) =>
  box(ref, { top: 14, width: 84, height: 76, ...side }, [
    image('', 'uiRes/common2/ty_btn_arrow_01.png', {
      anchorX: 0.5,
      anchorY: 0.5,
      x: 42,
      y: 38,
      rotation: turn,
    }),
    redDot('', { name: 'dot', right: 10, top: 4 }),
  ]);

/** What a level is known for, in a word or two. */
const headline = (ref: string, icon: string, place: object) =>
  image('', ui.row, { top: 98, width: 319, height: 72, ...place }, [
    image('', icon, { left: 14, ...centred, width: 48, height: 48 }),
    label(ref, '', { left: 76, ...centred, color: color.gold }),
  ]);

const gift = box('', { width: 92, height: 92 }, [
  image('', '', { name: 'rare', ...fill }),
  image('', '', { name: 'icon', left: 2, top: 2, width: 88, height: 88 }),
  number('', '', { name: 'num', right: 8, bottom: 5 }),
]);

/** How far the player is on the way to the next level, on the counter. */
const standing = [
  image('', 'uiRes/shop/vip_emblem.png', { left: 326, top: 8 }),
  label('lab_grade', '', { left: 426, top: 62, width: 120, align: 'center', font: 'vip_grade' }),
  image('', ui.glass, { right: 24, top: 226, width: 474, height: 104 }, [
    progressBar('pro_cur', 'amber', { left: 24, width: 350, top: 26, height: 22 }),
    number('pro_vaule', '', { left: 24, width: 350, top: 23, align: 'center' }),
    richText('title', '', { left: 24, top: 56, width: 430 }),
    node('Button', 'btn_add', { right: 6, top: 2, width: 84, height: 72 }, [
      image('', ui.plus, { centerX: 0, centerY: -4, width: 40, height: 40 }),
      redDot('', { name: 'dot', right: 10, top: 4 }),
    ]),
  ]),
];

/** What regular customers get, level by level. */
export default page([
  box('UImask', { ...fill, hit: 'area' }),
  box('main_box', { ...fill, hit: 'through' }, [
    supplyCounter(standing),
    panel('', { left: 24, right: 24, top: 484, bottom: 424 }, [
      arrow('img_left', { left: 8 }, 180),
      heading('content_title', '', { centerX: 0, top: 34 }),
      arrow('img_right', { right: 8 }, 0),
      headline('lab_adv1', 'uiRes/shop/icon_regular.png', { left: 24 }),
      headline('lab_adv2', 'uiRes/shop/icon_taste.png', { right: 24 }),
      scrollPanel('content_pannel', { left: 40, right: 40, top: 190, bottom: 20 }, [
        vbox('common_vbox', { gap: 10, width: 620 }, []),
      ]),
    ]),
    image('', ui.panel, { left: 24, right: 24, bottom: 144, height: 264 }, [
      image('', 'uiRes/shop/vip_crate.png', { left: 18, top: 6 }),
      heading('gift_title', '', { left: 222, top: 18 }),
      grid('list_gift', gift, {
        left: 222,
        top: 58,
        width: 460,
        height: 92,
        repeatY: 1,
        gapX: 12,
        scroll: 'horizontal',
      }),
      hbox('oldprice', { left: 222, bottom: 42, height: 32, gap: 8 }, [
        caption('', '原 价:', { ...centred, fontSize: 24 }),
        {
          ...caption('', '', { name: 'price', ...centred, fontSize: 24 }),
          children: [node('Shape', '', { color: color.caption, left: -4, right: -4, centerY: 1, height: 2 })],
        },
      ]),
      plainButton('btn_recharge', '充 值', { left: 190, bottom: 18, width: 170, height: 80, visible: false }),
      primaryButton('btnprice', '', { right: 24, bottom: 18, width: 320, height: 80 }, [
        label('txt_buy', '购 买', {
          centerX: -76,
          ...centred,
          fontSize: 30,
          bold: true,
          color: color.onAmber,
        }),
        image('box_price', ui.pill, { right: 20, ...centred, width: 144, height: 52 }, [
          image('', 'uiRes/common2/icon_diamond.png', { left: 12, ...centred, width: 40, height: 40 }),
          label('price', '', { left: 62, ...centred, fontSize: 28, bold: true, color: color.value }),
        ]),
        redDot('', { name: 'dot' }),
      ]),
    ]),
  ]),
]);
