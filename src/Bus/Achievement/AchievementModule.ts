import { TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { type AchievementCategory, AchievementModel } from './AchievementModel';
import { AchievementUIView } from './view/AchievementUIView';

/** Button of the main screen that leads to whatever is given away. */
const welfareButton = 202;
const coinTypes = [TopCoinType.honner, TopCoinType.gold_coin, TopCoinType.diamond];

/** Goals that go on for months, and what they give. */
export class AchievementModule implements AppModule {
  static readonly _name = 'achievement_m';
  readonly model = new AchievementModel();
  private _isInited = false;

  start(): void {}

  /** Begins once the page is open, now or later. */
  initModule(): void {
    if (this._isInited) return;
    this._isInited = true;
    const { ACHIEVEMENT } = UIViewOpenID;
    if (m.YMain.get_is_open(ACHIEVEMENT)) this.onFuncOpen();
    else onceOpen(ACHIEVEMENT, this.onFuncOpen, this);
  }

  showAchievementUIView(): Promise<void> {
    return m.common_tab.showETabViewByType(TabViewType.Welfare, AchievementUIView._name);
  }

  displayRedDot(): boolean {
    return this.model.displayRedDotGetAward();
  }

  getAchievementData(): AchievementCategory[] {
    return this.model.achievementItem;
  }

  private onFuncOpen(): void {
    const name = m.st.getLanguage(Language.ACHIEVEMENT);
    const icon = 'uiRes/main-view/icon_sys_chengjiu.png';
    const isShowDot = () => this.displayRedDot();
    addTab(TabViewType.Welfare, AchievementUIView, name, icon, { isShowDot, coinTypes });
    watchDot(welfareButton, this.model.steps.changed);
    this.model.listenAchievementChange();
    void this.model.send_Get_Achieved();
  }
}

declare global {
  interface Registry {
    achievement_m: AchievementModule;
  }
}
