import { type Answer, type AskedId, ask, askOnce } from './ask';
import type { ReceivedOn, ReplyOf, RequestOf } from './INet';
import { Told } from './Told';

/** What the game server tells when it is asked. */
export class Held<Id extends AskedId> extends Told<Id> {
  /** How often the value was dropped: each time, a red dot may ask for it anew. */
  private dropped = 0;

  /** `request` is what `load` sends unless it is told otherwise. */
  constructor(
    readonly id: Id,
    private readonly request: RequestOf<Id>,
  ) {
    super();
  }

  /** Asks the server; a refusal leaves the old value. */
  async load(request = this.request): Promise<Answer<ReplyOf<Id>>> {
    const answer = await ask(this.id, request);
    if (answer.ok) this.set(answer.data);
    return answer;
  }

  /** The value for a red dot, which reads it often: while there is none, it is asked for by itself. */
  known(): ReceivedOn<Id> | undefined {
    const key = `${this.id} ${JSON.stringify(this.request)} ${this.dropped}`;
    if (!this.value) void askOnce(key, () => this.load());
    return this.value;
  }

  /**
   * Drops the value until the next answer. For a request that costs something the second time: its answer may get lost,
   * and what stood here would have the player pay.
   */
  override forget(): void {
    this.dropped++;
    super.forget();
  }
}
