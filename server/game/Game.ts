import type { Lookups } from '#src/Bus/Store/Lookups';
import { Tickets } from '../Tickets';
import { attempt } from './attempt';
import type { Client } from './Client';
import { now } from './clock';
import { ErrorCode, Refusal } from './ErrorCode';
import type { Feature } from './Feature';
import { Players } from './Players';
import type { Store } from './Store';

/** What a login token is good for. */
export interface Pass {
  readonly account_id: number;
  readonly server_id: number;
}

export interface Rules {
  /** Players may give the orders of game masters. */
  readonly allowsOrders: boolean;
  /** Items that players get for a code. */
  readonly giftCodes?: ReadonlyMap<string, number>;
  /** Orders count as paid, though nobody pays; otherwise they are refused. */
  readonly testPayments: boolean;
}

type AnyHandler = (request: never, client: Client) => object | undefined;

/** Time in ms to use a login token. */
const passLife = 5 * 60_000;

/** The world: its records, whoever plays in it, and the features that answer them. */
export class Game {
  /** Every client that is connected, whether it plays or not: features go through `playing`. */
  readonly clients = new Set<Client>();
  readonly players: Players;
  private readonly passes = new Tickets<Pass>(passLife);
  private readonly handlers = new Map<string, { readonly answer: AnyHandler; readonly isOpen: boolean }>();
  /** The function that opens a request. */
  private readonly functions = new Map<number, number>();

  constructor(
    readonly store: Store,
    /** The configuration tables, with the client's lookups. */
    readonly st: Lookups,
    readonly features: readonly Feature[],
    readonly rules: Rules,
  ) {
    this.players = new Players(store);
    for (const { handlers = {}, openHandlers = {}, opens = {} } of features) {
      for (const [id, answer] of Object.entries(handlers)) this.register(id, answer, false);
      for (const [id, answer] of Object.entries(openHandlers)) this.register(id, answer, true);
      for (const [func_id, ids] of Object.entries(opens)) {
        for (const id of ids) this.functions.set(id, Number(func_id));
      }
    }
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
    if (!handler.isOpen && client.role_id === undefined) throw new Refusal(ErrorCode.NOT_LOGGED_IN);
    const func_id = this.functions.get(id);
    if (func_id !== undefined && !client.mayUse(func_id)) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
    return Reflect.apply(handler.answer, undefined, [request, client]);
  }

  /**
   * Runs whatever changes records or pushes: requests, beats and leaving do so already. Either all of it is saved and
   * then told, or it throws and nothing of it stays. A change within another one takes back its own part only.
   */
  change<Result>(action: () => Result): Result {
    return this.store.change(action, () => this.followUp());
  }

  /** Runs once the change under way is saved. */
  afterwards(report: () => void): void {
    this.store.afterwards(report);
  }

  /** Runs when the change under way is taken back: for what is kept in memory only. */
  ifUndone(undo: () => void): void {
    this.store.ifUndone(undo);
  }

  /** Lets a second pass for every feature; the fault of one leaves the others alone. */
  beat(): void {
    attempt('A second', () =>
      this.change(() => {
        for (const feature of this.features) {
          attempt('A second', () => this.change(() => feature.everySecond?.(this)));
        }
      }),
    );
  }

  clientOf(role_id: number): Client | undefined {
    for (const client of this.clients) if (client.role_id === role_id) return client;
    return undefined;
  }

  /** Whoever plays, on one game server or on all: nobody who is about to log in, or was just sent away. */
  *playing(server_id?: number): Generator<Client> {
    for (const client of this.clients) {
      const player = client.role_id === undefined ? undefined : this.players.get(client.role_id);
      if (player && (server_id === undefined || player.server_id === server_id)) yield client;
    }
  }

  /** Called when somebody has left. */
  leave(client: Client): void {
    this.clients.delete(client);
    if (client.role_id === undefined) return;
    attempt('Leaving', () =>
      this.change(() => {
        client.player.last_seen = now();
      }),
    );
  }

  /** Lets features tell players what follows from a change of their records. */
  private followUp(): void {
    for (const client of this.playing()) {
      if (!this.players.isChanged(client.player.role_id)) continue;
      for (const feature of this.features) {
        attempt('What follows from a change', () => this.change(() => feature.afterChange?.(client)));
      }
    }
  }

  private register(id: string, answer: AnyHandler, isOpen: boolean): void {
    if (this.handlers.has(id)) throw new Error(`Two features answer ${id}.`);
    this.handlers.set(id, { answer, isOpen });
  }
}
