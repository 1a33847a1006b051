import { LayerType } from '#src/Const/LayerType';
import type { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { outlastTap } from '../Common/touch/outlastTap';
import { ETabHead } from './ETabHead';
import type { TabBtn } from './ETabViewConfig';

/**
 * A frame for one page that lies over all others, popups too. What the player comes from stays below as it is, and the
 * way back leads there.
 */
export class PageAbove extends ETabHead {
  static readonly _name = 'PageAbove';
  override layerType = LayerType.PopUpUILayer;
  private page: UIPanel | undefined;
  /** Views of a higher layer, which lie below the page until the player comes back. */
  private lowered: readonly UIPanel[] = [];

  override afterInit(): void {
    const { goback, closeBtn, sub_btnList } = this.ui;
    for (const button of [goback, closeBtn]) button.on('click', this.leave, this);
    sub_btnList.visible = false;
  }

  override afterShow(): void {
    super.afterShow();
    m.YMain.coinItemChange.add(this.onMoney, this);
  }

  override afterHide(): void {
    m.YMain.coinItemChange.remove(this.onMoney, this);
    super.afterHide();
  }

  open(page: UIPanel, tab: TabBtn): void {
    m.tip_m.hideDetail();
    const { layerType } = page;
    this.lowered = [...m.uiMgr.sigUICache.values()].filter(isAbove);
    for (const { ui } of this.lowered) m.gLayerMgr.addNodeToLayer(ui, this.layerType);
    page.layerType = this.layerType;
    page.onShow();
    // elsewhere it is an ordinary page
    page.layerType = layerType;
    this.page = page;
    this.onShow();
    this.showHead(tab);
    this.ui.closeBtn.visible = true;
  }

  leave(): void {
    outlastTap();
    this.page?.onHide();
    this.onHide();
    for (const view of this.lowered) {
      if (view.isShow()) m.gLayerMgr.addNodeToLayer(view.ui, view.layerType);
    }
  }

  private onMoney(): void {
    this.updateCoinNumShow();
  }
}

const isAbove = (view: UIPanel): boolean => view.isShow() && view.layerType === LayerType.TipsUILayer;
