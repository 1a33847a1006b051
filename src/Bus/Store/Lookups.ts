import type { ConfigTables } from './ConfigTables';
import { dropLookups } from './DropLookups';
import { geneLookups } from './GeneLookups';
import { heroLookups } from './HeroLookups';
import { instanceLookups } from './InstanceLookups';
import { itemLookups } from './ItemLookups';
import { ladderLookups } from './LadderLookups';
import { nameLookups } from './NameLookups';
import { shopLookups } from './ShopLookups';
import { textLookups } from './TextLookups';

function lookups(tables: ConfigTables) {
  const heros = heroLookups(tables);
  const genes = geneLookups(tables);
  const items = itemLookups(tables);
  return {
    ...heros,
    ...genes,
    ...items,
    ...dropLookups(tables, items, genes, heros),
    ...nameLookups(tables),
    ...ladderLookups(tables),
    ...instanceLookups(tables),
    ...shopLookups(tables),
    ...textLookups(tables),
  };
}

/** Every lookup, by the name under which features know it. They need no engine, so the local server has them too. */
export interface Lookups extends ConfigTables, ReturnType<typeof lookups> {}

/** The tables with their lookups. */
export const withLookups = <T extends ConfigTables>(tables: T): T & Lookups =>
  Object.assign(tables, lookups(tables));
