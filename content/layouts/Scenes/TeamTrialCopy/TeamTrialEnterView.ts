import { exams } from '../../../art/trial';
import { tick } from '../../../art/windowFrame';
import { assistsAWeek } from '../../../tables/kit/promises';
import {
  box,
  caption,
  color,
  fill,
  grid,
  groupTitle,
  image,
  itemCell,
  label,
  middle,
  node,
  page,
  panel,
  plainButton,
  primaryButton,
  rulesButton,
  ui,
} from '../../kit';

const small = { height: 72, labelStyle: { fontSize: 24 } } as const;

const rules = [{ path: 'Bus/Common/BBCodeComp', props: { fontSize: 21, width: 420, leading: 6 } }];

/** The name of an exam under it. `passed` shows on those that lie behind, `next` on the one that waits. */
const sign = ([name, x, y]: (typeof exams)[number], i: number) =>
  box(`exam${i + 1}`, { x: x - 62, y: y + 46, width: 124, height: 40 }, [
    image('', ui.glass, fill),
    image('', ui.selectedRow, { name: 'next', ...fill, visible: false }),
    label('', String(i + 1), { left: 16, centerY: 0, fontSize: 22, bold: true, color: color.gold }),
    label('', name, { left: 40, centerY: 0, fontSize: 22, color: color.value }),
    image('', tick, {
      name: 'passed',
      right: 8,
      centerY: 0,
      width: 24,
      height: 24,
      visible: false,
    }),
  ]);

/** The way past the nine exams, what they bring, and the ways in. */
export default page([
  box('yard', { left: 0, right: 0, top: 92, bottom: 476 }, [
    box('', { left: 0, centerY: -38, width: 750, height: 1040 }, [
      image('', 'uiRes/teamTrial/img_trial_big.png', { left: 0, top: 0 }),
      ...exams.map(sign),
    ]),
  ]),
  image('', 'uiRes/teamTrial/lab_trial_big.png', { left: 24, top: 104, scaleX: 0.72, scaleY: 0.72 }),
  rulesButton('info_btn', { right: 24, top: 104 }),
  panel('', { left: 24, right: 24, bottom: 132, height: 390 }, [
    groupTitle('奖励预览', { left: 24, top: 18 }),
    grid('awardList', itemCell('', { width: 82, height: 82 }), {
      left: 24,
      top: 62,
      width: 442,
      height: 82,
      repeatX: 5,
      repeatY: 1,
      gapX: 8,
    }),
    caption('', '挑战次数:', { left: 488, top: 66 }),
    label('challengeNumL', '', { left: 488, top: 96, fontSize: 34, bold: true, color: color.value }),
    plainButton('addBtn', '', { right: 20, top: 68, width: 76, height: 76 }, [
      image('', 'uiRes/common2/ty_icon_add.png', { ...middle, width: 44, height: 44 }),
    ]),
    box('main_box', { left: 24, top: 158, width: 420, height: 120, hit: 'through' }, [
      box('ruleDescBox', fill, [
        caption('', '试炼说明：', { left: 0, top: 0, color: color.gold }),
        box('', { left: 0, right: 0, top: 32, bottom: 0 }, [
          box('bbcodeBox', { ...fill, scripts: rules }, [
            node('RichText', 'html', { width: 420, style: { fontSize: 21, leading: 6, color: color.text } }),
          ]),
        ]),
      ]),
    ]),
    plainButton('vipBtn', 'VIP功能', { right: 20, top: 168, width: 112, ...small }),
    plainButton('singleBtn', '单人进入', { left: 24, bottom: 20, width: 290, height: 84 }),
    primaryButton('teamEnterBtn', '队伍进入', { right: 20, bottom: 20, width: 350, height: 84 }),
    caption('helperNote', `宗门内每周前${assistsAWeek}次助战可增加宗门资金`, {
      left: 24,
      bottom: 50,
      fontSize: 21,
      visible: false,
    }),
    primaryButton('helperEnterBtn', '助战', {
      right: 20,
      bottom: 20,
      width: 290,
      height: 84,
      visible: false,
    }),
  ]),
]);
