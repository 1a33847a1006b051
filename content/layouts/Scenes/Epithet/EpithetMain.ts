import {
  box,
  caption,
  color,
  fill,
  grid,
  heading,
  image,
  label,
  list,
  middle,
  node,
  page,
  plainButton,
  redDot,
  scrollPanel,
  ui,
} from '../../kit';

const category = box('', { width: 702, height: 76 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  image('', ui.selectedRow, { name: 'selectImg', ...fill, visible: false }),
  image('', ui.mark, { left: 24, centerY: 0 }),
  heading('', '', { name: 'name', left: 70, centerY: 0, fontSize: 26 }),
  label('', '', { name: 'count', right: 84, centerY: 0, fontSize: 22, color: color.caption }),
  image('', ui.unfold, { name: 'arrow', anchorX: 0.5, anchorY: 0.5, x: 660, y: 38 }),
  redDot('', { name: 'dot', right: 0, top: 0 }),
]);

/** A tick that acts at once; the finger has the whole column. */
const tick = (name: string, right: number) => {
  const { skin, states } = ui.checkBox;
  const look = { skin, states, ...middle, touchable: false };
  return box('', { name, right, top: 0, bottom: 0, width: 92, hit: 'area' }, [
    node('Button', '', look),
    node('Button', '', { ...look, name: 'check', selected: true }),
  ]);
};

/** A title as it hangs over the leader, how long it lasts, and what it is used for. */
const title = box('', { width: 702, height: 92 }, [
  box('', { name: 'row', ...fill }, [
    image('', ui.row, { name: 'bg', left: 0, right: 0, top: 3, bottom: 3 }),
    image('', '', { name: 'icon', left: 20, centerY: 0, width: 216, height: 52 }),
    label('', '', { name: 'state', left: 266, centerY: 0, fontSize: 22 }),
    tick('displayTick', 122),
    tick('attributeTick', 20),
  ]),
  redDot('', { name: 'dot', left: 226, top: 16 }),
]);

/** What a worn title gives. */
const gain = box('', { width: 200, height: 32 }, [
  caption('', '', { name: 'name', left: 0, centerY: 0 }),
  label('', '', { name: 'val', right: 0, centerY: 0, fontSize: 22, color: color.gain }),
]);

/** The leader as others see him, with his title over his head. */
const stage = scrollPanel('', { left: 0, top: 92, width: 750, height: 380, scroll: 'none' }, [
  image('', 'uiRes/epithet/board.jpg'),
  image('', 'uiRes/hero_stand.png', { x: 60, y: -100, width: 364, height: 490 }),
  image('leader', '', { x: 124, y: 52, width: 231, height: 330 }),
  image('shown', '', { x: 107, y: 16, width: 270, height: 65 }),
  heading('unnamed', '还没有人这样叫你', { x: 242, y: 32, anchorX: 0.5, fontSize: 24 }),
  image('', ui.glass, { right: 24, top: 20, width: 244, height: 236 }, [
    caption('', '穿戴属性', { left: 20, top: 14, color: color.amber }),
    image('used', '', { left: 14, top: 46, width: 216, height: 52 }),
    caption('unused', '勾选「属性」，称号才出力', {
      left: 20,
      top: 58,
      width: 204,
      wordWrap: true,
      leading: 8,
    }),
    grid('gains', gain, { left: 22, top: 108, repeatX: 1, gapY: 4 }),
  ]),
  plainButton('btn_sum', '当前激活属性', { right: 24, top: 278, width: 244, height: 76 }),
]);

/** All titles by category; a tap on one opens it. */
export default page([
  stage,
  list('categoryList', category, {
    class: 'Bus/Common/ComboListRunTime',
    left: 24,
    top: 488,
    width: 702,
    bottom: 136,
    gapY: 10,
    selectEnable: true,
  }),
  box('titleBox', { width: 702, height: 600 }, [
    caption('', '称号显示', { left: 20, top: 8 }),
    caption('', '时效', { left: 266, top: 8 }),
    caption('', '使用状态', { right: 74, top: 8 }),
    caption('', '显示', { right: 146, top: 36, fontSize: 21 }),
    caption('', '属性', { right: 44, top: 36, fontSize: 21 }),
    grid('titleList', title, { left: 0, top: 62, width: 702, repeatX: 1, gapY: 0 }),
  ]),
]);
