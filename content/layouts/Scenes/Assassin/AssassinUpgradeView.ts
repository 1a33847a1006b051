import type { LayoutNode } from '#engine';
import {
  box,
  caption,
  color,
  droneGain,
  droneStage,
  grid,
  heading,
  image,
  itemCell,
  label,
  list,
  middle,
  number,
  page,
  panel,
  plainButton,
  primaryButton,
} from '../../kit';

/** A box to feed to the drone, and how much it adds to the chance. */
const material: LayoutNode = itemCell('', { width: 112, height: 112, hit: 'area' }, [
  image('', 'uiRes/common2/ty_icon_lock.png', { name: 'lock', ...middle, visible: false }),
  image('', 'uiRes/common2/ty_icon_add.png', { name: 'add_img', ...middle, width: 60, height: 60 }),
  caption('', '', { name: 'name', centerX: 0, top: -30, visible: false }),
  number('', '', { name: 'luck', right: 10, bottom: 6, fontSize: 22, color: color.gain, visible: false }),
]);

/** The chosen drone over the five boxes of which the next step is made. */
export default page([
  ...droneStage('uiRes/assassin/hangar.png', 'label_active'),
  caption('', '选择材料 ：', { centerX: 6, centerY: 30, color: color.text }),
  grid('costList', material, { left: 35, centerY: 119, width: 680, height: 112, repeatX: 5, gapX: 30 }),
  grid('upgradeCostList', itemCell('', { width: 112, height: 112 }), {
    left: 319,
    centerY: 119,
    width: 112,
    height: 112,
    repeatX: 1,
    visible: false,
  }),
  panel('', { left: 24, right: 24, bottom: 296, height: 174 }, [
    caption('', '改造预览 ：', { left: 32, top: 18 }),
    label('subTitle', '', { right: 32, top: 16, fontSize: 21, color: color.gold }),
    list(
      'list_attr',
      droneGain(
        [
          caption('', '', { name: 'name', left: 0, centerY: 0, fontSize: 22 }),
          label('', '', { name: 'add', left: 210, centerY: 0, color: color.value }),
        ],
        340,
      ),
      { left: 32, top: 50, width: 340, height: 114, gapY: 0, scroll: 'none' },
    ),
    image('nextArrow', 'uiRes/common2/ty_btn_arrow_01.png', { left: 414, top: 90, width: 22, height: 34 }),
    list(
      'list_nextAttr',
      droneGain([label('', '', { name: 'add', right: 0, centerY: 0, color: color.gain })], 160),
      { right: 32, top: 50, width: 160, height: 114, gapY: 0, scroll: 'none' },
    ),
  ]),
  label('probabilityText', '', {
    right: 24,
    bottom: 250,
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
