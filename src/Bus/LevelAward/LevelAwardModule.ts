import type { vorlane_pt } from '#messages';
import { TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { onCampaign } from '../Common/opening/onCampaign';
import { watchDot } from '../Common/opening/watchDot';
import { coverWhile } from '../Common/touch/coverWhile';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { LevelAwardModel, type LevelAwardTier } from './LevelAwardModel';
import { LevelAwardUIView } from './UI/LevelAwardUIView';

const campaign = 11;
/** Button of the main screen that leads to whatever is given away. */
const welfareButton = 202;
const coinTypes = [TopCoinType.honner, TopCoinType.gold_coin, TopCoinType.diamond];

/** Rewards for the levels that heroes reach while the campaign runs. */
export class LevelAwardModule implements AppModule {
  static readonly _name = 'levelAward_m';
  readonly model = new LevelAwardModel();
  private _isInited = false;
  /** The campaign has been open, so there is a page. */
  private hasPage = false;

  start(): void {}

  initModule(): void {
    if (this._isInited) return;
    this._isInited = true;
    const { LEVEL_AWARD } = UIViewOpenID;
    onCampaign(campaign, {
      open: () => {
        m.main_m.unLockBtnById(welfareButton);
        m.YMain.set_is_open(LEVEL_AWARD, true);
        void this.getLevelAward();
        this.initLevelAwardModel();
      },
      // the page stays, and says that it is over
      close: () => {
        m.YMain.set_is_open(LEVEL_AWARD, false);
        this.model.states.changed.dispatch();
      },
    });
  }

  /** End of the campaign, in seconds since 1970. */
  get closeDate(): number {
    return this.model.closeDate;
  }

  /** Milliseconds left; below 0 after the end. */
  getEndTime(): number {
    return this.closeDate * 1000 - DateUtil.serverTime;
  }

  getLevelAward(): Promise<Answer<unknown>> {
    return this.model.states.load();
  }

  getLevelAwardAward(tier: number): Promise<Answer<vorlane_pt.Sc_10530002>> {
    return this.model.send_Get_LevelAward_Award(tier);
  }

  getLevelAwardData(): LevelAwardTier[] {
    return this.model.levelAwardItem;
  }

  displayRedDot(): boolean {
    return m.YMain.get_is_open(UIViewOpenID.LEVEL_AWARD) && this.model.displayRedDotGetAward();
  }

  async showLevelAwardUIView(): Promise<void> {
    await m.common_tab.showETabViewByType(TabViewType.Welfare, LevelAwardUIView._name);
    await coverWhile(this.getLevelAward(), '正在请求', 0);
  }

  /** Hangs up the page when the campaign opens for the first time. */
  initLevelAwardModel(): void {
    if (this.hasPage) return;
    this.hasPage = true;
    const name = m.st.getLanguage(Language.LEVEL_AWARD);
    const icon = 'uiRes/common-tabs-icon/icon_sys_meiriqiandao.png';
    const isShowDot = () => this.displayRedDot();
    addTab(TabViewType.Welfare, LevelAwardUIView, name, icon, { isShowDot, coinTypes });
    watchDot(welfareButton, this.model.states.changed);
    this.model.listenLevelAwardChange();
  }
}

declare global {
  interface Registry {
    levelAward_m: LevelAwardModule;
  }
}
