import { heading, image, label, list, listRow, popupView } from '../../kit';

/** What a place pays. */
const prize = listRow({ width: 560, height: 84 }, [
  label('', '', { name: 'rank_title', left: 28, centerY: 0 }),
  image('', 'uiRes/arena/icon_arena_01.png', { right: 120, centerY: 0, width: 48, height: 48 }),
  heading('', '', { name: 'lab_cost', left: 452, centerY: 0 }),
]);

/** What a season pays by place. */
export default popupView({ title: '赛季奖励', width: 620, height: 700 }, [
  list('rank_list', prize, { left: 30, top: 108, width: 560, bottom: 24 }),
]);
