import type { LayoutNode } from '#engine';
import {
  box,
  caption,
  chosenFrame,
  color,
  grid,
  heading,
  image,
  itemCell,
  label,
  list,
  node,
  number,
  page,
  panel,
  plainButton,
  primaryButton,
  redDot,
  ui,
} from '../../kit';

/** A drone to choose, with the rail on which it waits. */
const drone = box('', { width: 96, height: 96, hit: 'area' }, [
  image('', ui.emptyCell, { name: 'itemQuality', left: 0, right: 0, top: 0, bottom: 0 }),
  image('', '', { name: 'itemIcon', left: 8, right: 8, top: 6, bottom: 10 }),
  image('', '', { name: 'slotSort', left: 4, top: 4, width: 30, height: 30 }, [
    number('', '', { name: 'slotNum', centerX: 0, centerY: 0 }),
  ]),
  chosenFrame('', { name: 'selectFrame', left: 0, right: 0, top: 0, bottom: 0 }),
  redDot('', { name: 'itemRedDot', right: 0, top: 0 }),
]);

const turn = (ref: string, side: { left: number } | { right: number }) =>
  node('Button', ref, { top: 124, width: 44, height: 84, ...side }, [
    image('', 'uiRes/common2/ty_btn_arrow_01.png', {
      name: 'skin',
      anchorX: 0.5,
      anchorY: 0.5,
      x: 22,
      y: 42,
      scaleX: 'left' in side ? -1 : 1,
    }),
  ]);

const middle = { centerX: 0, centerY: 0 };

/** A box to feed to the drone, and how much it adds to the chance. */
const material: LayoutNode = itemCell('', { width: 112, height: 112, hit: 'area' }, [
  image('', 'uiRes/common2/ty_icon_lock.png', { name: 'lock', ...middle, visible: false }),
  image('', 'uiRes/common2/ty_icon_add.png', { name: 'add_img', ...middle, width: 60, height: 60 }),
  caption('', '', { name: 'name', centerX: 0, top: -30, visible: false }),
  number('', '', { name: 'luck', right: 10, bottom: 6, fontSize: 22, color: color.gain, visible: false }),
]);

const attribute = (children: readonly LayoutNode[], width: number) =>
  box('', { width, height: 38 }, children);

const model = {
  path: 'Bus/Common/UID3ModelShowComp',
  props: { renderTarget: { ref: 'model_texture' }, enableCtrlModel: true },
};

/** The chosen drone over the five boxes of which the next step is made. */
export default page([
  image('', 'uiRes/assassin/hangar.png', { left: 0, top: 220, hit: 'through' }),
  turn('leftArrow', { left: 16 }),
  grid('childBoxList', drone, {
    left: 72,
    top: 116,
    width: 606,
    height: 100,
    repeatY: 1,
    gapX: 6,
    scroll: 'horizontal',
  }),
  turn('rightArrow', { right: 16 }),
  box('box_model', { left: 0, right: 0, top: 266, height: 430, scripts: [model] }, [
    image('model_texture', '', { centerX: 0, centerY: 8, width: 1240, height: 1240, hit: 'through' }),
  ]),
  image('', ui.pill, { left: 24, top: 236, width: 380, height: 60 }, [
    heading('label_name', '', { left: 20, centerY: 0 }),
    label('label_active', '', { right: 20, centerY: 0, fontSize: 22 }),
  ]),
  node('Button', 'helpBtn', { right: 24, top: 232, width: 76, height: 76 }, [
    image('', 'uiRes/common2/icon_help.png', { ...middle, width: 40, height: 40 }),
  ]),
  caption('', '选择材料 ：', { centerX: 6, top: 652, color: color.text }),
  grid('costList', material, { left: 35, top: 698, width: 680, height: 112, repeatX: 5, gapX: 30 }),
  grid('upgradeCostList', itemCell('', { width: 112, height: 112 }), {
    left: 319,
    top: 698,
    width: 112,
    height: 112,
    repeatX: 1,
    visible: false,
  }),
  panel('', { left: 24, right: 24, bottom: 310, height: 178 }, [
    caption('', '改造预览 ：', { left: 32, top: 18 }),
    label('subTitle', '', { right: 32, top: 16, fontSize: 21, color: color.gold }),
    list(
      'list_attr',
      attribute(
        [
          caption('', '', { name: 'name', left: 0, centerY: 0, fontSize: 22 }),
          label('', '', { name: 'add', left: 210, centerY: 0, color: color.value }),
        ],
        340,
      ),
      { left: 32, top: 52, width: 340, height: 114, gapY: 0, scroll: 'none' },
    ),
    image('nextArrow', 'uiRes/common2/ty_btn_arrow_01.png', { left: 414, top: 92, width: 22, height: 34 }),
    list(
      'list_nextAttr',
      attribute([label('', '', { name: 'add', right: 0, centerY: 0, color: color.gain })], 160),
      { right: 32, top: 52, width: 160, height: 114, gapY: 0, scroll: 'none' },
    ),
  ]),
  label('probabilityText', '', {
    right: 24,
    bottom: 256,
    width: 702,
    align: 'center',
    fontSize: 26,
    bold: true,
    color: color.gold,
  }),
  label('maxLabel', '', { centerX: 0, bottom: 182, fontSize: 28, color: color.gain, visible: false }),
  box('gold_coin', { visible: false }),
  plainButton('autoSelectBtn', '自动选择', { left: 24, bottom: 152, width: 290, height: 84 }),
  primaryButton('syntheticBtn', '', { right: 24, bottom: 152, width: 390, height: 84 }, [
    heading('btn_name', '改 装', { ...middle, fontSize: 30, color: color.onAmber }),
  ]),
]);
