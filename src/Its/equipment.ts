import { attributes, items } from './cells';
import { entry, id, int, list, num, optional, ref, table, text } from './schema';

/** Equipment, by the id of its item. */
export const cfg_itemequip = table({
  id,
  name: text,
  /** Position on the hero, 1 to 12. */
  parts: int,
  rare: int,
  /** Hero level needed to wear it. */
  equip_lvl: int,
  base_attribute: attributes,
  /** Top attributes of which a piece carries `high_num`. */
  high_attribute: optional(attributes),
  high_num: optional(int),
  equip_skill: optional(list(ref('cfg_skillV2'))),
  /** Experience that melting it gives. */
  melting: optional(int),
  /** Model that shows on the hero. */
  mode: optional(ref('cfg_mode')),
});

/** Strengthening; ids are type × 1000 + level. */
export const cfg_itemequipstrengthen = table({
  id,
  type: int,
  lv: int,
  /** Positions that the type covers. */
  parts: list(int),
  attribute: attributes,
  /** Cost of the step to the next level. */
  item: optional(items),
  /** Hero level that the step needs. */
  level_limit: optional(int),
});

/** The master's ladder, by the number of top attributes that a hero wears; starts at 0, no gaps. */
export const cfg_itemequiphigh = table({
  id,
  lvl: int,
  /** Top attributes that the level needs. */
  count: int,
  attribute_high: attributes,
});

/** Refining of mecha armour, by the equipment's id. */
export const cfg_itemequiprefine = table({
  id,
  /** [[attribute, least, most], …] of one refining. */
  refine: list(entry([ref('cfg_attribute'), num, num])),
  /** [[attribute, cap], …] for the same attributes. */
  refine_limit: attributes,
  /** [[attributes filled in 1/10000, skill], …] */
  activation: list(entry([int, ref('cfg_skillV2')])),
  item: items,
});

/** Levels of the melting furnace, from 1 without gaps. */
export const cfg_melting = table({
  id,
  /** Experience to pass the level, 0 at the top. */
  melting: int,
  /** What all heroes gain at the level. */
  attribute_melting: attributes,
});

/** Ordinary suit pieces by part and level. */
export const cfg_itemequipsuitstage = table({
  id,
  suit_parts: int,
  /** 0 to 8 */
  suit_lv: int,
  /** Cost of the next level. */
  suit_item: optional(items),
  /** What taking the piece apart returns. */
  return_item: optional(items),
  /** The set that the piece counts for. */
  suit_attribute: ref('cfg_itemequipsuitattribute'),
  parts_name: text,
  src: text,
});

/** Elite suit pieces by part and level. */
export const cfg_itemequipsuitintensify = table({
  id,
  intensify_parts: int,
  intensify_lv: int,
  intensify_item: optional(items),
  return_item: optional(items),
  suit_attribute: ref('cfg_itemequipsuitattribute'),
  parts_name: text,
  src: text,
  /** Ordinary pieces of the part, one of which must be worn. */
  intensify_lcondition: list(ref('cfg_itemequipsuitstage')),
});

/** [[pieces, value in 1/10000], …] */
const share = optional(list(entry([int, int])));

/** Suit sets: what so many pieces of one level give. */
export const cfg_itemequipsuitattribute = table({
  id,
  /** Pieces that belong to the set. */
  parts: list(int),
  /** Numbers of pieces that activate `attribute1`, `attribute2` … */
  activate: list(int),
  attribute1: optional(attributes),
  attribute2: optional(attributes),
  attribute3: optional(attributes),
  attribute4: optional(attributes),
  armor_hp_add: share,
  armor_defense_add: share,
  weapon_att_add: share,
  ornament_att_add: share,
  gene_att_add: share,
});
