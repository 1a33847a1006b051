import { squadOf } from '../common/squad';
import type { Client } from '../game/Client';
import { type Fight, type Report, writeReport } from './writeReport';

/** A monster's id as often as it comes. */
export const eachOf = ([id, count]: readonly [monster: number, count: number]): number[] =>
  Array<number>(count).fill(id);

/** Fights for a player, with his squad as it is now. `enemies` says how many of each monster. */
export function fightFor(
  { game, player }: Client,
  mapId: number,
  enemies: readonly (readonly [monster: number, count: number])[],
  rest: Pick<Fight, 'place' | 'rounds' | 'seed'> = {},
): Report {
  return writeReport(game.st, {
    ...rest,
    mapId,
    heroes: squadOf(game, player),
    enemies: enemies.flatMap(eachOf),
  });
}
