/** A piece of gear that can be used up. */
export interface Piece {
  /** Unique. */
  readonly id: number;
  readonly item: number;
  readonly score: number;
  /** Who wears it, and where; absent for one in the bag. */
  readonly worn?: { readonly hid: number; readonly pos: number };
}

/** Pieces of some kinds: first what heroes wear, if that may go too, then what lies in the bag. */
export function piecesOf(items: readonly number[], withWorn: boolean): Piece[] {
  const worn = withWorn ? wornPieces().filter(({ item }) => items.includes(item)) : [];
  const stacks = items.flatMap((item) => m.bag_m.getItemGroupByItemGroup(item) ?? []);
  return [...worn, ...stacks.map(({ id, base_id, score }) => ({ id, item: base_id, score }))];
}

/** What all heroes wear, the shown one first. */
export function wornPieces(): Piece[] {
  const shown = m.role_m.getCurHid();
  const heroes = [...(m.role_m.getRolesArr() ?? [])];
  heroes.sort((a, b) => Number(b.h_id === shown) - Number(a.h_id === shown));
  return heroes.flatMap(({ h_id: hid, equips = [] }) =>
    equips.map(({ id, item_id: item, score, pos }) => ({ id, item, score, worn: { hid, pos } })),
  );
}

/** Worn ones before those of the bag, and the best first. */
export const bestFirst = (a: Piece, b: Piece): number =>
  Number(Boolean(b.worn)) - Number(Boolean(a.worn)) || b.score - a.score;
