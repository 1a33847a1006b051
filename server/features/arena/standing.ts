import { Outcome } from '#src/Bus/Arena/Outcome';
import { topLevel } from '../../common/standing';
import type { Game } from '../../game/Game';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { part } from '../../game/part';

/** What somebody has reached in the arena. */
interface Standing {
  /** When the season began that score, fights and wins belong to. */
  season: number;
  score: number;
  fights: number;
  wins: number;
  /** Honour for days that have ended: reckoned up to this one, and what of it can still be claimed. */
  honour: { day: number; due: number };
  /** Whom he met last, the latest first. */
  met: number[];
  /** Manuals for fights whose results he hasn't seen. */
  manuals: number;
  /** What the last fight has come to; `match` is its number, 0 for none. */
  result: {
    match: number;
    is_win: number;
    total_score: number;
    level_score: number;
    config_id: number;
    rank_id: number;
    add_score: number;
    change_rank: number;
  };
}

declare module '../../game/part' {
  interface PlayerParts {
    arena: Standing;
  }
}

export const standingOf = part('arena', {
  season: 0,
  score: 0,
  fights: 0,
  wins: 0,
  honour: { day: 0, due: 0 },
  met: [],
  manuals: 0,
  result: {
    match: 0,
    is_win: 0,
    total_score: 0,
    level_score: 0,
    config_id: 0,
    rank_id: 0,
    add_score: 0,
    change_rank: 0,
  },
});

/** Points for whoever looked for the fight. */
const points = { [Outcome.won]: 20, [Outcome.draw]: 5, [Outcome.lost]: -15 };

/** The score in a season; until the first fight it follows the level. */
export function scoreOf(player: PlayerRecord, season: number): number {
  const { season: own, score } = standingOf(player);
  return own === season ? score : 1000 + 7 * topLevel(player);
}

/** Counts a fight that somebody has looked for; tells by how much his score changed. */
export function scoreFight(game: Game, player: PlayerRecord, season: number, outcome: Outcome, several = 1) {
  const standing = standingOf(player);
  const before = scoreOf(player, season);
  if (standing.season !== season) Object.assign(standing, { season, fights: 0, wins: 0 });
  const most = tiersOf(game).at(-1)?.ranking[1] ?? before;
  standing.score = Math.min(most, Math.max(1, before + several * points[outcome]));
  standing.fights += several;
  if (outcome === Outcome.won) standing.wins += several;
  return standing.score - before;
}

/** The tier that a score belongs to. */
export function tierOf(game: Game, score: number) {
  return (
    tiersOf(game).findLast(({ ranking: [from] }) => from <= score) ?? { id: 1, ranking: [1, 1], award: 0 }
  );
}

const tiersOf = ({ st }: Game) => [...st.table.cfg_arenamatching.rows.values()];
