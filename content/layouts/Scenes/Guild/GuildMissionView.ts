import {
  bountyName,
  box,
  caption,
  color,
  comradeNote,
  emptyNote,
  fill,
  image,
  itemCell,
  label,
  list,
  number,
  pictureHead,
  plainButton,
  popupView,
  primaryButton,
  progressBar,
  rulesButton,
  ui,
} from '../../kit';

const reward = (name: string, left: number) =>
  itemCell('', { name, left, centerY: 0, width: 80, height: 80 });

const end = { centerY: 0, height: 76, states: 1, grid: '16,16,16,16', visible: false } as const;
const amber = { ...end, skin: 'uiRes/common2/ty_btn _yellow_plane.png' } as const;
const steel = { ...end, skin: 'uiRes/common2/ty_btn _bule_plane.png' } as const;
const small = { ...steel, width: 88, labelStyle: { fontSize: 26 } } as const;

/** One bounty. Its state decides which of the lines and buttons show. */
const bounty = box('', { width: 638, height: 126 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  reward('award1', 16),
  reward('award2', 102),
  bountyName({ left: 198, top: 12 }),
  label('', '', { name: 'time', left: 198, top: 52, fontSize: 20, color: color.gain }),
  progressBar('', 'green', { name: 'bar', left: 198, top: 83, width: 218, height: 8, visible: false }),
  caption('', '', { name: 'speed', left: 198, bottom: 9, fontSize: 21 }),
  label('', '', { name: 'cap', right: 20, centerY: 0, fontSize: 21, color: '#fd3f3f', visible: false }),
  plainButton('', '放弃', { name: 'btn_leave', right: 108, ...small }),
  plainButton('', '求援', { name: 'btn_help', right: 16, ...small }),
  plainButton('', '放  弃', { name: 'btn_drop', right: 16, width: 148, ...steel }),
  primaryButton('', '领  取', { name: 'btn_take', right: 16, width: 148, ...amber }),
]);

/** The board in the yard: six bounties, and who has just helped with one. */
export default popupView({ title: '悬赏任务', width: 702, height: 1180, centerY: -18 }, [
  pictureHead('uiRes/guild/at_task.jpg', { left: 32, right: 32, top: 92 }, [
    comradeNote('help_note', { left: 16, top: 16, width: 280 }),
    rulesButton('rule_tips', { right: 14, top: 14 }),
    caption('', '悬赏等级', { left: 18, bottom: 14, color: color.text }),
    number('hall_lv', '', { left: 110, bottom: 12, fontSize: 24, color: color.gold }),
    image('', 'uiRes/main-view/icon_sys_zongmengongxian.png', {
      right: 100,
      bottom: 8,
      width: 36,
      height: 36,
    }),
    number('my_contribute', '', { right: 18, bottom: 12, fontSize: 24 }),
  ]),
  list('list', bounty, { left: 32, top: 294, width: 638, height: 776, gapY: 4, scroll: 'vertical' }),
  emptyNote('nothing', '这批悬赏都办完了', { centerY: 90 }),
  caption('', '每天5点换新任务', { left: 36, bottom: 52 }),
  plainButton('btn_free', '免费刷新', { right: 242, bottom: 26, width: 190, height: 76 }),
  plainButton('btn_pay', '', { right: 32, bottom: 26, width: 200, height: 76 }, [
    image('', 'uiRes/common2/coin.png', { left: 14, centerY: 0, width: 44, height: 44 }),
    label('pay_num', '', { left: 62, centerY: 0, fontSize: 26, bold: true, color: color.value }),
  ]),
]);
