import { windowFrame } from '../../../art/windowFrame';
import {
  box,
  caption,
  color,
  fill,
  heading,
  image,
  label,
  list,
  middle,
  number,
  page,
  prefab,
  primaryButton,
  redDot,
  ui,
} from '../../kit';

const ink = '#2b2a26';
const fadedInk = '#6d6350';

/** A member: the sign of the office, `post_icon`, and what he has given so far. */
const member = prefab({ width: 702, height: 100 }, [
  image('', ui.row, fill),
  image('', 'uiRes/guild/stripe.png', {
    name: 'member_bg',
    left: 3,
    right: 3,
    top: 3,
    bottom: 3,
    alpha: 0,
  }),
  image('', ui.emptyCell, { left: 12, centerY: 0, width: 76, height: 76 }),
  image('', '', { name: 'post_icon', left: 24, centerY: 0, width: 52, height: 52 }),
  heading('', '', { name: 'member_name', left: 106, top: 14, fontSize: 26 }),
  label('', '', { name: 'member_post', left: 106, bottom: 14, fontSize: 21, color: color.gold }),
  caption('', '战力', { left: 292, top: 19 }),
  label('', '', { name: 'member_power', left: 346, top: 17, color: color.value }),
  caption('', '贡献', { left: 292, bottom: 14 }),
  label('', '', { name: 'member_contribution', left: 346, bottom: 13, fontSize: 22, color: color.text }),
  label('', '', { name: 'member_status', right: 24, centerY: 0, fontSize: 22 }),
]);

const fact = (name: string, ref: string, place: object, width: number) =>
  box('', { bottom: 14, width, height: 64, ...place }, [
    caption('', name, { left: 0, top: 0, fontSize: 20 }),
    label(ref, '', { left: 0, bottom: 2, bold: true, color: color.value }),
  ]);

/** The guild's board, and under it everybody who belongs to it. */
export default page([
  box('main_box', { ...fill, hit: 'through' }, [
    box('', { left: 24, top: 108, width: 702, height: 330 }, [
      image('', 'uiRes/guild/board.jpg', fill),
      image('', windowFrame, fill),
      number('', 'Lv.', { left: 76, top: 172, fontSize: 24, color: '#ffe9c4' }),
      number('guild_lv', '', { left: 110, top: 168, fontSize: 30, color: '#ffe9c4' }),
      heading('guild_name', '', { left: 240, top: 40, fontSize: 32, color: ink }),
      caption('', '公告', { left: 240, top: 88, fontSize: 20, color: fadedInk }),
      label('guild_bulletin', '', {
        left: 240,
        top: 116,
        width: 400,
        height: 100,
        fontSize: 24,
        leading: 10,
        wordWrap: true,
        color: ink,
      }),
      box('btn_alter', { right: 28, top: 18, width: 76, height: 76, hit: 'area' }, [
        image('', 'uiRes/common2/icon_edit.png', middle),
      ]),
      fact('团长', 'guild_leader', { left: 28 }, 180),
      fact('成员', 'guild_mount', { left: 270 }, 90),
      fact('挂机经验', 'guild_percent', { left: 496 }, 130),
    ]),
    list('member_list', member, { left: 24, top: 450, width: 702, bottom: 238, gapY: 8 }),
    caption('', '点成员可私聊、加好友', { left: 32, bottom: 168 }),
    primaryButton('btn_apply', '申请列表', { right: 24, bottom: 140, width: 250, height: 84 }, [
      redDot('apply_dot'),
    ]),
  ]),
]);
