import { now } from '../game/clock';
import type { PlayerRecord } from '../game/PlayerRecord';
import { part } from '../game/part';
import { listOf } from '../game/startValues';

/** A title that somebody has won. */
export interface Title {
  readonly id: number;
  /** When it runs out, in seconds since 1970; 0 for one that stays. */
  readonly ends: number;
  /** The player has looked at it. */
  isSeen: boolean;
}

interface Titles {
  owned: Title[];
  /** The one that others read over the leader, and the one whose attributes count; 0 for none. */
  shown: number;
  worn: number;
}

declare module '../game/part' {
  interface PlayerParts {
    titles: Titles;
  }
}

export const titlesOf = part('titles', {
  owned: listOf<Title>({ id: 0, ends: 0, isSeen: false }),
  shown: 0,
  worn: 0,
});

const lasts = ({ ends }: Title): boolean => ends === 0 || ends > now();

/** His titles as they are now: one that has run out is gone, also from where he wore it. */
export function currentTitles(player: PlayerRecord): Readonly<Titles> {
  const titles = titlesOf(player);
  if (titles.owned.every(lasts)) return titles;
  const owned = titles.owned.filter(lasts);
  const held = (title: number) => (owned.some(({ id }) => id === title) ? title : 0);
  return { owned, shown: held(titles.shown), worn: held(titles.worn) };
}
