import { afterEach, expect, it, vi } from 'vitest';
import { gearPlaces } from '../../content/tables/kit/gearParts';
import { alloy, rods } from '../../content/tables/kit/goods';
import { gearItem } from '../../content/tables/kit/growth';
import { smallStore } from '../../test/smallStore';
import { boss, drops, field, type Source } from './drops';

const rows = <Row>(ids: readonly number[], row: (id: number) => Row) =>
  Object.fromEntries(ids.map((id) => [id, row(id)]));
const gear = [1, 2, 3, 4, 5].flatMap((rare) => gearPlaces.map((position) => gearItem(3, rare, position)));
const stone = 270113;
const st = smallStore({
  cfg_item: rows([...gear, stone, alloy, rods], () => ({})),
  cfg_energystone: { [stone]: { rare: 3 } },
  cfg_gene: { 1: {}, 2: { role_limit: 4 } },
});

afterEach(() => vi.restoreAllMocks());

/** Evenly spread, and the same in every run. */
function spreadChances(): void {
  let n = 0;
  vi.spyOn(Math, 'random').mockImplementation(() => (n++ * 0.618_033_988_75) % 1);
}

it.each<[string, Source, number[]]>([
  ['the idle field', field(200_000, []), [40, 35, 20, 4.5, 0.5]],
  ['bosses', boss({ gear: 10_000 }), [0, 0, 60, 33, 7]],
])('lets gear of the level fall by the chances of %s', (_, from, chances) => {
  spreadChances();
  const { items = [] } = drops({ st }, 20, from);
  expect(items).toHaveLength(10_000);
  const shares = [1, 2, 3, 4, 5].map(
    (rare) => items.filter(([id]) => id % 1000 >= rare * 100 && id % 1000 < rare * 100 + 100).length / 100,
  );
  shares.forEach((share, i) => void expect(share).toBeCloseTo(chances[i] ?? 0, 0));
});

it('a day in the field brings a third of the material of a keen day, most of what comes from nowhere else', () => {
  spreadChances();
  expect(drops({ st }, 20, field(1440, [alloy, rods])).items?.slice(0, 2)).toEqual([
    [alloy, 840],
    [rods, 30],
  ]);
});

it('a minute in the field brings its share of the material on average, though often nothing', () => {
  spreadChances();
  const minutes = Array.from(
    { length: 1000 },
    () => drops({ st }, 20, { ...field(1, [alloy]), gear: 0 }).items?.[0]?.[1] ?? 0,
  );
  expect(minutes.reduce((sum, amount) => sum + amount, 0) / 1000).toBeCloseTo(0.58, 1);
});

it('energy stones fall once heroes can wear them', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const fallen = [43, 44].map((level) => drops({ st }, level, boss({ stones: 2 })).items);
  expect(fallen).toEqual([
    [],
    [
      [stone, 1],
      [stone, 1],
    ],
  ]);
});
