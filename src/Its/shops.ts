import { genes, heroLevels, item, items, price, prices } from './cells';
import { entry, id, int, list, num, optional, ref, table, text } from './schema';

/** Tabs of the shop. */
export const cfg_market = table({
  id,
  /** View that the tab leads to. */
  uiview: ref('cfg_uiview'),
});

/** Gift packs, ids from 1 without gaps; each grid offers its chain pack by pack, then the extra gift. */
export const cfg_marketGift = table({
  id,
  shop_grid: int,
  /** Place in the grid's chain, from 1. */
  grid_num: int,
  /** Not 0 for the extra gift that ends the chain. */
  type_id: optional(int),
  explain: text,
  item: items,
  /** Old price, struck out. */
  price: optional(prices),
  /** Selling price; an amount of 0 is a present. */
  discount: prices,
  daily_purchase: int,
});

/** Goods: items from 10001, items and genes for a class from 20001, without gaps. */
export const cfg_marketItemgene = table({
  id,
  item: optional(items),
  gene_commodity: optional(genes),
  /** Classes that it is for. */
  hero_id: optional(list(ref('cfg_hero'))),
  buy_lv: optional(heroLevels),
  /** Old price, struck out. */
  original: optional(prices),
  /** Selling price. */
  discount: prices,

  /** How often it can be bought: for ever, … */
  permanent_purchase: optional(int),
  /** … within `buy_time` seconds, … */
  buy: optional(int),
  buy_time: optional(int),
  /** … a day, from that hour on, … */
  daily_purchase: optional(int),
  daily_reply: optional(int),
  /** … a week, from [weekday, hour] on. */
  weekly_purchase: optional(int),
  weekly_reply: optional(entry([int, int])),
});

/** Mystery shops. */
export const cfg_mysterystore = table({
  id,
  /** 1 black market, 2 arena, 3 guild. */
  type: int,
  lvl: int,
  /** Hero level that opens it. */
  open_lv: int,
  shop_name: text,
  /** Cost of new goods. */
  cost_item: item,
});

/** Goods of the mystery shops. */
export const cfg_mysterystoregoods = table({
  id,
  /** Where it may be on offer. */
  shop: ref('cfg_mysterystore'),
  name: text,
  /** [item, count] */
  counts: item,
  price,
  /** Set for goods that carry the rare mark. */
  rare: optional(int),
});

/** Diamonds for money. */
export const cfg_recharge = table({
  id,
  tips: text,
  /** Diamonds */
  gain: int,
  src: text,
  gift: optional(items),
});

/** VIP levels from 0 without gaps. */
export const cfg_viplv = table({
  id,
  lvl: int,
  /** Experience to the next level. */
  exp_need: int,
  /** [gift, diamonds that its things cost elsewhere, diamonds] */
  gift_item: optional(entry([ref('cfg_item'), int, int])),
  /** [[item], …] for more experience that the level may use. */
  experience_item: list(list(ref('cfg_item'))),
  /** Rewards of the level. */
  item: items,
  /** [stage, …] from which on fights follow one another by themselves. */
  auto_challenge: optional(list(int)),
  /** [[instance, …]] that encourage by themselves. */
  auto_inspire: optional(list(list(int))),
  /** [[instance, factor, …], …]; the last factor counts. */
  vip_challenge: optional(list(list(num))),
  /** Badge in the chat; a "3" in its path makes it shine red, a "4" yellow. */
  talking: optional(text),
});

/** Lines that tell what a VIP level gives; ids are level × 100 + n, from 0 without gaps. */
export const cfg_vipprivilege = table({
  id,
  /** In markup. */
  describe: text,
  /** Headlines, on the first line of a level. */
  title1: optional(text),
  title2: optional(text),
});

/** [[currency or item, count, more than 0 for VIPs], …] */
const cardRewards = list(entry([int, int, int]));

/** Supply cards: 1 for a week, 2 for a month. */
export const cfg_armamentsupply = table({
  id,
  /** Yuan */
  price: num,
  /** Given at once. */
  buy_reward_prop: cardRewards,
  buy_reward_currency: cardRewards,
  /** Given each day. */
  daily_reward_prop: cardRewards,
  daily_reward_currency: cardRewards,
});
