import {
  box,
  caption,
  color,
  emptyNote,
  fill,
  heading,
  image,
  list,
  number,
  plainButton,
  popupView,
  primaryButton,
  ui,
} from '../../kit';

const answer = { centerY: 0, width: 124, height: 74, labelStyle: { fontSize: 26 } } as const;

/** Somebody who would like to come in. */
const applicant = box('', { width: 638, height: 112 }, [
  image('', ui.row, fill),
  image('', 'uiRes/guild/stripe.png', { name: 'item_bg', left: 3, right: 3, top: 3, bottom: 3 }),
  image('', 'uiRes/make-team/free.png', { left: 22, centerY: 0, width: 56, height: 88 }),
  heading('', '', { name: 'item_name', left: 100, top: 20 }),
  caption('', '战力', { left: 100, bottom: 20 }),
  number('', '', { name: 'item_power', left: 154, bottom: 19, fontSize: 22, color: color.gold }),
  plainButton('', '拒 绝', { name: 'btn_no', right: 148, ...answer }),
  plainButton('', '同 意', { name: 'btn_yes', right: 14, ...answer }),
]);

/** Who waits at the gate, for the officers. */
export default popupView({ title: '申请列表', width: 702, height: 960, centerY: -18 }, [
  list('list_apply', applicant, { left: 32, top: 100, width: 638, height: 736, gapY: 8 }),
  emptyNote('box_none', '门口没有人，去世界频道喊一声', { centerY: -40 }),
  plainButton('btn_set', '设置', { left: 32, bottom: 32, width: 124, height: 84 }),
  plainButton('btn_all_no', '全部拒绝', { left: 168, bottom: 32, width: 206, height: 84 }),
  primaryButton('btn_all_yes', '全部同意', { right: 32, bottom: 32, width: 284, height: 84 }),
]);
