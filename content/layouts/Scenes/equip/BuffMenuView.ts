import { bubble } from '../../../art/chat';
import {
  box,
  caption,
  color,
  grid,
  groupTitle,
  heading,
  image,
  label,
  list,
  listRow,
  middle,
  page,
  richText,
  scrollPanel,
  ui,
  wayRow,
} from '../../kit';

/** What a hero has for a time: its sign, what it does, and how long it still lasts. */
const buff = listRow({ width: 702, height: 116 }, [
  image('', ui.pill, { left: 14, top: 14, width: 88, height: 88 }, []),
  image('', 'uiRes/main-view/play_rank.png', { name: 'icon', left: 20, top: 20, width: 76, height: 76 }),
  richText('', '', {
    name: 'name',
    left: 122,
    top: 20,
    style: { fontSize: 28, bold: true, color: color.value },
  }),
  richText('', '', { name: 'desc', left: 122, top: 66, style: { fontSize: 22 } }),
  caption('', '持续时间:', { name: 'timeLab', right: 150, top: 26, visible: false }),
  label('', '', { name: 'time', right: 24, top: 24, color: color.gold }),
]);

/** An item that gives one, and how many the bag holds. */
const source = listRow({ width: 702, height: 104 }, [
  image('', '', { name: 'frame', left: 8, top: 8, width: 88, height: 88 }),
  image('', '', { name: 'skin', left: 10, top: 10, width: 84, height: 84 }),
  heading('', '', { name: 'name', left: 114, top: 18, fontSize: 26 }),
  caption('', '', { name: 'desc', left: 114, top: 60 }),
  label('', '', { name: 'num', right: 52, centerY: 0, bold: true, color: color.value }),
  image('', 'uiRes/common2/ty_btn_arrow_01.png', { right: 20, centerY: 0, width: 18, height: 28 }),
]);

/** What one hero has outside fights, and where there is more. */
export default page([
  scrollPanel('', { left: 0, top: 92, width: 750, height: 420, scroll: 'none', touchable: false }, [
    image('', 'uiRes/buff/kitchen.jpg'),
    image('', 'hero_pics/trooper.png', { x: -30, y: 44, width: 378, height: 540 }),
    image('', bubble, { left: 262, top: 96, width: 204, height: 76, scaleX: -1, anchorX: 0.5 }),
    label('', '趁热。汤不限。', { left: 292, top: 120, fontSize: 22 }),
  ]),
  list('buffList', buff, { left: 24, top: 526, width: 702, bottom: 566, gapY: 10 }),
  box('nothing', { left: 24, right: 24, top: 652, bottom: 566, touchable: false }, [
    caption('', '还没有别的增益，喝完汤再说', { ...middle, fontSize: 24 }),
  ]),
  box('', { left: 24, right: 24, height: 278, bottom: 270 }, [
    groupTitle('再来一份', { left: 4, right: 0, top: 0 }),
    list('sources', source, { left: 0, top: 46, width: 702, height: 104, gapY: 10 }),
    grid('list_access', wayRow(227), { left: 0, top: 160, repeatX: 3, gapX: 10, gapY: 10 }),
  ]),
  box('role_box', { left: 24, right: 24, bottom: 136, height: 124 }),
]);
