import type { Squad } from '../../server/fights/anyFight';
import { readOwn } from './trialFight';

/** Any fight against a boss, for those who develop the game. */
export interface TrialBoss {
  readonly boss: number;
  readonly map: number;
  readonly own: Squad;
  /** Other players; with none the boss is the player's own. */
  readonly others: number;
  /** Until the boss falls. */
  readonly seconds: number;
}

/** Reads "?boss=710001&own=1,5,2@20&others=4"; `map` and `seconds` may follow. */
export function readTrialBoss(query: URLSearchParams): TrialBoss {
  const numberOf = (name: string, usual: number) => Number(query.get(name) ?? usual);
  return {
    boss: numberOf('boss', 0),
    map: numberOf('map', 404301),
    own: readOwn(query),
    others: numberOf('others', 0),
    seconds: numberOf('seconds', 60),
  };
}
