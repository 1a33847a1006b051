/** Rows whose ids follow each other. */
export function series<Row>(from: number, to: number, row: (id: number) => Row): { [id: number]: Row } {
  const rows: { [id: number]: Row } = {};
  for (let id = from; id <= to; id++) rows[id] = row(id);
  return rows;
}
