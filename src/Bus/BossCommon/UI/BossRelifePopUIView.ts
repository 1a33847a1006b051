import { BossRelifePopViewLayout } from '#layouts/Scenes/BossCommon/BossRelifePopView';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

/** A followed boss that is back. */
export interface BossRelifeItem {
  /** Kind of instance. */
  readonly type: number;
  /** Series of a world boss, else 0. */
  readonly ser_num: number;
  readonly copy_id: number;
  readonly name: string;
  readonly skin: string;
  readonly onClose: () => void;
  readonly goTo: () => unknown;
}

/** Tells that a followed boss is back, until the player goes there or closes it. */
export class BossRelifePopUIView extends UIPanel<BossRelifePopViewLayout> {
  static readonly _name = 'BossRelifePopUIView';
  static readonly layout = BossRelifePopViewLayout;
  override layerType = LayerType.PopUpUILayer;
  private item: BossRelifeItem | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.close_sure.on('click', this.close, this);
    this.ui.go_to.on('click', this.go, this);
  }

  /** The card stands on the main screen, and keeps its size. */
  override resizeUI(): void {}

  setData(item: BossRelifeItem): void {
    this.item = item;
    this.ui.g_name.text = item.name;
    this.ui.g_skin.skin = item.skin;
  }

  private go(): void {
    void this.item?.goTo();
    this.close();
  }

  private close(): void {
    const { item } = this;
    this.item = undefined;
    item?.onClose();
    m.uiMgr.freeUI(this);
  }
}
