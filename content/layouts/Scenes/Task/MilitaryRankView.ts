import {
  box,
  caption,
  color,
  grid,
  groupTitle,
  heading,
  image,
  label,
  page,
  panel,
  plainButton,
  primaryButton,
  redDot,
  title,
  ui,
} from '../../kit';

const width = 356;

const attribute = box('', { width: 300, height: 40 }, [
  caption('', '', { name: 'name', left: 0, centerY: 0 }),
  label('', '', { name: 'val', right: 0, centerY: 0, color: color.gain }),
]);

/** A rank: its badge before a banner, and what it gives. */
const rank = (name: string, x: number) =>
  panel(`${name}_box`, { top: 226, width, height: 444, x }, [
    image(`${name}_bg`, '', { grid: '6,22,6,22', left: 8, right: 8, top: 8, height: 132 }),
    image(`${name}_title_bg`, '', { centerX: 0, top: 8 }),
    image(`${name}_rank_icon`, '', { centerX: 0, top: 22, width: 104, height: 104 }),
    title(`${name}_level`, '', { centerX: 0, top: 152 }),
    caption('', '技能', { left: 28, top: 226 }),
    image(`${name}_icon`, '', { right: 28, top: 206, width: 64, height: 64 }),
    caption('', '属性', { left: 28, top: 282 }),
    grid(`${name}_attr`, attribute, { left: 28, top: 312, repeatX: 1, gapY: 0 }),
  ]);

/** The military ranks, and the tasks on the way to the next one. */
export default page([
  image('banner', ui.panel, { left: 14, right: 14, top: 106, height: 106 }, [
    image('', 'uiRes/advanced/junjie_12.png', { left: 28, centerY: 0, width: 72, height: 72 }),
    heading('', '肩章重一分，肩上就重一分。', { left: 124, top: 20 }),
    caption('', '完成晋升任务，升上下一级军衔', { left: 124, top: 62 }),
  ]),
  rank('font', 14),
  rank('behind', 750 - 14 - width),
  image('arrow', 'uiRes/common2/ty_btn_arrow_01.png', { centerX: 0, top: 430, width: 28, height: 44 }),
  panel('', { left: 14, right: 14, top: 686, height: 474 }, [
    groupTitle('晋升任务', { left: 28, right: 28, top: 28 }),
    box('had_acheive', { left: 0, right: 0, top: 0, bottom: 0, hit: 'through' }, [
      heading('', '您已完成所有任务。', { centerX: 0, top: 196, color: color.gain }),
      label('', '您已经成功晋升！', { centerX: 0, top: 250 }),
    ]),
    box('no_acheive', { left: 0, right: 0, top: 0, bottom: 0, hit: 'through' }, [
      plainButton('task_progress', '任务进度', { right: 24, top: 20, width: 176 }),
      image('', ui.row, { left: 28, right: 28, top: 112, height: 132 }, [
        heading('task_name', '', { left: 28, top: 24 }),
        label('desc', '', { left: 28, top: 76 }),
        label('cur_num', '', { right: 28, top: 76 }),
      ]),
      caption('', '接收任务需消耗:', { left: 56, top: 272 }),
      image('coin_skin', '', { left: 222, top: 264, width: 40, height: 40 }),
      label('coin_num', '', { left: 270, top: 271 }),
      primaryButton('accept', '', { centerX: 0, bottom: 48, width: 300, height: 84 }, [redDot('dot')]),
    ]),
    label('unlock_tips', '', { centerX: 0, bottom: 76, color: color.amber }),
  ]),
]);
