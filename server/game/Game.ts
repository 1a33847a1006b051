import type { FoundPlayer } from '#src/Torv/TorvCore/Net/AccountApi';
import { Tickets } from '../Tickets';
import type { Client } from './Client';
import { now } from './clock';
import { ErrorCode, Refusal } from './ErrorCode';
import type { Feature } from './Feature';
import type { Players } from './Players';
import type { SavedStates } from './SavedStates';

/** What a login token is good for. */
export interface Pass {
  readonly account_id: number;
  readonly server_id: number;
}

export interface Rules {
  /** Accounts without a player get one with a first hero in place of choosing. */
  readonly givesFirstHero: boolean;
  /** Players may give the orders of game masters. */
  readonly allowsOrders: boolean;
}

type AnyHandler = (request: never, client: Client) => object | undefined;

/** Time in ms to use a login token. */
const passLife = 5 * 60_000;

/** The players, whoever of them is connected, and the features that answer them. */
export class Game {
  readonly clients = new Set<Client>();
  private readonly passes = new Tickets<Pass>(passLife);
  private readonly handlers: ReadonlyMap<string, AnyHandler>;
  /** What waits until the current change is saved. */
  private waiting: (() => void)[] = [];

  constructor(
    readonly players: Players,
    readonly savedStates: SavedStates,
    readonly features: readonly Feature[],
    readonly rules: Rules,
  ) {
    this.handlers = new Map(features.flatMap(({ handlers }) => Object.entries(handlers)));
  }

  /** A token with which the account may log in to the server once. */
  admit(account_id: number, server_id: number): string {
    return this.passes.issue({ account_id, server_id });
  }

  /** Takes a login token. */
  redeem(token: string): Pass | undefined {
    return this.passes.redeem(token);
  }

  /** What the feature in charge answers; it refuses by throwing. */
  handle(id: number, request: object, client: Client): object | undefined {
    const handler = this.handlers.get(String(id));
    if (!handler) throw new Refusal(ErrorCode.UNKNOWN_REQUEST);
    return Reflect.apply(handler, undefined, [request, client]);
  }

  /** Runs a change of players: either all of it is saved and then reported, or nothing of it stays. */
  change<Result>(action: () => Result): Result {
    try {
      const result = action();
      this.players.save();
      for (const report of this.waiting) report();
      return result;
    } catch (error) {
      this.players.undo();
      throw error;
    } finally {
      this.waiting = [];
    }
  }

  /** Runs once the current change is saved. */
  afterwards(report: () => void): void {
    this.waiting.push(report);
  }

  clientOf(role_id: number): Client | undefined {
    return [...this.clients].find((client) => client.role_id === role_id);
  }

  /** Players of one server whose name contains the text. */
  findPlayers(server_id: number, name: string, limit: number): FoundPlayer[] {
    return this.players
      .ofServer(server_id)
      .filter(({ nickname }) => nickname.includes(name))
      .slice(0, limit)
      .map(({ role_id, nickname, heroes, last_seen }) => ({
        role_id,
        role_nickname: nickname,
        hero_id: heroes[0]?.hero_id ?? 0,
        role_lv: Math.max(0, ...heroes.map(({ grade }) => grade)),
        role_state: this.clientOf(role_id) ? 0 : Math.max(1, now() - last_seen),
      }));
  }

  /** Called when a connection has ended. */
  leave(client: Client): void {
    this.clients.delete(client);
    if (client.role_id === undefined) return;
    this.change(() => {
      client.player.last_seen = now();
    });
  }
}
