import type { Client } from '../game/Client';
import { dayStart, daysBetween, inDays, now, secondsADay } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Game } from '../game/Game';
import { kind } from '../game/kind';
import type { PlayerRecord } from '../game/PlayerRecord';
import { serverDays } from './serverDays';
import { topLevel } from './standing';

/** One time that a campaign takes place; all in seconds since 1970. */
export interface Run {
  /** Also its number: what belongs to one run only is counted by it. */
  readonly since: number;
  readonly until: number;
}

/** Something that goes on for some days. The `Feature` that names it hears of its beginnings and ends. */
export interface Campaign {
  readonly id: number;
  /** Hero level from which a player meets it. */
  readonly level: number;
  /** The player's present run, or nothing between two. */
  runs(client: Pick<Client, 'game' | 'player'>): Run | undefined;
  /** Tells a player how it stands, when it begins and whenever he comes. */
  greet?(client: Client, run: Run): void;
  /** Once for each player and run: at its end, or when he comes the next time. */
  settle?(client: Client, since: number): void;
}

/** Days after which the calendar of the campaigns begins anew. */
const cycle = 14;

/** A game server; its players are such places too. */
interface Place {
  readonly game: Game;
  readonly player: { readonly server_id: number };
}

/** Lets a campaign take place on these days of the calendar, which begins with a server's first one. */
export function onDays(...spans: readonly (readonly [first: number, last: number])[]) {
  return ({ game, player }: Place): Run | undefined => {
    const today = dayStart();
    const begin = dayStart(serverDays(game).get(player.server_id)?.since ?? today);
    const day = (daysBetween(begin, today) % cycle) + 1;
    const span = spans.find(([first, last]) => first <= day && day <= last);
    return span && { since: inDays(today, span[0] - day), until: inDays(today, span[1] - day + 1) };
  };
}

/** Gives each player two weeks of his own, from when he is asked about them first: `since`, 0 before. */
export function ownWeeks(recordOf: (player: PlayerRecord) => { since: number }) {
  return ({ player }: Pick<Client, 'player'>): Run | undefined => {
    const record = recordOf(player);
    record.since ||= now();
    const until = record.since + 14 * secondsADay;
    return now() < until ? { since: record.since, until } : undefined;
  };
}

/** What a game master has ordered for a campaign. */
interface Order {
  readonly isOpen: boolean;
  readonly since: number;
}

const orders = kind<Order>('campaignOrders', { isOpen: false, since: 0 });

/** Days for which an order stands. */
const ordered = 7;

/** Opens or closes a campaign for everybody, whatever the calendar says. */
export function orderCampaign(game: Game, id: number, isOpen: boolean): void {
  // another run than the one before, also within the same second
  const since = Math.max(now(), (orders(game).get(id)?.since ?? 0) + 1);
  orders(game).set(id, { isOpen, since });
}

/** The run that a player takes part in, or nothing. */
export function runOf(client: Pick<Client, 'game' | 'player'>, campaign: Campaign): Run | undefined {
  return topLevel(client.player) < campaign.level ? undefined : runAt(client, campaign);
}

/** The run under way, whoever takes part in it. */
export function runAt<At extends Place>(
  at: At,
  { id, runs }: { readonly id: number; runs(at: At): Run | undefined },
): Run | undefined {
  const order = orders(at.game).get(id);
  const until = order ? inDays(order.since, ordered) : 0;
  if (!order || until <= now()) return runs(at);
  return order.isOpen ? { since: order.since, until } : undefined;
}

/** The same for what can only be done while it lasts. */
export function takePart(client: Client, campaign: Campaign): Run {
  const run = runOf(client, campaign);
  if (!run) throw new Refusal(ErrorCode.CAMPAIGN_OVER);
  return run;
}
