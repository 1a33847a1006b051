import { describe, expect, it } from 'vitest';
import { entry, id, int, list, optional, ref, rowsAtHand, table, text } from '#src/Its/schema';
import { type Content, collectRows } from './collectRows';

const tables = {
  cfg_item: table({ id, name: text, price: optional(int) }),
  cfg_drop: table({ id, show_item: list(entry([ref('cfg_item'), int])) }),
};

function collect(files: Content['files']) {
  const errors: string[] = [];
  const missing: string[] = [];
  const rows = collectRows(
    { tables, files, rowsAtHand },
    {
      error: (where, what) => errors.push(`${where}: ${what}`),
      missing: (kind, name, namedBy) => missing.push(`${kind} ${name} < ${namedBy}`),
    },
  );
  return { rows, errors, missing };
}

describe('collectRows', () => {
  it('joins the rows of all files, each with its id', () => {
    const { rows, errors } = collect({
      'a.ts': { cfg_item: { 7: { name: 'rope' } } },
      'b.ts': { cfg_item: { 8: { name: 'lamp' } } },
    });
    expect(errors).toEqual([]);
    expect(rows).toEqual({
      cfg_item: { 7: { id: 7, name: 'rope' }, 8: { id: 8, name: 'lamp' } },
      cfg_drop: {},
    });
  });

  it.each([
    ['a wrong cell', { cfg_item: { 7: { name: 'rope', price: '3' } } }, /^a\.ts: cfg_item 7 price: .*"3"/],
    ['a cell that is not there', { cfg_item: { 7: {} } }, /^a\.ts: cfg_item 7 name: /],
    ['an unknown field', { cfg_item: { 7: { name: 'rope', prize: 3 } } }, /^a\.ts: cfg_item 7 prize: /],
    ['an entry too short', { cfg_drop: { 1: { show_item: [[0]] } } }, /^a\.ts: cfg_drop 1 show_item\.0\.1: /],
    ['an unknown table', { cfg_itme: { 7: { name: 'rope' } } }, /^a\.ts: .*cfg_itme/],
  ])('names table, row and field of %s', (_, content, message) => {
    expect(collect({ 'a.ts': content }).errors).toEqual([expect.stringMatching(message)]);
  });

  it('names both files of a row that is written twice', () => {
    const row = { cfg_item: { 7: { name: 'rope' } } };
    expect(collect({ 'a.ts': row, 'b.ts': row }).errors).toEqual([
      expect.stringMatching(/^b\.ts: cfg_item 7 .*a\.ts/),
    ]);
  });

  it('reports a row that is named but missing, and takes 0 for none', () => {
    const drop = {
      show_item: [
        [7, 1],
        [9, 1],
        [0, 1],
      ],
    };
    const { errors, missing } = collect({
      'a.ts': { cfg_drop: { 1: drop, 2: drop }, cfg_item: { 7: { name: 'rope' } } },
    });
    expect(errors).toEqual([]);
    expect(missing).toEqual(['row cfg_item 9 < cfg_drop 1 show_item.1.0']);
  });
});
