import type { vorlane_pt } from '#messages';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import { coverWhile } from '../../Common/touch/coverWhile';
import type { CommandFightCtrl } from '../commandFight/CommandFightCtrl';
import type { ICommandFightConfig } from '../commandFight/ICommandFightConfig';
import { BattleUIView } from './UI/BattleUIView';

type Report = vorlane_pt.Pt_war_command;
/** Whether a fight is still the one that shows. */
export type IsOn = () => boolean;

/** ms that a fight may take, with the walk to its places. */
const mostTime = 60_000;

/** Fights of which the player sees how long they may take. One runs at a time; whoever leaves hears nothing more of it. */
export class TimedFights {
  /** 1 won, 2 lost: the last fight for a stage or a task. */
  warRes = 0;
  private battleView: BattleUIView | undefined;
  private readonly present = new Latest();
  private endPlay: (() => void) | undefined;

  constructor(private readonly fights: CommandFightCtrl) {}

  get isEnd(): boolean {
    return this.fights.isFightEnd;
  }

  startCopyTimer(): void {
    this.battleView?.startTimer(mostTime);
  }

  stopCopyTimer(): void {
    this.battleView?.stopTimer();
  }

  /** Lets the player leave; `leave` runs when he does. */
  offerExit(leave: () => void): void {
    this.battleView?.setOnExit(leave);
  }

  /** Leaves the fight that shows. */
  leave(): Promise<void> {
    return this.fights.end();
  }

  /**
   * Has the fighters stand ready under the screen with the time. The result tells whether they still do; nothing when
   * they can't, or another fight came first.
   */
  async stage(config: ICommandFightConfig): Promise<IsOn | undefined> {
    // the end of the last fight would end this one too
    await this.leave();
    const isOn = this.present.begin();
    const [view] = await Promise.all([m.uiMgr.showUI(BattleUIView), coverWhile(m.role_m.RolesAttrValues())]);
    if (!isOn()) return undefined;
    this.battleView = view;
    const isReady = await this.fights.initPveFight({
      withFullScreenEffect: true,
      isMoveToStandBeforeReady: true,
      onLost: () => void m.main_m.showMainScene(),
      ...config,
    });
    if (!isOn()) return undefined;
    if (isReady) this.fights.onGone.addOnce(this.onGone, this);
    else this.onGone();
    return isReady ? isOn : undefined;
  }

  /** Plays the report of the staged fight to its end, or until the time is up; false when it was left. */
  async play(isOn: IsOn, report: Report, canLeave: boolean, moment: number): Promise<boolean> {
    if (!isOn()) return false;
    const allow = (enableSkipBtn: boolean) => m.uiMgr.updateUI(BattleUIView, { enableSkipBtn });
    this.startCopyTimer();
    await new Promise<void>((end) => {
      this.endPlay = end;
      this.battleView?.setOnTimeEnd(end);
      const onMoveEnd = () => allow(canLeave);
      const onHp = (shares: Readonly<Record<string, number>>) => m.YMain.set_hp_perc(shares);
      if (!this.fights.startFight(report, end, onMoveEnd, onHp)) end();
    });
    if (!isOn()) return false;
    this.stopCopyTimer();
    m.common_tips.hideTipsDialog();
    m.common_popUp_m.hideBossInfoDialog();
    allow(false);
    await pause(moment);
    return isOn();
  }

  /** Whoever has ended the fight: its screen goes with it. */
  private onGone(): void {
    this.present.end();
    this.stopCopyTimer();
    m.uiMgr.hideUI(BattleUIView);
    this.endPlay?.();
  }
}
