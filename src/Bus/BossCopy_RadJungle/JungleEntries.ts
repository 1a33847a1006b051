import { ECopy } from '#src/Const/ECopy';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { canPay } from '../Common/prices/purse';

/** How often the player may still enter the jungle today, and what that takes. */
export class JungleEntries {
  readonly changed = new Signal('changed');
  /** Left today. */
  canEntryNum = 0;
  /** The next one is free. */
  isFirst = false;

  get MaxEntryNum(): number {
    return m.st.getCopyChangeNum(ECopy.RedJungle) ?? 0;
  }

  /** The ticket, and how many an entry takes. */
  get item_cost(): readonly [item: number, count: number] | undefined {
    const [cost] = m.st.getCopyOneData(ECopy.RedJungle)?.item_cost ?? [];
    return cost;
  }

  /** The player could go in now. */
  get isOpen(): boolean {
    const { item_cost } = this;
    return this.canEntryNum > 0 && (this.isFirst || (item_cost !== undefined && canPay([item_cost])));
  }

  getEntryNum(): Promise<Answer<unknown>> {
    return ask(10140002, { id: 1 }, ({ is_first, challenge_num }) => {
      this.isFirst = is_first;
      this.canEntryNum = Math.max(0, this.MaxEntryNum - challenge_num);
      this.changed.dispatch();
    });
  }
}
