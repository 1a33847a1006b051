import { TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { onceOpen } from '../Common/opening/onceOpen';
import { renewDaily } from '../Common/opening/renewDaily';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { Tree } from './Tree';
import { CashewUIView } from './UI/CashewUIView';

const view = 400801;
const welfareButton = 202;
const coinTypes = [TopCoinType.honner, TopCoinType.gold_coin, TopCoinType.diamond];

/** The money tree, which gives gold to whoever shakes it. */
export class CashewModule implements AppModule {
  static readonly _name = 'cashew_m';
  readonly tree = new Tree();
  /** How many times over the last shake brought its gold, until the page has shown it. */
  multiple = 1;

  start(): void {}

  afterStart(): void {
    onceOpen(view, this.open, this);
  }

  showCashewUIView(): Promise<void> {
    return m.common_tab.showETabViewByType(TabViewType.Welfare, CashewUIView._name);
  }

  /** Whether a shake can be had for nothing. */
  displayRedDot(): boolean {
    if (!m.YMain.get_is_open(view)) return false;
    const { consume = 0, surplus_innum = 0 } = this.tree.known()?.tree_msg ?? {};
    return consume <= 0 && surplus_innum > 0;
  }

  /** The first shake is free, the next one costs: until the server has answered, nobody knows which one it is. */
  async sendCashewAction(): Promise<Answer<unknown>> {
    this.tree.forget();
    const answer = await ask(10570002, { id: 1 });
    if (answer.ok) {
      this.multiple = answer.data.dorp_multiple || 1;
      this.tree.set(answer.data);
    }
    return answer;
  }

  private open(): void {
    const text = (id: number): string => m.st.getLanguage(id);
    const title = text(Language.CASHEW_NOTICE_1);
    addTab(TabViewType.Welfare, CashewUIView, text(Language.CASHEW), 'uiRes/main-view/money_tree.png', {
      coinTypes,
      isShowDot: () => this.displayRedDot(),
      viewDesText: title,
      viewDesTextConfig: { params: [[title, text(Language.CASHEW_RULE_DES_1)]] },
    });
    watchDot(welfareButton, this.tree.changed);
    renewDaily(this.tree);
    void this.tree.load();
  }
}

declare global {
  interface Registry {
    cashew_m: CashewModule;
  }
}
