import {
  box,
  caption,
  color,
  emptyNote,
  fill,
  grid,
  heading,
  image,
  label,
  list,
  listRow,
  middle,
  page,
  plainButton,
  primaryButton,
  redDot,
  rewardCell,
  scrollText,
  wordTag,
} from '../../kit';

const ink = '#2b2a26';
const fadedInk = '#6d6350';

const letter = listRow({ width: 702, height: 96 }, [
  image('', '', { name: 'icon', left: 20, centerY: 0, width: 56, height: 56 }),
  redDot('', { name: 'dot', left: 62, top: 10 }),
  heading('', '', { name: 'title', left: 98, top: 18, width: 400, fontSize: 26, overflow: 'ellipsis' }),
  caption('', '', { name: 'time', left: 98, bottom: 15 }),
  wordTag('新', { name: 'fresh', right: 108, centerY: 0 }),
  image('', 'uiRes/Email/attached.png', { name: 'gifts', right: 28, centerY: 0 }),
  caption('', '已领取', { name: 'taken', right: 24, centerY: 0 }),
]);

const gift = rewardCell(92, [
  image('', 'uiRes/common2/ty_lab_completed_green.png', {
    name: 'has',
    ...middle,
    width: 92,
    height: 59,
  }),
]);

/** The open letter as it lies on the table, and below it the others. */
export default page([
  box('box_letter', { left: 24, right: 24, top: 112, height: 508 }, [
    image('', 'uiRes/Email/paper.png', { grid: '30,30,24,24', ...fill }),
    image('', 'uiRes/Email/stamp.png', { right: 40, top: 34 }),
    box('box_open', fill, [
      heading('txt_title', '', {
        left: 40,
        top: 34,
        width: 500,
        color: ink,
        fontSize: 32,
        overflow: 'ellipsis',
      }),
      caption('txt_from', '', { left: 40, top: 82, color: fadedInk, fontSize: 22 }),
      scrollText('txt_content', {
        left: 40,
        top: 136,
        width: 622,
        height: 206,
        style: { color: ink, fontSize: 22, leading: 12 },
      }),
      box('box_gifts', { left: 40, bottom: 28, width: 456, height: 128 }, [
        caption('', '附件：', { left: 0, top: 0, color: fadedInk }),
        grid('list_gifts', gift, {
          left: 0,
          bottom: 0,
          width: 456,
          height: 92,
          gapX: 12,
          repeatY: 1,
          scroll: 'horizontal',
        }),
      ]),
      box('box_act', { right: 36, bottom: 30, width: 160, height: 80 }, [
        primaryButton('btn_take', '领取', { width: 160, height: 80 }),
        plainButton('btn_delete', '删除', { width: 160, height: 80 }),
      ]),
    ]),
  ]),
  list('list_mail', letter, { left: 24, top: 640, width: 702, bottom: 256 }),
  emptyNote('box_none', '暂时没有邮件', { centerY: -60 }),
  box('box_foot', { left: 24, right: 24, bottom: 140, height: 100 }, [
    label('txt_count', '', { left: 8, top: 14, color: color.value }),
    caption('txt_keep', '', { left: 8, bottom: 2, width: 300, fontSize: 21, leading: 3, wordWrap: true }),
    plainButton('btn_deleteAll', '一键删除', { right: 176, bottom: 8, width: 164, height: 80 }),
    plainButton('btn_takeAll', '一键领取', { right: 0, bottom: 8, width: 164, height: 80 }),
  ]),
]);
