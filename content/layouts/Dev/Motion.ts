/*
 * Gathers things that move into three panels: bars with two sliders, clips and runners with their
 * buttons, and a long list. Only starting states are set here; the refs are the handles for
 * changing them. The panels are stacked by hand with 24 between them: the first ends at 108 + 320
 * = 428 and the next starts at 452, so a new height means shifting all that follow.
 */
import { samples } from '../../art/samples';
import {
  box,
  caption,
  clip,
  hbox,
  heading,
  image,
  label,
  list,
  listRow,
  panel,
  plainButton,
  progressBar,
  slider,
  view,
} from '../kit';

/**
 * Light and picture share one place and size, so their order alone decides which is in front.
 */
const row = listRow({ width: 630, height: 76 }, [
  // lights of rare things, behind their pictures
  box('', { name: 'light', left: 16, centerY: 0, width: 48, height: 48 }),
  image('', '', { name: 'skin', left: 16, centerY: 0, width: 48, height: 48 }),
  label('', '', { name: 'name', left: 84, centerY: 0 }),
  caption('', '', { name: 'value', right: 20, centerY: 0 }),
]);

/**
 * The texts beside the sliders are written out, so a new starting value needs a new text too: 30
 * goes with '30', 1 with '1.0'. The two digit clips stand without a gap to read as one number. The
 * list is 416 - 82 - 24 = 310 high, which shows four rows of 76 and a sliver of the fifth.
 */
export default view([
  panel('', { left: 24, right: 24, top: 108, height: 320 }, [
    heading('', '进度与滑块', { left: 36, top: 28 }),
    progressBar('bar_life', 'green', { left: 36, top: 92, width: 300, value: 0.9 }),
    progressBar('bar_energy', 'blue', { left: 36, top: 120, width: 300, value: 0.55 }),
    progressBar('bar_foe', 'red', { left: 366, top: 92, width: 300, value: 0.35 }),
    progressBar('bar_exp', 'amber', { left: 366, top: 120, width: 300, value: 0.2 }),
    label('', '数量', { left: 36, top: 182 }),
    slider('slider_count', { left: 110, top: 172, width: 440, min: 1, max: 99, step: 1, value: 30 }),
    label('txt_count', '30', { right: 36, top: 182 }),
    label('', '时钟', { left: 36, top: 262 }),
    slider('slider_speed', { left: 110, top: 252, width: 440, min: 0, max: 2, step: 0.1, value: 1 }),
    label('txt_speed', '1.0', { right: 36, top: 262 }),
  ]),
  panel('', { left: 24, right: 24, top: 452, height: 300 }, [
    heading('', '动画', { left: 36, top: 28 }),
    hbox('', { right: 36, top: 20, gap: 0 }, [
      clip('clip_tens', samples.digits),
      clip('clip_ones', samples.digits),
    ]),
    box('track', { left: 36, right: 36, top: 92, height: 92 }, [
      image('runner0', samples.soldier, { x: 0, y: 14 }),
      image('runner1', samples.gunner, { x: 90, y: 14 }),
      image('runner2', samples.machine, { x: 180, y: 14 }),
    ]),
    plainButton('btn_run', '冲 刺', { left: 36, bottom: 28, width: 200 }),
    plainButton('btn_pause', '暂 停', { left: 252, bottom: 28, width: 200 }),
    caption('txt_ease', '', { right: 36, bottom: 52 }),
  ]),
  panel('', { left: 24, right: 24, top: 776, height: 416 }, [
    heading('', '一千行', { left: 36, top: 28 }),
    caption('txt_row', '', { right: 36, top: 34 }),
    list('list_row', row, {
      left: 36,
      right: 18,
      top: 82,
      bottom: 24,
      selectEnable: true,
    }),
  ]),
]);
