import { ServerTime } from '#src/Sys/ServerTime';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import type { ReplyOf } from '#src/Torv/TorvCore/Net/INet';

/** How the player stands at each count of the ranking. */
export class Standing extends Held<10470001> {
  /** By the server's clock, in ms since 1970. */
  private toldAt = 0;

  constructor() {
    super(10470001, {});
  }

  override set(value?: ReplyOf<10470001>): void {
    if (value) this.toldAt = ServerTime.serverTime;
    super.set(value);
  }

  /** Whole seconds until a count; 0 when it is over. */
  left(count: number): number {
    const { time = 0 } = this.value?.campaign_info[count] ?? {};
    return Math.max(0, Math.ceil(time - (ServerTime.serverTime - this.toldAt) / 1000));
  }

  /** Nothing is counted any more. */
  end(): void {
    this.toldAt = Number.NEGATIVE_INFINITY;
    this.set();
  }
}
