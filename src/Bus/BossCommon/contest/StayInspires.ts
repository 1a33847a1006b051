import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { StayKind } from './StayKind';

/** What encourages the squad in the fights of a stay, each inspire for more than the last. */
export class StayInspires {
  constructor(
    private readonly kind: StayKind,
    /** The boss who is fought, or none. */
    private readonly fought: () => number | undefined,
  ) {}

  /** Opens what sells them, unless the fight is over by then. */
  async open(): Promise<void> {
    const copy = this.fought();
    if (copy === undefined) return refuse('缺少参数');
    const answer = await this.kind.ask.inspires(copy);
    explain(answer);
    if (answer.ok && copy === this.fought()) {
      await m.bossCommon_m.showInspire(answer.data.inspire, this.kind.copyType);
    }
  }

  async buy(): Promise<Answer<unknown> | undefined> {
    const copy = this.fought();
    if (copy === undefined) {
      refuse('缺少参数');
      return undefined;
    }
    const answer = await this.kind.ask.inspire(copy);
    explain(answer);
    // one may have been sold without an answer, and the next costs more
    const now = answer.timedOut ? await this.kind.ask.inspires(copy) : answer;
    if (now.ok && copy === this.fought()) {
      m.bossCommon_m.updateInspire(now.data.inspire, this.kind.copyType);
    }
    return answer;
  }
}
