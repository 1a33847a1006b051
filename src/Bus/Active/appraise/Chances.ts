import { ServerTime } from '#src/Sys/ServerTime';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import type { ReplyOf } from '#src/Torv/TorvCore/Net/INet';

/** How many chests the player may open, and for how long. */
export class Chances extends Held<10480001> {
  /** By the server's clock, in ms since 1970. */
  private endsAt = 0;

  constructor() {
    super(10480001, {});
  }

  override set(value?: ReplyOf<10480001>): void {
    if (value) this.endsAt = ServerTime.serverTime + 1000 * value.time;
    super.set(value);
  }

  get times(): number {
    return this.value?.times ?? 0;
  }

  /** Whole seconds until the end; 0 when it is over. */
  get left(): number {
    return Math.max(0, Math.ceil((this.endsAt - ServerTime.serverTime) / 1000));
  }

  /** Takes one away, until the server tells the next time. */
  use(): void {
    if (this.value) this.value.times--;
    this.set();
  }

  /** The campaign is over: what is left comes by letter. */
  end(): void {
    this.endsAt = 0;
    if (this.value) this.value.times = 0;
    this.set();
  }
}
