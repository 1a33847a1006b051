import { heroLevels, items, monster, monsters, point, prices, vector } from './cells';
import { entry, flag, id, int, list, num, optional, ref, table, text } from './schema';

/** Stages of the main line, from `firstStage` on without gaps; those of a chapter follow each other. */
export const cfg_instanceplot = table({
  id,
  name: text,
  /** A row of `cfg_worldmap`. */
  chapter: int,
  /** Place within the chapter, from 1. */
  section: int,
  /** Kind of point on the chapter's map, 1 to 4. */
  point: int,
  pos: point,
  dec: optional(text),

  /** The idle fight: its map and what stands at each point. */
  map_afk: ref('cfg_map'),
  afk_monster: monsters,
  afk_elitemonster: monster,
  afk_boss: monster,
  /** Idle experience and gold a minute, and what may drop. */
  drop_exp: int,
  drop_gold: int,
  drop_item: list(ref('cfg_item')),

  /** The fight for the stage. */
  map: ref('cfg_map'),
  boss: monsters,
  open_lv: optional(heroLevels),
  /** Rewards of the first victory. */
  item_firstawd: optional(items),
  gold_firstawd: optional(prices),
  /** Views offered after a defeat. */
  power_up: optional(list(ref('cfg_uiview'))),
  /** Waves of the idle fight after which the fight begins by itself. */
  continuous: optional(int),
  story_id: optional(list(ref('cfg_story'))),
  /** The squad fights at the point where the idle fight stood. */
  map_edit: optional(flag),
  /** Points of the fight's map. */
  point_num: optional(int),
  /** The fight can be left. */
  exit_able: optional(flag),
  /** Seconds before it begins. */
  late_time: optional(num),
});

/** Chapters on the world map. */
export const cfg_worldmap = table({
  id,
  name: text,
  /** Pictures of the chapter's map and of its place on the world map. */
  chapter_src: text,
  worldmap_src: text,
  pos: point,
  detail: text,
});

/** 3D maps. */
export const cfg_map = table({
  id,
  mapUrl: text,
  explain: optional(text),
  /** Camera offset, and that of each fight on the map. */
  position: optional(vector),
  instance_position: optional(list(vector)),
  story_id: optional(list(ref('cfg_story'))),
});

/** Row 1: the quick battle. */
export const cfg_quickbattle = table({
  id,
  /** Seconds of idle reward: that the first one gives, how many more each use adds, and the most. */
  time: int,
  time_add: int,
  time_limit: int,
  /** [[VIP level, battles a day], …] */
  use_num: list(entry([int, int])),
  /** [[n-th battle, diamonds], …] */
  use_cost: list(entry([int, int])),
  buff_add: list(ref('cfg_stateNofight')),
});
