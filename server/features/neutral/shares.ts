import type { Goods } from '#src/Its/Goods';
import type { IT_instanceBossDps } from '#tables';
import { shards } from '../../../content/tables/kit/goods';
import { aDay } from '../../../content/tables/kit/growth';
import { pick } from '../../common/chance';
import { boss, drops } from '../../common/drops';
import { manyOf } from '../../common/offers';
import type { Game } from '../../game/Game';

/** Shards, and the chance of the boss's own gene, for the first place, the second, and all others. */
const places = [
  { count: 90, gene: 1 },
  { count: 70, gene: 0.25 },
] as const;
const others = { count: 55, gene: 0 };

/**
 * What a fallen boss leaves to somebody, by his place from 0 on; who hasn't hurt it has none. `entries` is how many he has
 * used for it.
 */
export function shareOf(
  game: Game,
  row: IT_instanceBossDps,
  place: number | undefined,
  entries: number,
): Goods {
  const { count, gene } = places[place ?? places.length] ?? others;
  const [, level = 1] = row.lvl_limit;
  const days = () => count / (aDay[shards] ?? 1);
  const { items } = drops(game, level, boss({ gear: 1, stones: 1, materials: [shards], days }));
  const own = Math.random() < gene ? pick(row.gene_show) : undefined;
  return manyOf({ items, genes: own ? [[own[0], own[1], own[2], 1]] : [] }, entries);
}
