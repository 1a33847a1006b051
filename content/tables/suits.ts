/*
 * Builds the tables for general and elite suits from one set of rules, once per kind. setsOf turns
 * the groups into set bonuses for levels 1 to 8, and piecesOf walks a ladder of levels 0 to 8 for
 * each gear part but the mecha, leaving it to the callback to name the cells. Both number things
 * through pieceId and setId, so a piece's suit_attribute and a set's parts point at each other's
 * rows.
 */
import type { Rows, Written } from '#src/Its/tables';
import { parts as gearParts, mecha } from './kit/gearParts';
import { crystals, gears } from './kit/goods';
import { opensAt, points, worth } from './kit/growth';
import { ladder } from './kit/ladder';
import { join } from './kit/series';

type SuitSet = Written<'cfg_itemequipsuitattribute'>;

const top = 8;

/** General and elite suits: ids, steps and materials. Elite rows ask for the general piece of their next level. */
const general = { way: 'suits', ids: 0, sets: 0, every: 8, pays: gears, look: 1 } as const;
const elite = { way: 'elite', ids: 10000, sets: 100, every: 5, pays: crystals, look: 2 } as const;
type Kind = typeof general | typeof elite;

/** Pieces that make a set, its share of a suit's worth, and what so many of them add to it. */
const groups = [
  { positions: [2, 3, 4, 5, 8], share: 0.5, activate: [2, 3, 5], adds: [0.4, 0.2, 0.4] },
  { positions: [9, 10, 11], share: 0.3, activate: [2, 3], adds: [0.6, 0.4] },
  { positions: [6, 12], share: 0.2, activate: [2], adds: [1] },
];

/**
 * The last two digits are the level: position 2 at level 3 is 203 as a general piece and 10203 as
 * an elite one.
 */
const pieceId = ({ ids }: Kind, position: number, level: number) => ids + 100 * position + level;
/**
 * Tens hold the group and ones the level, so top must stay below 10. The first group at level 3 is
 * 13, or 113 for elite; both kinds share one table.
 */
const setId = ({ sets }: Kind, group: number, level: number) => sets + 10 * (group + 1) + level;

function setsOf(kind: Kind): [id: number, SuitSet][] {
  return groups.flatMap(({ positions, share, activate, adds }, group) =>
    Array.from({ length: top }, (_, i): [number, SuitSet] => {
      const level = i + 1;
      // Level 1 is measured at the hero level where the kind opens, and general level 3 sixteen
      // hero levels later.
      const all = share * points(kind.way, opensAt(kind.way) + kind.every * i);
      // Entries of adds pair with those of activate: in the first group two pieces bring 0.4 of
      // its worth, three another 0.2 and five the last 0.4.
      const [first = 0, second, third] = adds;
      return [
        setId(kind, group, level),
        {
          parts: positions.map((position) => pieceId(kind, position, level)),
          activate,
          attribute1: worth(first * all),
          attribute2: second ? worth(second * all) : undefined,
          attribute3: third ? worth(third * all) : undefined,
        },
      ];
    }),
  );
}

/** A piece at a level, before its table names the cells. */
interface Piece {
  readonly position: number;
  readonly level: number;
  /** Cost of the next level, and what taking the piece apart returns. */
  readonly cost?: [number, number][];
  readonly returned?: [number, number][];
  readonly shared: { readonly suit_attribute: number; readonly parts_name: string; readonly src: string };
}

function piecesOf<Row>(kind: Kind, row: (piece: Piece) => Row): { [id: number]: Row } {
  const ladders = gearParts
    .filter(({ position }) => position !== mecha)
    .map(({ position, name, icon }) => {
      const group = groups.findIndex(({ positions }) => positions.includes(position));
      const src = `uiRes/equipbuild/${icon}_${kind.look}.png`;
      let paid = 0;
      return ladder(
        kind.way,
        { ...kind, id: pieceId(kind, position, 0), steps: top, parts: 10, pieces: 50 },
        ({ n: level, price }) => {
          // Taken before this level's price is added, so the refund covers only steps already
          // paid. With prices of 10 and 20, level 1 returns 10 and level 2 returns 30. This needs
          // the ladder to call back in rising order.
          const returned = paid;
          paid += price;
          return row({
            position,
            level,
            cost: level < top ? [[kind.pays, price]] : undefined,
            returned: level ? [[kind.pays, returned]] : undefined,
            shared: { suit_attribute: level ? setId(kind, group, level) : 0, parts_name: name, src },
          });
        },
      );
    });
  return join(ladders);
}

export default {
  cfg_itemequipsuitattribute: Object.fromEntries([...setsOf(general), ...setsOf(elite)]),

  cfg_itemequipsuitstage: piecesOf(general, ({ position, level, cost, returned, shared }) => ({
    suit_parts: position,
    suit_lv: level,
    suit_item: cost,
    return_item: returned,
    ...shared,
  })),

  cfg_itemequipsuitintensify: piecesOf(elite, ({ position, level, cost, returned, shared }) => {
    // Any general piece from the next level up to the top will do: elite level 2 at position 2
    // lists 203 to 208. The cap leaves level 8 with 208 alone.
    const asked = Math.min(level + 1, top);
    return {
      intensify_parts: position,
      intensify_lv: level,
      intensify_item: cost,
      return_item: returned,
      ...shared,
      intensify_lcondition: Array.from({ length: top - asked + 1 }, (_, i) =>
        pieceId(general, position, asked + i),
      ),
    };
  }),
} satisfies Rows;
