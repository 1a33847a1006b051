import { ServerTime } from '#src/Sys/ServerTime';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import type { ReplyOf } from '#src/Torv/TorvCore/Net/INet';

/** The money tree as the server last told of it; a reply that tells nothing leaves it as it is. */
export class Tree extends Held<10570001> {
  /** When the next shake is free, in ms by the server's clock; 0 when nobody has to wait. */
  private freeAt = 0;

  constructor() {
    super(10570001, { id: 1 });
  }

  get state(): ReplyOf<10570001>['tree_msg'] {
    return this.value?.tree_msg ?? null;
  }

  /** Seconds until the next free shake; undefined when nobody has to wait. */
  get wait(): number | undefined {
    return this.freeAt ? Math.ceil((this.freeAt - ServerTime.serverTime) / 1000) : undefined;
  }

  override set(value?: ReplyOf<10570001>): void {
    const seconds = value?.tree_msg?.count_down_time;
    if (seconds !== undefined) this.freeAt = seconds > 0 ? ServerTime.serverTime + 1000 * seconds : 0;
    super.set(value?.tree_msg ? value : undefined);
  }

  /** The wait is over, or nobody knows for how long it lasts. */
  endWait(): void {
    this.freeAt = 0;
  }
}
