import type { Payload, Requests } from '#messages';
import type { Character } from '../../content/people/cast';
import { attempt } from '../game/attempt';
import { Client } from '../game/Client';
import { now } from '../game/clock';
import { Refusal } from '../game/ErrorCode';
import { requestOf } from '../game/encoding';
import type { Message, PushId } from '../game/Feature';
import type { Game } from '../game/Game';
import type { Habit } from './Habit';

/** Seconds between two moments at which somebody thinks of something to do, each for himself. */
const idleTime = [40, 80] as const;
/** The same without players about: all do so at once then, and what comes of it is saved together. */
const lull = 600;

/** One of the server's own people while he is awake: a client without a socket, who thinks at the server's beat. */
export class Person extends Client {
  private plans: { readonly at: number; readonly act: () => void }[] = [];
  /** When the first of them is due. */
  private next = Number.POSITIVE_INFINITY;
  /** When he thinks of something to do. */
  private idlesAt = 0;
  /** Players are on his game server. */
  private isVisited = false;

  constructor(
    game: Game,
    readonly character: Character,
    private readonly habits: readonly Habit[],
  ) {
    super(game);
    this.rest();
  }

  /** Nobody waits for a button who has none. */
  override mayUse(): boolean {
    return true;
  }

  /** Notes down what concerns one of his habits, for his next beat. */
  override push<Id extends PushId>(id: Id, message: Message<Id>): void {
    for (const { hears } of this.habits) {
      const hear = hears?.[id];
      if (hear) this.game.afterwards(() => this.soon(0, 0, () => hear(message, this)));
    }
  }

  /** Goes to bed, whatever he had in mind. */
  override close(): void {
    this.plans = [];
    this.game.leave(this);
  }

  /** Sends a request; undefined when it is refused, which takes back only its own changes. */
  ask<Id extends keyof Requests>(id: Id, request: Payload<Requests[Id]>): Message<Id> | undefined;
  ask(id: number, request: object): object | undefined {
    try {
      return this.game.change(() => this.game.handle(id, requestOf(id, request), this));
    } catch (error) {
      if (error instanceof Refusal) return undefined;
      throw error;
    }
  }

  /** Acts after a pause of so many seconds. */
  soon(from: number, to: number, act: () => void): void {
    const at = now() + from + Math.random() * (to - from);
    this.plans.push({ at, act });
    this.next = Math.min(this.next, at);
  }

  /** Whether nothing keeps him up any more. */
  get mayRest(): boolean {
    return this.habits.every(({ mayRest }) => mayRest?.(this) ?? true);
  }

  /** Does what is due by now. */
  beat(time: number, isVisited = false): void {
    if (isVisited !== this.isVisited) {
      this.isVisited = isVisited;
      this.rest();
    }
    if (time >= this.idlesAt) {
      this.rest();
      this.act(() => {
        for (const { idles } of this.habits) idles?.(this);
      });
    }
    if (time < this.next) return;
    const due = this.plans.filter(({ at }) => at <= time);
    this.plans = this.plans.filter(({ at }) => at > time);
    this.next = Math.min(...this.plans.map(({ at }) => at));
    for (const { act } of due) this.act(act);
  }

  private act(act: () => void): void {
    attempt(this.character.name, () => this.game.change(act));
  }

  private rest(): void {
    const [from, to] = idleTime;
    const time = now();
    this.idlesAt = this.isVisited
      ? time + from + Math.random() * (to - from)
      : lull * (Math.floor(time / lull) + 1);
  }
}
