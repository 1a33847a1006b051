import { entry, int, list, num, ref } from './schema';

/** [item, count] */
export const item = entry([ref('cfg_item'), int]);
/** [[item, count], …] */
export const items = list(item);

/** [currency, amount] */
export const price = entry([ref('cfg_currency'), int]);
/** [[currency, amount], …]; the first one counts where a single price is asked. */
export const prices = list(price);

/** [[attribute, value], …] */
export const attributes = list(entry([ref('cfg_attribute'), num]));

/** [[gene, star, level], …] */
export const genes = list(entry([ref('cfg_gene'), int, int]));
/** [[gene, star, level, count], …] */
export const droppedGenes = list(entry([ref('cfg_gene'), int, int, int]));

/** [monster, count] */
export const monster = entry([ref('cfg_monster'), int]);
/** [[monster, count], …] */
export const monsters = list(monster);

/** [heroes, level]: so many heroes must have that level. */
export const heroLevels = entry([int, int]);

/** [x, y] in pixels of the picture that the point lies on. */
export const point = entry([num, num]);

/** [x, y, z] */
export const vector = entry([num, num, num]);
