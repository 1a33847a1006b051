import { box, caption, color, heading, image, label, popupView, ui } from '../../kit';

const length = 500;
const steps = [1, 2, 3];

/** How far the player is on the way to a rank: a task at each third of the bar. */
export default popupView({ title: '进阶任务', width: 654, height: 520 }, [
  caption('task_index', '', { left: 44, top: 118, color: color.amber }),
  heading('task_name', '', { left: 44, top: 156 }),
  label('task_desc', '', { left: 44, top: 208 }),
  label('cur_num', '', { right: 44, top: 208 }),
  box('', { left: 77, top: 330, width: length, height: 100 }, [
    image('', ui.slider, { left: 0, right: 0, top: 16, height: 12 }),
    image('progress_bar', ui.sliderFill, { left: 0, top: 16, width: 0, height: 12 }),
    ...steps.flatMap((step) => [
      image(`t${step}`, 'uiRes/common2/ty_btn_work_gary.png', { x: ((step - 1) * length) / 2 - 22, y: 0 }),
      caption('', `任务${step}`, { x: ((step - 1) * length) / 2 - 26, y: 58 }),
    ]),
  ]),
]);
