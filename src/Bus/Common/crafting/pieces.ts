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

/** What all heroes wear. */
export const wornPieces = (): Piece[] =>
  (m.role_m.getRolesArr() ?? []).flatMap(({ h_id: hid, equips = [] }) =>
    equips.map(({ id, item_id: item, score, pos }) => ({ id, item, score, worn: { hid, pos } })),
  );

/** What the shown hero wears comes first, then that of the others, then the bag; the best of each before the rest. */
export const likeliestFirst = (a: Piece, b: Piece): number => nearness(b) - nearness(a) || b.score - a.score;

const nearness = ({ worn }: Piece): number => (worn ? 1 + Number(worn.hid === m.role_m.getCurHid()) : 0);
