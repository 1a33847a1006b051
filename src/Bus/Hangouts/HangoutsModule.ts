import type { vorlane_pt } from '#messages';
import { Language } from '#src/Const/Language';
import { firstLairFloor } from '#src/Const/lairFloors';
import { Module } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { askTwice } from '#src/Torv/TorvCore/Net/askTwice';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_instanceZombie } from '#tables';
import { onceOpen } from '../Common/opening/onceOpen';
import { coverWhile } from '../Common/touch/coverWhile';
import { addTab } from '../CommonBg/addTab';
import { LairFight } from './LairFight';
import { HangoutsMain } from './UI/HangoutsMain';
import { HangoutsPopup, popupIndex } from './UI/HangoutsPopup';

/** Its page in `cfg_uiview`. */
const view = 392010;
/** So far ahead the next find is looked for. */
const horizon = 100;

/** The line below the outposts: floor after floor, as far as one comes, for good. */
export class HangoutsModule extends Module {
  static readonly _name = 'hangouts_m';
  readonly changed = new Signal('changed');
  /** Sweeps of today. */
  challenge_total = 0;
  /** The next floor; without a row for it all are cleared. */
  instanceid = 0;
  private _battleCommand: vorlane_pt.Pt_war_command | undefined;
  private readonly fight = new LairFight();

  override afterStart(): void {
    const icon = 'uiRes/main-view/icon_sys_sangshichaoxue.png';
    onceOpen(
      view,
      () => addTab(HangoutsMain._name, HangoutsMain, m.st.getLanguage(Language.HANGOUTS_TITLE), icon),
      this,
    );
  }

  async showPanel(): Promise<void> {
    const answer = await coverWhile(this.send_request_base());
    explain(answer);
    if (answer.ok) await m.common_tab.showETabViewByType(HangoutsMain._name);
  }

  /** Floors can always be tried: nothing waits. */
  displayRedDot(): boolean {
    return false;
  }

  get battleCommand(): vorlane_pt.Pt_war_command | undefined {
    return this._battleCommand;
  }

  rowOf(floor: number): IT_instanceZombie | undefined {
    return m.st.table.cfg_instanceZombie.rows.get(String(floor));
  }

  /** The next floor that leads to a find. */
  getUnlockCfg(): IT_instanceZombie | null {
    for (let i = 0; i < horizon; i++) {
      const row = this.rowOf(this.instanceid + i);
      if (!row) return null;
      if (row.item_unlock) return row;
    }
    return null;
  }

  async send_request_base(): Promise<Answer<unknown>> {
    const answer = await ask(10380001, {});
    if (answer.ok) {
      const { challenge_total, top_instance_id: top } = answer.data;
      this.challenge_total = challenge_total;
      this.instanceid = top ? top + 1 : firstLairFloor;
      this.changed.dispatch();
    }
    return answer;
  }

  /** Leads to the next floor, from the page or from the last one. */
  async send_request_enter(): Promise<Answer<unknown>> {
    const answer = await coverWhile(ask(10380002, { instance_tier: this.instanceid }));
    if (answer.ok) void this.fight.go();
    return answer;
  }

  async send_request_battle(): Promise<Answer<unknown>> {
    const answer = await askTwice(10380003, {});
    if (answer.ok) this._battleCommand = answer.data.war_command ?? undefined;
    return answer;
  }

  /** Has a floor that was won paid; tells how much experience it has brought. */
  async send_request_reward(): Promise<Answer<{ readonly total_exp: number }>> {
    const answer = await askTwice(10380004, {});
    if (answer.ok) this.instanceid++;
    return answer;
  }

  async send_request_rank(): Promise<Answer<unknown>> {
    const answer = await coverWhile(ask(10380007, {}));
    if (answer.ok) await openWith(HangoutsPopup, { index: popupIndex.ranking, data: answer.data });
    return answer;
  }

  async send_request_clear(): Promise<Answer<unknown>> {
    const answer = await ask(10380008, {});
    if (answer.ok) {
      this.challenge_total++;
      this.changed.dispatch();
      tell('扫荡完成，奖励已发放');
    }
    return answer;
  }

  /** Gives the floor up. */
  async send_request_exit(): Promise<void> {
    void ask(10380006, {});
    await this.battleHide();
  }

  /** Leaves the fight: back to the page. */
  battleHide(): Promise<void> {
    return this.fight.end();
  }

  /** Leaves it for something that makes the squad stronger. */
  async leaveFor(screen: number): Promise<void> {
    await this.fight.end(false);
    await m.main_m.openViewById(screen);
  }
}

declare global {
  interface Registry {
    hangouts_m: HangoutsModule;
  }
}
