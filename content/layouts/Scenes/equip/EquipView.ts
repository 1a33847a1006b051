import {
  box,
  caption,
  color,
  grid,
  heading,
  image,
  itemCell,
  label,
  middle,
  modelBox,
  node,
  number,
  page,
  plainButton,
  primaryButton,
  redDot,
  ui,
} from '../../kit';

/** A place on the body: what is worn there, or a plus. */
const slot = itemCell('', {}, [
  image('', 'uiRes/common1/icon_add.png', {
    name: 'add',
    ...middle,
    width: 48,
    height: 48,
    visible: false,
  }),
  number('', '', { name: 'strg_num', right: 8, bottom: 5, color: color.gain }),
  redDot('', { name: 'dot' }),
  image('', ui.badge, { name: 'lab_bg', left: 4, bottom: 4, width: 52, height: 28, visible: false }, [
    label('', '过期', { ...middle, fontSize: 20 }),
  ]),
]);

/** Six places one below the other; the weapon, the last, is larger. */
const side = (group: string, list: string, place: object, button: ReturnType<typeof plainButton>) =>
  box(group, { top: 172, width: 110, height: 760, ...place }, [
    grid(list, slot, { repeatX: 1, repeatY: 6, gapY: 12, left: 9, top: 0, width: 92, height: 660 }),
    button,
  ]);

const attribute = (name: string, ref: string, left: number, top: number) =>
  box('', { left, top, width: 214, height: 40 }, [
    caption('', name, { left: 0, centerY: 0, fontSize: 22 }),
    label(ref, '', { left: 74, centerY: 0, bold: true, color: color.value }),
  ]);

/** What one hero wears, around him. */
export default page([
  image('', 'uiRes/hero_stand.png', { centerX: 0, top: 158 }),
  modelBox(
    'hero_show_box',
    'hero_texture',
    { centerX: 0, top: 196, width: 460, height: 690 },
    { size: 1120 },
  ),
  image('', ui.pill, { centerX: 0, top: 110, width: 330, height: 56 }, [
    heading('r_name', '名字', { centerX: -16, centerY: 0 }),
    node('Button', 'change_name', { right: -8, centerY: 0, width: 72, height: 72 }, [
      image('', 'uiRes/common2/icon_edit.png', middle),
    ]),
  ]),
  side(
    'l_move_group',
    'equips_l',
    { left: 24 },
    plainButton('btn1', '极品大师', { left: 0, bottom: 0, width: 190, height: 80 }),
  ),
  side(
    'r_move_group',
    'equips_r',
    { right: 24 },
    primaryButton('btn2', '一键装备', { right: 0, bottom: 0, width: 190, height: 80 }),
  ),
  box('', { centerX: 0, top: 852, width: 290, height: 80 }, [
    caption('', '战力', { centerX: 0, top: 2, fontSize: 22 }),
    label('r_power', '', { centerX: 0, top: 28, font: 'power' }),
  ]),
  image('', ui.panel, { left: 24, right: 24, top: 950, height: 112 }, [
    attribute('攻击：', 'r_attack', 26, 14),
    attribute('防御：', 'r_defense', 250, 14),
    attribute('攻速：', 'r_akspeed', 26, 58),
    attribute('生命：', 'r_life', 250, 58),
    plainButton('go_details', '详细信息', {
      right: 20,
      centerY: 0,
      width: 180,
      height: 76,
      labelStyle: { fontSize: 28 },
    }),
  ]),
  box('role_box', { left: 24, right: 24, bottom: 136, height: 124 }),
]);
