import { expect, it } from 'vitest';
import { keyMap } from './keyMap';

it('counts short keys like spreadsheet columns', () => {
  const fields = Array.from({ length: 80 }, (_, column) => `field${column}`);
  const keys = Object.keys(keyMap(fields));
  expect([keys[0], keys[25], keys[26], keys[51], keys[52], keys[79]]).toEqual([
    'A',
    'Z',
    'AA',
    'AZ',
    'BA',
    'CB',
  ]);
});
