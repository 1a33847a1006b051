import {
  caption,
  color,
  heading,
  image,
  label,
  list,
  listRow,
  page,
  panel,
  plainButton,
  primaryButton,
  redDot,
  richText,
  rulesButton,
  tierBadge,
  ui,
} from '../../kit';

const columns = { badge: 28, name: 150, score: 330, award: 530 };

/** A tier, and what a day in it pays. */
const tier = listRow({ width: 702, height: 96 }, [
  tierBadge('', { name: 'rank_icon', x: columns.badge, y: 8, scaleX: 0.44, scaleY: 0.44 }),
  richText('', '', {
    name: 'rank_title',
    left: columns.name,
    centerY: 0,
    width: 170,
    style: { fontSize: 28 },
  }),
  heading('', '', { name: 'rank_score', left: columns.score, centerY: 0, fontSize: 26 }),
  image('', 'uiRes/arena/icon_arena_01.png', { left: columns.award, centerY: 0, width: 44, height: 44 }),
  heading('', '', { name: 'lab_cost', left: columns.award + 56, centerY: 0 }),
]);

/** What each tier pays a day, and what of it waits. */
export default page([
  image('', ui.glass, { left: 24, right: 24, top: 112, height: 84 }, [
    caption('', '下次结算：', { left: 24, centerY: 0 }),
    label('txt_wait', '', { left: 128, centerY: 0, color: color.gold }),
    rulesButton('btn_rule', { right: 6, centerY: 0, width: 208 }, ''),
  ]),
  caption('', '段位', { left: 24 + columns.badge, top: 212 }),
  caption('', '积分要求', { left: 24 + columns.score, top: 212 }),
  caption('', '竞技奖励', { left: 24 + columns.award, top: 212 }),
  list('rank_list', tier, { left: 24, top: 246, width: 702, bottom: 300, gapY: 10 }),
  panel('', { left: 24, right: 24, bottom: 132, height: 152 }, [
    caption('', '昨日奖励：', { left: 32, top: 34 }),
    image('', 'uiRes/arena/icon_arena_01.png', { left: 140, top: 24, width: 44, height: 44 }),
    heading('lab_yesterday', '', { left: 194, top: 29 }),
    caption('', '我的荣誉：', { left: 32, top: 94 }),
    image('box_reputation_coin', 'uiRes/arena/icon_arena_01.png', {
      left: 140,
      top: 84,
      width: 44,
      height: 44,
    }),
    heading('lab_reputation', '', { left: 194, top: 89, color: color.gold }),
    plainButton('btn_shop', '商店', { left: 310, centerY: 0, width: 112, labelStyle: { fontSize: 26 } }),
    primaryButton('btn_getReward', '领 取', { right: 28, centerY: 0, width: 240, height: 84 }, [
      redDot('getRedDot'),
    ]),
  ]),
]);
