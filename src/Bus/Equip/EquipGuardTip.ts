import { EquipGuardTipLayout } from '#layouts/Scenes/equip/EquipGuardTip';
import { TopCoinSkin } from '#src/Const/coins';
import { LayerType } from '#src/Const/LayerType';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { Toast } from '#src/core/utils/Toast';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import type { IT_marketItemgene } from '#tables';
import { PopupView } from '../Common/pages/PopupView';
import { isShort } from '../Common/prices/purse';

/** A piece that runs out after a time, and where it is. */
export interface TimedPiece {
  readonly uid: number;
  readonly itemID: number;
  /** 0 while it lies in the bag, and so is `part`. */
  readonly heroUid: number;
  readonly part: number;
}

/** Gives a pet another term, for the price of a new one. */
export class EquipGuardTip extends PopupView<EquipGuardTipLayout> {
  static readonly _name = 'EquipGuardTipUIView';
  static readonly layout = EquipGuardTipLayout;
  override layerType = LayerType.TipsUILayer;
  protected override readonly follows = [m.bag_m.overTimeChange];
  private piece: TimedPiece | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_cost, lab_shop } = this.ui;
    btn_cost.on('click', () => void this.press(btn_cost, () => this.renew()), this);
    lab_shop.on('click', () => void this.lookForMore(), this);
  }

  override onUpdateUI(piece: TimedPiece): void {
    this.piece = piece;
    this.redraw();
  }

  protected override draw(): void {
    const { piece, ui } = this;
    if (!piece) return;
    const { name = '', rare = 1, src = '' } = m.st.GetItemData(piece.itemID) ?? {};
    ui.box_equip.data = { frame: rareFrameSrc[rare] ?? '', skin: src };
    ui.lab_name.text = name;
    ui.lab_bg.visible = m.bag_m.isOverTime(piece.uid);
    const [coin, price] = this.goods?.discount[0] ?? [];
    ui.btn_cost.visible = price !== undefined;
    ui.btn_cost.data = { coin: TopCoinSkin[coin ?? 0] ?? '', price: String(price ?? '') };
  }

  /** What the shop takes for a new one; nothing when it has none. */
  private get goods(): IT_marketItemgene | undefined {
    const rows = [...m.st.table.cfg_marketItemgene.rows.values()];
    return rows.find(({ item }) => item?.[0]?.[0] === this.piece?.itemID);
  }

  private async lookForMore(): Promise<void> {
    if (await m.shop.showPropShopView()) this.onHide();
  }

  private async renew(): Promise<Answer<unknown> | undefined> {
    const { goods, piece } = this;
    const price = goods?.discount[0];
    if (!goods || !piece || !price || isShort([price])) return undefined;
    const { uid, itemID, heroUid } = piece;
    const answer = await m.equip_m.model.renewPetProto(piece, goods.id);
    if (answer.ok) {
      Toast.Show('续费成功！');
      this.onHide();
    }
    // it may be renewed though no answer came
    await m.bag_m.updateOverTime({ id: uid, base_id: itemID });
    if (heroUid) await m.equip_m.onWearChange(heroUid);
    return answer;
  }
}
