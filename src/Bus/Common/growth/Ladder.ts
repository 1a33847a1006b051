import type { Pairs } from '#src/Its/Goods';
import type { Tables } from '#tables';
import type { ConfigTables, Id } from '../../Store/ConfigTables';

/** Values by attribute. */
export type Attributes = readonly (readonly [attribute: number, value: number])[];

interface Rules<Row> {
  /** What a row gives in all. */
  gives(row: Row): Attributes | undefined;
  /** What the step costs; some tables name it in the row that is left, some in the one that is reached. */
  price(now: Row | undefined, next: Row): Pairs | undefined;
  /** Whether another ladder begins with the next row. */
  ends?(now: Row, next: Row): boolean;
}

/** Where somebody stands on a ladder. */
export interface Rung<Row> {
  readonly now: Row | undefined;
  /** Undefined at the top. */
  readonly next: Row | undefined;
  readonly gives: Attributes;
  /** What the next row gives; at the top the same as the present one. */
  readonly gains: Attributes;
  /** Empty at the top. */
  readonly price: Pairs;
}

/** What grows row by row of a table for a price. Pages, dots and the server read the same one. */
export class Ladder<Name extends keyof Tables> {
  constructor(
    private readonly table: Name,
    private readonly rules: Rules<Tables[Name]>,
  ) {}

  /** `id` is the row reached; before the first one, the id in front of it. */
  at(tables: ConfigTables, id: Id): Rung<Tables[Name]> {
    const rows = tables.table[this.table]?.rows;
    const now = rows?.get(String(id));
    const following = rows?.get(String(Number(id) + 1));
    const next = now && following && this.rules.ends?.(now, following) ? undefined : following;
    const gives = (now && this.rules.gives(now)) ?? [];
    return {
      now,
      next,
      gives,
      gains: (next && this.rules.gives(next)) ?? gives,
      price: (next && this.rules.price(now, next)) ?? [],
    };
  }
}
