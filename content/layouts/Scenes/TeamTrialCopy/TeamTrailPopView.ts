import { windowFrame } from '../../../art/windowFrame';
import {
  box,
  caption,
  closeButton,
  color,
  cover,
  fill,
  grid,
  groupTitle,
  heading,
  image,
  itemCell,
  label,
  list,
  middle,
  number,
  popup,
  primaryButton,
  richText,
  ui,
  view,
} from '../../kit';

const ink = '#2b2a26';
const fadedInk = '#6d6350';
const onAmber = { ...middle, fontSize: 30, bold: true, color: color.onAmber } as const;

/** One exam: what automatic play needs to know it, and whether it does. */
const exam = box('', { width: 622, height: 128 }, [
  image('', ui.row, fill),
  image('', 'uiRes/teamTrial/exam_on.png', {
    name: 'activeBg',
    grid: '18,18,18,18',
    ...fill,
    visible: false,
  }),
  image('', ui.emptyCell, { left: 14, top: 12, width: 76, height: 76 }),
  image('', '', { name: 'icon', left: 24, top: 22, width: 56, height: 56 }),
  label('', '', { name: 'layerL', left: 14, bottom: 10, width: 76, align: 'center', fontSize: 20 }),
  richText('', '', {
    name: 'text',
    left: 112,
    top: 16,
    width: 440,
    height: 98,
    style: { fontSize: 22, leading: 8 },
  }),
  image('', 'uiRes/common2/ty_icon_lock.png', {
    name: 'unactiveImg',
    right: 28,
    centerY: 0,
    width: 44,
    height: 44,
    visible: false,
  }),
  caption('', '还没有拿到要求的评价', { name: 'unactiveTipsL', left: 112, centerY: 0, visible: false }),
]);

/** What comes up in the trial: the sheet with one's mark, a target that is done, automatic play. */
export default view([
  box('resultPop', { ...fill, hit: 'through', visible: false }, [
    cover(''),
    image('titleImg', 'uiRes/teamTrial/img_trial_a.png', { centerX: 0, centerY: -418 }),
    popup('', { width: 654, height: 742, centerY: 20 }, [
      box('', { left: 32, top: 32, width: 590, height: 360 }, [
        image('', 'uiRes/teamTrial/sheet.jpg', fill),
        image('', windowFrame, fill),
        heading('lvlL', '', { left: 116, top: 82, fontSize: 34, color: ink }),
        label('resultL', '', { left: 60, top: 148, fontSize: 24, color: ink }),
        label('wordL', '汤在锅里，喝完再来一组！', { left: 60, top: 188, fontSize: 22, color: fadedInk }),
        label('', '石磊', { left: 300, top: 228, fontSize: 24, bold: true, color: '#a8460c' }),
        image('scoreLvImg', '', { right: 16, top: 12, width: 156, height: 156 }),
      ]),
      label('tipsL', '', { left: 32, right: 32, top: 404, align: 'center', fontSize: 22, color: color.gold }),
      groupTitle('考核奖励', { left: 32, top: 440, width: 300 }),
      grid('awardList', itemCell('', { width: 102, height: 102 }), {
        centerX: 0,
        top: 488,
        width: 574,
        height: 102,
        repeatY: 1,
        gapX: 16,
        scroll: 'horizontal',
      }),
      primaryButton('sureBtn', '', { centerX: 0, bottom: 34, width: 380, height: 84 }, [
        label('withTimeL', '', onAmber),
      ]),
    ]),
  ]),
  box('challengePop', { ...fill, hit: 'through', visible: false }, [
    cover(''),
    popup('', { width: 560, height: 320 }, [
      image('', 'uiRes/teamTrial/goal_done.png', { centerX: 0, top: 36, width: 76, height: 76 }),
      heading('', '目标完成', { centerX: 0, top: 126 }),
      caption('', '秒后回到训练场', { left: 234, top: 174 }),
      number('countDownL', '', { left: 150, top: 168, width: 76, align: 'right', fontSize: 28 }),
      primaryButton('exitBtn', '返 回', { centerX: 0, bottom: 30, width: 300, height: 80 }),
    ]),
  ]),
  box('autoManagePop', { ...fill, hit: 'through', visible: false }, [
    cover(''),
    popup('', { width: 686, height: 1010, title: '自动托管' }, [
      box('', { name: 'top', right: 0, top: 0, width: 90, height: 90 }, [
        closeButton('btn_close', { right: 8, top: 8 }),
      ]),
      image('', ui.glass, { name: 'activeTips', left: 32, right: 32, top: 92, height: 56 }, [
        label('activeTipsL', '', {
          ...middle,
          fontSize: 22,
          color: color.gold,
        }),
      ]),
      list('layerInfoList', exam, { left: 32, top: 162, width: 622, height: 712, gapY: 8 }),
      box('', { name: 'bottom', left: 32, right: 32, bottom: 30, height: 84 }, [
        primaryButton('startBtn', '', { centerX: 0, width: 340, height: 84 }, [
          label('startL', '', { name: 'text', ...onAmber }),
        ]),
      ]),
    ]),
  ]),
]);
