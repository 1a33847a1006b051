import type { vorlane_pt } from '#messages';
import { ON_ENEMY_DEAD } from '#src/Const/fightEvents';
import { WarRes } from '#src/Const/warResults';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { barOf } from '../BossCommon/barOf';
import { showOwnHealth } from '../BossCommon/contest/BossContest';
import { FightTrip } from '../Common/fights/FightTrip';
import { coverWhile } from '../Common/touch/coverWhile';
import type { ITrialPassInfo } from './Layer';
import type { TeamTrialCopyModel } from './TeamTrialCopyModel';
import { TRIAL_PASS_FIGHT_STATE } from './TeamTrialDefines';

/** What happens around a fight. */
interface Surroundings {
  /** The yard gives way to the fight. */
  onStart(): unknown;
  /** The target is done; the player goes back when he has seen that. */
  onWon(): unknown;
  /** The way back ends here. */
  onEnd(): unknown;
}

/** ms for which one sees how a fight has been broken off. */
const moment = 1000;

/** The fight against one target, from the request to the way back into the yard. */
export class TrialFight {
  target: ITrialPassInfo | undefined;
  /** The others at the same boss, by their ids. */
  others: readonly vorlane_pt.Pt_TeamRoleInfo[] = [];
  private isAsking = false;
  private isWon = false;
  private report: vorlane_pt.Pt_war_command | undefined;
  private readonly trip = new FightTrip({
    start: (isOn, leave) => this.start(isOn, leave),
    stop: () => this.stop(),
    home: () => this.around.onEnd(),
  });

  constructor(
    private readonly model: TeamTrialCopyModel,
    private readonly around: Surroundings,
  ) {}

  /** From the request until the player is back. */
  get isOn(): boolean {
    return this.isAsking || this.trip.isAway || this.target !== undefined;
  }

  /** Asks for the fight against a target whose place the leader has reached; one at a time. */
  async begin(target: ITrialPassInfo): Promise<void> {
    if (this.isOn || this.model.copyEnd) return;
    this.isAsking = true;
    const answer = await coverWhile(this.model.reqStartFight(target.id));
    this.isAsking = false;
    if (!answer.ok) {
      explain(answer);
      // the server may have let him in without his hearing of it
      if (answer.timedOut) void this.model.reqExitFight();
      return;
    }
    if (this.model.copyEnd) return;
    this.report = answer.data.bs ?? undefined;
    this.target = target;
    await this.trip.go();
  }

  end(): Promise<void> {
    return this.trip.end(this.target?.isBoss && !this.isWon);
  }

  /** The server counts the life of a boss: when it has none left, the fight is won. */
  follow(): void {
    const { target } = this;
    if (!target?.isBoss) return;
    m.bossCommon_m.updateBossHpBar({ curHp: target.prog, initHp: target.total });
    if (target.state === TRIAL_PASS_FIGHT_STATE.END) void this.win();
  }

  /** How everybody at the boss does; whose squad has fallen goes back. */
  onRoles(roles: readonly vorlane_pt.Pt_TeamRoleInfo[]): void {
    if (!this.target?.isBoss || !this.trip.isAway || this.isWon) return;
    const own = roles.find(({ play_id }) => play_id === m.YMain.plyId);
    this.others = roles.filter((role) => role !== own);
    this.model.changed.dispatch();
    if (!own) return;
    m.battle_m.onBossFightPlayersUpdate(own, new Map(this.others.map((role) => [role.play_id, role])));
    showOwnHealth(own);
    if (own.role_now_hp <= 0) void this.lose();
  }

  private async start(isOn: () => boolean, leave: () => void): Promise<boolean> {
    leave();
    const { target, report } = this;
    if (!target) return false;
    this.isWon = false;
    await this.around.onStart();
    if (!isOn()) return false;
    return target.isBoss ? this.fightBoss(target) : this.replay(target, report, isOn);
  }

  private async fightBoss({ passItem, prog, total }: ITrialPassInfo): Promise<boolean> {
    const { map_boss_id, blood_num, boss_id } = passItem;
    const [[boss] = [0]] = boss_id;
    await m.bossCommon_m.showBossHpUI({ ...barOf(boss), bloodNum: blood_num, top: 176 });
    m.bossCommon_m.updateBossHpBar({ curHp: prog, initHp: total });
    return m.battle_m.startMutiPlayerBossFight(map_boss_id, boss);
  }

  private async replay(
    { passItem }: ITrialPassInfo,
    report: vorlane_pt.Pt_war_command | undefined,
    isOn: () => boolean,
  ): Promise<boolean> {
    if (!report) return false;
    const { war_heros: warHeros } = report;
    const isReady = await m.battle_m.initCommandFight({ mapId: passItem.map_boss_id, warHeros });
    if (!isReady || !isOn()) return false;
    m.gEventMgr.on(ON_ENEMY_DEAD, this.onEnemyDead, this);
    const finish = (): void => {
      if (!isOn()) return;
      if (report.war_res === WarRes.won) void this.win();
      else void this.lose();
    };
    if (!m.battle_m.startCommandFight(report, finish)) finish();
    return true;
  }

  private onEnemyDead({ mIds = [] }: GlobalEvents[typeof ON_ENEMY_DEAD]): void {
    if (this.target) this.model.notifyKillMonster(this.target.id, mIds);
  }

  private async win(): Promise<void> {
    if (this.isWon || !this.trip.isAway) return;
    this.isWon = true;
    if (this.target?.isBoss) await m.battle_m.onMutiPlayerBossDead();
    if (this.trip.isAway && !this.model.copyEnd) await this.around.onWon();
  }

  /** The squad has fallen, or its time was up: he reads it in the yard. Once the layer is over, its sheet leads on. */
  private async lose(): Promise<void> {
    if (this.model.copyEnd) return;
    await this.end();
    if (!this.model.copyEnd) refuse('没打赢，缓口气再去');
  }

  private async stop(): Promise<void> {
    const { target, isWon, model } = this;
    m.gEventMgr.off(ON_ENEMY_DEAD, this.onEnemyDead, this);
    void model.reqExitFight();
    m.bossCommon_m.hideBossHpUI();
    m.bossCommon_m.closeDialogs();
    // which may ask whether he leaves
    m.common_tips.hideTipsDialog();
    if (target?.isBoss) await m.battle_m.stopMpBossFight(isWon ? 0 : moment);
    else await m.battle_m.stopCommandFight();
    m.YMain.resetHp();
    this.others = [];
    this.target = undefined;
  }
}
