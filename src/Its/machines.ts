import { attributes, items } from './cells';
import { entry, id, int, list, optional, ref, table, text } from './schema';

/** Soul machines. */
export const cfg_soulmachine = table({
  id,
  name: text,
  /** The machine, large. */
  path: text,
  /** Background and title of its list cell; the second of each while it is selected. */
  img_bg: optional(text),
  img_bg2: optional(text),
  img_title: optional(text),
  img_title2: optional(text),
  skill: list(ref('cfg_skillV2')),
  /** What strengthens it. */
  materials: items,
});

/** Levels of the soul machines; ids follow each other within a machine, with a gap between two. */
export const cfg_soulmachinestrengthen = table({
  id,
  soulmachine_id: ref('cfg_soulmachine'),
  level: int,
  /** Experience to the next level. */
  exp: int,
  attributes,
  /** [[skill, level], …] that the level grants. */
  skill_lv: optional(list(entry([ref('cfg_skillV2'), int]))),
});

/** Drones. */
export const cfg_uav = table({
  id,
  name: text,
  detail: text,
  icon: text,
  skill: ref('cfg_skillV2'),
  /** What activates it; the first entry counts. */
  activate: items,
  /** [[box, luck], …] that it can be rebuilt with. */
  ores: items,
});

/** Steps of a drone; ids follow each other, the first one has rank and level 0. */
export const cfg_uavstrength = table({
  id,
  uav_id: ref('cfg_uav'),
  /** Rank of the drone. */
  lv: int,
  /** Level within the rank. */
  rank: int,
  /** Luck that makes the step certain. */
  limit: int,
  attributes,
});

/** Mounts. */
export const cfg_ride = table({
  id,
  ride_id: int,
  ride_name: text,
  ride_icon: optional(text),
  ride_mode_id: ref('cfg_mode'),
  ride_attribute: attributes,
  ride_skill_id: list(ref('cfg_skillV2')),
  /** Animations of whoever sits on it: standing, driving. */
  ride: entry([text, text]),
});

/** Levels of driving, from 0 without gaps. */
export const cfg_rideLv = table({
  id,
  item_cost: items,
  /** Mounts that the level needs. */
  num_limit: int,
  ride_lv_attribute: attributes,
  /** Lit stars, 0 to 10. */
  ride_lv_star: int,
  ride_lv_rank: int,
  /** Better mounts, in 1/10000. */
  ride_hp_add: int,
  ride_att_add: int,
});

/** Refitted parts of the mounts, by class, part and level; the first class has ids 10000 + 100 × part + level. */
export const cfg_rideRefit = table({
  id,
  ride_refit_lv: int,
  hero_id: ref('cfg_hero'),
  /** 1 to 8 */
  part_id: int,
  /** 0 to 60 */
  lv: int,
  item_cost: items,
  /** Mounts that the level needs. */
  num_limit: int,
  /** Level that the part before it needs. */
  previous_lv_limit: int,
  attribute: attributes,
  part_icon: optional(text),
});
