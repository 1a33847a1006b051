import { Outcome } from '#src/Bus/Arena/Outcome';
import { ECopy } from '#src/Const/ECopy';
import { manuals } from '../../../content/tables/kit/goods';
import { letters } from '../../../content/tables/kit/letters';
import { pick } from '../../common/chance';
import { Deed, happened } from '../../common/deeds';
import { enter, entries } from '../../common/entries';
import { deliver } from '../../common/letters';
import type { Client } from '../../game/Client';
import { now } from '../../game/clock';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Game } from '../../game/Game';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { remember } from '../../people/memories';
import { type Duel, duel, formOf, wordOf } from './duel';
import { payDays } from './honour';
import { placeOf, ranked, seasonOf } from './season';
import { scoreFight, scoreOf, standingOf, tierOf } from './standing';

/** Somebody who looks for an opponent. */
interface Search {
  readonly isSeveral: boolean;
  /** When somebody turns up, in seconds since 1970. */
  readonly until: number;
}

/** An opponent who was found, with the fight against him. It costs nothing before the player has seen it. */
interface Match extends Duel {
  readonly id: number;
  readonly isSeveral: boolean;
  readonly other: PlayerRecord;
}

const searches = new WeakMap<Client, Search>();
const matches = new WeakMap<Client, Match>();

/** Seconds for which one looks around at least. */
const shortest = 2;
/** So many of the nearest scores can be met, and none of the last ones. */
const [nearest, notAgain] = [5, 3];
/** Manuals for a fight, won or lost. */
const reward = 2;

export function search(client: Client, isSeveral: boolean): void {
  if (entries(client, ECopy.Arena).challenge_num === 0) throw new Refusal(ErrorCode.NO_ENTRY);
  stopSearch(client);
  client.game.afterwards(() => searches.set(client, { isSeveral, until: now() + shortest }));
}

/** Stops looking, and lets go whoever was found. */
export function stopSearch(client: Client): void {
  searches.delete(client);
  matches.delete(client);
}

/** Finds opponents for those who have looked for long enough. */
export function findOpponents(game: Game): void {
  for (const client of game.playing()) {
    const { until, isSeveral } = searches.get(client) ?? {};
    if (until === undefined || isSeveral === undefined || now() < until) continue;
    const other = opponentFor(client);
    if (!other) continue;
    searches.delete(client);
    const match = {
      ...duel(game, client.player, other, formOf(other)),
      id: game.store.newId(),
      isSeveral,
      other,
    };
    matches.set(client, match);
    client.push(10450004, match.opponent);
  }
}

function opponentFor({ game, player }: Client): PlayerRecord | undefined {
  const season = seasonOf(game, player.server_id);
  const own = scoreOf(player, season.begin);
  const distance = (other: PlayerRecord) => Math.abs(scoreOf(other, season.begin) - own);
  const { met } = standingOf(player);
  const others = ranked(game, season).filter((other) => other.role_id !== player.role_id);
  const fresh = others.filter(({ role_id }) => !met.includes(role_id));
  return pick(
    (fresh.length > 0 ? fresh : others).sort((a, b) => distance(a) - distance(b)).slice(0, nearest),
  );
}

/** The report of the fight that was found. Whoever reads it has fought: it is settled then, once. */
export function fight(client: Client): Duel['report'] {
  const match = matches.get(client);
  if (!match) throw new Refusal(ErrorCode.NO_OPPONENT);
  if (standingOf(client.player).result.match !== match.id) settle(client, match);
  return match.report;
}

/** What the last fight has come to; asked again it is the same. */
export function resultOf(client: Client) {
  const { match, ...result } = standingOf(client.player).result;
  const waiting = matches.get(client);
  if (match === 0 || (waiting && waiting.id !== match)) throw new Refusal(ErrorCode.NO_OPPONENT);
  payFights(client);
  return result;
}

function settle(client: Client, { id, outcome, other, isSeveral }: Match): void {
  const { game, player } = client;
  const season = seasonOf(game, player.server_id);
  const several = enter(client, ECopy.Arena, isSeveral);
  payDays(game, player, season.begin);
  const place = placeOf(game, season, player);
  const add_score = scoreFight(game, player, season.begin, outcome, several);
  const standing = standingOf(player);
  const tier = tierOf(game, standing.score);
  const rank_id = placeOf(game, season, player);
  standing.result = {
    match: id,
    is_win: outcome,
    total_score: standing.score,
    level_score: tier.ranking[1],
    config_id: tier.id,
    rank_id,
    add_score,
    // a place that the list doesn't have can't be compared
    change_rank: place && rank_id ? place - rank_id : 0,
  };
  standing.met = [other.role_id, ...standing.met].slice(0, notAgain);
  remember(game, other.role_id, player.role_id, wordOf(outcome));
  if (outcome === Outcome.won) happened(client, Deed.win, several, ECopy.Arena);
  standing.manuals += reward * several;
}

/** Hands out what fights have earned: once their results are known, and not while the player still watches. */
export function payFights(client: Client): void {
  const standing = standingOf(client.player);
  const { manuals: due } = standing;
  if (due === 0) return;
  standing.manuals = 0;
  deliver(client, { config_id: letters.manuals, goods: { items: [[manuals, due]] } });
}
