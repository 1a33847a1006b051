import { dataOf } from '../game/Entry';
import type { PlayerRecord } from '../game/PlayerRecord';

/** What was reckoned from a player's record. */
export interface Reckoned<Result> {
  readonly result: Result;
  /** Tells whether none of what it was made of has changed since. */
  holds(player: PlayerRecord): boolean;
}

/** Reckons something from a player's record, and notes which of its parts that takes. */
export function reckon<Result>(
  player: PlayerRecord,
  make: (player: PlayerRecord) => Result,
): Reckoned<Result> {
  const parts = new Set<string | symbol>();
  const watched = new Proxy(player, {
    get(record, name) {
      parts.add(name);
      return Reflect.get(record, name);
    },
  });
  const result = make(watched);
  const read = (record: PlayerRecord) =>
    JSON.stringify([...parts].map((name) => Reflect.get(dataOf(record), name)));
  const before = read(player);
  return { result, holds: (record) => read(record) === before };
}
