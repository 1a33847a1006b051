import {
  box,
  caption,
  color,
  fill,
  grid,
  groupTitle,
  heading,
  image,
  label,
  list,
  middle,
  modelBox,
  page,
  panel,
  primaryButton,
  rulesButton,
  ui,
} from '../../kit';

/** A mount of the garage; grey until it is one's own. */
const mount = box('', { width: 164, height: 116, hit: 'area' }, [
  image('', 'uiRes/common2/ty_lab_quality.png', {
    name: 'bg',
    grid: '18,18,18,18',
    ...fill,
  }),
  image('', '', { name: 'icon', centerX: 0, top: 8, width: 120, height: 72 }),
  label('', '', { name: 'name', centerX: 0, bottom: 8, fontSize: 22 }),
  image('', ui.badge, { name: 'tag', right: 0, top: 0, width: 70, height: 30 }, [
    label('', '驾驶中', { ...middle, fontSize: 21, bold: true, color: color.value }),
  ]),
]);

const attribute = box('', { width: 360, height: 40 }, [
  caption('', '', { name: 'name', left: 0, centerY: 0, fontSize: 22 }),
  label('', '', { name: 'add', right: 0, centerY: 0, color: color.gain }),
]);

const skill = box('', { width: 88, height: 88, hit: 'area' }, [
  image('', ui.emptyCell, fill),
  image('', '', { name: 'icon', left: 8, right: 8, top: 8, bottom: 8 }),
]);

/** The garage with the chosen mount, and what it gives the whole squad. */
export default page([
  image('', 'uiRes/ride/garage.png', { left: 0, top: 236, hit: 'through' }),
  grid('ride_icon_list', mount, {
    left: 24,
    top: 112,
    width: 702,
    height: 124,
    repeatY: 1,
    gapX: 15,
    scroll: 'horizontal',
  }),
  modelBox(
    'hero_show_box',
    'ride_texture',
    { left: 0, right: 0, top: 330, height: 500 },
    { size: 800, y: 10, turn: -38 },
  ),
  image('', ui.pill, { left: 24, top: 256, width: 300, height: 60 }, [
    heading('label_ride_name', '', { left: 20, centerY: 0 }),
    label('label_active', '', { right: 20, centerY: 0, fontSize: 22 }),
  ]),
  image('img_riding', 'uiRes/common-tabs-icon/icon_sys_zuojiajingtong.png', {
    left: 138,
    top: 263,
    width: 46,
    height: 46,
    visible: false,
  }),
  rulesButton('rule_tips', { right: 24, top: 250 }),
  panel('', { left: 24, right: 24, bottom: 256, height: 216 }, [
    groupTitle('座驾属性 ：', { left: 28, top: 22 }),
    list('list_attr', attribute, { left: 32, top: 70, width: 360, bottom: 20, gapY: 0 }),
    groupTitle('座驾技能 ：', { left: 440, top: 22 }),
    grid('list_skill', skill, { left: 444, top: 78, width: 226, height: 92, repeatX: 2, repeatY: 1 }),
  ]),
  box('box_buy', { left: 24, bottom: 156, width: 400, height: 84, hit: 'area', visible: false }, [
    caption('', '获得途径：', { left: 8, centerY: 0, fontSize: 24 }),
    label('way', '', { left: 132, centerY: 0, underline: true, color: color.energy }),
  ]),
  primaryButton('btn_ride', '驾驶', { right: 24, bottom: 156, width: 290, height: 84 }),
  label('AdLabel1', '', { visible: false }),
  label('AdLabel2', '', { visible: false }),
]);
