import {
  bountyName,
  box,
  caption,
  emptyNote,
  fill,
  heading,
  image,
  list,
  plainButton,
  popupView,
  primaryButton,
  ui,
} from '../../kit';

/** A member whose bounty could be done sooner. */
const call = box('', { width: 638, height: 112 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  image('', ui.heroFrame, { left: 14, centerY: 0, width: 84, height: 84 }),
  image('', '', { name: 'icon', left: 17, centerY: 0, width: 78, height: 78 }),
  bountyName({ left: 118, top: 20 }),
  caption('', '已加速', { left: 118, bottom: 20 }),
  caption('', '', { name: 'times', left: 190, bottom: 20 }),
  plainButton('', '加 速', { name: 'btn_help', right: 16, centerY: 0, width: 150, height: 74 }),
]);

/** Members who ask for help with their bounties. */
export default popupView({ title: '悬赏加速', width: 702, height: 880, centerY: -18 }, [
  list('list', call, { left: 32, top: 100, width: 638, height: 632, gapY: 8, scroll: 'vertical' }),
  emptyNote('box_none', '都忙完了，喝口水', { centerY: -40 }),
  caption('', '今日协助贡献', { left: 36, bottom: 74 }),
  heading('reward', '', { left: 36, bottom: 34 }),
  primaryButton('btn_all', '全部加速', { right: 32, bottom: 32, width: 300, height: 84 }),
]);
