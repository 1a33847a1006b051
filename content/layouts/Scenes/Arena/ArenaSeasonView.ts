import {
  caption,
  emptyNote,
  heading,
  image,
  label,
  list,
  page,
  personRow,
  plainButton,
  rulesButton,
  tierBadge,
  ui,
} from '../../kit';

/** Somebody's place, with his tier and score. */
const place = personRow({ before: 72 }, [
  image('', '', { name: 'medal', left: 12, centerY: 0, width: 64, height: 64 }),
  heading('', '', { name: 'place', left: 8, width: 72, centerY: 0, align: 'center' }),
  tierBadge('', { name: 'badge', x: 586, y: 14, scaleX: 0.48, scaleY: 0.48 }),
]);

/** The list of a season; above it one's own place. */
export default page([
  image('', ui.glass, { left: 24, right: 24, top: 112, height: 60 }, [
    caption('txt_season', '', { left: 24, centerY: 0 }),
    label('rateDate', '', { left: 156, centerY: 0, fontSize: 22 }),
    rulesButton('btn_rule', { right: 6, centerY: 0, width: 230 }, ''),
  ]),
  list('box_myRank', place, { left: 24, top: 188, width: 702, height: 116, scroll: 'none' }),
  list('rank_list', place, { left: 24, top: 328, width: 702, bottom: 244, gapY: 12 }),
  emptyNote('nullTip', '暂无玩家上榜'),
  plainButton('btn_getReward', '赛季奖励', { right: 24, bottom: 144, width: 240, height: 84 }),
]);
