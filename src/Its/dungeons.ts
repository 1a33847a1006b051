import { heroLevels, item, items, monsters, prices } from './cells';
import { entry, flag, id, int, list, optional, ref, table, text } from './schema';

/** Floors of the tower; those of a tier follow each other. */
export const cfg_instanceTower = table({
  id,
  instance_tier: int,
  /** Number of the floor as shown. */
  instance_lv: int,
  /** 1 ordinary, 2 the floor of rewards. */
  lv_type: int,
  /** A tier is open from the first level to the second. */
  open_lv: heroLevels,
  close_lv: heroLevels,
  /** Seconds */
  challenge_time: int,
  map_afk: ref('cfg_map'),
  afk_monster: monsters,
  /** What a climb to the top brings, on the first floor. */
  item_show: items,
});

/** Layers of the experience dungeon. */
export const cfg_instanceBrushMonster = table({
  id,
  open_lv: heroLevels,
  close_lv: heroLevels,
  item_show: items,
  /** Waves: [[not read, monster, count], …] */
  afk_monster: list(entry([int, ref('cfg_monster'), int])),
  map_afk: ref('cfg_map'),
  /** Seconds */
  challenge_time: int,
  /** Ratings: [[from so many kills, up to so many, experience], …] without gaps. */
  layer_timeexp: list(entry([int, int, int])),
});

/** Floors of the zombie lair, from `firstLairFloor` on without gaps, ten to a group. */
export const cfg_instanceZombie = table({
  id,
  /** Name of the group. */
  name: text,
  /** Place in the group, 1 to 10. */
  instance_lv: int,
  afk_monster: monsters,
  map_afk: ref('cfg_map'),
  /** Seconds */
  challenge_time: int,
  award_drop_id: list(ref('cfg_drop')),
  /** Item that drops once the floor is cleared. */
  item_unlock: optional(ref('cfg_item')),
  /** The floor has mutations: skills of the monsters and of the squad. */
  variation: optional(flag),
  mon_variation: optional(list(ref('cfg_skillV2'))),
  player_variation: optional(list(ref('cfg_skillV2'))),
  /** It can be swept. */
  mop_able: optional(flag),
  /** [[VIP level, sweeps], …] */
  mop_times: optional(list(entry([int, int]))),
  /** Price of the first, second … sweep; 0 is free. */
  mop_cost: optional(prices),
  /** The result screen leads on to the next floor. */
  auto_challenge: optional(flag),
  /** Texts beside the monster. */
  level: text,
  skill: text,
  fight: text,
});

/** Layers of the team trial. */
export const cfg_instanceBossTrials = table({
  id,
  pass_name: text,
  /** File in "uiRes/teamTrial/", without its ending. */
  icon: text,
  /** Rules, in markup. */
  layer_describe: text,
  /** Targets in their order. */
  pass_id: list(ref('cfg_instanceBossTrialspass')),
  /** Seconds */
  pass_time: int,
  map_safety_id: ref('cfg_map'),
  /** [[not read, seconds], …]: the longest time that still earns S, A, B, C, D. */
  layer_time: list(entry([int, int])),
  /** What these grades give. */
  layer_award: list(item),
  /** [not read, seconds] in which the layer must be cleared to open the next one. */
  layer_condition: entry([int, int]),
  /** Grade from which it runs by itself, 1 (S) to 5 (D). */
  trusteeship_open: int,
});

/** Targets of the team trial. */
export const cfg_instanceBossTrialspass = table({
  id,
  /** 1 boss, 2 ordinary, 3 waves. */
  target_type: int,
  target_explain: text,
  /** The first monster also names the target's point on the map. */
  boss_id: monsters,
  monster_num: int,
  map_boss_id: ref('cfg_map'),
  /** Segments of the health bar. */
  blood_num: optional(int),
});
