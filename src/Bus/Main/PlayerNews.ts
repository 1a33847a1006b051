import { TopCoinType } from '#src/Const/coins';
import type { MainButtons } from './MainButtons';
import type { TopFrameUIView } from './UI/MainUIView';

export const ExpoolBtnId = 1100;

/** Tells the main screen how the player does. Before it has come up there is nothing to tell. */
export class PlayerNews {
  constructor(
    private readonly buttons: MainButtons,
    private readonly view: () => TopFrameUIView | undefined,
  ) {}

  /** Tells of each change from now on. */
  listen(): void {
    const { YMain } = m;
    YMain.coinItemChange.add(this.updateCoinNumShow, this);
    YMain.poolExpChange.add((change) => {
      this.view()?.onExpChange(change);
      this.showPool();
    });
    m.role_m.roleDataChange.add(this.showPool, this);
    YMain.chat.changed.add(this.refreshShortChat, this);
    YMain.onSelfTeamHpChange.add((shares) => this.view()?.onHeroHpChange(shares));
    YMain.fightPowerChange.add(({ now, old }) => this.view()?.onPlayerPowerChange(now, old));
    m.battle_m.hangUpExpSpeedChange.add(() => this.view()?.onHangUpExpChange());
  }

  tellAll(view: TopFrameUIView): void {
    this.showExperience();
    this.updateCoinNumShow();
    const { hp_perc, fightPower } = m.YMain;
    view.onHeroHpChange(hp_perc);
    if (fightPower !== undefined) view.onPlayerPowerChange(fightPower);
    view.onHangUpExpChange();
    this.refreshShortChat();
  }

  updateCoinNumShow(): void {
    const coins = m.YMain.getCurrencyItemByTypes([TopCoinType.gold_coin, TopCoinType.diamond]);
    this.view()?.updateCoinNumShow(coins.filter((coin) => coin !== undefined));
  }

  /** The last lines of all channels. */
  refreshShortChat(): void {
    this.view()?.refreshShortChat(m.YMain.chat.getTotalChanelTxt());
  }

  /** In its pool, if that is open. */
  showExperience(): void {
    this.showPool();
    const { expPool } = m.YMain;
    if (expPool !== undefined) this.view()?.onExpChange({ now: expPool });
  }

  private showPool(): void {
    const pool = this.buttons.get(ExpoolBtnId);
    if (pool) this.view()?.updateExpPoolBtn(pool);
  }
}
