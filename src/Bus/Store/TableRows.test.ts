import { expect, it } from 'vitest';
import { CalMapTrans } from '../../Its/CalMapTrans';
import { TableRows } from './TableRows';

const [id = '', txt = ''] = Object.keys(CalMapTrans.cfg_texts ?? {});

it('gives the rows in ascending order of their ids, with field names', () => {
  const table = new TableRows<object>('cfg_texts', {
    10: { [id]: 10, [txt]: 'ten' },
    2: { [txt]: 'two', ZZ: 'of no field' },
    1: {},
  });
  expect([...table.rows]).toEqual([
    ['1', {}],
    ['2', { txt: 'two' }],
    ['10', { id: 10, txt: 'ten' }],
  ]);
});

it('names the cells when the rows are first read, and only then', () => {
  let reads = 0;
  const stored = {
    get 1() {
      reads++;
      return {};
    },
  };
  const table = new TableRows<object>('cfg_texts', stored);
  expect(reads).toBe(0);
  expect(table.rows).toBe(table.rows);
  expect(reads).toBe(1);
});
