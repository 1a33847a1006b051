import type { PlayerRecord } from '../game/PlayerRecord';
import { part } from '../game/part';
import { listOf } from '../game/startValues';

/** A part that a hero has refitted. */
interface Refit {
  readonly hid: number;
  readonly part: number;
  level: number;
}

/** The garage of a player. */
interface Mounts {
  /** Rows of `cfg_ride` whose keys were used. */
  owned: number[];
  /** The one that he drives; 0 on foot. */
  driven: number;
  /** How well he drives: a row of `cfg_rideLv`. */
  driving: number;
  refits: Refit[];
}

declare module '../game/part' {
  interface PlayerParts {
    mounts: Mounts;
  }
}

export const mountsOf: (player: PlayerRecord) => Mounts = part('mounts', {
  owned: [],
  driven: 0,
  driving: 0,
  refits: listOf<Refit>({ hid: 0, part: 0, level: 0 }),
});
