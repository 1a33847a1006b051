import type { Game } from '../../game/Game';
import { kind } from '../../game/kind';
import { listOf, mapOf } from '../../game/startValues';

/** What is kept of somebody for a boss's present life, also after he has left it. */
const emptyTally = {
  hurt: 0,
  deaths: 0,
  inspires: 0,
  /** Until when his squad lies there, in seconds since 1970. */
  until: 0,
  /** Entries that he has used for it: it pays as often, and lets him in again for nothing. */
  entries: 0,
};

const notes = kind('bosses', {
  /** Life that it has lost. */
  lost: 0,
  owner: 0,
  /** When it is back, in seconds since 1970; 0 while it stands. */
  returns: 0,
  /** Who has owned it when it fell, the latest first. */
  owners: listOf({ nickname: '', get_time: 0 }),
  tallies: mapOf(emptyTally),
});
export type Notes = ReturnType<ReturnType<typeof notes>['set']>;

export const notesOf = (game: Game, id: string): Notes => notes(game).get(id) ?? notes(game).set(id, {});

/** Forgets a boss that never comes back. */
export const forgetNotes = (game: Game, id: string): void => notes(game).delete(id);

export function tallyOf(game: Game, id: string, role_id: number): typeof emptyTally {
  const { tallies } = notesOf(game, id);
  const tally = tallies[role_id] ?? { ...emptyTally };
  tallies[role_id] ??= tally;
  return tallies[role_id] ?? tally;
}
