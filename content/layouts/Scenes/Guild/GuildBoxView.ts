import { windowFrame } from '../../../art/windowFrame';
import {
  box,
  caption,
  color,
  comradeNote,
  emptyNote,
  fill,
  heading,
  image,
  label,
  list,
  middle,
  number,
  pictureHead,
  popupView,
  primaryButton,
  redDot,
  richText,
  scrollPanel,
  ui,
} from '../../kit';

const area = { left: 32, top: 178, width: 638, height: 738 } as const;

const tab = (ref: string, text: string, place: object, dot: string) =>
  image(ref, 'uiRes/guild1/ty_btn_02_bg.png', { grid: '18,18,18,18', top: 92, height: 74, ...place }, [
    label('', text, { ...middle, fontSize: 28, bold: true }),
    redDot(dot),
  ]);

const thing = [
  image('', ui.row, fill),
  image('', 'uiRes/guild/stripe.png', { name: 'box_bg', left: 3, right: 3, top: 3, bottom: 3 }),
  image('', '', { name: 'box_frame', left: 14, centerY: 0, width: 84, height: 84 }),
  image('', '', { name: 'box_icon', left: 16, centerY: 0, width: 80, height: 80, hit: 'area' }),
] as const;

/** A box that somebody has handed out, and how long it stays open. */
const gift = box('', { width: 638, height: 108 }, [
  ...thing,
  heading('', '', { name: 'box_name', left: 116, top: 18, fontSize: 26 }),
  richText('', '', { name: 'box_time', left: 116, top: 58, width: 300, height: 32 }),
  image('', 'uiRes/common2/ty_lab_completed_green.png', {
    name: 'box_get',
    right: 36,
    centerY: 0,
    width: 116,
    height: 74,
    visible: false,
  }),
  image(
    '',
    'uiRes/common2/ty_btn _bule_plane.png',
    {
      name: 'btn_get',
      grid: '16,16,16,16',
      right: 16,
      centerY: 0,
      width: 150,
      height: 74,
      hit: 'area',
    },
    [label('', '领 取', { ...middle, fontSize: 28, bold: true })],
  ),
]);

/** One of one's own, and what it has brought. */
const given = box('', { width: 638, height: 108 }, [
  ...thing,
  heading('', '', { name: 'box_name', left: 116, top: 18, fontSize: 26 }),
  caption('', '', { name: 'box_time', left: 116, bottom: 20 }),
  richText('', '', { name: 'box_num', left: 400, top: 18, width: 220, height: 32 }),
  richText('', '', { name: 'box_score', left: 400, top: 58, width: 220, height: 32 }),
]);

/** Boxes that the guild shares, and the way of rewards for whoever shares them. */
export default popupView({ title: '兵团宝箱', width: 702, height: 1044, centerY: -40 }, [
  primaryButton('btn_get', '', { right: 32, bottom: 28, width: 300, height: 80 }),
  tab('btn_box', '宝箱', { left: 32, width: 313 }, 'red_dot1'),
  tab('btn_achievement', '宝箱积分', { right: 32, width: 313 }, 'red_dot2'),
  box('box_guild_box', { ...area }, [
    pictureHead('uiRes/guild/at_box.jpg', { left: 0, right: 0, top: 0 }, [
      comradeNote('box_note', { left: 16, top: 16, width: 290 }),
    ]),
    list('list_box', gift, { left: 0, top: 202, width: 638, height: 536, gapY: 8 }),
    emptyNote('box_none', '战力训练第一、三星悬赏、VIP升级，都会带来宝箱', { centerY: 100 }),
    image('', ui.panelShade, { left: 0, right: 0, bottom: 0, height: 40, touchable: false }),
  ]),
  box('box_achievement', { ...area, visible: false }, [
    image('', 'uiRes/guild/store_room.jpg', { left: 0, top: 0, width: 638, height: 300 }),
    scrollPanel('panel_track', { left: 2, top: 28, width: 636, height: 254, scroll: 'horizontal' }, [
      box('box_track', { height: 254 }, [
        // it goes from step to step, so it keeps no distance to the edges
        image('img_select', 'uiRes/common2/ty_clip_select_01.png', {
          grid: '18,18,18,18',
          width: 98,
          height: 100,
          zOrder: 1,
          visible: false,
        }),
      ]),
    ]),
    image('', windowFrame, { left: 0, top: 0, width: 638, height: 300 }, [
      image('', ui.glass, { left: 14, top: 14, width: 190, height: 50 }, [
        caption('', '我的积分', { left: 16, centerY: 0 }),
        number('box_score', '', { right: 16, centerY: 0, fontSize: 24, color: color.gold }),
      ]),
    ]),
    image('', ui.panel, { left: 0, top: 312, width: 638, height: 106 }, [
      richText('nextBox', '', { left: 24, top: 18, width: 590, height: 32 }),
      richText('achiScore', '', { left: 24, top: 58, width: 590, height: 32 }),
    ]),
    list('list_achievement', given, { left: 0, top: 430, width: 638, height: 308, gapY: 8 }),
    image('', ui.panelShade, { left: 0, right: 0, bottom: 0, height: 40, touchable: false }),
  ]),
  label('box_num', '', { left: 40, bottom: 54, fontSize: 26 }),
]);
