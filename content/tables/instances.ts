import { topVipGrade } from '#src/Const/vip';
import type { Rows } from '#src/Its/tables';
import { contribution, diamonds, jungleTicket, refitBoxes } from './kit/goods';
import { coins } from './kit/growth';
import { list } from './kit/list';
import { entriesOnSale, quickBattles } from './kit/vip';

/** VIP levels, from 0. */
const grades = Array.from({ length: topVipGrade + 1 }, (_, grade) => grade);
/** [n-th time, diamonds]: 20 more each time, and the first `free` ones for nothing. */
const prices = (times: number, free = 0): [number, number][] =>
  Array.from({ length: times }, (_, i) => [i + 1, 20 * Math.max(0, i + 1 - free)]);

/** [VIP level, entries that can be bought a day] */
const onSale = grades.map((grade): [number, number] => [grade, entriesOnSale(grade)]);

/** Five times 10 %, for diamonds. */
const inspire = {
  inspire1: prices(5),
  property: list<[number, number]>([12003, 1000], [12001, 1000]),
  limit: 5,
};
/** [n-th time, gold]: three steps that gold pays too. */
const forGold = prices(3).map(([time]): [number, number] => [time, coins(30 * time, 22)]);

/** How the fallen come back: longer each time, or at once for diamonds. */
const reborn = {
  reborn_time: list<[number, number]>([1, 10], [2, 20], [3, 30]),
  reborn_lag: 5,
  reborn_cost: [[diamonds, 10]] as [number, number][],
};

export default {
  cfg_quickbattle: {
    1: {
      time: 7200,
      time_add: 60,
      time_limit: 10800,
      use_num: grades.map((grade) => [grade, quickBattles(grade)]),
      use_cost: prices(9, 1),
      buff_add: [2],
    },
  },

  cfg_instance: {
    1: {
      instance_type: 1,
      instance_name: '变种危楼',
      short_name: '危楼',
      special_eff: 1,
      challenge_num: 1,
      challenge_buy: onSale,
      challenge_price: prices(5),
    },
    2: {
      instance_type: 2,
      instance_name: '世界Boss',
      short_name: '世界',
      special_eff: 1,
      tired_limit: 2,
      ...reborn,
    },
    3: { instance_type: 3, instance_name: '个人Boss', short_name: '个人', special_eff: 1 },
    7: {
      instance_type: 7,
      instance_name: '辐射丛林',
      short_name: '丛林',
      special_eff: 1,
      challenge_num: 2,
      radiation_limit: 100,
      item_cost: [[jungleTicket, 1]],
      ...reborn,
    },
    8: { instance_type: 8, instance_name: '关卡', special_eff: 1 },
    9: { instance_type: 9, instance_name: '任务战斗', special_eff: 1 },
    11: {
      instance_type: 11,
      instance_name: '异血九杀',
      short_name: '九杀',
      special_eff: 1,
      form_team: 1,
      vip_function: 1,
      award_preview: [refitBoxes],
      challenge_num: 2,
      challenge_buy: onSale,
      challenge_price: prices(5),
    },
    10: {
      instance_type: 10,
      instance_name: '战力训练',
      short_name: '训练',
      special_eff: 1,
      challenge_num: 3,
      challenge_buy: onSale,
      challenge_price: prices(5),
    },
    13: {
      instance_type: 13,
      instance_name: '异种侵袭',
      short_name: '侵袭',
      special_eff: 1,
      challenge_num: 2,
      challenge_cd: 120,
      challenge_buy: onSale,
      challenge_price: prices(5),
      award_buy: [1, 40],
    },
    14: { instance_type: 14, instance_name: '丧尸巢穴', short_name: '巢穴', special_eff: 1 },
    101: {
      instance_type: 101,
      instance_name: '竞技场',
      short_name: '竞技',
      map_id: 403108,
      duration: 60,
      special_eff: 1,
      challenge_num: 5,
      challenge_buy: onSale,
      challenge_price: prices(5),
    },
  },

  cfg_inspire: {
    1: { ...inspire, inspire2: forGold },
    3: inspire,
    4: inspire,
    5: inspire,
    6: { ...inspire, award: [[contribution, 20]] },
    7: { ...inspire, inspire2: forGold },
  },
} satisfies Rows;
