import { items, price } from './cells';
import { flag, id, int, list, optional, ref, table, text } from './schema';

/** Categories of recipes; those of one tab have ids that follow each other. */
export const cfg_compoundAll = table({
  id,
  name: text,
  /** View of the tab. */
  open_id: int,
  /** Place within the tab, from 1. */
  sort: int,
  group_id: list(ref('cfg_compound')),
  /** The count can be chosen. */
  batch: optional(flag),
});

/** Recipes of crafting and forging. */
export const cfg_compound = table({
  id,
  /** The product. */
  item_id: ref('cfg_item'),
  /** Pieces that fit, slot by slot. */
  equipments: optional(list(list(ref('cfg_item')))),
  props: optional(items),
  cost: optional(price),
  /** How often one player may make it; 0 is without end. */
  max: optional(int),
  /** Worn pieces can be chosen too. */
  choose_wear: optional(flag),
  /** Chance in 1/10000. */
  probability: optional(int),
  show_prob: optional(flag),
  /** The page shows the product's model. */
  show_appearance: optional(flag),
});
