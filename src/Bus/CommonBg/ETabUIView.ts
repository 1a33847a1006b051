import { Box, set } from '#engine';
import { ETabViewLayout } from '#layouts/Scenes/common/ETabView';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { uniq } from '#src/Torv/TorvCore/utils/lists';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { EngineUtil } from '#src/Torv/TorvEngine/utils/EngineUtil';
import { askDot } from '../Common/askDot';
import type { CurrencyItem, TopCoinType } from '../const/coins';
import { TabViewType } from '../const/TabViewType';
import type { ETabViewConfig, HelpLine, TabBtn } from './ETabViewConfig';

/** Who tells the frame what it doesn't know itself. */
export interface TabPresenter {
  getCoinItems(types: readonly TopCoinType[]): readonly CurrencyItem[];
  getBtnIconUrl(icon: string | undefined): string;
}

/** With as many tabs the list fills the bar, and scrolls when they don't fit. */
const manyTabs = 4;
const mostCoins = 3;
const designMiddle = 375;
const atlases = ResConfig.engineUIRes.atlas;

/** The frame around every page: title and money above, the tabs below. It selects tabs; the pages are their own. */
export class ETabUIView extends UIPanel<ETabViewLayout> {
  static readonly _name = 'ETabUIView';
  static readonly layout = ETabViewLayout;
  static readonly ress = [atlases.mainView, atlases.common_tabs_icon];
  /** Lies under the pages, and keeps touches from everything below them. */
  private static mask: Box | null = null;
  override layerType = LayerType.CommonTabLayer;

  config: ETabViewConfig = { type: '', tabBtns: [] };
  /** Place of the open tab; −1 for none. */
  btnSelectIndex = -1;
  curUIKey: string | undefined;
  private selected: TabBtn | undefined;
  /** The tab that was open when something else cleared the screen, which may show the frame again. */
  private hidden: TabBtn | undefined;
  private coinTypes: readonly TopCoinType[] = [];
  private presenter: TabPresenter | null = null;
  private readonly selection = new Latest();
  private readonly dots = new WeakMap<TabBtn, boolean>();

  static setClickMask(): void {
    ETabUIView.mask ??= set(new Box(), { hit: 'area', zOrder: -1 });
    const { mask } = ETabUIView;
    if (mask.parent) return;
    m.gLayerMgr.addNodeToLayer(mask, LayerType.UseCommonTabViewLayer);
    set(mask, { left: 0, right: 0, top: 0, bottom: 0 });
  }

  static removeClickMask(): void {
    ETabUIView.mask?.remove();
  }

  override afterInit(): void {
    const { goback, closeBtn, sub_btnList } = this.ui;
    goback.on('click', this.closeView, this);
    closeBtn.on('click', this.closeView, this);
    sub_btnList.pointerHandler = ({ kind }, index) => {
      if (kind === 'click') void this.onTabBtnSelect(index);
    };
    this.updateCoinNumShow();
  }

  setPresenter(presenter: TabPresenter): void {
    this.presenter = presenter;
  }

  /** Shows again as it was, when a story had cleared the screen: the page comes back by itself. */
  override afterShow(): void {
    super.afterShow();
    ETabUIView.setClickMask();
    this.selected = this.hidden;
    if (this.selected) this.refreshTabBtns();
  }

  override afterHide(): void {
    super.afterHide();
    ETabUIView.removeClickMask();
    this.hidden = this.selected;
    this.unselect();
  }

  /** The next show begins without an open tab. */
  forget(): void {
    this.hidden = undefined;
  }

  /** Takes over a window and opens one of its tabs; completes when the page is there. */
  async updateByConfig(config: ETabViewConfig | undefined, selectIndex = 0): Promise<void> {
    if (!config) return;
    if (config.type !== this.config.type) {
      if (this.selected) this.leave();
      this.unselect();
      this.curUIKey = undefined;
    }
    this.config = config;
    this.ui.sub_btn.visible = config.isShowTabBar ?? false;
    this.ui.sub_btnList.visible = !config.onlyShowBackBtn;
    this.followSelected();
    await this.updateTabBtns(config.tabBtns, selectIndex);
  }

  async updateTabBtns(buttons: readonly TabBtn[], selectIndex: number): Promise<void> {
    const { sub_btnList: list, sub_btn: bar } = this.ui;
    list.width = buttons.length < manyTabs ? buttons.length * list.cellWidth : bar.width - list.x;
    this.drawTabs();
    await this.onTabBtnSelect(selectIndex);
  }

