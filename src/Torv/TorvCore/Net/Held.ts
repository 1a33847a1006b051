import { Signal } from '../utils/Signal';
import { type Answer, type AskedId, ask, askOnce } from './ask';
import type { ReplyOf, RequestOf } from './INet';

/** What the game server last told under an id: pages show it, red dots count on it, pushes change it. */
export class Held<Id extends AskedId> {
  readonly changed = new Signal('changed');
  #value: ReplyOf<Id> | undefined;
  /** How often the value was dropped: each time, a red dot may ask for it anew. */
  private dropped = 0;

  /** `request` is what `load` sends unless it is told otherwise. */
  constructor(
    readonly id: Id,
    private readonly request: RequestOf<Id>,
  ) {}

  /** Undefined before the first answer. */
  get value(): ReplyOf<Id> | undefined {
    return this.#value;
  }

  /** Asks the server; a refusal leaves the old value. */
  async load(request = this.request): Promise<Answer<ReplyOf<Id>>> {
    const answer = await ask(this.id, request);
    if (answer.ok) this.set(answer.data);
    return answer;
  }

  /** The value for a red dot, which reads it often: while there is none, it is asked for by itself. */
  known(): ReplyOf<Id> | undefined {
    const key = `${this.id} ${JSON.stringify(this.request)} ${this.dropped}`;
    if (!this.#value) void askOnce(key, () => this.load());
    return this.#value;
  }

  /**
   * Drops the value until the next answer. For a request that costs something the second time: its answer may get lost,
   * and what stood here would have the player pay.
   */
  forget(): void {
    this.#value = undefined;
    this.dropped++;
    this.changed.dispatch();
  }

  /** Takes what a push or another reply tells. Without a value, tells that the present one was edited. */
  set(value?: ReplyOf<Id>): void {
    this.#value = value ?? this.#value;
    this.changed.dispatch();
  }
}
