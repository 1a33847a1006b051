import type { Rows } from '#src/Its/tables';
import { alloy, crystals, diamonds, gold, samples, shards } from './kit/goods';
import { coins, gearItem } from './kit/growth';
import { list } from './kit/list';
import { pack } from './kit/offers';

/** What money buys: yuan, and ten diamonds for each. */
const order = (name: string, yuan: number, picture: number) => ({
  tips: `${name}·${yuan}元`,
  gain: 10 * yuan,
  src: `uiRes/shop/diamonds_${picture}.png`,
});

export default {
  cfg_market: { 3: { uiview: 392601 } },

  cfg_marketGift: {
    1: {
      shop_grid: 1,
      grid_num: 1,
      explain: '今天的一份，不用钱',
      item: [[30003, 1]],
      discount: [[diamonds, 0]],
      daily_purchase: 1,
    },
    2: {
      shop_grid: 1,
      grid_num: 2,
      explain: '刚到的合金，多装了一半',
      item: [pack(alloy, 30)],
      price: [[diamonds, 30]],
      discount: [[diamonds, 20]],
      daily_purchase: 1,
    },
    3: {
      shop_grid: 1,
      grid_num: 3,
      type_id: 1,
      explain: '都拿了？这个也带上',
      item: [pack(crystals, 10)],
      discount: [[diamonds, 0]],
      daily_purchase: 1,
    },
  },

  /** The scout hound and the card against slow training come first: the experience pool leads to them. */
  cfg_marketItemgene: {
    10001: { item: [[gearItem(1, 3, 1), 1]], discount: [[diamonds, 60]], weekly_purchase: 5 },
    10002: { item: [[30101, 1]], discount: [[diamonds, 30]], daily_purchase: 1, daily_reply: 5 },
    10003: { item: [pack(alloy, 12)], discount: [[diamonds, 12]], daily_purchase: 5, daily_reply: 5 },
    10004: { item: [pack(samples, 12)], discount: [[diamonds, 12]], daily_purchase: 5, daily_reply: 5 },
    10005: {
      item: [[gearItem(7, 1, 7), 1]],
      buy_lv: [1, 49],
      discount: [[gold, coins(120, 49)]],
      weekly_purchase: 1,
    },
    20001: { gene_commodity: [[1002, 1, 1]], hero_id: [2], discount: [[diamonds, 200]], weekly_purchase: 1 },
  },

  cfg_mysterystore: { 1: { type: 1, lvl: 1, shop_name: '黑市', cost_item: [diamonds, 20] } },

  cfg_mysterystoregoods: {
    1: { name: '稀有晶核', counts: pack(crystals, 40), price: [diamonds, 30], rare: 1 },
    2: { name: '强化合金', counts: pack(alloy, 30), price: [gold, coins(125, 32)] },
    3: { name: '能量碎片', counts: pack(shards, 30), price: [gold, coins(125, 44)] },
  },

  cfg_recharge: {
    1: order('一把钻石', 6, 1),
    2: order('一袋钻石', 30, 2),
    3: order('一盒钻石', 60, 3),
    4: order('一箱钻石', 120, 4),
    5: order('一车钻石', 300, 5),
    6: order('一仓钻石', 600, 6),
  },

  cfg_armamentsupply: {
    1: {
      price: 6,
      buy_reward_prop: [[30003, 1, 0]],
      buy_reward_currency: [[diamonds, 60, 0]],
      daily_reward_prop: [[...pack(alloy, 10), 0]],
      daily_reward_currency: [[diamonds, 10, 0]],
    },
    2: {
      price: 30,
      buy_reward_prop: list([30002, 1, 0], [30101, 2, 1]),
      buy_reward_currency: [[diamonds, 300, 0]],
      daily_reward_prop: [[...pack(alloy, 20), 0]],
      daily_reward_currency: [[diamonds, 20, 0]],
    },
  },
} satisfies Rows;
