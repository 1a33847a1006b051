import type { vorlane_pt } from '#messages';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import type { ICommandFightConfig } from '../commandFight/ICommandFightConfig';
import { pause } from '../pause';
import { IdleField } from './IdleField';
import { BattleUIView } from './UI/BattleUIView';

type Report = vorlane_pt.Pt_war_command;

/** ms that a fight may take, with the walk to its places. */
const mostTime = 60_000;

/** Fights of which the player sees how long they may take. One runs at a time; whoever leaves hears nothing more of it. */
export abstract class TimedFights extends IdleField {
  /** 1 won, 2 lost: the last fight for a stage or a task. */
  protected war_res = 0;
  protected battleView: BattleUIView | undefined;
  private readonly present = new Latest();

  get warRes(): number {
    return this.war_res;
  }

  startCopyTimer(): void {
    this.battleView?.startTimer(mostTime);
  }

  stopCopyTimer(): void {
    this.battleView?.stopTimer();
  }

  /** Leaves the fight that shows. */
  protected async leaveFight(): Promise<void> {
    this.present.end();
    this.stopCopyTimer();
    m.uiMgr.hideUI(BattleUIView);
    await this.cmdFightCtrl.end();
  }

  /** Has the fighters stand ready under the screen with the time; false when another fight came first. */
  protected async stageFight(config: ICommandFightConfig): Promise<boolean> {
    const [view] = await Promise.all([m.uiMgr.showUI(BattleUIView), m.role_m.RolesAttrValues()]);
    this.battleView = view;
    const isReady = await this.cmdFightCtrl.initPveFight({
      withFullScreenEffect: true,
      isMoveToStandBeforeReady: true,
      ...config,
    });
    if (!isReady && this.cmdFightCtrl.isFightEnd) m.uiMgr.hideUI(BattleUIView);
    return isReady;
  }

  /**
   * Plays the report of the staged fight. Settles after its end or when the time is up, and a moment to look at it;
   * false when the player has left.
   */
  protected async playFight(report: Report, canLeave: boolean, moment: number): Promise<boolean> {
    const isWanted = this.present.begin();
    const allow = (enableSkipBtn: boolean) => m.uiMgr.updateUI(BattleUIView, { enableSkipBtn });
    this.startCopyTimer();
    await new Promise<void>((end) => {
      this.battleView?.setOnTimeEnd(end);
      const onMoveEnd = () => allow(canLeave);
      const onHp = (shares: Readonly<Record<string, number>>) => m.YMain.set_hp_perc(shares);
      if (!this.cmdFightCtrl.startFight(report, end, onMoveEnd, onHp)) end();
    });
    if (!isWanted()) return false;
    this.stopCopyTimer();
    m.common_tips.hideTipsDialog();
    allow(false);
    await pause(moment);
    return isWanted();
  }
}
