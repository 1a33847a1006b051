import type { MainViewLayout } from '#layouts/Scenes/MainView';
import type { CurrencyItem } from '#src/Const/coins';
import { ServerTime } from '#src/Sys/ServerTime';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import type { Change } from '../PlayerState';
import { floatChange } from './floatChange';

/** View of the experience pool. */
export const ExpPoolViewId = 390601;

/** From here on the fight power is written in ten thousands. */
const longPower = 1_000_000;
/** Pictures of the pool between empty and full. */
const poolSteps = 20;

/** What the main screen tells of the player: fight power, money, experience, the time. */
export class MainStatus {
  constructor(private readonly ui: MainViewLayout) {}

  updateCoinNumShow(coins: readonly CurrencyItem[]): void {
    this.ui.currencyList.fill(coins);
  }

  /** Also announces a gain; the first report has nothing to compare with. */
  onPlayerPowerChange(now: number, old?: number): void {
    this.ui.power.text = now > longPower ? `${Math.floor(now / 10_000)}w` : String(now);
    if (old && now > old) void m.common_tips.showPowerAdd(now - old);
  }

  /** Shows the experience that no hero has taken yet: in the pool, or in a bar while there is no pool. */
  onExpChange({ old, now }: Partial<Change>): void {
    if (now === undefined) return;
    const hasPool = m.YMain.get_is_open(ExpPoolViewId);
    const row = m.st.GetRoleRankData(m.role_m.tallestLevel);
    this.ui.total_exp.visible = !hasPool;
    if (row) this.updateExpShow(now, hasPool ? row.limit_exp : row.exp, hasPool);
    if (hasPool && old !== undefined) floatChange(this.ui.exp_pool, now - old);
  }

  showTime(): void {
    this.ui.txt_time.text = ServerTime.formet();
  }

  private updateExpShow(now: number, total: number, showInPoolBtn: boolean): void {
    const { expPerL, exp_val, cur_exp, total_exp } = this.ui;
    const share = total > 0 ? now / total : 0;
    if (showInPoolBtn) {
      const percent = Math.floor(share * 100);
      expPerL.text = `${percent}%`;
      this.fillPool(Math.min(1, percent / 100));
    } else {
      exp_val.text = `${numTranfer(now, 0)}/${numTranfer(total, 0)}`;
      cur_exp.width = total_exp.width * Math.min(1, share);
    }
  }

  /** The liquid stands still: moving, it would cost time in every frame. */
  private fillPool(level: number): void {
    this.ui.mask_exp_box.skin = `uiRes/main-view/exp_liquid_${Math.round(level * poolSteps)}.png`;
  }
}
