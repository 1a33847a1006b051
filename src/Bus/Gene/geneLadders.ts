import { Ladder } from '../Common/growth/Ladder';

/** Levels of a gene, by its `strg_rank`. */
export const geneLevels = new Ladder('cfg_genelv', {
  gives: (row) => row.attribute,
  price: (_, next) => [...next.cost_item, ...next.cost_gold],
});

/** Stars of a gene, by its `star_rank`. The genes that a star costs stand in the row that is left. */
export const geneStars = new Ladder('cfg_genefuse', {
  gives: (row) => row.attribute,
  price: (now) => now?.cost_item,
});

/** How many slots of a hero are open, by `tierId` of his class and his `talent_lv`. */
export const geneTiers = new Ladder('cfg_geneunlock', {
  gives: () => undefined,
  price: (now) => now?.cost_item,
});

/** How close a slot is to its genes, by `tierId` of the class and the level. What is fed fills a level up. */
export const geneBonds = new Ladder('cfg_geneaffinity', {
  gives: (row) => row.attribute,
  price: () => [],
});
