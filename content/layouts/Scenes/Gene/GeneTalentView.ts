import {
  box,
  caption,
  color,
  fill,
  heading,
  image,
  label,
  list,
  listRow,
  middle,
  panel,
  popupView,
  richText,
  ui,
} from '../../kit';

const width = 610;

/** Something that a class learns with one of its slots. */
const skill = listRow({ width, height: 132 }, [
  image('', ui.heroFrame, { left: 16, centerY: 0, width: 96, height: 96 }),
  image('', '', { name: 'skin', left: 30, centerY: 0, width: 68, height: 68 }),
  heading('', '', { name: 'name', left: 136, top: 14, fontSize: 25 }),
  label('', '', { name: 'active_flag', left: 200, top: 18, fontSize: 20 }),
  caption('', '', { name: 'unlock_lv', right: 20, top: 18 }),
  richText('', '', { name: 'dec', left: 136, top: 56, width: 455, style: { fontSize: 21, leading: 4 } }),
]);

/** What a hero's class is made for, and what its genes teach it. */
export default popupView({ title: '基因天赋', width: 674, height: 900 }, [
  panel('', { left: 32, right: 32, top: 96, height: 180 }, [
    box('', { left: 22, centerY: 0, width: 132, height: 132 }, [
      image('', ui.heroFrame, fill),
      image('talent_skin', '', { ...middle, width: 100, height: 100 }),
    ]),
    heading('talent_name', '', { left: 180, top: 28, color: color.amber }),
    label('talent_dec', '', { left: 180, top: 76 }),
    caption('attack_order', '', { left: 180, top: 120 }),
  ]),
  list('skill_list', skill, { left: 32, top: 296, width, bottom: 32, gapY: 12 }),
]);
