import type { Lookups } from '../../Store/Lookups';

/** Kind of `cfg_heroCreate` row that offers the same classes to everybody. */
const sameForAll = 1;

/** Tells whether somebody with heroes of these classes, in team order, can have the next one of that class. */
export function canHaveClass(st: Lookups, owned: readonly number[], hero_id: number): boolean {
  const offer = st.getHeroCreateItem(owned.length + 1);
  if (!offer) return false;
  const { type, create_id = [], limit_id = [] } = offer;
  if (type === sameForAll) return create_id.some(([first]) => first === hero_id);
  const place = limit_id.findLastIndex((classes) => String(classes) === String(owned));
  return create_id[place]?.includes(hero_id) ?? false;
}
