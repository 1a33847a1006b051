import {
  box,
  caption,
  color,
  fill,
  grid,
  groupTitle,
  heading,
  image,
  label,
  middle,
  number,
  page,
  panel,
  plainButton,
  primaryButton,
  redDot,
  title,
  ui,
} from '../../kit';

const width = 346;
/** From the foot of the stage to that of the page. */
const foot = 452;

/** A value that a rank gives, and how much that is more than before. */
const attribute = box('', { width: 304, height: 34 }, [
  caption('', '', { name: 'name', left: 0, centerY: 0 }),
  label('', '', { name: 'val', left: 106, centerY: 0, color: color.value }),
  label('', '', { name: 'more', right: 0, centerY: 0, fontSize: 22, color: color.gain }),
]);

/** A rank: its colours with the badge, as large as `size` says, and what it gives. */
const rank = (name: string, x: number, size: number) => {
  const at = (y: number) => 56 + Math.round(y * size);
  const flag = { centerX: 0, top: 56, width: Math.round(240 * size), height: Math.round(420 * size) };
  const badge = Math.round(124 * size);
  return box(`${name}_box`, { bottom: foot, width, height: 790, x }, [
    // the badge waits for whoever has done all tasks
    image(`${name}_rays`, 'uiRes/advanced/rays.png', {
      centerX: 0,
      top: at(146) - 230,
      width: 460,
      height: 460,
      visible: false,
      touchable: false,
    }),
    image(`${name}_bg`, '', flag),
    image(`${name}_title_bg`, '', flag),
    image(`${name}_rank_icon`, '', {
      centerX: 0,
      top: at(146) - badge / 2,
      width: badge,
      height: badge,
    }),
    title(`${name}_name`, '', { centerX: 0, top: at(252), fontSize: Math.round(38 * size) }),
    number(`${name}_level`, '', { centerX: 0, top: at(302), fontSize: Math.round(24 * size) }),
    image('', ui.glass, { left: 0, right: 0, bottom: 0, height: 192 }, [
      caption('', '属性', { left: 26, top: 14, color: color.amber }),
      box(`${name}_skill`, { right: 20, top: 6, width: 110, height: 40 }, [
        caption('', '技能', { left: 0, centerY: 0 }),
        image(`${name}_icon`, '', { right: 0, centerY: 0, width: 40, height: 40 }),
      ]),
      grid(`${name}_attr`, attribute, { left: 26, top: 44, repeatX: 1, gapY: 0 }),
      caption('', '等级上限', { left: 26, top: 152 }),
      label(`${name}_cap`, '', { left: 138, top: 150, color: color.value }),
    ]),
  ]);
};

/** The military ranks, and the tasks on the way to the next one. */
export default page([
  image('', 'uiRes/advanced/parade.jpg', { left: 0, bottom: foot, touchable: false }),
  image('', 'hero_pics/commander.png', {
    centerX: 0,
    bottom: foot + 168,
    width: 231,
    height: 330,
    touchable: false,
  }),
  rank('font', 24, 0.8),
  rank('behind', 750 - 24 - width, 1),
  box('banner', { left: 60, right: 60, bottom: foot + 734, height: 40, touchable: false }, [
    label('', '肩章重一分，肩上就重一分。', { ...middle, fontSize: 22, color: color.gold }),
  ]),
  image('arrow', 'uiRes/common2/ty_btn_arrow_01.png', {
    centerX: -6,
    bottom: foot + 552,
    width: 36,
    height: 56,
  }),
  panel('', { left: 24, right: 24, bottom: 134, height: 306 }, [
    groupTitle('进阶任务', { left: 28, right: 28, top: 26 }),
    box('had_acheive', { ...fill, hit: 'through' }, [
      heading('', '您已完成所有任务。', { left: 32, top: 122, color: color.gain }),
      label('', '您已经成功晋升！', { left: 32, top: 172 }),
      image('', 'uiRes/advanced/promoted.png', { right: 40, top: 90, width: 228, height: 148 }),
    ]),
    box('no_acheive', { ...fill, hit: 'through' }, [
      plainButton('task_progress', '任务进度', { right: 20, top: 14, width: 176, height: 64 }),
      image('', ui.row, { left: 20, right: 20, top: 90, height: 96 }, [
        heading('task_name', '', { left: 24, top: 14, fontSize: 26 }),
        label('desc', '', { left: 24, top: 52, fontSize: 22 }),
        label('cur_num', '', { right: 24, centerY: 0, fontSize: 28, bold: true }),
      ]),
      caption('', '接收任务需消耗:', { left: 32, top: 204 }),
      image('coin_skin', '', { left: 30, top: 236, width: 44, height: 44 }),
      label('coin_num', '', { left: 82, top: 242, fontSize: 26 }),
      primaryButton('accept', '', { right: 20, bottom: 20, width: 320, height: 84 }, [redDot('dot')]),
    ]),
    label('unlock_tips', '', { right: 32, bottom: 46, color: color.amber }),
  ]),
]);
