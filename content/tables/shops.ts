import type { Rows } from '#src/Its/tables';
import { list } from './kit/list';
import { series } from './kit/series';

/** Experience to the next VIP level. */
const vipExp = [60, 300, 980, 1980, 3280, 6480, 0];

export default {
  cfg_item: {
    30011: {
      name: 'VIP礼包',
      type: 1,
      rare: 5,
      src: 'uiRes/goods/vip_box.png',
      sort: [1, 11],
      des1: '各等级VIP专享的补给。',
      dropid: 1102,
    },
  },

  cfg_market: { 3: { uiview: 392601 } },

  cfg_marketGift: {
    1: {
      shop_grid: 1,
      grid_num: 1,
      explain: '每日免费补给',
      item: [[30003, 1]],
      discount: [[1, 0]],
      daily_purchase: 1,
    },
    2: {
      shop_grid: 1,
      grid_num: 2,
      explain: '每日精英补给',
      item: [[30002, 1]],
      price: [[1, 120]],
      discount: [[1, 60]],
      daily_purchase: 1,
    },
    3: {
      shop_grid: 1,
      grid_num: 3,
      type_id: 1,
      explain: '连购奖励',
      item: [[20003, 1]],
      discount: [[1, 0]],
      daily_purchase: 1,
    },
  },

  cfg_marketItemgene: {
    10001: {
      item: [[20001, 50]],
      original: [[1, 50]],
      discount: [[1, 30]],
      daily_purchase: 5,
      daily_reply: 5,
    },
    20001: { gene_commodity: [[1002, 1, 1]], hero_id: [2], discount: [[1, 200]], weekly_purchase: 1 },
  },

  cfg_mysterystore: { 1: { type: 1, lvl: 1, shop_name: '黑市', cost_item: [20002, 1] } },

  cfg_mysterystoregoods: {
    1: { name: '稀有晶核', counts: [20003, 1], price: [1, 80], rare: 1 },
    2: { name: '强化合金', counts: [20001, 20], price: [2, 8000] },
  },

  cfg_recharge: {
    1: { tips: '一袋钻石', gain: 60, src: 'uiRes/shop/diamonds_1.png' },
    2: { tips: '一箱钻石', gain: 300, src: 'uiRes/shop/diamonds_2.png', gift: [[30002, 1]] },
  },

  cfg_viplv: series(0, vipExp.length - 1, (lvl) => ({
    lvl,
    exp_need: vipExp[lvl] ?? 0,
    gift_item: [30011, 1, 50 * (lvl + 1)],
    experience_item: [[30101]],
    item: [[2, 5000 * (lvl + 1)]],
  })),

  cfg_vipprivilege: {
    0: { describe: '快速战斗每日2次', title1: '新兵', title2: '欢迎来到前哨' },
    100: { describe: '快速战斗每日3次', title1: '更快', title2: '每日多一次快速战斗' },
    101: { describe: '可领取一级VIP礼包' },
  },

  cfg_armamentsupply: {
    1: {
      price: 12,
      buy_reward_prop: [[30003, 1, 0]],
      buy_reward_currency: [[1, 120, 0]],
      daily_reward_prop: [[20001, 5, 0]],
      daily_reward_currency: [[1, 30, 0]],
    },
    2: {
      price: 30,
      buy_reward_prop: list([30002, 1, 0], [30101, 2, 1]),
      buy_reward_currency: [[1, 300, 0]],
      daily_reward_prop: [[20001, 10, 0]],
      daily_reward_currency: [[1, 60, 0]],
    },
  },
} satisfies Rows;
