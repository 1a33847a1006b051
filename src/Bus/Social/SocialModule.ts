import type { AppModule } from '#src/Torv/TorvCore/Module';
import { mostHits } from '#src/Torv/TorvCore/Net/AccountApi';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { SocialModel } from './SocialModel';
import { SocialApplyView } from './UI/SocialApplyView';
import { SocialBlackListView } from './UI/SocialBlackListView';
import { SocialChatListView } from './UI/SocialChatListView';
import { SocialFriendsView } from './UI/SocialFriendsView';

/** The window; the mailbox has another one with nearly the same name. */
const ETabSocialType = 'Socail';
const viewId = 392006;
const mainButton = 1200;

/** Friends, blocked players, contacts and applications. */
export class SocialModule implements AppModule {
  static readonly _name = 'social_m';
  readonly model = new SocialModel();
  /** The applications have been looked at since the last one came. */
  private isRead = false;

  start(): void {}

  afterStart(): void {
    add(SocialFriendsView, '好友', 'haoyouliebiao');
    add(SocialBlackListView, '黑名单', 'heimigndan');
    add(SocialChatListView, '联系人', 'lianxirenliebiao', () => this.chatRedDot());
    add(SocialApplyView, '申请列表', 'shenqingliebiao', () => this.applyRedDot());
    onceOpen(viewId, this.onSocialOpen, this);
  }

  onSocialOpen(): void {
    const { applications, contacts } = this.model;
    watchDot(mainButton, applications.changed, contacts.changed);
    void this.reqApply();
    void this.reqChatList();
    this.onMonitorApply();
    this.onMonitorChatList();
    this.onMonitorChat();
    this.onMonitorFriends();
    // menus tell friends from strangers, also before the list was open
    void this.model.friends.load();
  }

  showFriendsView(): Promise<void> {
    return m.common_tab.showETabViewByType(ETabSocialType, SocialFriendsView._name);
  }

  reqApply(): Promise<Answer<unknown>> {
    return this.model.applications.load();
  }

  reqChatList(): Promise<Answer<unknown>> {
    return this.model.contacts.load();
  }

  showRedDot(): boolean {
    return this.applyRedDot() || this.chatRedDot();
  }

  applyRedDot(): boolean {
    return !this.isRead && (this.model.applications.value?.apply_info_list.length ?? 0) > 0;
  }

  /** Somebody has written. */
  chatRedDot(): boolean {
    const contacts = this.model.contacts.value?.aontact_list_info ?? [];
    return contacts.some(({ red_dot, role_id }) => red_dot === 0 && !this.model.isTalkingWith(role_id));
  }

  setIsRead(): void {
    this.isRead = true;
    m.common_tab.refreshETabViewBtns(ETabSocialType);
    m.main_m.updateBtnById(mainButton);
  }

  setNoRead(): void {
    if (!m.uiMgr.isShowing(SocialApplyView)) this.isRead = false;
  }

  socialSearch(name: string): Promise<boolean> {
    return this.model.reqSearch(name, mostHits);
  }

  private onMonitorApply(): void {
    hear(10360004, (push) => {
      this.setNoRead();
      this.model.applications.set(push);
    });
  }

  private onMonitorChatList(): void {
    hear(10360013, (push) => this.model.contacts.set(push));
  }

  private onMonitorChat(): void {
    hear(10360014, (push) => this.model.hear(push));
  }

  /** A friendship has ended, or somebody has agreed to one. */
  private onMonitorFriends(): void {
    hear(10360012, ({ role_id }) => this.model.dropFriend(role_id));
    hear(10360011, (push) => this.model.friends.set(push));
  }
}

function add(page: ViewClass, name: string, icon: string, isShowDot = () => false): void {
  addTab(ETabSocialType, page, name, `uiRes/main-view/icon_sys_${icon}.png`, { isShowDot });
}

declare global {
  interface Registry {
    social_m: SocialModule;
  }
}
