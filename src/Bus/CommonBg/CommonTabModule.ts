import type { Node, Point } from '#engine';
import type { CurrencyItem, TopCoinType } from '#src/Const/coins';
import { Module } from '#src/Torv/TorvCore/Module';
import { UILoadStateType } from '#src/Torv/TorvCore/UI/UIMgr';
import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import type { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { closeWindows } from '../Common/pages/closeWindows';
import { coverWhile } from '../Common/touch/coverWhile';
import type { TabPresenter } from './ETabHead';
import { ETabUIView } from './ETabUIView';
import type { ETabViewConfig, TabBtn } from './ETabViewConfig';
import { PageAbove } from './PageAbove';
import { type HeadDot, type HeadsLayout, type OnClickHead, RoleHeadListComp } from './RoleHeadListComp';

/** Knows the tabs of every window, and shows a window in the frame that all share. */
export class CommonTabModule extends Module implements TabPresenter {
  static readonly _name = 'common_tab';
  readonly tabViewConfigMap = new Map<string, ETabViewConfig>();
  /** Absent until the first window opens. */
  etabView: ETabUIView | null = null;
  private above: PageAbove | null = null;
  private readonly roleListComp = new RoleHeadListComp();

  override afterStart(): void {
    m.YMain.coinItemChange.add(() => this.etabView?.updateCoinNumShow());
  }

  /** Adds a window. The record stays the feature's own, which may change it. */
  registETabView(config: ETabViewConfig | null | undefined): void {
    if (!config) return;
    if (!config.type) {
      ELog.w('注册类型为空');
    } else if (this.tabViewConfigMap.has(config.type)) {
      ELog.w(`重复注册ETabViewConfig:${config.type}`);
      ELog.w('如果需要增加TabBtn，请使用registETabBtn');
    } else {
      this.tabViewConfigMap.set(config.type, config);
    }
  }

  /** Adds a tab to its window, which comes into being with the first one. */
  registETabBtn(btn: TabBtn | null | undefined, onlyShowBackBtn = false, isShowTabBar = true): void {
    if (!btn) return;
    btn.sortPriority ??= 0;
    const config = this.tabViewConfigMap.get(btn.type);
    if (!config) {
      this.registETabView({ type: btn.type, isShowTabBar, onlyShowBackBtn, tabBtns: [btn] });
      return;
    }
    config.tabBtns.push(btn);
    config.tabBtns.sort((a, b) => (a.sortPriority ?? 0) - (b.sortPriority ?? 0));
    this.refreshETabViewBtns(btn.type);
  }

  /** Whether this very record was added. */
  hasRegiestBtn(btn: TabBtn): boolean {
    return this.tabViewConfigMap.get(btn.type)?.tabBtns.includes(btn) ?? false;
  }

  /**
   * Opens a window with the tab of a page, else with the first; completes when the page is there. A detour leads back to
   * the window that was open.
   */
  async showETabViewByType(type: string, selectUIKey?: string, isDetour = false): Promise<void> {
    const config = this.tabViewConfigMap.get(type);
    if (!config) {
      if (type) ELog.e(`ETabView功能类型不存在:${type}`);
      return;
    }
    if (config.tabBtns.length === 0) return;
    if (this.above?.isShow()) this.hideETabView();
    const origin = isDetour ? this.etabView?.openTab : undefined;
    // nothing below may be touched while the frame loads
    ETabUIView.setClickMask();
    if (!this.etabView?.isShow()) this.etabView?.forget();
    const view = await m.uiMgr.showUI(ETabUIView);
    // without the frame nobody gets out of a page, also when that was closed at once
    if (!view?.isShow()) {
      ETabUIView.removeClickMask();
      return;
    }
    this.etabView = view;
    view.setPresenter(this);
    await view.updateByConfig(config, this.getBtnUIKeyIndex(config, selectUIKey), origin);
  }

  /** Opens the page of a tab over all that is open, which the way back leads to. */
  async showAbove(page: ViewClass<UIPanel>, tab: TabBtn): Promise<void> {
    const loaded = Promise.all([m.uiMgr.loadUIAsync(page, true), m.uiMgr.loadUIAsync(PageAbove, true)]);
    const [view, frame] = await coverWhile(loaded);
    if (!view || !frame || view.isShow()) return;
    this.above = frame;
    frame.setPresenter(this);
    frame.open(view, tab);
  }

  hideETabView(): void {
    if (this.above?.isShow()) {
      // whoever goes elsewhere from there doesn't come back
      this.above.leave();
      closeWindows();
      return;
    }
    if (this.etabView) this.etabView.closeView();
    else if (m.uiMgr.isState(ETabUIView, UILoadStateType.LOADING)) m.uiMgr.hideUI(ETabUIView);
  }

  /** Whether a window is open, with whichever of its pages. */
  isOpen(type: string): boolean {
    return this.etabView?.openTab?.type === type;
  }

  /** Has the dots of the open window asked again; of one type only, if it is given. */
  refreshETabViewBtns(viewType?: string): void {
    this.etabView?.refreshTabBtns(viewType);
  }

  /** The first tab when none has the key. */
  getBtnUIKeyIndex(config: ETabViewConfig, uiKey: string | undefined): number {
    return Math.max(
      0,
      config.tabBtns.findIndex((btn) => btn.uiKey === uiKey),
    );
  }

  /** The squad's heads when they can be shown. */
  async loadRoleHeadList(): Promise<RoleHeadListComp | undefined> {
    return (await this.roleListComp.loadRes()) ? this.roleListComp : undefined;
  }

  /**
   * Puts the squad's heads into a page, above the tabs unless `layout` or `pos` says otherwise. With
   * `onGotoCreateRole` a free place leads to the next hero.
   */
  async showRoleListIn(
    parent: Node,
    onClick?: OnClickHead,
    isShowDot?: HeadDot,
    onGotoCreateRole?: () => void,
    layout?: HeadsLayout,
    pos?: Point,
  ): Promise<void> {
    const heads = await this.loadRoleHeadList();
    heads?.init(parent, onClick, isShowDot, onGotoCreateRole);
    if (pos) heads?.setPos(pos);
    if (layout) heads?.setLayout(layout);
  }

  /** Asks for the dots of the heads again. */
  refreshRoleList(): void {
    this.roleListComp.refreshList();
  }

  hideRoleList(): void {
    this.roleListComp.hide();
  }

  /** Without an id the first hero is chosen. */
  selectRoleByHid(hid?: number | null): void {
    this.roleListComp.selectRoleByHid(hid);
  }

  getCoinItems(types: readonly TopCoinType[]): CurrencyItem[] {
    return m.YMain.getCurrencyItemByTypes(types).filter((item) => item !== undefined);
  }

  getBtnIconUrl(icon: string | undefined): string {
    return icon || 'uiRes/main-view/icon_02.png';
  }
}

declare global {
  interface Registry {
    common_tab: CommonTabModule;
  }
}
