import { attributes, items } from './cells';
import { id, int, list, optional, ref, table, text } from './schema';

/** Energy stones, by item. */
export const cfg_energystone = table({
  id,
  /** Kind of hole that it fits, 1 to 3. */
  part: int,
  /** A hero wears one stone of a subclass at each part. */
  subclass: int,
  rare: int,
  type: int,
  /** Highest level of strengthening. */
  lv_limit: int,
  resolve_item: items,
  /** Its set. */
  conbination_property: optional(ref('cfg_energystoneConbination')),
  energystone_attribute: attributes,
});

/** Levels of a strengthened hole, from 1 without gaps. */
export const cfg_energystoneStrengthen = table({
  id,
  cost: items,
  /** The same attributes in the same order on every row. */
  attribute: attributes,
});

/** Cost of one more hole, by the number of open ones less 1. */
export const cfg_energystoneUnlock = table({ id, unlock_cost: items });

/** Sets of energy stones, in the order in which they are listed. */
export const cfg_energystoneConbination = table({
  id,
  /** The list that shows it, 1 to 3. */
  type: int,
  /** 1 to 5 */
  rare: int,
  name: text,
  energystone_id: list(ref('cfg_energystone')),
  /** Stones that a tier needs, and what it gives. */
  num_1: int,
  attribute_1: attributes,
  num_2: optional(int),
  attribute_2: optional(attributes),
  num_3: optional(int),
  attribute_3: optional(attributes),
  num_4: optional(int),
  attribute_4: optional(attributes),
});
