import { type Answer, type AskedId, ask, askOnce } from './ask';
import type { ReceivedOn, ReplyOf, RequestOf } from './INet';
import { Told } from './Told';

/** What the game server tells when it is asked. */
export class Held<Id extends AskedId> extends Told<Id> {
  /**
   * How often the value was dropped: each time, a red dot may ask for it anew, and late answers to earlier questions no
   * longer count.
   */
  private dropped = 0;

  /** `request` is what `load` sends unless it is told otherwise. */
  constructor(
    readonly id: Id,
    private readonly request: RequestOf<Id>,
  ) {
    super();
  }

  /**
   * Asks the server; a refusal leaves the old value. An answer that comes after the time-out still counts, unless it is
   * to another request than the usual one: a page about something else may be open by then.
   */
  load(request = this.request): Promise<Answer<ReplyOf<Id>>> {
    const { dropped } = this;
    const isWanted = (): boolean => request === this.request && dropped === this.dropped;
    return ask(this.id, request, (data, isLate) => {
      if (!isLate || isWanted()) this.set(data);
    });
  }

  /** The value for a red dot, which reads it often: while there is none, it is asked for by itself. */
  known(): ReceivedOn<Id> | undefined {
    const key = `${this.id} ${JSON.stringify(this.request)} ${this.dropped}`;
    if (!this.value) void askOnce(key, () => this.load());
    return this.value;
  }

  /** For changes that are shown before the server has heard of them: answers from before would take them back. */
  protected outdate(): void {
    this.dropped++;
  }

  /**
   * Drops the value until the next answer. For a request that costs something the second time: its answer may get lost,
   * and what stood here would have the player pay.
   */
  override forget(): void {
    this.outdate();
    super.forget();
  }
}
