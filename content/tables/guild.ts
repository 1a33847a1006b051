import type { Rows } from '#src/Its/tables';
import { attack } from './kit/attributes';
import { list } from './kit/list';
import { series } from './kit/series';

export default {
  cfg_sect: series(1, 3, (level) => ({
    name: `${level}级兵团大厅`,
    member_num: 20 + 5 * level,
    master_num: 1,
    deputy_master_num: level,
    elder_num: 2 * level,
    create_cost: [[1, 200]],
    hangup_add_exp: 200 * level,
    sect_money_cost: 5000 * level ** 2,
    gold_num: 5,
    diamond_num: 3,
    gold_cost: [[2, 10000]],
    diamond_cost: [[1, 20]],
    diamond_contribution: [[4, 100]],
    diamond_sect_money: 200,
    box_num: [[0, 2 + level]],
  })),

  cfg_sectBox: {
    1: { integral_need: 100, award: [[30003, 1]], award_describe: '全员可领取巡逻补给箱' },
    2: { integral_need: 300, award: [[30002, 1]], award_describe: '全员可领取精英补给箱' },
  },

  cfg_sectBoxAward: { 1: { award: list([2, 5000], [20001, 10]) } },

  cfg_sectReward: series(1, 3, (level) => ({
    sect_lvl: level,
    reward_num: 1 + level,
    gold_cost: [[2, 2000]],
    contribution_up_limit: [[4, 200 * level]],
  })),

  cfg_sectRewardMission: {
    1: { name: '护送药品', star: 1, time: 60, frequency: list([0, 3], [3, 5]), award_drop_id: [1101] },
    2: { name: '清剿巢穴', star: 3, time: 3600, frequency: list([0, 5], [3, 8]), award_drop_id: [1102] },
  },

  cfg_sectShop: {
    1: { sect_lvl_need: 1, sect_money_cost: 0, item_sell: [20001] },
    2: { sect_lvl_need: 2, sect_money_cost: 3000, item_sell: [20001, 20003] },
  },

  cfg_sectShopItem: {
    20001: { sect_shop_lvl: 1, limit_num: 20, contribution_cost: [[4, 20]] },
    20003: { sect_shop_lvl: 2, limit_num: 2, contribution_cost: [[4, 300]] },
  },

  cfg_sectTechnology: {
    1: { techlogy_id: [1], techlogy_name: '火力研究', sect_money_cost: 2000, need_sect_lv: 1 },
  },

  cfg_sectTechnologyAtt: series(100, 105, (id) => ({
    name: '火力研究',
    icon: 'uiRes/guild/tech_firepower.png',
    attribute: [[attack, 20 * (id - 100)]],
    contribution_cost: [[4, 50 * (id - 99)]],
    gold_cost: [[2, 2000 * (id - 99)]],
  })),
} satisfies Rows;
