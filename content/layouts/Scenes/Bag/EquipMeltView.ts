import {
  box,
  caption,
  color,
  grid,
  groupTitle,
  image,
  itemCell,
  label,
  plainButton,
  popupView,
  primaryButton,
  rulesButton,
  scrollPanel,
  turnArrows,
  ui,
} from '../../kit';

const bar = { left: 2, top: 2, width: 594, height: 14 };

/** A piece, with its tick while it is to be melted. */
const piece = itemCell('', {}, [image('', 'uiRes/common1/tick.png', { name: 'dot', right: -6, top: -6 })]);

const attribute = box('', { width: 194, height: 34 }, [
  caption('', '', { name: 'name', left: 0, centerY: 0 }),
  label('', '', { name: 'val', left: 92, centerY: 0, color: color.gain }),
]);

/** The furnace: how hot it is, and what can go into it, on pages that a finger turns. */
export default popupView({ title: '装备回收', width: 690, height: 990 }, [
  label('melt_lvl', '', { left: 46, top: 104, bold: true, color: color.value }),
  label('add_rank', '', { left: 150, top: 104, bold: true, color: color.gain, visible: false }),
  label('cur_percent', '', { right: 46, top: 104 }),
  image('melt_progress', ui.lifeGround, { left: 46, top: 142, width: 598, height: 18 }, [
    image('addBar', ui.life, bar),
    image('curBar', ui.energy, bar),
  ]),
  caption('addExpNum', '回收多余装备，获得永久属性', { left: 46, top: 172, fontSize: 22 }),
  groupTitle('附加属性', { left: 46, width: 300, top: 218 }),
  grid('melt_attr_list', attribute, { left: 46, top: 262, repeatX: 3, gapX: 8, gapY: 0 }),
  scrollPanel('list_panel', { left: 53, top: 346, width: 594, height: 484, scroll: 'horizontal' }, [
    grid('goodsList', piece, {
      y: 12,
      width: 584,
      height: 446,
      repeatX: 5,
      repeatY: 4,
      gapX: 31,
      gapY: 26,
    }),
  ]),
  caption('nothing', '没有多余的装备，挂机会带回新的', { centerX: 0, top: 826, visible: false }),
  ...turnArrows(10, 552),
  rulesButton('melt_rule', { right: 46, top: 198 }, '回收规则'),
  plainButton('goback', '返 回', { left: 46, bottom: 36, height: 84 }),
  primaryButton('melt_sure', '回 收', { right: 46, bottom: 36, width: 290, height: 84 }),
]);
