import { expect, it } from 'vitest';
import { ResConfig } from './ResConfig';

it('has the pictures of the military ranks 1 to 12', () => {
  const { militRank, militBanner, militTitleBg } = ResConfig;
  expect([militRank[0], militRank[3], militRank[12], militRank[13]]).toEqual([
    '',
    'uiRes/advanced/junjie_03.png',
    'uiRes/advanced/junjie_12.png',
    undefined,
  ]);
  expect([1, 2, 4, 5, 8, 9, 11, 12].map((rank) => militBanner[rank]?.match(/lab_(\w+)/)?.[1])).toEqual([
    'gray',
    'bule',
    'bule',
    'violet',
    'violet',
    'orange',
    'orange',
    'red',
  ]);
  expect(militTitleBg).toHaveLength(13);
  expect(militTitleBg[12]).toBe(militBanner[12]);
});
