import { heroLevels, item, items, monsters, price, prices } from './cells';
import { entry, flag, id, int, list, optional, picklist, ref, table, text } from './schema';

/** Days of the sign-in, from 1. */
export const cfg_signIn = table({
  id,
  award: item,
  /** Given once so many days are signed. */
  add_award: optional(item),
  /** [VIP level, multiple up to 10] */
  vip_award: optional(entry([int, int])),
  /** Label under the day. */
  state: text,
});

/** Activities that run all the time. */
export const cfg_activity = table({
  id,
  /** 1: signing in late. */
  type: int,
  cost: price,
});

/** Rewards for hero levels. */
export const cfg_levelAward = table({
  id,
  level: heroLevels,
  /** 0 shows no red dot. */
  quota: int,
  awards: items,
  money: optional(prices),
});

/** Rewards of the campaigns by place. */
export const cfg_rankingAward = table({
  id,
  type: int,
  /** Settlement: 5 after two days, 6 after four, 7 after seven. */
  activity_id: int,
  /** Percent of the others whom one has to surpass; the first row of a settlement is the leader's. */
  over: int,
  award_name: text,
  icon_path: text,
  /** [[drop group]] */
  awards: list(list(ref('cfg_drop'))),
});

/** Chests of the appraisal. */
export const cfg_identifyTreasures = table({
  id,
  effect: picklist(['yellow', 'white']),
  /** "1": it shakes for long. */
  shake: text,
});

/** Gift packs that show up for a while. */
export const cfg_timeLimlitedGift = table({
  id,
  /** A `TimeLimlitedType`, 1 to 6. */
  trigger_type: int,
  /** The success that it follows: so much of a `Deed`, and what players call it. */
  follows: entry([int, int]),
  name: text,
  /** Main-screen button that opens the gift. */
  mid: ref('cfg_mainuibutton'),
  gift_content: items,
  /** Yuan */
  cost: int,
  /** The window shows the model `show_id`. */
  show: flag,
  show_id: optional(ref('cfg_mode')),
});

/** Caves of the treasure hunt. */
export const cfg_treasurecaves = table({
  id,
  lv: int,
  boss_id: monsters,
  /** The first group is shown. */
  award: list(ref('cfg_drop')),
  scene: ref('cfg_map'),
  /** Seconds */
  challenge_time: int,
});

/** Prizes of the treasure board. */
export const cfg_treasurefever = table({
  id,
  /** Layer 1 or 2. */
  lv: int,
  /** 1 may be the grand prize, 2 one of the next three; else ordinary. */
  type: int,
  reward: item,
});

/** Goods of the treasure shop. */
export const cfg_treasureshop = table({
  id,
  goods_id: ref('cfg_item'),
  /** How many one player may buy. */
  frequency: int,
  price,
});

/** Row 1: the wishing well. */
export const cfg_wishingwell = table({
  id,
  /** Prizes: the best, and the others. */
  awards_show1: items,
  awards_show2: items,
  /** Given when the luck is full. */
  luck_award: items,
  /** Price of one wish, and of ten. */
  vow1: price,
  vow2: price,
  /** Luck that a wish adds. */
  vow_integral: int,
});

/** Campaigns that the operators switch on, and their icons; only texts refer to them. */
export const cfg_backstageactivity = table({ id, name: text });
export const cfg_backstageactivityicon = table({ id, icon: text });
