import type { vorlane_pt } from '#messages';
import { CommandFightCtrl } from './CommandFightCtrl';
import { CopyType } from './CopyType';
import type { ICommandFightConfig } from './commandFight/ICommandFightConfig';
import { FightRecords } from './FightRecords';
import { FightTurns } from './FightTurns';
import type { FighterShares } from './healthShares';

/** Fights that the server has fought out. */
export abstract class ReportFights extends FightRecords {
  /** Whoever runs fights begins them through it. */
  protected readonly turns = new FightTurns((kind) => this.checkAndSetSpecialEfShow(kind));
  /** Features with a stage of their own set up, start and leave their fights on it. */
  readonly cmdFightCtrl = new CommandFightCtrl(this.turns);

  initCommandFight(config: ICommandFightConfig): Promise<boolean> {
    return this.cmdFightCtrl.initPveFight(config);
  }

  /** The main screen shows how the squad does. */
  startCommandFight(report: vorlane_pt.Pt_war_command, onEnd?: () => void): boolean {
    return this.cmdFightCtrl.startFight(report, onEnd, undefined, (shares) => m.YMain.set_hp_perc(shares));
  }

  initPvpCmdFight(config: ICommandFightConfig): Promise<boolean> {
    return this.cmdFightCtrl.initFightForPvp({ kind: CopyType.ARENA_COPY, ...config });
  }

  startPvpCmdFight(
    report: vorlane_pt.Pt_war_command,
    onEnd?: () => void,
    onMoveEnd?: () => void,
    onHp?: (shares: FighterShares) => void,
  ): boolean {
    return this.cmdFightCtrl.startPvpFight(report, onEnd, onMoveEnd, onHp);
  }

  showCommandFight(): void {
    this.cmdFightCtrl.showScene();
  }

  hideCommandFight(): void {
    this.cmdFightCtrl.hideScene();
  }

  /** `onStop` follows when everything of the fight is gone. */
  stopCommandFight(onStop?: () => void): void {
    this.cmdFightCtrl.exitFight(onStop);
  }
}
