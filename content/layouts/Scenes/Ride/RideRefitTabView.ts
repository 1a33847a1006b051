import { cell, cells, chosenParts } from '../../../art/refits';
import {
  box,
  caption,
  chosenFrame,
  color,
  fill,
  groupTitle,
  iconButton,
  image,
  label,
  list,
  middle,
  page,
  panel,
  redDot,
  ridePrice,
  rulesButton,
  ui,
} from '../../kit';

/** A part with its level; once it is chosen, it lights up on the plan. */
const part = ([left, top]: readonly [number, number], index: number) => {
  const { at, picture } = chosenParts[index] ?? { at: [0, 0] };
  return box(`panel_item${index}`, { x: left, y: top, ...cell, hit: 'area' }, [
    image('', ui.row, { name: 'bg', ...fill }),
    chosenFrame('', { name: 'select', hit: 'through' }, [
      image('', picture ?? '', { x: at[0] - left + 4, y: at[1] - top + 4, hit: 'through' }),
    ]),
    image('', `uiRes/ride/img_car_icon0${index}.png`, {
      name: 'icon',
      left: 8,
      centerY: 0,
      width: 62,
      height: 62,
    }),
    label('', '', { name: 'name', left: 78, centerY: 0, fontSize: 22, leading: 6, color: color.value }),
    redDot('', { name: 'img_dot', right: -6, top: -6 }),
  ]);
};

/** Between a part and the next; the chain runs down on the right, and back. */
const link = (index: number) => {
  const [left = 0, top = 0] = cells[index - 1] ?? [];
  const row = { y: top + cell.height / 2, width: 44, height: 44 };
  const place =
    index === 4
      ? { ...row, x: 712, y: 356, rotation: 90 }
      : index < 4
        ? { ...row, x: left + cell.width + 15 }
        : { ...row, x: left - 15, rotation: 180 };
  return image(`img_line${index}`, 'uiRes/ride/zj_a09.png', {
    anchorX: 0.5,
    anchorY: 0.5,
    hit: 'through',
    ...place,
  });
};

const attribute = box('', { width: 420, height: 38 }, [
  label('', '', { name: 'curAttr', left: 0, centerY: 0, color: color.value }),
  label('', '', { name: 'nextAdd', left: 200, centerY: 0, color: color.gain }),
  image('', 'uiRes/common2/ty_btn_arrow_01.png', {
    name: 'icon',
    left: 176,
    centerY: 0,
    width: 16,
    height: 24,
    visible: false,
  }),
]);

/** The car of one hero: eight parts, each of which waits for the one before. */
export default page([
  box('', { left: 0, right: 0, top: 108, bottom: 512 }, [
    box('', { ...middle, width: 750, height: 712 }, [
      image('', 'uiRes/ride/plan.png', { left: 0, top: 0, hit: 'through' }),
      ...cells.map(part),
      ...[1, 2, 3, 4, 5, 6, 7].map(link),
    ]),
  ]),
  panel('', { left: 24, right: 24, bottom: 392, height: 116 }, [
    groupTitle('精通属性：', { left: 24, top: 14 }),
    list('list_attr', attribute, { left: 28, top: 60, width: 440, height: 40, gapY: 0 }),
    caption('label_needRide', '', { left: 206, top: 18, fontSize: 22, color: color.loss, visible: false }),
    rulesButton('rule_tips', { right: 124, top: 0 }),
    iconButton('refitDialog', '总览', 'uiRes/ride/icon_carfix.png', { right: 16, centerY: 0 }),
  ]),
  ridePrice({
    bottom: 276,
    cost: ['lab_cost', '改装消耗：'],
    button: ['btn_refit', '改 装'],
    dot: 'img_dot',
    full: '已改装至最高级',
  }),
  box('role_box', { left: 24, right: 24, bottom: 136, height: 124 }),
]);
