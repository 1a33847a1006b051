import { attributes, items } from './cells';
import { entry, flag, id, int, list, num, optional, ref, table, text } from './schema';

/** Nodes of the talent pages. */
export const cfg_talent = table({
  id,
  /** 1 to 3 */
  page: int,
  /** "row,column", both from 1; there are three columns. */
  coordinates: text,
  /** Talent that must be learned before. */
  pre_pos: optional(ref('cfg_talent')),
  talent_name: text,
  talent_detail: text,
  icon: text,
  /** Kind of node; 2 takes a gem. */
  frame: int,
  /** Its share of the page's points. */
  talent_points: int,
});

/** Levels 1 to 10 of the talents; ids are talent × 100 + level. */
export const cfg_talentGrade = table({
  id,
  attributes,
  /** [talent, level] that must be reached before. */
  front_talent: optional(entry([ref('cfg_talent'), int])),
});

/** Talent gems, by item. */
export const cfg_talentStone = table({ id, attributes });

/** Levels of the tactics; ids follow each other within a tactic, with a gap between two. */
export const cfg_tactics = table({
  id,
  /** The tactic that the level belongs to. */
  type: int,
  name: text,
  icon: text,
  lv: int,
  /** The step is a break-through; not at level 1. */
  break: flag,
  /** Cost of the step. */
  stuff: items,
  /** One attribute for all heroes. */
  attribute_all: attributes,
  all_skill: optional(list(ref('cfg_skillV2'))),
  /** [[position, attribute, value], …] */
  attribute_add: optional(list(entry([int, ref('cfg_attribute'), num]))),
  /** [[position, skill], …] */
  skill_add: optional(list(entry([int, ref('cfg_skillV2')]))),
});
