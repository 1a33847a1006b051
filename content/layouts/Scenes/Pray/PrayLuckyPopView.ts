import {
  box,
  caption,
  color,
  fill,
  grid,
  hbox,
  image,
  label,
  list,
  middle,
  number,
  popupView,
  prefab,
  primaryButton,
  redDot,
  richText,
  ui,
} from '../../kit';

const thing = box('', { width: 84, height: 84 }, [
  image('', '', { name: 'frame', ...fill }),
  image('', '', { name: 'icon', left: 3, top: 3, width: 78, height: 78 }),
  number('', '', { name: 'num', right: 7, bottom: 4 }),
]);

/** So much luck, and what it brings. */
const goal = prefab({ width: 638, height: 158 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  richText('', '', { name: 'activity_res', left: 20, top: 16, width: 500, height: 30 }),
  grid('', thing, {
    name: 'list_item',
    left: 20,
    top: 56,
    width: 420,
    height: 84,
    repeatY: 1,
    gapX: 10,
    scroll: 'horizontal',
  }),
  image('', 'uiRes/common2/ty_lab_completed_green.png', {
    name: 'finish',
    right: 34,
    top: 50,
    visible: false,
  }),
  primaryButton('', '', { name: 'activity_go', right: 18, top: 62, width: 156 }, [
    label('', '', { name: '_txt', ...middle, fontSize: 28, bold: true, color: color.value }),
  ]),
  redDot('', { name: 'redDot', right: 12, top: 54 }),
]);

/** Every wish adds luck, and luck is never lost. */
export default popupView({ dim: 0.84, title: '幸运奖励', width: 702, height: 900 }, [
  image('', 'uiRes/pray/icon_luck.png', { left: 32, top: 100, width: 72, height: 72 }),
  hbox('', { left: 118, top: 104, height: 34, gap: 6 }, [
    caption('', '当前幸运值', { centerY: 0, fontSize: 24 }),
    label('text_res', '', { centerY: 0, fontSize: 30, bold: true, color: color.gold }),
  ]),
  caption('', '每次许愿都会攒下来', { left: 118, top: 142 }),
  list('activity_list', goal, { left: 32, top: 194, width: 638, bottom: 32, gapY: 12 }),
]);
