import { attributes, items, monsters, prices } from './cells';
import { entry, flag, id, int, list, optional, ref, table, text } from './schema';

/** [not read, value] */
const secondCounts = entry([int, int]);

/** Kinds of instances; ids are the members of `ECopy`. */
export const cfg_instance = table({
  id,
  instance_type: int,
  instance_name: text,
  short_name: optional(text),
  map_id: optional(ref('cfg_map')),
  /** Seconds that the fight lasts. */
  duration: optional(int),
  /** Portraits and stunts may show. */
  special_eff: optional(flag),
  /** Parties can play it. */
  form_team: optional(flag),
  /** Set when VIP levels add to it. */
  vip_function: optional(int),

  /** Entries a day. */
  challenge_num: optional(int),
  /** Seconds between two entries. */
  challenge_cd: optional(int),
  /** [[not read, entries that can be bought], …] by VIP level from 0. */
  challenge_buy: optional(list(secondCounts)),
  /** [[not read, diamonds], …] by the number already bought; the last one goes on. */
  challenge_price: optional(list(secondCounts)),
  item_cost: optional(items),

  /** Most layers of tiredness, and of radiation. */
  tired_limit: optional(int),
  radiation_limit: optional(int),
  /** [[deaths, seconds to wait], …], rising; the last one holds the most deaths. */
  reborn_time: optional(list(entry([int, int]))),
  /** Seconds on top of each wait. */
  reborn_lag: optional(int),
  /** Price of coming back at once. */
  reborn_cost: optional(prices),

  /** [not read, diamonds] for taking the reward once more. */
  award_buy: optional(secondCounts),
  award_preview: optional(list(ref('cfg_item'))),
});

/** Encouragement on sale in fights. */
export const cfg_inspire = table({
  id,
  /** [[not read, diamonds], …] of the first, second … one. */
  inspire1: optional(list(secondCounts)),
  /** The same in gold. */
  inspire2: optional(list(secondCounts)),
  /** What one adds; at least two attributes. */
  property: attributes,
  /** Most of them in one fight. */
  limit: optional(int),
  award: optional(items),
});

/** Fights of tasks. */
export const cfg_instanceMission = table({
  id,
  monster: monsters,
  map_id: ref('cfg_map'),
  /** Result screen: 0 that of a stage, 1 that of a task, 2 none. */
  view: int,
  gold_award: optional(prices),
  drop_award: optional(items),
});

/** Tiers of the arena, 1 to 7. */
export const cfg_arenamatching = table({
  id,
  /** [lowest, highest] score. */
  ranking: entry([int, int]),
  /** In markup. */
  name: text,
  /** Honour that a day gives. */
  award: int,
});

/** Rewards of an arena season. */
export const cfg_arenarewards = table({
  id,
  /** [first, last] place. */
  ranking: entry([int, int]),
  award: int,
});

/** Opponents that the arena makes up; only texts refer to them. */
export const cfg_airobot = table({ id, name: text });
