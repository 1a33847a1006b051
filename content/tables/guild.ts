import type { Rows } from '#src/Its/tables';
import { attack } from './kit/attributes';
import { alloy, contribution, crystals, diamonds, gears, gold } from './kit/goods';
import { aDay, coins, worthIn } from './kit/growth';
import { ladder } from './kit/ladder';
import { list } from './kit/list';
import { pack } from './kit/offers';
import { series } from './kit/series';

/** A day's contribution buys a day's worth of any material; half of it is for sale. */
const onSale = (item: number, sect_shop_lvl: number) => {
  const daily = aDay[item] ?? 1;
  const price: [number, number] = [contribution, Math.max(1, Math.round((aDay[contribution] ?? 0) / daily))];
  return { sect_shop_lvl, limit_num: Math.round(daily / 2), contribution_cost: [price] };
};

export default {
  cfg_sect: series(1, 3, (level) => ({
    name: `${level}级兵团大厅`,
    member_num: 20 + 5 * level,
    master_num: 1,
    deputy_master_num: level,
    elder_num: 2 * level,
    create_cost: [[diamonds, 200]],
    hangup_add_exp: 200 * level,
    sect_money_cost: 5000 * level ** 2,
    gold_num: 5,
    diamond_num: 3,
    gold_cost: [[gold, coins(20, 20 + 10 * level)]],
    diamond_cost: [[diamonds, 20]],
    diamond_contribution: [[contribution, 100]],
    diamond_sect_money: 200,
    box_num: [[0, 2 + level]],
  })),

  cfg_sectBox: {
    1: { integral_need: 100, award: [[30003, 1]], award_describe: '全员可领取巡逻补给箱' },
    2: { integral_need: 300, award: [[30002, 1]], award_describe: '全员可领取精英补给箱' },
  },

  cfg_sectBoxAward: { 1: { award: list([gold, coins(30, 40)], pack(alloy, 10)) } },

  cfg_sectReward: series(1, 3, (level) => ({
    sect_lvl: level,
    reward_num: 1 + level,
    gold_cost: [[gold, coins(5, 30)]],
    contribution_up_limit: [[contribution, 300]],
  })),

  cfg_sectRewardMission: {
    1: { name: '护送药品', star: 1, time: 60, frequency: list([0, 3], [3, 5]), award_drop_id: [1101] },
    2: { name: '清剿巢穴', star: 3, time: 3600, frequency: list([0, 5], [3, 8]), award_drop_id: [1102] },
  },

  cfg_sectShop: {
    1: { sect_lvl_need: 1, sect_money_cost: 0, item_sell: [gears] },
    2: { sect_lvl_need: 2, sect_money_cost: 3000, item_sell: [gears, crystals] },
  },

  cfg_sectShopItem: {
    [gears]: onSale(gears, 1),
    [crystals]: onSale(crystals, 2),
  },

  cfg_sectTechnology: {
    1: { techlogy_id: [1], techlogy_name: '火力研究', sect_money_cost: 2000, need_sect_lv: 1 },
  },

  cfg_sectTechnologyAtt: ladder(
    'tech',
    { id: 100, from: 26, every: 2, steps: 47, parts: 4, pieces: 20, pays: contribution },
    ({ points, price, gold: coinsFor }) => ({
      name: '火力研究',
      icon: 'uiRes/guild/tech_firepower.png',
      attribute: [worthIn(attack, points)],
      contribution_cost: [[contribution, price]],
      gold_cost: [[gold, coinsFor(450)]],
    }),
  ),
} satisfies Rows;
