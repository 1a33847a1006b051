/** Rows whose ids follow each other. */
export function series<Row>(from: number, to: number, row: (id: number) => Row): { [id: number]: Row } {
  const rows: { [id: number]: Row } = {};
  for (let id = from; id <= to; id++) rows[id] = row(id);
  return rows;
}

/** The rows of several tables in one. */
export function join<Row>(tables: readonly { [id: number]: Row }[]): { [id: number]: Row } {
  return Object.assign({}, ...tables);
}
