import { Language } from '#src/Const/Language';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { onceOpen } from '../Common/opening/onceOpen';
import { renewDaily } from '../Common/opening/renewDaily';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { SignInModel } from './SignInModel';
import { ActivaCodeUIView } from './UI/ActivaCodeUIView';
import { SignInRewardPopUIView } from './UI/SignInRewardPopUIView';
import { SignInUIView } from './UI/SignInUIView';

const signInView = 391001;
const mainButton = 202;

/** Signing in every day, and codes that give something. */
export class SignInModule implements AppModule {
  static readonly _name = 'signin_m';
  readonly model = new SignInModel();

  start(): void {}

  afterStart(): void {
    onceOpen(signInView, this.initSignInModel, this);
  }

  showSignInUIView(): Promise<void> {
    return m.common_tab.showETabViewByType(TabViewType.Welfare, SignInUIView._name);
  }

  /** Tells what a total of so many signed days gives. */
  showRewardPopUI(day: number): Promise<void> {
    return openWith(SignInRewardPopUIView, day);
  }

  /** Whether today is still to be signed. */
  showRedot(): boolean {
    return this.model.state.known()?.flag === 0;
  }

  /** The dot of the main-screen button, behind which several features wait. */
  showWefaleDot(): boolean {
    return (
      this.showRedot() ||
      m.achievement_m.displayRedDot() ||
      m.levelAward_m.displayRedDot() ||
      m.cashew_m.displayRedDot()
    );
  }

  private initSignInModel(): void {
    const name = m.st.getLanguage(Language.SIGN_SUCCESS_SIGN_TITLE);
    const icon = 'uiRes/common-tabs-icon/icon_sys_meiriqiandao.png';
    addTab(TabViewType.Welfare, SignInUIView, name, icon, { isShowDot: () => this.showRedot() });
    const codeIcon = 'uiRes/main-view/icon_sys_jihuoma.png';
    addTab(TabViewType.Welfare, ActivaCodeUIView, '激活码', codeIcon);
    watchDot(mainButton, this.model.state.changed);
    renewDaily(this.model.state);
    void this.model.state.load();
  }
}

declare global {
  interface Registry {
    signin_m: SignInModule;
  }
}
