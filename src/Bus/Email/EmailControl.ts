import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { EmailMainView } from './EmailMainView';
import { EmailModel } from './EmailModel';

const mainButton = 1300;

/** The mailbox. */
export class EmailControl implements AppModule {
  static readonly _name = 'email';
  readonly model = new EmailModel();
  private isListening = false;

  start(): void {}

  afterStart(): void {
    const icon = 'uiRes/main-view/icon_sys_youjian.png';
    const isShowDot = () => this.showNewMailRedDot();
    addTab(TabViewType.Social, EmailMainView, '邮件', icon, { viewTitle: '邮 件', isShowDot });
    watchDot(mainButton, this.model.mails.changed);
  }

  showEmailView(): Promise<void> {
    return m.common_tab.showETabViewByType(TabViewType.Social, EmailMainView._name);
  }

  showNewMailRedDot(): boolean {
    return this.model.isWaiting;
  }

  async checkIsHasUnreadEmail(): Promise<void> {
    await this.model.mails.load();
  }

  /** Hears of new letters from now on. */
  onNewEmailRemind(): void {
    if (this.isListening || !m.YMain.get_is_open(UIViewOpenID.SOCIAL_EMAIL)) return;
    this.isListening = true;
    hear(10260005, ({ total_count }) => {
      if (total_count > 0) void this.model.mails.load();
    });
  }
}

declare global {
  interface Registry {
    email: EmailControl;
  }
}
