import { Image, set } from '#engine';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { askDot } from '../Common/opening/askDot';
import { outlastTap } from '../Common/touch/outlastTap';
import { ETabHead } from './ETabHead';
import type { ETabViewConfig, TabBtn } from './ETabViewConfig';

/** With as many tabs the list fills the bar, and scrolls when they don't fit. */
const manyTabs = 4;
/** As many tabs fit; of one more, enough shows to pull it in. */
const mostTabs = 6;
/** Names with more characters run into each other. */
const longName = 4;
const icon = { top: 11, width: 52, height: 52 };
/** Above two lines. */
const smallIcon = { top: 4, width: 42, height: 42 };
const atlases = ResConfig.engineUIRes.atlas;
/** The wall before which the pages stand. */
const wall = 'uiRes/page_ground.jpg';

/** The frame around every page: title and money above, the tabs below. It selects tabs; the pages are their own. */
export class ETabUIView extends ETabHead {
  static readonly _name = 'ETabUIView';
  static readonly ress = [atlases.mainView, atlases.common_tabs_icon, wall];
  /** Lies under the pages, and keeps touches from everything below them; the wall, while a page is on its way. */
  private static mask: Image | null = null;
  override layerType = LayerType.CommonTabLayer;

  /** Place of the open tab; −1 for none. */
  btnSelectIndex = -1;
  curUIKey: string | undefined;
  private selected: TabBtn | undefined;
  /** The tab that was open when something else cleared the screen, which may show the frame again. */
  private hidden: TabBtn | undefined;
  /** Where the way back leads, if not out of the frame. */
  private origin: TabBtn | undefined;
  private readonly selection = new Latest();
  private readonly dots = new WeakMap<TabBtn, boolean>();

  static setClickMask(): void {
    ETabUIView.mask ??= set(new Image(), { hit: 'area', zOrder: -1 });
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
    goback.on('click', this.goBack, this);
    closeBtn.on('click', this.closeView, this);
    sub_btnList.pointerHandler = ({ kind }, index) => {
      if (kind === 'click') void this.onTabBtnSelect(index);
    };
    this.updateCoinNumShow();
  }

  /** Shows again as it was, when a story had cleared the screen: the page comes back by itself. */
  override afterShow(): void {
    super.afterShow();
    // the tabs come to lie over the buttons that lead here
    outlastTap();
    ETabUIView.setClickMask();
    if (ETabUIView.mask) ETabUIView.mask.skin = wall;
    this.selected = this.hidden;
    if (this.selected) this.refreshTabBtns();
  }

  override afterHide(): void {
    super.afterHide();
    // what lay below may lead elsewhere
    outlastTap();
    ETabUIView.removeClickMask();
    this.hidden = this.selected;
    this.unselect();
  }

  /** The next show begins without an open tab. */
  forget(): void {
    this.hidden = undefined;
  }

  /** The open tab; nothing while the frame is closed. */
  get openTab(): TabBtn | undefined {
    return this.isShow() ? this.selected : undefined;
  }

  /** Takes over a window and opens one of its tabs; completes when the page is there. */
  async updateByConfig(config: ETabViewConfig | undefined, selectIndex = 0, origin?: TabBtn): Promise<void> {
    if (!config) return;
    if (config.type !== this.config.type) {
      if (this.selected) this.leave();
      this.unselect();
      this.curUIKey = undefined;
      this.origin = origin;
    }
    this.config = config;
    this.ui.sub_btn.visible = config.isShowTabBar ?? false;
    this.ui.sub_btnList.visible = !config.onlyShowBackBtn;
    this.followSelected();
    if (selectIndex === this.btnSelectIndex) this.drawTabs();
    else await this.onTabBtnSelect(selectIndex);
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
    if (this.selected === button) return;
    button.onUnSelect?.();
    this.refreshTabBtns();
  }

  /** Draws the tabs anew, and asks for their dots. */
  refreshTabBtns(viewType?: string): void {
    if (!this.isShow() || !this.ui.sub_btn.visible || (viewType && viewType !== this.config.type)) return;
    this.followSelected();
    this.drawTabs();
  }

  closeView(): void {
    this.origin = undefined;
    this.leave();
    m.uiMgr.closeUI(ETabUIView);
    this.forget();
  }

  private goBack(): void {
    const { origin } = this;
    if (origin) {
      // whose own way back comes to lie under the finger
      outlastTap();
      void m.common_tab.showETabViewByType(origin.type, origin.uiKey);
    } else this.closeView();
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

  private drawTabs(): void {
    const { tabBtns } = this.config;
    const { sub_btnList: list, sub_btn: bar } = this.ui;
    list.width = tabBtns.length < manyTabs ? tabBtns.length * list.cellWidth : bar.width - list.x;
    list.gapX = tabBtns.length > mostTabs ? -8 : 0;
    list.fill(tabBtns.map((button) => this.recordOf(button)));
    for (const button of tabBtns) {
      if (button.isShowDot) askDot(button.isShowDot, (isShown) => this.showDot(button, isShown));
    }
  }

  private recordOf(button: TabBtn) {
    return {
      name: this.nameOf(button),
      skin: { ...(this.hasLongName ? smallIcon : icon), skin: this.presenter?.getBtnIconUrl(button.icon) },
      selectImg: button === this.selected,
      dot: this.dots.get(button) ?? false,
    };
  }

  private get hasLongName(): boolean {
    // two letters are as wide as one character
    return this.config.tabBtns.some(({ showName }) => showName.replace(/[a-z]{2}/gi, '字').length > longName);
  }

  /** Where one name is long, names break before their last two characters, or before their last word. */
  private nameOf({ showName }: TabBtn) {
    const name = showName.replace(/(?<=^.)(?=.$)/u, ' ');
    if (!this.hasLongName) return { text: name, bottom: 12, fontSize: 22 };
    const text = name.replace(/(?<=..)(?=经验池$|..$)/u, '\n');
    return { text, bottom: text.includes('\n') ? 8 : 20, fontSize: 20 };
  }

  /** The answer may come when the list shows other tabs. */
  private showDot(button: TabBtn, isShown: boolean): void {
    if (isShown === (this.dots.get(button) ?? false)) return;
    this.dots.set(button, isShown);
    this.ui.sub_btnList.setRecord(this.config.tabBtns.indexOf(button), this.recordOf(button));
  }
}
