import { IfRelifeViewLayout } from '#layouts/Scenes/BossCommon/IfRelifeView';
import { TopCoinSkin, TopCoinType } from '#src/Const/coins';
import { LayerType } from '#src/Const/LayerType';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { busy } from '../../Common/touch/busy';
import { beSeen } from '../../Common/touch/outlastTap';

export interface Death {
  /** How often the squad has fallen in this fight. */
  readonly over_num: number;
  /** Who has beaten it. */
  readonly pk_plyer_name: string;
}

/** The squad lies on the ground: the player waits, or pays to have it up at once. */
export class IfRelifeUIView extends UIPanel<IfRelifeViewLayout> {
  static readonly _name = 'IfRelifeUIView';
  static readonly layout = IfRelifeViewLayout;
  override layerType = LayerType.TipsUILayer;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { safe_relife, situ_relife } = this.ui;
    for (const [button, type] of [[safe_relife, 1] as const, [situ_relife, 2] as const]) {
      button.on('click', () => void busy(button, () => m.bossCommon_m.relive(type)), this);
    }
  }

  /** It comes up by itself, wherever the finger taps in the fight. */
  override afterShow(): void {
    super.afterShow();
    beSeen();
  }

  override onUpdateUI({ over_num, pk_plyer_name }: Death): void {
    const { ui } = this;
    const { copy_type } = m.bossCommon_m;
    const { reborn_time = [], reborn_lag = 0, reborn_cost } = m.st.getCopyOneData(copy_type) ?? {};
    const wait = (reborn_time[over_num - 1] ?? reborn_time.at(-1))?.[1];
    if (!wait) {
      this.onHide();
      return;
    }
    ui.relife_num.text = `复活疲劳${Math.min(over_num, m.st.getCopyMaxRebornNum(copy_type) ?? 0)}层`;
    ui.pk_ply_name.text = pk_plyer_name;
    const [[type = 0, price] = []] = reborn_cost ?? [];
    ui.situ_relife.visible = price !== undefined;
    ui.coin_skin.skin = TopCoinSkin[type] ?? TopCoinSkin[TopCoinType.gold_coin] ?? '';
    ui.coin_num.text = `${price ?? ''}`;

    DateUtil.countdownClearAll(this);
    const end = DateUtil.serverTime + (wait + reborn_lag) * DateUtil.MS_PER_SECOND;
    DateUtil.countdownTo(this, end, (left) => {
      ui.count_down.text = `${left}s`;
      const isOpen = left <= reborn_lag && left < wait + reborn_lag;
      ui.safe_relife.grey = !isOpen;
      ui.safe_relife.touchable = isOpen;
      if (left === 0) this.onHide();
    });
  }

  override afterHide(): void {
    DateUtil.countdownClearAll(this);
    super.afterHide();
  }
}
