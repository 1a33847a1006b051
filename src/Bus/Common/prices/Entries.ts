import type { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import { EVipFunction, type InspireSetting, type TimesSetting } from '#src/Const/vip';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { renewDaily } from '../opening/renewDaily';
import { buyEntry, entryPrice } from './buyEntry';

/** Entries of the day, as replies tell them. */
export interface EntryCounts {
  /** Left. */
  readonly challenge_num: number;
  readonly challenge_total: number;
  readonly buy_num: number;
  /** The most that can be bought; unknown for kinds whose server doesn't tell. */
  readonly buy_total?: number | undefined;
}

const none: EntryCounts = { challenge_num: 0, challenge_total: 0, buy_num: 0, buy_total: 0 };

/** What the server last told of them: a `Held`, or something like it. */
interface Told {
  readonly value: Partial<EntryCounts> | undefined;
  load(): Promise<unknown>;
}

/** How often the player can still go into one kind of instance, and what he has chosen for it as a VIP. */
export class Entries {
  autoInspire: InspireSetting | undefined;
  timesChanges: TimesSetting | undefined;

  /** `purchase` has the server sell one more. */
  constructor(
    private readonly kind: ECopy,
    private readonly told: Told,
    private readonly purchase: () => Promise<Answer<unknown>>,
  ) {
    renewDaily(told);
  }

  get counts(): EntryCounts {
    const { challenge_num = 0, challenge_total = 0, buy_num = 0, buy_total } = this.told.value ?? none;
    return { challenge_num, challenge_total, buy_num, buy_total };
  }

  /** Entries that the next fight uses: as many as the VIP grade allows, if the player wants that, and he has left. */
  get several(): number {
    if (!this.timesChanges?.isAutoAction) return 1;
    return Math.max(1, Math.min(m.vip.getCurTimesChallenge(this.kind), this.counts.challenge_num));
  }

  /** The same for the fight that begins now: whatever that sells is priced by it. */
  begin(): number {
    const { several } = this;
    if (this.timesChanges?.isAutoAction) m.vip.setTimesChallengeStatus(this.kind, several);
    return several;
  }

  /** None is left, nor can one be bought. */
  get isOut(): boolean {
    const { challenge_num, buy_num, buy_total } = this.counts;
    return challenge_num < 1 && buy_total !== undefined && buy_num >= buy_total;
  }

  /** Diamonds for which the next fight's entry has to be bought; undefined while one is left, or none is on sale. */
  get price(): number | undefined {
    const { challenge_num, buy_num } = this.counts;
    return challenge_num > 0 || this.isOut ? undefined : entryPrice(this.kind, buy_num);
  }

  /** True when the player can go in. Without an entry he is offered one. */
  async getReady(): Promise<boolean> {
    if (!this.isOut) return this.counts.challenge_num > 0 || this.offer(true);
    showTipsDownToUp(m.st.getLanguage(Language.COM_LACKCHALLENGE), 35, true);
    return false;
  }

  /** Offers one more; true when it was bought. `isEntering`: the player wanted to go in. */
  offer(isEntering = false): Promise<boolean> {
    return buyEntry(this.kind, this.counts, () => this.buy(), isEntering);
  }

  /** Replies to purchases tell the counts of before, and late ones nothing: they are asked for anew. */
  async buy(): Promise<Answer<unknown>> {
    const answer = await this.purchase();
    await this.told.load();
    return answer;
  }

  /** Lets the player choose what his VIP grade allows; `onChosen` follows. */
  choose(onChosen: () => void): void {
    void m.vip.openVipFuntion(this.kind, (_, setting) => {
      if (setting.type === EVipFunction.AUTON_INSPIRE) this.autoInspire = setting;
      else this.timesChanges = setting;
      onChosen();
    });
  }
}
