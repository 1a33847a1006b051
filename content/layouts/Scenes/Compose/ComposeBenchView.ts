import type { LayoutNode } from '#engine';
import {
  box,
  caption,
  color,
  fill,
  grid,
  heading,
  image,
  itemCell,
  label,
  list,
  middle,
  modelBox,
  number,
  placed,
  plainButton,
  popupView,
  primaryButton,
  rulesButton,
  ui,
} from '../../kit';

/** A place on the bench: shut, free, waiting for a piece of a kind, or with what lies in it. */
const material = (size: number): LayoutNode => {
  return itemCell('', { width: size, height: size }, [
    image('', 'uiRes/common2/ty_icon_lock.png', { name: 'lock', ...middle, visible: false }),
    image('', 'uiRes/common2/ty_icon_add.png', { name: 'add_img', ...middle, visible: false }),
    label('', '', { name: 'add_color', centerX: 0, top: size / 2 - 30, fontSize: 22, visible: false }),
    label('', '', { name: 'add', centerX: 0, top: size / 2 + 2, fontSize: 22, visible: false }),
    caption('', '', { name: 'name', centerX: 0, bottom: -30, visible: false }),
  ]);
};

const attribute = box('', { width: 330, height: 32 }, [
  caption('', '', { name: 'name', left: 0, centerY: 0 }),
  label('', '', { name: 'add', left: 190, centerY: 0, fontSize: 22, color: color.gain }),
]);

const skill = box('', { width: 72, height: 72 }, [image('', '', { name: 'icon', ...fill })]);

/** The bench: the product between what it is made of. */
const normal = box('content', { left: 24, top: 92, width: 654, height: 500 }, [
  image('', 'uiRes/synthetic/bench.png', { left: 0, top: 0 }),
  grid('costList', material(108), {
    left: 34,
    top: 38,
    width: 586,
    height: 396,
    repeatX: 2,
    repeatY: 2,
    gapX: 370,
    gapY: 180,
  }),
  image('iconBg', ui.emptyCell, { left: 241, top: 150, width: 172, height: 172 }),
  image('icon', '', { left: 245, top: 154, width: 164, height: 164, hit: 'area' }),
]);

/** What can be worn or driven, seen from all sides. */
const special = box('contentSpecial', { left: 24, top: 92, width: 654, height: 500, visible: false }, [
  image('', 'uiRes/synthetic/turntable.png', { left: 0, top: 0 }),
  modelBox('box_model', 'model_texture', { left: 0, top: 0, width: 654, height: 262 }, { size: 560, y: -12 }),
  heading('label_name', '', { left: 24, top: 20 }),
  label('label_active', '', { right: 24, top: 22 }),
  box('box_detail', { left: 0, right: 0, top: 272, bottom: 0 }, [
    caption('lab_attr', '座驾属性 ：', { left: 4, top: 0 }),
    list('list_attr', attribute, { left: 4, top: 30, width: 360, height: 96, gapY: 0, scroll: 'none' }),
    caption('lab_skill', '座驾技能 ：', { left: 400, top: 0 }),
    grid('list_skill', skill, { left: 400, top: 34, width: 250, height: 72, repeatX: 3, repeatY: 1 }),
    caption('lab_cost', '合成材料：', { left: 4, top: 160 }),
    grid('specialCostList', material(92), {
      left: 150,
      top: 134,
      width: 500,
      height: 92,
      repeatX: 4,
      repeatY: 1,
      gapX: 40,
    }),
  ]),
]);

/** The bench, on which one thing is made. */
export default popupView({ ref: 'longPopWindow', dim: 0.88, title: '装备合成', width: 702, height: 834 }, [
  rulesButton('helpBox', { right: 84, top: 8 }),
  normal,
  special,
  placed('numBatchBox', 'prefab/numBatchBox.prefab', { left: 179, top: 502, visible: false }),
  image('', ui.row, { left: 24, right: 24, top: 606, height: 84 }, [
    heading('itemTitle', '', { left: 24, centerY: 0, fontSize: 26 }),
    box('probabilityBox', { right: 214, top: 0, bottom: 0, width: 176 }, [
      caption('', '成功率', { left: 0, centerY: 0 }),
      number('probabilityText', '', {
        left: 72,
        centerY: 5,
        font: 'synthetic_font',
        scaleX: 0.8,
        scaleY: 0.8,
      }),
    ]),
    box('gold_coin', { right: 4, top: 0, bottom: 0, width: 194 }, [
      caption('', '消耗：', { left: 0, centerY: 0 }),
      image('', '', { name: 'icon', left: 58, centerY: 0, width: 40, height: 40 }),
      label('', '', { name: 'num', left: 104, centerY: 0, color: color.value }),
    ]),
  ]),
  plainButton('autoSelectBtn', '自动选择', { x: 104, bottom: 32, width: 202, height: 84 }),
  primaryButton('composeBtn', '合 成', { x: 396, bottom: 32, width: 202, height: 84 }),
]);
