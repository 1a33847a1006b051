import { entry, id, int, list, ref, table } from './schema';

/** Levels of the melting furnace; the experience of molten equipment raises them. */
export const cfg_melting = table({
  id,
  /** Experience to pass the level, 0 at the top. */
  melting: int,
  /** [[attribute, value], …] that all heroes have from the level. */
  attribute_melting: list(entry([ref('cfg_attribute'), int])),
});
