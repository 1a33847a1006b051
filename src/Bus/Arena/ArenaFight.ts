import type { vorlane_pt } from '#messages';
import { ECopy } from '#src/Const/ECopy';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { FighterShares } from '../Battle/running/healthShares';
import { FightTrip } from '../Common/fights/FightTrip';
import { playOut } from '../Common/fights/playOut';
import { coverWhile } from '../Common/touch/coverWhile';
import { noReason } from '../NetModule';
import { opponentTeam, preloadPortraits } from './contestants';
import { findOpponent } from './findOpponent';
import { ArenaBattle } from './view/ArenaBattle';
import { ArenaPopup } from './view/ArenaPopup';

/** ms for which the player sees who was found, and ms from the last blow to the result. */
const [greeting, moment] = [1000, 2000];
/** Seconds of a fight whose row names none. */
const usualTime = 30;

const views = [ArenaBattle, ArenaPopup, 'CountDownView'] as const;

type Report = vorlane_pt.Pt_war_command;

/** The fights of the arena, from the search to the way back: for a place in the list, and with friends for practice. */
export class ArenaFight {
  private isRanked = false;
  private isPreparing = false;
  private readonly trip = new FightTrip({
    views,
    start: (isOn, leave) => this.start(isOn, leave),
    stop: () => this.stop(),
    home: () => this.home(),
  });

  /** Looks for somebody of the player's score, and leads into the fight against him. */
  match(): Promise<void> {
    return this.prepare(async () => {
      const popup = await m.uiMgr.showUI(ArenaPopup);
      if (!popup) {
        refuse(noReason);
        return;
      }
      popup.search.begin();
      // all is there by the time somebody is found
      for (const view of views) void m.uiMgr.loadUIAsync(view, true);
      m.yd3Mgr.loadD3(m.st.table.cfg_map.rows.get(String(this.row?.map_id))?.mapUrl, () => {});
      if ((await findOpponent()) && (await this.meet(popup))) return;
      popup.onHide();
      m.arena_m.leaveFight();
      // it may have been fought although nobody has seen it
      void m.arena_m.send_Exit();
      void m.arena_m.send_ChallengeNum();
    });
  }

  /** Leads into a fight against somebody for practice, whoever he is and wherever. */
  spar(player: number): Promise<void> {
    return this.prepare(async () => {
      const answer = await coverWhile(m.arena_m.reqSpar(player));
      explain(answer);
      if (answer.ok) this.setOut(false);
    });
  }

  /** One fight at a time, however often and from wherever it is asked for. */
  private async prepare(task: () => Promise<void>): Promise<void> {
    if (this.isPreparing) return;
    if (this.trip.isAway) {
      refuse('战斗还没有结束');
      return;
    }
    this.isPreparing = true;
    try {
      await task();
    } finally {
      this.isPreparing = false;
    }
  }

  /** Shows who was found, and sets out as soon as the fight is known; false when the server doesn't tell it. */
  private async meet(popup: ArenaPopup): Promise<boolean> {
    const [answer] = await Promise.all([m.arena_m.send_Battle_Normal(), preloadPortraits()]);
    explain(answer);
    if (answer.ok) {
      popup.search.present();
      this.setOut(true);
    }
    return answer.ok;
  }

  private setOut(isRanked: boolean): void {
    this.isRanked = isRanked;
    void this.trip.go();
  }

  /** Behind the page and then behind curtains the fighters take their places; the curtains open on them. */
  private async start(isOn: () => boolean, leave: () => void): Promise<boolean> {
    const { battleCommand, battleFriendCommand } = m.arena_m;
    const report = this.isRanked ? battleCommand : battleFriendCommand;
    if (!report) return false;
    const popup = await m.uiMgr.showUI(ArenaPopup);
    const staging = this.stage(report);
    if (this.isRanked) await pause(greeting);
    await popup?.splash.close();
    popup?.search.end();
    leave();
    if (!(await staging) || !isOn()) return false;
    await openWith(ArenaBattle);
    void this.play(report, isOn).finally(() => isOn() && this.trip.end());
    return true;
  }

  private stage({ war_heros: warHeros }: Report): Promise<boolean> {
    return m.battle_m.initPvpCmdFight({
      warHeros,
      mapId: this.row?.map_id ?? 0,
      enemyTeamInfo: opponentTeam(),
      isShowLoading: false,
      isShowWait: false,
      withFullScreenEffect: true,
      isMoveToStandBeforeReady: true,
    });
  }

  /** From the opening curtains to the moment at which the player has seen the result. */
  private async play(report: Report, isOn: () => boolean): Promise<void> {
    const popup = m.uiMgr.getUI(ArenaPopup);
    await popup?.splash.open();
    popup?.onHide();
    if (!isOn()) return;
    // they breathe while it counts
    m.ecsCtrl.resumeWorld();
    await new Promise<void>((begin) => m.common_popUp_m.startTweenCountDownTime(begin));
    if (!isOn()) return;
    const view = m.uiMgr.getUI(ArenaBattle);
    const onHp = (shares: FighterShares) => view?.showHealth(shares);
    const start = (end: () => void) => m.battle_m.startPvpCmdFight(report, end, undefined, onHp);
    await playOut(start, view, this.row?.duration || usualTime);
    await pause(moment);
    if (isOn() && (await this.settle()) && isOn()) await this.showResult();
  }

  /** False when the server doesn't tell what the fight has come to: the player has read why. */
  private async settle(): Promise<boolean> {
    if (!this.isRanked) return true;
    const answer = await coverWhile(m.arena_m.send_Battle_Reward());
    explain(answer);
    return answer.ok;
  }

  private async showResult(): Promise<void> {
    const popup = await m.uiMgr.showUI(ArenaPopup);
    await popup?.result.show(this.isRanked);
  }

  private async stop(): Promise<void> {
    m.common_popUp_m.stopCountDown();
    m.arena_m.leaveFight();
    void m.arena_m.send_Exit();
    await m.battle_m.stopCommandFight();
  }

  private async home(): Promise<void> {
    await m.main_m.showMainScene();
    if (this.isRanked) await m.arena_m.showArenaUIView();
  }

  private get row() {
    return m.st.getCopyOneData(ECopy.Arena);
  }
}
