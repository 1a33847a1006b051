import { WarRes } from '#src/Const/warResults';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { BattleDataStat } from '../Battle/MainBattle/UI/BattleDataStat';
import { FightTrip } from '../Common/fights/FightTrip';
import { coverWhile } from '../Common/touch/coverWhile';
import { HangoutsBattle } from './UI/HangoutsBattle';
import { HangoutsPopup, popupIndex } from './UI/HangoutsPopup';

/** ms from the last blow to the result. */
const moment = 2000;

/** Floors of the lair: each one from the report to its result, from which the next one may follow. */
export class LairFight {
  private readonly latest = new Latest();
  /** Where the way back ends: the page, unless the player goes elsewhere. */
  private isToPage = true;
  private readonly trip = new FightTrip({
    views: [HangoutsBattle, HangoutsPopup, BattleDataStat],
    start: (isOn, leave) => this.start(isOn, leave),
    stop: () => this.stop(),
    home: () => this.home(),
  });

  /** Goes to the floor that the server has opened. */
  async go(): Promise<void> {
    if (!this.trip.isAway) {
      await this.trip.go();
      return;
    }
    const isOn = this.latest.begin();
    m.uiMgr.hideUI(HangoutsPopup);
    if (!(await this.setUp(isOn)) && isOn()) await this.trip.end();
  }

  end(isToPage = true): Promise<void> {
    this.isToPage = isToPage;
    return this.trip.end();
  }

  private start(isOn: () => boolean, leave: () => void): Promise<boolean> {
    const isFighting = this.latest.begin();
    return this.setUp(() => isOn() && isFighting(), leave);
  }

  /** False when the floor can't be had: the player has read why. `leave` closes the page where he comes from one. */
  private async setUp(isOn: () => boolean, leave?: () => void): Promise<boolean> {
    const { hangouts_m, battle_m, uiMgr } = m;
    const answer = await coverWhile(hangouts_m.send_request_battle());
    if (!isOn()) return false;
    explain(answer);
    const row = hangouts_m.rowOf(hangouts_m.instanceid);
    const { war_heros: warHeros } = hangouts_m.battleCommand ?? {};
    if (!answer.ok || !row || !warHeros) return false;
    leave?.();
    if (!(await battle_m.initCommandFight({ mapId: row.map_afk, warHeros })) || !isOn()) return false;
    await uiMgr.showUI(HangoutsBattle);
    void this.play(isOn, row.challenge_time);
    return true;
  }

  private async play(isOn: () => boolean, limit: number): Promise<void> {
    const { hangouts_m, battle_m, uiMgr, common_tips } = m;
    const view = uiMgr.getUI(HangoutsBattle);
    const report = hangouts_m.battleCommand;
    view?.showFloor();
    await view?.getReady();
    if (!isOn() || !report) return;
    void view?.startClock(limit);
    await new Promise<void>((end) => {
      if (!battle_m.startCommandFight(report, end)) end();
    });
    if (!isOn()) return;
    const time = view?.userTime ?? 0;
    view?.stop();
    common_tips.hideTipsDialog();
    const isWon = report.war_res === WarRes.won;
    const id = hangouts_m.instanceid;
    const reward = isWon ? coverWhile(hangouts_m.send_request_reward()) : undefined;
    const [answer] = await Promise.all([reward, pause(moment)]);
    if (!isOn()) return;
    if (answer) explain(answer);
    // whatever closes the result leads back, unless the next floor follows
    const onClose = (): void => void (isOn() && this.trip.end());
    if (answer?.ok) {
      const data = { id, time, exp: answer.data.total_exp };
      await openWith(HangoutsPopup, { index: popupIndex.victory, data }, onClose);
    } else if (isWon) await this.trip.end();
    else await openWith(HangoutsPopup, { index: popupIndex.defeat }, onClose);
  }

  private async stop(): Promise<void> {
    this.latest.end();
    await m.battle_m.stopCommandFight();
    m.YMain.resetHp();
  }

  private async home(): Promise<void> {
    await m.main_m.showMainScene();
    if (this.isToPage) await m.hangouts_m.showPanel();
    this.isToPage = true;
  }
}
