import type { vorlane_pt } from '#messages';
import { Language } from '#src/Const/Language';
import { Module } from '#src/Torv/TorvCore/Module';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import type { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { refuse, tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { DotQuery } from '../Common/opening/askDot';
import { onceOpen } from '../Common/opening/onceOpen';
import { renewDaily } from '../Common/opening/renewDaily';
import { watchDot } from '../Common/opening/watchDot';
import { ETabBtn } from '../CommonBg/ETabBtn';
import type { ETabViewConfig, TabBtn } from '../CommonBg/ETabViewConfig';
import { Bounties } from './Bounties';
import { GuildBosses } from './boss/GuildBosses';
import { guildDots } from './dots';
import { GuildNews, Office } from './GuildConst';
import { GuildModel } from './GuildModel';
import { GuildApplyListDialog } from './UI/GuildApplyListDialog';
import { GuildBossRewardShowView } from './UI/GuildBossRewardShowView';
import { GuildBossView } from './UI/GuildBossView';
import { GuildBoxView } from './UI/GuildBoxView';
import { GuildHallView } from './UI/GuildHallView';
import { GuildInfoView } from './UI/GuildInfoView';
import { GuildListView } from './UI/GuildListView';
import { GuildMissionView } from './UI/GuildMissionView';
import { GuildQuickenDialog } from './UI/GuildQuickenDialog';
import { GuildSkillView } from './UI/GuildSkillView';
import { GuildStoreView } from './UI/GuildStoreView';
import { GuildSystemView } from './UI/GuildSystemView';
import { GuildTipDialog } from './UI/GuildTipDialog';
import { GuildBossDpsView } from './UI/guildBossDpsView';

const ETabGuildType = 'Guild';
const GUILD_VIEW_ID = 391901;
const missionsViewId = 391902;
const [mainButton, helpButton] = [307, 501];

/** Windows over the guild's own, which go with the guild. */
const windows = [
  GuildHallView,
  GuildSkillView,
  GuildStoreView,
  GuildBoxView,
  GuildMissionView,
  GuildQuickenDialog,
  GuildTipDialog,
  GuildApplyListDialog,
  GuildBossDpsView,
  GuildBossRewardShowView,
];

/** The player's guild: its window, which changes with his place in it, and what waits there. */
export class GuildModule extends Module {
  static readonly _name = 'guild_m';
  readonly model = new GuildModel();
  readonly bounties = new Bounties(this.model);
  readonly bosses = new GuildBosses(this.model);
  /** The window has the pages of a member, or the list alone. */
  readonly config: ETabViewConfig = { type: ETabGuildType, isShowTabBar: true, tabBtns: [] };
  private readonly ofMember = [
    tab(GuildSystemView, '兵团功能', 'guild1/icon_sys_zongmengongneng', () => this.checkSystem()),
    tab(GuildInfoView, '兵团信息', 'guild1/icon_sys_zongmenxinxi', () => guildDots.applications(this.model)),
    tab(GuildBossView, '兵团Boss', 'main-view/icon_sys_zongmengongxian', () => guildDots.bosses(this.model)),
    tab(GuildListView, '兵团列表', 'guild1/icon_sys_zongmenliebiao'),
  ];
  private readonly ofStranger = [tab(GuildListView, '兵团列表', 'guild1/icon_sys_zongmenliebiao')];

  override afterStart(): void {
    m.common_tab.registETabView(this.config);
    onceOpen(GUILD_VIEW_ID, this.onGuildOpen, this);
    onceOpen(missionsViewId, this.onGuildMissionOpen, this);
  }

  get isGuild(): boolean {
    return this.model.guildId > 0;
  }
  get guildId(): number {
    return this.model.guildId;
  }
  get guildLv(): number {
    return this.model.state.value?.faction_lv ?? 0;
  }
  get guildpos(): number {
    return this.model.office;
  }
  get guildSystemInfo(): vorlane_pt.Sc_10200020 | undefined {
    return this.model.system.value;
  }

  /** Opens the yard; without a guild the list of those that one can join. */
  async showGuildListView(): Promise<void> {
    await this.showWindow(this.isGuild ? GuildSystemView : GuildListView);
  }

  /** Opens the yard; false without a guild, of which the player is told. */
  async showGuildSystem(): Promise<boolean> {
    if (!this.isGuild) refuse('你没有加入兵团');
    else await this.showWindow(GuildSystemView);
    return this.isGuild;
  }
  showGuildHall(): Promise<void> {
    return this.showPlace(GuildHallView);
  }
  showGuildSkill(): Promise<void> {
    return this.showPlace(GuildSkillView);
  }
  showGuildStore(): Promise<void> {
    return this.showPlace(GuildStoreView);
  }
  showGuildBox(): Promise<void> {
    return this.showPlace(GuildBoxView);
  }
  showGuildMission(): Promise<void> {
    return this.showPlace(GuildMissionView);
  }
  async showGuildInfoView(): Promise<void> {
    await m.uiMgr.showUI(GuildInfoView);
  }
  async showGuildQuickenDialog(): Promise<void> {
    if (this.isGuild) await m.uiMgr.showUI(GuildQuickenDialog);
    else refuse('你没有加入兵团');
  }

  /** Something waits in the yard, at its gate or before its bosses. */
  showGuildDot(): boolean {
    const { applications, bosses } = guildDots;
    return this.isGuild && [this.checkSystem(), applications(this.model), bosses(this.model)].includes(true);
  }
  /** A hero can learn something in the research centre. */
  showResearchDot(): boolean {
    return this.isGuild && guildDots.research(this.model);
  }
  /** A member asks for help. */
  guildMissionDot(): boolean {
    return this.isGuild && this.callers > 0;
  }

  /** Leads back to a boss whose fight a lost connection has broken off. */
  reGuildBossFight(): void {
    this.bosses.resume();
  }

  onHideGuildView(): void {
    for (const view of windows) m.uiMgr.hideUI(view);
  }

  /** Each place asks for what it doesn't know yet. */
  private checkSystem(): boolean {
    const { boxes, hall, research, shop, bounties } = guildDots;
    return [boxes, hall, research, shop, bounties].map((dot) => dot(this.model)).includes(true);
  }

  private get callers(): number {
    return this.model.calls.known()?.accelerate_list.length ?? 0;
  }

  private onGuildOpen(): void {
    const { model } = this;
    const { state, system, info, applications, hall, research, shop, boxes, points, bounties } = model;
    const watched = [...model.yard, applications, model.bosses].map(({ changed }) => changed);
    watchDot(mainButton, state.changed, m.YMain.coinItemChange, ...watched);
    renewDaily(hall, bounties, points, model.calls);
    void state.load().then(() => {
      if (this.isGuild) void system.load();
    });
    this.bosses.listen();
    hear(10200017, (push) => this.onPlaceChange(push));
    hear(10200020, (push) => system.set(push));
    hear(10250001, (push) => hall.set(push));
    hear(10230001, (push) => research.set(push));
    hear(10240001, (push) => shop.set(push));
    hear(10200014, (push) => applications.set(push));
    hear(10270001, (push) => boxes.set(push));
    hear(10270004, (push) => points.set(push));
    hear(10200021, ({ role_list, master_name }) => {
      const { value } = info;
      const [basics] = value?.bassinfo_list ?? [];
      const count = (office: Office) => role_list.filter(({ position }) => position === office).length;
      const [deputy, elder] = [count(Office.deputy), count(Office.elder)];
      if (value) Object.assign(value, { role_list, deputy, elder });
      if (basics) Object.assign(basics, { role_sum: role_list.length, faction_boss: master_name });
      info.set();
    });
  }

  private onGuildMissionOpen(): void {
    const { bounties, calls, state } = this.model;
    calls.changed.add(() => {
      if (this.callers > 0) m.main_m.activeBtn(helpButton);
      else m.main_m.unActiveBtn(helpButton);
    });
    watchDot(helpButton, calls.changed);
    // the button shows only for who calls, so nobody else would ask
    state.changed.add(() => this.guildMissionDot());
    this.guildMissionDot();
    hear(10310004, (push) => calls.set(push));
    hear(10310006, ({ accelerate_list }) => {
      if (calls.value) calls.value.accelerate_list = accelerate_list;
      calls.set();
    });
    hear(10310003, () => void bounties.load());
    hear(10310002, () => void bounties.load());
  }

  private onPlaceChange(push: vorlane_pt.Sc_10200017): void {
    this.model.state.set(push);
    if (push.state === GuildNews.joined) {
      void this.model.system.load();
      if (m.uiMgr.isShowing(GuildListView)) void this.welcome();
    } else if (this.isOpen && (push.state === GuildNews.dissolved || push.state === GuildNews.expelled)) {
      this.farewell(push.state === GuildNews.dissolved ? '您的兵团已解散' : '您已被踢出兵团');
    }
  }

  /** The player has come in while he was looking for a guild. */
  private async welcome(): Promise<void> {
    tell('欢迎加入');
    await this.moveIn();
  }

  /** Opens the window anew, with the pages that the player has now. */
  async moveIn(): Promise<void> {
    this.onHideGuildView();
    m.common_tab.hideETabView();
    await this.showGuildListView();
  }

  /** Whether one of the window's pages is on the screen. */
  private get isOpen(): boolean {
    return [GuildListView, GuildSystemView, GuildInfoView, GuildBossView].some((page) =>
      m.uiMgr.isShowing(page),
    );
  }

  private farewell(content: string): void {
    const leave = (): void => {
      if (!this.isOpen) return;
      this.onHideGuildView();
      m.common_tab.hideETabView();
    };
    void m.common_tips.showTipsDialog({
      content,
      sureBtn: { btnName: m.st.getLanguage(Language.COM_CONFIRM), cb: leave },
      onClose: leave,
    });
  }

  /** Opens the window with one of its pages. */
  async showWindow(page: ViewClass<UIPanel>): Promise<void> {
    this.config.tabBtns = this.isGuild ? this.ofMember : this.ofStranger;
    await m.common_tab.showETabViewByType(ETabGuildType, page._name);
  }

  private async showPlace(view: ViewClass<UIPanel>): Promise<void> {
    if (await this.showGuildSystem()) await m.uiMgr.showUI(view);
  }
}

const tab = (
  page: ViewClass<UIPanel>,
  name: string,
  icon: string,
  isShowDot: DotQuery = () => false,
): TabBtn => Object.assign(ETabBtn.create(ETabGuildType, page, name, `uiRes/${icon}.png`), { isShowDot });

declare global {
  interface Registry {
    guild_m: GuildModule;
  }
}
