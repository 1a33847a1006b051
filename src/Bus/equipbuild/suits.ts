import type { Pairs } from '#src/Its/Goods';
import type { Tables } from '#tables';
import type { ConfigTables } from '../Store/ConfigTables';

/** A piece at its level, as both tables have it. */
export interface SuitPiece {
  readonly id: number;
  /** Position of the gear that it goes with. */
  readonly part: number;
  /** 0 until it is made, then 1 to 8. */
  readonly level: number;
  /** Cost of the next level. */
  readonly price: Pairs | undefined;
  /** What taking it apart gives back. */
  readonly returned: Pairs;
  /** Row of the set that it counts for. */
  readonly set: number;
  readonly name: string;
  readonly icon: string;
  /** General pieces, one of which the hero needs for the next level. */
  readonly asks?: readonly number[];
}

type Row = Tables['cfg_itemequipsuitstage'] | Tables['cfg_itemequipsuitintensify'];

/** The two suits of a hero, and all in which they differ. */
export const suits = {
  general: {
    /** Field of the hero's suits in messages. */
    held: 'parts',
    upgrade: 10210002,
    split: 10210003,
    ...pieces('cfg_itemequipsuitstage', (row) => ({
      part: row.suit_parts,
      level: row.suit_lv,
      price: row.suit_item,
    })),
  },
  elite: {
    held: 'elite_parts',
    upgrade: 10210004,
    split: 10210005,
    ...pieces('cfg_itemequipsuitintensify', (row) => ({
      part: row.intensify_parts,
      level: row.intensify_lv,
      price: row.intensify_item,
      asks: row.intensify_lcondition,
    })),
  },
} as const;
export type Suit = keyof typeof suits;

/** Reads the pieces of a table; `own` gives what it calls by names of its own. */
function pieces<Name extends 'cfg_itemequipsuitstage' | 'cfg_itemequipsuitintensify'>(
  name: Name,
  own: (row: Tables[Name]) => Pick<SuitPiece, 'part' | 'level' | 'price' | 'asks'>,
) {
  const read = (row: Tables[Name]): SuitPiece => ({ ...shared(row), ...own(row) });
  const unmade = new WeakMap<ConfigTables['table'], readonly SuitPiece[]>();
  return {
    piece({ table }: ConfigTables, id: number): SuitPiece | undefined {
      const row = table[name].rows.get(String(id));
      return row && read(row);
    },

    /** The pieces as they are before they are made. */
    unmade({ table }: ConfigTables): readonly SuitPiece[] {
      const known = unmade.get(table);
      if (known) return known;
      const all = [...table[name].rows.values()].map(read).filter(({ level }) => level === 0);
      unmade.set(table, all);
      return all;
    },
  };
}

const shared = ({ id, return_item = [], suit_attribute, parts_name, src }: Row) => ({
  id,
  returned: return_item,
  set: suit_attribute,
  name: parts_name,
  icon: src,
});
