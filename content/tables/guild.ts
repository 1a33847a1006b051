import type { Rows, Written } from '#src/Its/tables';
import { attack, defense, hp } from './kit/attributes';
import {
  alloy,
  contribution,
  crystals,
  diamonds,
  eliteBox,
  fuel,
  gears,
  gold,
  manuals,
  patrolBox,
  pheromone,
  samples,
  serum,
  shards,
} from './kit/goods';
import { coins, worthIn } from './kit/growth';
import { ladder } from './kit/ladder';
import { list } from './kit/list';
import { pack } from './kit/offers';
import { join, series } from './kit/series';
import { bountyHelpers } from './kit/vip';

const levels = 10;
/** Funds that the hall's next level costs; the other buildings cost a third of the hall that they need. */
const price = (hall: number) => 5000 * hall ** 2;
const thirdOf = (hall: number) => Math.round(price(hall) / 300) * 100;

/** Levels of the hall that the next levels of research centre and shop need; 0 for the last. */
const researchNeeds = [2, 4, 6, 0];
const shopNeeds = [2, 4, 6, 8, 0];

/** Subjects of the research centre, and what they raise. */
const subjects = [
  { name: '火力研究', icon: 'firepower', raises: [attack] },
  { name: '护具研究', icon: 'armor', raises: [defense] },
  { name: '急救研究', icon: 'medicine', raises: [hp] },
  { name: '协同研究', icon: 'radio', raises: [attack, hp] },
] as const;

/** What the shop sells, by the level that brings it. */
const sold = [[alloy, samples], [gears, manuals], [crystals, pheromone], [shards, serum], [fuel]];

/** Purchases of each thing in a week, and the diamonds that one is worth: half of what a week brings is for sale. */
const [aWeek, portion] = [10, 42];
/** A day's contribution buys a day's worth of any material. */
const onSale = (item: number, sect_shop_lvl: number): Written<'cfg_sectShopItem'> => ({
  sect_shop_lvl,
  pieces: pack(item, portion)[1],
  limit_num: aWeek,
  contribution_cost: [pack(contribution, portion)],
});

/** Points for the boxes that a member's luck brings the others, until Monday. */
const boxSteps = [50, 100, 200, 300, 450, 600, 800, 1000];

const minutes = 60;
/** What is asked of members while they are away, by the minutes it takes: the longer, the more stars. */
const bounties = [
  ['修好红灯', 20, alloy],
  ['给哨塔送汤', 20, samples],
  ['找一只猫', 20, gears],
  ['点三盏灯', 20, manuals],
  ['护送药品', 60, samples],
  ['埋电缆', 60, gears],
  ['守一夜仓库', 60, alloy],
  ['清理电梯井', 60, crystals],
  ['领迷路的人回家', 180, crystals],
  ['把信送到对岸', 180, shards],
  ['听完一盘磁带', 180, serum],
  ['数一遍门外的队', 180, pheromone],
] as const;
const stars = (time: number) => (time > minutes ? 3 : time === minutes ? 2 : 1);
const firstReward = 1111;

export default {
  cfg_sect: series(1, levels, (level) => ({
    name: `${level}级兵团大厅`,
    member_num: 20 + 2 * level,
    master_num: 1,
    deputy_master_num: 1 + Math.floor(level / 3),
    elder_num: 1 + level,
    create_cost: [[diamonds, 200]],
    hangup_add_exp: 100 * level,
    sect_money_cost: price(level),
    gold_num: 5,
    diamond_num: 3,
    gold_cost: [[gold, coins(20, 20 + 6 * level)]],
    diamond_cost: [[diamonds, 20]],
    diamond_contribution: [[contribution, 100]],
    diamond_sect_money: 200,
    box_num: [[0, 2 + level]],
  })),

  cfg_sectBox: Object.fromEntries(
    boxSteps.map((integral_need, i): [number, Written<'cfg_sectBox'>] => [
      i + 1,
      {
        integral_need,
        award: [[i % 2 ? eliteBox : patrolBox, 1]],
        award_describe: `你的宝箱被领了${integral_need / 10}次，这份是谢礼`,
      },
    ]),
  ),

  cfg_sectBoxAward: { 1: { award: list([gold, coins(30, 40)], pack(alloy, 10)) } },

  cfg_sectReward: series(1, levels, (level) => ({
    sect_lvl: level,
    reward_num: 2 + Math.floor(level / 3),
    gold_cost: [[gold, coins(5, 20 + 6 * level)]],
    contribution_up_limit: [[contribution, 300]],
  })),

  cfg_sectRewardMission: Object.fromEntries(
    bounties.map(([name, time], i): [number, Written<'cfg_sectRewardMission'>] => [
      i + 1,
      {
        name,
        star: stars(time),
        time: time * minutes,
        frequency: bountyHelpers,
        award_drop_id: [firstReward + i],
      },
    ]),
  ),

  cfg_drop: Object.fromEntries(
    bounties.map(([, time, item], i): [number, Written<'cfg_drop'>] => [
      firstReward + i,
      { show_item: list([contribution, 100 + 50 * stars(time)], pack(item, 3 * stars(time))) },
    ]),
  ),

  cfg_sectShop: series(1, shopNeeds.length, (level) => {
    const need = shopNeeds[level - 1] ?? 0;
    return { sect_lvl_need: need, sect_money_cost: thirdOf(need), item_sell: [...(sold[level - 1] ?? [])] };
  }),

  cfg_sectShopItem: Object.fromEntries(
    sold.flatMap((items, i) => items.map((item) => [item, onSale(item, i + 1)])),
  ),

  cfg_sectTechnology: series(1, subjects.length, (level) => {
    const need = researchNeeds[level - 1] ?? 0;
    const { name = '' } = subjects[level - 1] ?? {};
    return { techlogy_id: [level], techlogy_name: name, sect_money_cost: thirdOf(need), need_sect_lv: need };
  }),

  cfg_sectTechnologyAtt: join(
    subjects.map(({ name, icon, raises }, i) =>
      ladder(
        'tech',
        {
          id: 100 * (i + 1),
          every: 2,
          steps: 47,
          parts: subjects.length,
          pieces: 5 * subjects.length,
          pays: contribution,
        },
        ({ points, price: paid, gold: coinsFor }): Written<'cfg_sectTechnologyAtt'> => ({
          name,
          icon: `uiRes/guild/tech_${icon}.png`,
          attribute: raises.map((attribute) => worthIn(attribute, points / raises.length)),
          contribution_cost: [[contribution, paid]],
          gold_cost: [[gold, coinsFor(450)]],
        }),
      ),
    ),
  ),
} satisfies Rows;
