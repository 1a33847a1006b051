import daily from '../../../tables/dailyTasks';
import {
  box,
  caption,
  color,
  grid,
  heading,
  image,
  itemCell,
  label,
  list,
  middle,
  number,
  offerRow,
  page,
  panel,
  progressBar,
  redDot,
  signButton,
  ui,
} from '../../kit';

/** How the boxes stand on their bar, by their number: size, distance, and the bar's length. */
const places: { readonly [boxes: number]: readonly [size: number, step: number, length: number] } = {
  5: [100, 112, 560],
  6: [90, 95, 570],
  7: [80, 82, 574],
};
const boxes = Object.keys(daily.cfg_missionDailyactive).length;
const [size = 0, step = 0, length = 0] = places[boxes] ?? [];
const barLeft = 100;

/** What enough activity points bring, above its mark on the bar. */
const reward = box('', { width: size, height: 174 }, [
  itemCell('', { name: 'cell', width: size, height: size }, [
    image('', 'uiRes/common2/ty_lab_completed_green.png', {
      name: 'taken',
      ...middle,
      width: size,
      visible: false,
    }),
  ]),
  redDot('', { name: 'dot' }),
  image('', 'uiRes/dailytask/img_active_01.png', { centerX: 0, top: 122 }),
  label('', '', { name: 'vitality', centerX: 0, top: 140, fontSize: 22, color: color.value }),
]);

const task = offerRow(
  { height: 142 },
  { take: 'take', go: 'go', done: 'done', wait: 'wait', closed: 'closed' },
  [
    image('', ui.emptyCell, { name: 'picture', left: 16, centerY: 0, width: 108, height: 108 }, [
      image('', '', { name: 'icon', ...middle, width: 72, height: 72 }),
    ]),
    heading('', '', { name: 'title', left: 144, top: 18 }),
    caption('', '', { name: 'goal', left: 144, top: 60, color: color.text }),
    caption('', '活跃度：', { left: 144, top: 96 }),
    label('', '', { name: 'points', left: 226, top: 94, fontSize: 22, color: color.gold }),
    box('', { name: 'count', left: 296, top: 94, width: 130, height: 28 }, [
      caption('', '次数：', { left: 0, top: 2 }),
      label('', '', { name: 'times', left: 62, top: 0, fontSize: 22, color: color.value }),
    ]),
    itemCell('', { name: 'award', right: 192, centerY: 0, width: 80, height: 80 }),
    signButton('', ui.plus, { name: 'add', right: 192, centerY: 0, visible: false }),
  ],
);

/** The day's activity points with their boxes, and the tasks that bring them. */
export default page([
  panel('', { left: 24, right: 24, top: 112, height: 246 }, [
    caption('', '活跃度', { centerX: -276, top: 46 }),
    number('total', '', { centerX: -276, top: 76, font: 'daily_task' }),
    progressBar('bar', 'amber', { left: barLeft - 24, top: 138, width: length, height: 14 }),
    grid('boxes', reward, {
      left: barLeft - 24 + length / boxes - size / 2,
      top: 26,
      repeatX: boxes,
      repeatY: 1,
      gapX: step - size,
    }),
    caption('note', '', { centerX: 0, bottom: 14 }),
  ]),
  list('tasks', task, { left: 24, width: 702, top: 374, bottom: 120, gapY: 12 }),
]);
