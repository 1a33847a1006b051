import { expect, test } from 'vitest';
import { missingPoints } from './missingPoints';
import type { RowsOf } from './modes';

const stage = { map_afk: 1, afk_monster: [[600101, 3]], map: 2, map_edit: 1, point_num: 2 };
const tables: Readonly<Record<string, unknown>> = {
  cfg_instanceplot: { 200001: stage, 200002: stage },
  cfg_instanceBrushMonster: {
    1: {
      map_afk: 3,
      afk_monster: [
        [0, 600101, 2],
        [0, 600102, 15],
      ],
    },
  },
};
const rowsOf: RowsOf = (table) => JSON.parse(JSON.stringify(tables[table] ?? {}));

const place = [40001, 45150, 49001, 49011, 49031];
const maps: Readonly<Record<number, readonly number[]>> = {
  1: [45150, 47001, 50001, 50001, 50001, 50001],
  2: [...place, ...place.slice(0, 4).map((id) => id + 1)],
  3: [...place, 40011, ...Array.from({ length: 13 }, () => 49031)],
};

test('a fight that would miss a point of its map is named once', () => {
  expect(missingPoints({ rowsOf, pointsOf: (map) => maps[map] })).toEqual([
    'cfg_instanceplot 200001: map 1 has 4 of 5 cells of point 50001',
    'cfg_instanceplot 200001: map 2 has 0 of 1 cells of point 49032',
    'cfg_instanceBrushMonster 1: map 3 has 14 of 15 cells of point 49031',
  ]);
});
