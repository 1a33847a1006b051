import { attributes, vector } from './cells';
import { entry, id, int, list, num, optional, ref, table, text } from './schema';

/** Fighter classes: below 1000 the player's heroes, from 1000 on those that monsters borrow. */
export const cfg_hero = table({
  id,
  name: text,
  /** Kind of fighter: 1 and 4 stand in the front row, below 5 fights hand to hand. */
  type: int,
  model_id: ref('cfg_mode'),
  /** Class icon, a file in "uiRes/common1/". */
  occupation_icon: optional(text),
  /** Pictures of the title and of the type. */
  describe_icon: optional(entry([text, text])),
  attack_type: optional(text),
  style: optional(text),
  role_feature: optional(text),
  /** Size on the ground, in map units. */
  radius: num,
  attribute: attributes,
  skill_initi: list(ref('cfg_skillV2')),
  skill_passive: optional(list(ref('cfg_skillV2'))),
});

/** 3D models with the pictures of who they show. */
export const cfg_mode = table({
  id,
  /** Model file in "d3Res/d3Models/", with its ".lh". */
  url: text,
  /** File in "uiRes/headicon/". */
  headicon: optional(text),
  /** Full-body picture, a file in "hero_pics/". */
  bodyTextureUrl: optional(text),
  /** Picture of the hero choice, a file in "uiRes/login/". */
  body_icon: optional(text),
  /** Place on the node that it is bound to. */
  xyz: optional(vector),
  bindNodeType: optional(int),
  bindeNodeName: optional(text),
  /** "animation,sound;animation,sound" */
  sound: optional(text),
});

/** Hero levels, from 1 without gaps. */
export const cfg_herolvl = table({
  id,
  /** Name of the rank. */
  name: text,
  /** Military rank of the level, 0 to 12. */
  rank: int,
  /** Step within the rank. */
  rank_lvl: int,
  /** Experience to the next level; 0 at the last step of a rank. */
  exp: int,
  /** Most experience that the pool holds at the level. */
  limit_exp: int,
  attribute: attributes,
});

/** Military ranks 1 to 12. */
export const cfg_heroMilitaryrank = table({
  id,
  military_rank: int,
  name: text,
  attribute: attributes,
  skill_id: optional(ref('cfg_skillV2')),
  /** Tasks that lead to the next rank. */
  need_mis: optional(list(ref('cfg_mission'))),
  /** Hero level at which they open. */
  open_level: int,
});

/** What opens the hero slots 1 to 5. */
export const cfg_roleunlock = table({
  id,
  /** Stages to conquer. */
  lvl_num: int,
});

/** Classes on offer when the 1st to 5th hero is created. */
export const cfg_heroCreate = table({
  id,
  /** 1: one fixed list. */
  type: int,
  /** Classes on offer; with another `type` one list for each entry of `limit_id`. */
  create_id: list(list(ref('cfg_hero'))),
  /** Classes already owned, in their order. */
  limit_id: optional(list(list(ref('cfg_hero')))),
});

/** Squad levels. */
export const cfg_team = table({
  id,
  team_name: text,
  team_mission: list(ref('cfg_mission')),
  role_number: optional(int),
  /** What the level allows, in markup. */
  team_dec: text,
});

/** Entries of the guide to a stronger squad, by function. */
export const cfg_strengthen = table({
  id,
  view_id: ref('cfg_uiview'),
  /** 1: listed even when nothing is to be done there. */
  stay: optional(int),
  function_detail: text,
});

/** Strengthening reagents, by item. */
export const cfg_reagent = table({
  id,
  /** [[military rank, most uses], …], rising. */
  up_limit: list(entry([int, int])),
  /** What one use adds. */
  attribute: attributes,
});
