import { EasyUseViewLayout } from '#layouts/Scenes/Bag/EasyUseView';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { LiveView } from '../../Common/pages/LiveView';
import { busy, doubleTap } from '../../Common/touch/busy';

const { atlas } = ResConfig.engineUIRes;

/** Offers to use what has just come, the newest first. It waits while the player fights, or looks at a popup. */
export class EasyUseUIView extends LiveView<EasyUseViewLayout> {
  static readonly _name = 'EasyUseUIView';
  static readonly layout = EasyUseViewLayout;
  static readonly ress = [atlas.goods, atlas.headicon];
  override layerType = LayerType.OverPageUILayer;
  protected override readonly follows = [
    m.bag_m.item_num_change,
    m.main_m.viewStateChange,
    m.main_m.popupChange,
  ];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { use_sure } = this.ui;
    const use = () => this.use();
    use_sure.on('click', () => busy(use_sure, use, doubleTap), this);
    this.ui.close_sure.on('click', this.dismiss, this);
  }

  override onUpdateUI(): void {
    this.redraw();
  }

  protected override draw(): void {
    const offer = m.bag_m.getTopEasyData();
    if (!offer) {
      this.onHide();
      return;
    }
    const { name = '', src = '', rare = 0 } = m.st.GetItemData(offer.tab_id) ?? {};
    const num = m.bag_m.getBagItemNumById(offer.id) ?? 0;
    const { card, goods, g_name, use_sure } = this.ui;
    card.visible = Boolean(m.main_m.curViewState) && !m.main_m.hasPopup;
    goods.data = { frame: rareFrameSrc[rare], skin: src, num: num > 1 ? numTranfer(num) : '' };
    g_name.text = name;
    use_sure.label = offer.label ?? '使用';
  }

  /** The next offer can be taken when this one has been. */
  private async use(): Promise<void> {
    const offer = m.bag_m.getTopEasyData();
    const used = offer?.action ? offer.action() : m.bag_m.useBagItem(0, offer);
    this.dismiss();
    await used;
  }

  /** The one before it comes back. */
  private dismiss(): void {
    const offer = m.bag_m.getTopEasyData();
    if (offer) m.bag_m.deleteEasyList(offer.tab_id);
    this.draw();
  }
}
