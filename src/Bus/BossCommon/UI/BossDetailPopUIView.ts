import { BossRadDetailPopViewLayout } from '#layouts/Scenes/BossCommon/BossRadDetailPopView';
import { LayerType } from '#src/Const/LayerType';
import type { Pairs } from '#src/Its/Goods';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { showRewards } from '../../Common/goods/showRewards';

export interface BossDetail {
  readonly bossId: number;
  readonly skin: string;
  readonly name: string;
  /** Radiation that a fight adds. */
  readonly rad_num: string;
  readonly items: Pairs;
}

/** A boss of the jungle: what it gives off, and what it may leave. */
export class BossDetailPopUIView extends UIPanel<BossRadDetailPopViewLayout> {
  static readonly _name = 'BossDetailPopUIView';
  static readonly layout = BossRadDetailPopViewLayout;
  override layerType = LayerType.PopUpUILayer;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    for (const node of [this.ui.close_sure, this.ui.black]) node.on('click', this.onHide, this);
  }

  override onUpdateUI({ bossId, skin, name, rad_num, items }: BossDetail): void {
    const { ui } = this;
    ui.b_skin.skin = skin;
    ui.b_name.text = name;
    ui.add_rad.text = `辐射值：${rad_num}`;
    ui.desc.text = m.st.getMoster(bossId)?.desc || '暂无描述';
    showRewards(ui.itemDrop, { items });
  }
}
