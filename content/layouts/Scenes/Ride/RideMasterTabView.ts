import {
  box,
  caption,
  color,
  grid,
  groupTitle,
  hbox,
  heading,
  image,
  label,
  list,
  middle,
  modelBox,
  node,
  page,
  panel,
  ridePrice,
  rulesButton,
  ui,
} from '../../kit';

const star = box('', { width: 52, height: 52 }, [
  image('', 'uiRes/ride/ty_a06.png', { name: 'icon', left: 0, top: 0 }),
  image('', 'uiRes/ride/ty_a07.png', { name: 'star', left: 0, top: 0, visible: false }),
]);

const bonus = (width: number) =>
  box('', { width, height: 38 }, [
    caption('', '', { name: 'curhp', left: 0, centerY: 0, fontSize: 22 }),
    label('', '', { name: 'nexthp', right: 0, centerY: 0, color: color.gain }),
  ]);

const digit = (ref: string) => image(ref, 'uiRes/ride/img_carfont_lv0.png', { width: 44, height: 60 });

/** Behind the wheel: the rank hangs before the road, ten lamps lead to the next one. */
export default page([
  box('', { left: 0, bottom: 454, width: 750, height: 1100, hit: 'through' }, [
    image('', 'uiRes/ride/img_car_a.png', { left: 0, top: 0, hit: 'through' }),
    image('rank_plate', 'uiRes/ride/rank_plate.png', { centerX: 0, top: 212, hit: 'through' }, [
      hbox('', { centerX: -2, top: 142, height: 60, gap: -2 }, [digit('level2'), digit('level1')]),
    ]),
    modelBox(
      'wheel',
      'hero_texture',
      { left: 150, top: 620, width: 450, height: 440 },
      { size: 1120, x: 10, y: 24 },
    ),
    // the wheel's foot stands in the dark
    image('', ui.footShade, { left: 0, top: 940, width: 750, height: 130, hit: 'through' }),
    node('Shape', '', { color: color.ink, left: 0, top: 1070, width: 750, height: 30, hit: 'through' }),
    image('', ui.pill, { centerX: 0, top: 1014, width: 640, height: 66 }, [
      grid('list_star', star, { left: 24, top: 7, width: 592, height: 52, repeatX: 10, repeatY: 1, gapX: 8 }),
    ]),
  ]),
  image('', ui.pill, { left: 24, top: 124, width: 170, height: 60 }, [
    heading('label_name', '方向盘', middle),
  ]),
  rulesButton('rule_tips', { right: 24, top: 118 }),
  panel('', { left: 24, right: 24, bottom: 272, height: 186 }, [
    groupTitle('属性加成：', { left: 24, top: 16 }),
    list('list_attr', bonus(300), { left: 28, top: 60, width: 300, height: 114, gapY: 0, scroll: 'none' }),
    groupTitle('座驾加成：', { left: 364, top: 16 }),
    list('list_add', bonus(306), { left: 368, top: 60, width: 306, height: 114, gapY: 0, scroll: 'none' }),
  ]),
  ridePrice({
    bottom: 152,
    cost: ['', '升级消耗：'],
    button: ['btn_upgrade', '升 级'],
    dot: 'btn_dot',
    missing: 'txt_condition',
    full: '已升至最高级',
  }),
]);
