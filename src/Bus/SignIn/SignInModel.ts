import { Language } from '#src/Const/Language';
import { Toast } from '#src/core/utils/Toast';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { ring } from '../Common/goods/ring';

/** How a day of the cycle stands. */
export enum SignStatus {
  /** Signed. */
  OWNER = 0,
  /** Today, and not signed yet. */
  CANGET = 1,
  /** Missed, and to be had for a price. */
  DELAY = 2,
  NOT = 3,
}

/** The signed days, as the server knows them. */
export class SignInModel {
  readonly state = new Held(10090001, { login: 1 });

  /** Days fill in order: a missed one is offered as the next, once today is signed. */
  statusOf(day: number): SignStatus {
    const { value } = this.state;
    if (!value) return SignStatus.NOT;
    const { flag, sign_num, repair_num } = value;
    if (day <= sign_num) return SignStatus.OWNER;
    if (day > sign_num + 1) return SignStatus.NOT;
    if (!flag) return SignStatus.CANGET;
    return repair_num > 0 ? SignStatus.DELAY : SignStatus.NOT;
  }

  /** Whether the total with this number, from 1, waits to be taken. */
  canTakeTotal(slot: number): boolean {
    const { value } = this.state;
    const total = m.st.getCumulative()[slot - 1];
    return Boolean(value && total && total.id <= value.sign_num && !value.reward_num.includes(slot));
  }

  /** Signs today, or pays for a missed day when today is signed: only the server knows which it is. */
  async sendSignInAction(): Promise<Answer<unknown>> {
    const { value } = this.state;
    this.state.forget();
    const answer = await ring(ask(10090002, { login: 1 }));
    if (answer.ok && value) {
      this.state.set({ ...value, ...answer.data });
      Toast.Show(m.st.getLanguage(Language.SIGN_SUCCESS_SIGN));
    }
    return answer;
  }

  /** Sends a code that gives something. */
  redeem(redeem_code: string): Promise<Answer<unknown>> {
    return ring(ask(10020010, { redeem_code }));
  }

  /** Takes the reward of a total. */
  async sendSignInReward(slot: number): Promise<Answer<unknown>> {
    const answer = await ring(ask(10090003, { reward: slot }));
    const { value } = this.state;
    if (answer.ok) {
      if (value) this.state.set({ ...value, reward_num: answer.data.reward_num });
      Toast.Show(m.st.getLanguage(Language.SIGN_SUCCESS_GET_AWARD));
    }
    return answer;
  }
}
