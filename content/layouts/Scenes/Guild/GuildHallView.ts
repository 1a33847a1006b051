import type { LayoutNode } from '#engine';
import { windowFrame } from '../../../art/windowFrame';
import { goldGift } from '../../../tables/kit/guild';
import {
  box,
  caption,
  color,
  comradeNote,
  fill,
  hbox,
  heading,
  image,
  label,
  middle,
  number,
  plainButton,
  popupView,
  primaryButton,
  redDot,
  richText,
  rulesButton,
  ui,
} from '../../kit';

const guildMoney = 'uiRes/main-view/icon_sys_zongmengongxian.png';
const stage = { width: 638, height: 330 } as const;

/** A way to give: what lies on the table, what it brings, how often it can still be done, and the button. */
const gift = (place: object, picture: string, name: string, times: string, children: readonly LayoutNode[]) =>
  box('', { top: 536, width: 311, height: 388, ...place }, [
    image('', ui.row, fill),
    image('', picture, { left: 6, right: 6, top: 6, height: 150 }),
    image('', ui.heroFoot, { left: 6, right: 6, top: 96, height: 60 }),
    heading('', name, { left: 20, top: 114 }),
    richText(times, '', { left: 20, top: 246, width: 280, height: 36 }),
    ...children,
  ]);

const gain = (ref: string, icon: string, top: number, amount?: number) =>
  hbox('', { left: 18, top, height: 34, gap: 8 }, [
    image('', icon, { centerY: 0, width: 34, height: 34 }),
    label(ref, amount ? `+${amount}` : '', { centerY: 0, fontSize: 22, color: color.gain }),
  ]);

/** The hall in the evening. It grows by what everybody gives: `yard` shows the stage that it has reached. */
export default popupView({ title: '兵团大厅', width: 702, height: 956, centerY: -18 }, [
  box('', { left: 32, top: 92, ...stage, clip: { x: 0, y: 0, ...stage } }, [
    image('yard', 'uiRes/guild/yard_1.jpg', { x: 0, y: -430, scaleX: 0.851, scaleY: 0.851 }),
    image('', ui.footShade, { left: 0, right: 0, bottom: 0, height: 120 }),
  ]),
  image('', windowFrame, { left: 32, top: 92, ...stage }, [
    comradeNote('gift_note', { left: 16, top: 16, width: 256 }),
    rulesButton('rule_tips', { right: 14, top: 14 }),
    number('', 'Lv.', { left: 20, bottom: 18, fontSize: 24, color: color.gold }),
    number('hall_lv', '', { left: 58, bottom: 14, fontSize: 34, color: color.gold }),
    image('', guildMoney, { right: 100, bottom: 10, width: 36, height: 36 }),
    number('guild_dedication', '', { right: 18, bottom: 14, fontSize: 24 }),
  ]),
  caption('', '兵团资金', { left: 36, top: 436 }),
  label('hall_exp_label', '', { left: 36, top: 436, width: 428, align: 'right', color: color.value }),
  image('', ui.progress.amber, { left: 32, top: 474, width: 436, height: 22 }),
  image('hall_exp_bar', 'uiRes/common2/ty_progress_yellow$bar.png', {
    grid: '3,5,3,5',
    left: 32,
    top: 474,
    width: 436,
    height: 22,
  }),
  plainButton('btn_hall_up', '升 级', { right: 32, top: 436, width: 186, height: 76 }, [redDot('up_dot')]),
  gift({ left: 32 }, 'uiRes/guild/gift_gold.jpg', '金币捐献', 'gold_times', [
    gain('', guildMoney, 164, goldGift.contribution),
    gain('', 'uiRes/guild/funds.png', 201, goldGift.funds),
    primaryButton('btn_gold', '', { left: 16, right: 16, bottom: 16, height: 84 }, [
      label('free', '免费捐献', {
        ...middle,
        fontSize: 30,
        bold: true,
        color: color.onAmber,
      }),
      image('gold_icon', 'uiRes/common2/coin.png', { left: 62, centerY: 0, width: 48, height: 48 }),
      label('gold_num', '', { left: 118, centerY: 0, fontSize: 30, bold: true, color: color.onAmber }),
      redDot('free_dot'),
    ]),
  ]),
  gift({ right: 32 }, 'uiRes/guild/gift_diamond.jpg', '钻石捐献', 'daimond_times', [
    gain('get_dedication', guildMoney, 164),
    gain('get_funds', 'uiRes/guild/funds.png', 201),
    plainButton('btn_daimond', '', { left: 16, right: 16, bottom: 16, height: 84 }, [
      image('', 'uiRes/common2/icon_diamond.png', { left: 82, centerY: 0, width: 48, height: 48 }),
      label('daimond_num', '', { left: 140, centerY: 0, fontSize: 30, bold: true, color: color.value }),
    ]),
  ]),
]);
