import { Hangouts_BattleLayout } from '#layouts/Scenes/Hangouts/Hangouts_Battle';
import { Colors } from '#src/Const/Colors';
import { FloorFightView } from '../../Common/fights/FloorFightView';

/** Over a fight on the line: the station, the time, and what lies at the end of this stretch. */
export class HangoutsBattle extends FloorFightView<Hangouts_BattleLayout> {
  static readonly _name = 'HangoutsBattle';
  static readonly layout = Hangouts_BattleLayout;
  /** Seconds that the fight has begun. */
  userTime = 0;
  /** The fight is over, and its result comes. */
  private isOver = false;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.btn_exit.on('click', this.onExit, this);
  }

  /** Writes which floor this is, and what is unlocked next. */
  showFloor(): void {
    const { title, reward, unlock_icon, div_pass } = this.ui;
    const { hangouts_m, st } = m;
    const row = hangouts_m.rowOf(hangouts_m.instanceid);
    this.isOver = false;
    this.userTime = 0;
    title.text = `当前关卡：${row?.name ?? ''}${row?.instance_lv ?? ''}关`;
    const next = hangouts_m.getUnlockCfg();
    const item = st.GetItemData(next?.item_unlock);
    reward.visible = item !== undefined;
    if (!next || !item) return;
    unlock_icon.skin = item.src;
    div_pass.markup = `通关${light(`${next.name}${next.instance_lv}关`)}解锁${light(item.name)}`;
  }

  override startClock(seconds: number): Promise<void> {
    return super.startClock(seconds, () => void this.userTime++);
  }

  stop(): void {
    this.stopClock();
    this.isOver = true;
  }

  private onExit(): void {
    if (!this.isOver) this.askToLeave('是否退出挑战', () => m.hangouts_m.send_request_exit());
  }
}

const light = (text: string): string => `<span color='${Colors.YELLOW}'>${text}</span>`;
