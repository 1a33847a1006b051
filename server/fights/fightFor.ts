import { squadOf } from '../common/squad';
import type { Client } from '../game/Client';
import { type Fight, type Report, writeReport } from './writeReport';

/** Fights for a player, with his squad as it is now. `enemies` says how many of each monster. */
export function fightFor(
  { game, player }: Client,
  mapId: number,
  enemies: readonly (readonly [monster: number, count: number])[],
  rest: Pick<Fight, 'place'> = {},
): Report {
  return writeReport(game.st, {
    ...rest,
    mapId,
    heroes: squadOf(game, player),
    enemies: enemies.flatMap(([id, count]) => Array<number>(count).fill(id)),
  });
}
