import { box, caption, color, fill, image, label, list, middle, number, popupView, ui } from '../../kit';

/** A guild, how many of it were there, and what they have done together. */
const guild = box('', { width: 590, height: 64 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  image('', ui.selectedRow, { name: 'mine', ...fill }),
  number('', '', { name: 'txt_rank', left: 12, centerY: 0, width: 48, align: 'center', fontSize: 28 }),
  label('', '', {
    name: 'txt_name',
    left: 84,
    centerY: 0,
    width: 200,
    overflow: 'ellipsis',
    color: color.value,
  }),
  label('', '', { name: 'txt_people', left: 300, centerY: 0, width: 90, align: 'center' }),
  number('', '', { name: 'txt_hurt', right: 20, centerY: 0, fontSize: 24, color: color.gold }),
]);

/** What each guild has done to a boss. */
export default popupView({ title: '伤害排行', width: 654, height: 720 }, [
  caption('', '兵团', { left: 116, top: 100 }),
  caption('', '参与人数', { left: 332, top: 100, width: 90, align: 'center' }),
  caption('', '伤害', { right: 52, top: 100 }),
  list('list_rank', guild, { left: 32, top: 138, width: 590, bottom: 36, gapY: 6 }),
  caption('none', '还没有人动手', middle),
]);
