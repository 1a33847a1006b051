import { CalMapTrans } from '#src/Its/CalMapTrans';

/** Rows as the data file holds them: by id, their cells under short keys. */
export interface StoredRows {
  readonly [id: string]: { readonly [shortKey: string]: unknown };
}

/** One configuration table; its cells get their field names when the rows are first asked for. */
export class TableRows<Row> {
  #rows?: ReadonlyMap<string, Row>;

  constructor(
    private readonly name: string,
    private readonly stored: StoredRows,
  ) {}

  /** Row by id, in ascending order of the ids. */
  get rows(): ReadonlyMap<string, Row> {
    this.#rows ??= this.trans();
    return this.#rows;
  }

  /** JavaScript keeps whole numbers among an object's keys in ascending order, which is the order of the rows. */
  private trans(): ReadonlyMap<string, Row> {
    const names = CalMapTrans[this.name] ?? {};
    const rows = new Map<string, Row>();
    for (const id in this.stored) {
      const cells = this.stored[id];
      const row: { [field: string]: unknown } = {};
      for (const key in cells) {
        const name = names[key];
        if (name) row[name] = cells[key];
      }
      // The content build has checked each cell against the table's declaration.
      rows.set(id, row as Row);
    }
    return rows;
  }
}
