import { honour } from '../../../content/tables/kit/goods';
import { letters } from '../../../content/tables/kit/letters';
import { post } from '../../common/letters';
import { dayStart, secondsADay, weekStart } from '../../game/clock';
import type { Game } from '../../game/Game';
import { kind } from '../../game/kind';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { listOf } from '../../game/startValues';
import { payDays } from './honour';
import { scoreOf, standingOf, tierOf } from './standing';

/** A place in the list, as messages carry it. */
const emptyPlace = {
  role_rank_id: 0,
  role_id: 0,
  /** Class of the leader. */
  hero_id: 0,
  nickname: '',
  /** Tier */
  role_rank: 0,
  role_rank_score: 0,
};

const seasons = kind('seasons', {
  server_id: 0,
  /** In seconds since 1970. */
  begin: 0,
  /** The list of the season before, and when that ended; 0 if there was none. */
  last: listOf(emptyPlace),
  lastEnd: 0,
});
type Season = ReturnType<ReturnType<typeof seasons>['set']>;

/** Seconds that a season lasts. */
export const seasonLength = 7 * secondsADay;

/** Places that the list has. */
const places = 200;

/** The season that a game server is in. */
export function seasonOf(game: Game, server_id: number): Season {
  const begin = weekStart();
  const season = seasons(game).get(server_id) ?? seasons(game).set(server_id, { server_id, begin });
  if (season.begin < begin) {
    close(game, season);
    season.begin = begin;
  }
  return season;
}

/** Ends the seasons that are over, also where nobody plays. */
export function closeSeasons(game: Game): void {
  for (const { server_id } of seasons(game)) seasonOf(game, server_id);
}

/** Everybody on a game server, by score. */
export function ranked(game: Game, { server_id, begin }: Season): PlayerRecord[] {
  return game.players
    .ofServer(server_id)
    .filter(({ heroes }) => heroes.length > 0)
    .map((player) => ({ player, score: scoreOf(player, begin) }))
    .sort((a, b) => b.score - a.score || a.player.role_id - b.player.role_id)
    .map(({ player }) => player);
}

/** Somebody's place in the list; 0 when it ends before him. */
export function placeOf(game: Game, season: Season, { role_id }: PlayerRecord): number {
  const place = ranked(game, season).findIndex((player) => player.role_id === role_id) + 1;
  return place > places ? 0 : place;
}

/** The list as it stands. */
export function listPlaces(game: Game, season: Season): (typeof emptyPlace)[] {
  return ranked(game, season)
    .slice(0, places)
    .map((player, index) => {
      const role_rank_score = scoreOf(player, season.begin);
      return {
        role_rank_id: index + 1,
        role_id: player.role_id,
        hero_id: player.heroes[0]?.hero_id ?? 0,
        nickname: player.nickname,
        role_rank: tierOf(game, role_rank_score).id,
        role_rank_score,
      };
    });
}

/** Keeps the list, and sends whoever has fought for it his prize. */
function close(game: Game, season: Season): void {
  const { begin } = season;
  season.last = listPlaces(game, season);
  season.lastEnd = begin + seasonLength;
  const prizes = [...game.st.table.cfg_arenarewards.rows.values()];
  for (const [index, player] of ranked(game, season).entries()) {
    if (standingOf(player).season !== begin) continue;
    payDays(game, player, begin, Math.min(season.lastEnd, dayStart()));
    const place = index + 1;
    const prize = prizes.find(({ ranking: [first, last] }) => first <= place && place <= last);
    if (!prize) continue;
    const goods = { items: [[honour, prize.award]] as const };
    post(game, player.role_id, { config_id: letters.arenaSeason, content: [String(place)], goods });
  }
}
