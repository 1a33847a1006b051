import { droppedGenes, heroLevels, item, items, price } from './cells';
import { entry, flag, id, int, list, optional, ref, table, text } from './schema';

/** Item kinds: whatever the bag holds. Rows 1 to 4 are the currencies. */
export const cfg_item = table({
  id,
  name: text,
  /** A `BagItemType`: 1 gift, 2 equipment, 3 jewel, 4 material, 5 chip, 6 to be used … */
  type: int,
  /** Quality, 0 to 8: index of the frame pictures. */
  rare: int,
  /** Icon. */
  src: text,
  /** Bag order: first and second key. */
  sort: entry([int, int]),
  /** Description; that of a box falls into parts at "#". */
  des1: optional(text),

  /** How to get it, names separated by ",". */
  access: optional(text),
  /** Views that lead to it. */
  acquire: optional(list(ref('cfg_uiview'))),
  /** [currency, amount] paid when it is sold. */
  price: optional(price),

  /** A new one asks to be used at once. */
  use_tips: optional(flag),
  /** Used as soon as it arrives. */
  auto_use: optional(flag),
  /** Several can be used at a time. */
  use_id: optional(flag),
  /** Needed to use it. */
  userank: optional(heroLevels),
  /** View that opens in place of a use. */
  open_ui: optional(ref('cfg_uiview')),
  /** Item whose recipe the craft button opens. */
  compose_ui: optional(ref('cfg_item')),
  /** What a gift or box gives. */
  dropid: optional(ref('cfg_drop')),
  /** The player chooses one thing of the gift. */
  choose: optional(flag),
  contained_items: optional(items),
  /** Heroes that may receive it; empty for all. */
  hero: optional(list(ref('cfg_hero'))),
  /** [scope, state outside fights]; scope 0 is all heroes. */
  state_id: optional(entry([int, ref('cfg_stateNofight')])),

  /** 1: the item unlocks a mount. */
  activation: optional(int),
  /** Mounts that it unlocks. */
  activation_id: optional(list(ref('cfg_ride'))),
  /** Set for pets that stay for a time; in days. */
  activation_time: optional(int),
  /** The details show the model. */
  show_appearance: optional(flag),

  /** 1: only a piece with a better score is offered. */
  overlay_num: optional(int),
  /** The player may show it to others in the chat. */
  show: optional(flag),
  /** May lie in the warehouse. */
  put_entrepot: optional(flag),
  /** It expires. */
  time: optional(flag),
});

/** The currencies: 1 diamonds, 2 gold, 3 honour, 4 guild contribution. */
export const cfg_currency = table({
  id,
  name: text,
  src: text,
  /** Views where it can be obtained. */
  get_currency: optional(list(ref('cfg_uiview'))),
});

/** Drop groups: what a gift, a stage or a boss gives. */
export const cfg_drop = table({
  id,
  show_item: optional(items),
  show_gene: optional(droppedGenes),
  /** Packages to show when the group names nothing itself. */
  package_id: optional(list(ref('cfg_dropPackage'))),
});

/** Parts of drop groups. */
export const cfg_dropPackage = table({
  id,
  /** 3: the player chooses one thing. */
  type: optional(int),
  item: optional(items),
  genome: optional(droppedGenes),
});

/** How a drop is told to the player. */
export const cfg_itemdroptips = table({ id, tips: text });

/** Drops with rules of their own; only texts refer to them. */
export const cfg_itemdropspe = table({ id, item });
