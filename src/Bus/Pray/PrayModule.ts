import type { vorlane_pt } from '#messages';
import { TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { onCampaign } from '../Common/opening/onCampaign';
import { renewDaily } from '../Common/opening/renewDaily';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { PrayModel } from './PrayModel';
import { PrayGetAwardTip } from './UI/PrayGetAwardTip';
import { PrayUIView } from './UI/PrayUIView';

const campaign = 9;
const mainButton = 204;
/** Behind the time that is left. */
const helpPlace = { x: 328, y: 124 };
const coinTypes = [TopCoinType.gold_coin, TopCoinType.diamond];

/** A machine that grants wishes for some days. What it gives lies in a store of its own, which the bag keeps. */
export class PrayModule implements AppModule {
  static readonly _name = 'pray_m';
  readonly model = new PrayModel();
  /** The campaign has been open, so there are pages. */
  private hasPages = false;

  start(): void {}

  /** Supply cards show by its key what they bring. */
  afterStart(): void {
    m.uiMgr.registUI(PrayGetAwardTip);
  }

  /** Hears when it opens and closes, and what others wish. */
  onMonitor(): void {
    onCampaign(campaign, {
      open: () => {
        m.main_m.unLockBtnById(mainButton);
        this.initPrayModel();
        void this.model.load();
      },
      close: () => {
        m.main_m.lockBtnById(mainButton);
        // the pages stay, and say that it is over
        this.model.edit(() => ({ end_time: 0, free_draw_times: 0 }));
      },
    });
    hear(10490006, ({ server_log_list }) =>
      this.model.edit(({ server_log }) => ({ server_log: [...server_log, ...server_log_list] })),
    );
    hear(10490007, ({ lucky_reward }) => this.model.edit(() => ({ lucky_reward })));
  }

  showPrayUIView(): Promise<void> {
    return m.common_tab.showETabViewByType(TabViewType.Pray, PrayUIView._name);
  }

  /** The dot of the main-screen button. */
  showPrayDot(): boolean {
    return this.showRedot() || this.showPrayStorageDot();
  }

  /** Whether a wish is free, or luck has brought a reward. */
  showRedot(): boolean {
    return this.model.isFree || this.showLuckDot();
  }

  showLuckDot(): boolean {
    return this.model.hasReward;
  }

  showPrayStorageDot(): boolean {
    return Boolean(m.bag_m.getAllPrayStorageGoodsId()?.length);
  }

  /** Takes a stack into the bag. */
  async sendPrayStorageOne(id: number): Promise<void> {
    explain(await ask(10490004, { id }));
  }

  /** Takes everything into the bag; what finds no room there stays. */
  async sendPrayStorageAll(): Promise<Answer<vorlane_pt.Sc_10490005>> {
    const answer = await ask(10490005, { id: 1 });
    void this.model.load();
    return answer;
  }

  private initPrayModel(): void {
    if (this.hasPages) return;
    this.hasPages = true;
    const text = (id: number): string => m.st.getLanguage(id);
    const rules = [text(Language.PRAY_TITLE), m.st.getTxt(Language.PRAY_TITLE) ?? ''] as const;
    addTab(TabViewType.Pray, PrayUIView, text(Language.PRAY_TAB_TITLE_1), 'uiRes/main-view/act_pray.png', {
      coinTypes,
      isShowDot: () => this.showRedot(),
      viewDesText: '规则',
      viewDesTextConfig: { ...helpPlace, params: [rules] },
    });
    m.bag_m.addPrayStorage({ coinTypes, isShowDot: () => this.showPrayStorageDot() });
    watchDot(mainButton, this.model.changed, m.bag_m.item_num_change);
    renewDaily(this.model);
  }
}

declare global {
  interface Registry {
    pray_m: PrayModule;
  }
}
