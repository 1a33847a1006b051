import {
  box,
  caption,
  color,
  fill,
  grid,
  image,
  itemCell,
  label,
  list,
  middle,
  page,
  panel,
  primaryButton,
  receiver,
  redDot,
  ui,
} from '../../kit';

/** An attribute at this level, and at the next. */
const attribute = box('', { width: 640, height: 38 }, [
  label('', '', { name: 'attr1', left: 0, centerY: 0, color: color.value }),
  label('', '', { name: 'attr2', left: 364, centerY: 0, color: color.gain }),
]);

const level = (ref: string, left: number, tint: string) => [
  label('', '等级', { left, top: 47, fontSize: 22, color: color.caption }),
  label(ref, '', { left: left + 58, top: 36, fontSize: 38, bold: true, color: tint }),
];

/** One stone of the ten is made louder: its wave grows from level to level. */
export default page([
  box('', { left: 0, right: 0, top: 106, bottom: 584 }, [receiver({ centerY: 0 }, { isCharging: true })]),
  panel('', { left: 24, right: 24, bottom: 392, height: 180 }, [
    box('levels', fill, [
      image('', 'uiRes/energyStone/scope.png', { left: 3, top: 3, hit: 'through' }),
      ...level('now_lv', 32, color.value),
      image('img_arrow', 'uiRes/common2/ty_btn_arrow_01.png', {
        left: 342,
        centerY: 0,
        width: 28,
        height: 44,
      }),
      ...level('next_lv', 396, color.gain),
      list('list_attr', attribute, { left: 32, top: 94, width: 640, height: 76, gapY: 0 }),
    ]),
    caption('no_stone', '先吸收一颗能量石，再来强化', {
      ...middle,
      fontSize: 24,
      visible: false,
    }),
  ]),
  image('', ui.panel, { left: 24, right: 24, bottom: 276, height: 108 }, [
    grid('list', itemCell('', { hit: 'area' }), {
      left: 16,
      top: 8,
      width: 416,
      height: 92,
      repeatY: 1,
      scroll: 'horizontal',
    }),
    primaryButton('btn_strong', '强  化', { right: 16, centerY: 0, width: 228, height: 80 }, [
      redDot('btn_dot'),
    ]),
  ]),
  box('role_parent', { left: 24, right: 24, bottom: 136, height: 124 }),
]);
