import type { LayoutNode } from '#engine';
import { longestBulletin, longestName } from '#src/Const/nameLengths';
import { windowFrame } from '../../../art/windowFrame';
import {
  box,
  caption,
  color,
  divider,
  fill,
  hbox,
  heading,
  image,
  input,
  label,
  middle,
  node,
  popupView,
  primaryButton,
  progressBar,
  richText,
  tickBox,
  ui,
} from '../../kit';

const stage = { left: 32, top: 92, width: 590, height: 330 } as const;

/** What the dialog holds for one of its kinds. */
const kind = (ref: string, children: readonly LayoutNode[]) =>
  box(ref, { ...fill, hit: 'through', visible: false }, children);

/** "From → to": what a building has now, and what it gets. */
const step = (now: string, arrow: string, next: string, top: number, look: object) =>
  box('', { left: 48, top, width: 558, height: 40 }, [
    label(now, '', { left: 0, centerY: 0, ...look }),
    image(arrow, 'uiRes/common2/ty_btn_arrow_01.png', { ...middle, width: 18, height: 28 }),
    label(next, '', { right: 0, centerY: 0, ...look, color: color.gain }),
  ]);

/** Small tasks of a guild, one at a time; each has a box of its own. */
export default popupView({ title: '创建兵团', width: 654, height: 740, centerY: -18 }, [
  kind('box_create', [
    box('', { ...stage, clip: { x: 0, y: 0, width: stage.width, height: stage.height } }, [
      image('', 'uiRes/guild/yard_1.jpg', { x: -5, y: -330, scaleX: 0.8, scaleY: 0.8 }),
      image('', ui.footShade, { left: 0, right: 0, bottom: 0, height: 110 }),
    ]),
    image('', windowFrame, stage),
    label('', '先有一口锅，再有一座灯塔', { left: 52, top: 376, color: color.value }),
    caption('', '兵团名称', { left: 36, top: 446 }),
    input('input_name', '两个字以上', {
      left: 32,
      right: 32,
      top: 482,
      height: 76,
      maxLength: longestName.guild,
    }),
  ]),
  kind('box_appoint', [
    richText('appoint_text', '', {
      left: 110,
      top: 130,
      width: 500,
      height: 360,
      style: { fontSize: 22, leading: 50 },
    }),
    node('Tab', 'appoint_group', {
      skin: ui.checkBox.skin,
      count: 4,
      direction: 'vertical',
      gap: 36,
      left: 44,
      top: 112,
    }),
  ]),
  kind('box_bulletin', [
    image('', ui.input, { left: 32, right: 32, top: 104, height: 420 }, [
      node('TextInput', 'input_bulletin', {
        prompt: '写给全团的话',
        multiline: true,
        wordWrap: true,
        maxLength: longestBulletin,
        fontSize: 26,
        leading: 12,
        color: color.text,
        left: 24,
        right: 24,
        top: 22,
        bottom: 22,
      }),
    ]),
    caption('', `最多${longestBulletin}个字，全团都看得到`, { left: 36, top: 542 }),
  ]),
  kind('box_apply', [
    box('', { left: 32, top: 92, width: 590, height: 222 }, [
      image('', 'uiRes/guild/fires.jpg', fill),
      image('', ui.footShade, { left: 0, right: 0, bottom: 0, height: 110 }),
      image('', windowFrame, fill),
      label('', '火堆旁边还有位置', { left: 20, bottom: 16, color: color.value }),
    ]),
    caption('', '战力要求（万）', { left: 36, top: 344 }),
    input('input_combat', '不填就是无限制', {
      left: 32,
      right: 32,
      top: 380,
      height: 76,
      maxLength: 6,
      keyboard: 'numeric',
    }),
    tickBox('check_auto', { left: 24, top: 480 }),
    label('', '自动通过申请', { left: 108, top: 502, fontSize: 26 }),
  ]),
  kind('box_up', [
    box('', { left: 32, top: 92, width: 590, height: 176 }, [
      image('up_picture', 'uiRes/guild/at_hall.jpg', fill),
      image('', windowFrame, fill),
    ]),
    step('up_lv', 'up_arrow1', 'up_next_lv', 286, { fontSize: 34, bold: true }),
    step('up_bonus', 'up_arrow2', 'up_next_bonus', 338, { fontSize: 26 }),
    divider({ left: 48, right: 48, top: 394 }),
    caption('', '升级条件', { left: 48, top: 416 }),
    label('up_need', '', { left: 48, top: 414, width: 558, align: 'right' }),
    caption('', '兵团资金', { left: 48, top: 464 }),
    label('up_funds', '', { left: 48, top: 462, width: 558, align: 'right' }),
    progressBar('up_bar', 'amber', { left: 48, right: 48, top: 508, height: 22 }),
  ]),
  primaryButton('btn_sure', '', { centerX: 0, bottom: 34, width: 400, height: 88 }),
  hbox('create_cost', { centerX: 0, bottom: 54, height: 48, gap: 10, touchable: false }, [
    heading('', '创 建', { centerY: 0, fontSize: 30, color: color.onAmber }),
    image('', 'uiRes/common2/icon_diamond.png', { centerY: 0, width: 48, height: 48 }),
    heading('cost_num', '', { centerY: 0, fontSize: 30, color: color.onAmber }),
  ]),
]);