  /** Opens a tab. A newer selection overtakes one whose page is still on its way. */
  async onTabBtnSelect(index: number): Promise<void> {
    const button = this.config.tabBtns[index];
    if (!button || index === this.btnSelectIndex) return;
    const isNewest = this.selection.begin();
    const { selected: previous, curUIKey: previousKey } = this;
    this.selected = button;
    this.btnSelectIndex = index;
    this.curUIKey = button.uiKey;
    this.showHead(button);
    this.drawTabs();
    this.ui.sub_btnList.reveal(index);

    this.config.onClickTabBtn?.(previousKey, button.uiKey, index);
    previous?.onUnSelect?.();
    const isShown = isNewest() && (await this.showPage(button));
    if (isNewest() && !isShown) this.unselect();
    if (this.selected !== button) button.onUnSelect?.();
    this.refreshTabBtns();
  }

  /** Draws the tabs anew, and asks for their dots. */
  refreshTabBtns(viewType?: string): void {
    if (!this.ui.sub_btn.visible || (viewType && viewType !== this.config.type)) return;
    this.followSelected();
    this.drawTabs();
  }

  updateViewTitle(title: string): void {
    const { view_title_l: label, title_box: box } = this.ui;
    label.text = title;
    box.width = label.width + 80;
  }

  /** The line below the title; without a text there is none. */
  updateViewDesText(text: string): void {
    this.ui.helpDes.text = text;
    this.ui.helpBox.visible = text !== '';
  }

  /** Buffs cost nothing that the bar could show. */
  updateCoinNumShow(hide = this.config.type === TabViewType.Buff): void {
    const { currencyList: list } = this.ui;
    const coins = this.presenter?.getCoinItems(this.coinTypes) ?? [];
    list.visible = !hide;
    list.fill(coins);
    EngineUtil.resetListWidth(coins.length, list, mostCoins);
  }

  closeView(): void {
    this.leave();
    m.uiMgr.closeUI(ETabUIView);
    this.forget();
  }

  private async showPage(button: TabBtn): Promise<boolean> {
    try {
      return (await button.onSelect?.()) !== false;
    } catch (error) {
      reportError(error);
      return false;
    }
  }

  private leave(): void {
    this.config.onClickBackBtn?.();
    this.selected?.onClickBackBtn?.();
  }

  private unselect(): void {
    this.selection.end();
    this.selected = undefined;
    this.btnSelectIndex = -1;
  }

  /** The feature may have added tabs, or made new ones for the same pages. */
  private followSelected(): void {
    if (!this.selected) return;
    this.btnSelectIndex = this.config.tabBtns.findIndex(({ uiKey }) => uiKey === this.curUIKey);
    this.selected = this.config.tabBtns[this.btnSelectIndex];
  }

  private showHead(button: TabBtn): void {
    const { config } = this;
    this.updateViewTitle(button.viewTitle ?? config.defaultTitle ?? '');
    this.updateViewDesText(button.viewDesText ?? '');
    this.placeHelp(button.viewDesTextConfig);
    this.coinTypes = uniq(button.coinTypes ?? config.defaultCoinTypes ?? []);
    this.updateCoinNumShow();
    this.ui.closeBtn.visible = Boolean(config.onClickBackBtn ?? button.onClickBackBtn);
  }

  /** Stands where the layout has it, unless the tab says otherwise. */
  private placeHelp({ x, y }: HelpLine = {}): void {
    const { helpBox } = this.ui;
    helpBox.centerX = x ? x - designMiddle + helpBox.width / 2 : helpBox.fromLayout('centerX');
    helpBox.top = y || helpBox.fromLayout('top');
  }

  private drawTabs(): void {
    const { tabBtns } = this.config;
    this.ui.sub_btnList.fill(tabBtns.map((button) => this.recordOf(button)));
    for (const button of tabBtns) {
      if (button.isShowDot) askDot(button.isShowDot, (isShown) => this.showDot(button, isShown));
    }
  }

  private recordOf(button: TabBtn) {
    return {
      name: button.showName.replace(/^(.)(.)$/u, '$1 $2'),
      skin: this.presenter?.getBtnIconUrl(button.icon),
      selectImg: button === this.selected,
      dot: this.dots.get(button) ?? false,
    };
  }

  /** The answer may come when the list shows other tabs. */
  private showDot(button: TabBtn, isShown: boolean): void {
    if (isShown === (this.dots.get(button) ?? false)) return;
    this.dots.set(button, isShown);
    this.ui.sub_btnList.setRecord(this.config.tabBtns.indexOf(button), this.recordOf(button));
  }
}
