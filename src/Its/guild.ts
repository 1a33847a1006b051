import { attributes, items, prices } from './cells';
import { entry, id, int, list, ref, table, text } from './schema';

/** Guild levels. */
export const cfg_sect = table({
  id,
  name: text,
  member_num: int,
  master_num: int,
  deputy_master_num: int,
  elder_num: int,
  /** Price of founding the guild. */
  create_cost: prices,
  /** More idle experience for its members, in 1/100 %. */
  hangup_add_exp: int,
  /** Funds that the next level costs. */
  sect_money_cost: int,
  /** Donations a day, and what one costs and gives. */
  gold_num: int,
  diamond_num: int,
  gold_cost: prices,
  diamond_cost: prices,
  diamond_contribution: prices,
  diamond_sect_money: int,
  /** [[threshold, boxes], …] */
  box_num: list(entry([int, int])),
});

/** Steps of the guild's box points, in their order. */
export const cfg_sectBox = table({
  id,
  integral_need: int,
  /** The first entry counts. */
  award: items,
  /** In markup. */
  award_describe: text,
});

/** What the guild's boxes give. */
export const cfg_sectBoxAward = table({ id, award: items });

/** Bounty board by level of the guild hall. */
export const cfg_sectReward = table({
  id,
  sect_lvl: int,
  /** Tasks that a member may take at once. */
  reward_num: int,
  /** Price of another task on the board. */
  gold_cost: prices,
  /** Most contribution that helping others gives. */
  contribution_up_limit: prices,
});

/** Bounty tasks. */
export const cfg_sectRewardMission = table({
  id,
  name: text,
  star: int,
  /** Seconds */
  time: int,
  /** [[VIP level, times that others may speed it up], …], rising from 0. */
  frequency: list(entry([int, int])),
  /** The first group is shown. */
  award_drop_id: list(ref('cfg_drop')),
});

/** Levels of the guild shop. */
export const cfg_sectShop = table({
  id,
  sect_lvl_need: int,
  sect_money_cost: int,
  item_sell: list(ref('cfg_sectShopItem')),
});

/** Goods of the guild shop, by item. */
export const cfg_sectShopItem = table({
  id,
  sect_shop_lvl: int,
  /** How many one purchase brings. */
  pieces: int,
  /** Purchases in a week. */
  limit_num: int,
  contribution_cost: prices,
});

/** Levels of the research centre, from 1; each adds a slot. */
export const cfg_sectTechnology = table({
  id,
  /** Techs that the level unlocks. */
  techlogy_id: list(int),
  techlogy_name: text,
  sect_money_cost: int,
  need_sect_lv: int,
});

/** Techs by level; ids are the tech followed by two digits of the level, from 0. */
export const cfg_sectTechnologyAtt = table({
  id,
  name: text,
  icon: text,
  /** One or two. */
  attribute: attributes,
  /** Cost of the next level. */
  contribution_cost: prices,
  gold_cost: prices,
});

/** Guild camps and their rewards; only texts refer to them. */
export const cfg_sectCamp = table({ id, name: text });
export const cfg_sectCampAward = table({ id, award: items });
