import { attributes, genes, item, items, prices } from './cells';
import { entry, flag, id, int, list, num, optional, ref, table, text } from './schema';

/** Gene kinds. */
export const cfg_gene = table({
  id,
  name: text,
  icon: text,
  dec: text,
  sort: int,
  skill_id: optional(ref('cfg_skillV2')),
  /** The only class that may carry it. */
  role_limit: optional(ref('cfg_hero')),
  /** Star from which it can be strengthened, and fused. */
  evolve__needs: int,
  fuse_needs: int,
  /** Highest star at which it can be broken down, and what that gives. */
  resolve_needs: int,
  resolve_item: item,
  /** How its skill text counts up: 1 by `add_type1`, 2 by `add_type2`. */
  addskill_type: optional(int),
  add_type1: optional(num),
  /** [[attribute, start], [attribute, for each level]] */
  add_type2: optional(attributes),
  /** Genes that go well with it. */
  good_partners: optional(list(ref('cfg_gene'))),
  match: optional(genes),
});

/** Gene levels from 1 without gaps; a row holds the cost of reaching its level. */
export const cfg_genelv = table({
  id,
  lv: int,
  /** Hero level needed to carry it. */
  hero_lv: int,
  /** 1 to 5 */
  quality: int,
  cost_item: items,
  cost_gold: prices,
  /** The same attributes in the same order on every row. */
  attribute: attributes,
});

/** Gene stars. */
export const cfg_genefuse = table({
  id,
  /** [star, count] of the same kind, and of others. */
  cost_self_gene: optional(entry([int, int])),
  cost_other_gene: optional(entry([int, int])),
  cost_item: optional(items),
  skill_lv: int,
  attribute: attributes,
});

/** What breaking genes down gives in all. */
export const cfg_geneBreak = table({ id, items });

/** A class's bond with its genes; ids are class × 10000 + level, from level 0. */
export const cfg_geneaffinity = table({
  id,
  /** Bond points that the level needs. */
  affinity_need: int,
  attribute: attributes,
  /** Better skills, in 1/10000. */
  skill: int,
  /** [[item, points], …] */
  item_need: optional(items),
});

/** Gene slots of a class; ids are class × 10000 + tier, from 1 without gaps. */
export const cfg_geneunlock = table({
  id,
  lv: int,
  /** Hero level that the tier needs. */
  need_lv: int,
  /** Cost of the next tier. */
  cost_item: optional(items),
  wear_unlock: optional(int),
  skill: optional(list(ref('cfg_skillV2'))),
  icon: optional(text),
});

/** [[1 for a bone, node, effect], …] */
const boundEffects = optional(list(entry([text, text, text])));

/** How a hero shows his genes; ids are class × 10000 + filled slots. */
export const cfg_geneinjection = table({
  id,
  hero_id: ref('cfg_hero'),
  /** The hero is shown off when so many slots are filled. */
  wear_unlock: optional(flag),
  /** Model names; without them the class's own model. */
  prefab: optional(list(text)),
  /** Animations, separated by ",". */
  unlock_ac: optional(text),
  /** Animation of the camera. */
  camera: optional(text),
  background_ef: optional(text),
  special_ef: boundEffects,
  unlock_ef: boundEffects,
});

/** Bloodlines. */
export const cfg_blood = table({
  id,
  blood_type: int,
  blood_name: text,
  blood_detail: text,
  blood_icon: text,
  skill_id: ref('cfg_skillV2'),
});

/** Steps of a bloodline; their ids follow each other. */
export const cfg_bloodstrengthen = table({
  id,
  blood_id: ref('cfg_blood'),
  lv: optional(int),
  rank: int,
  rare: int,
  cost: items,
  /** In all, not for the step. */
  attributes,
  skill_lv: int,
});
