import type { vorlane_pt } from '#messages';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { pause } from '../Battle/running/pause';
import { FightTrip } from '../Common/fights/FightTrip';
import { Race } from './Race';
import { NeutralAccountDialog } from './view/NeutralAccountDialog';
import { NeutralCopyBattleView } from './view/NeutralCopyBattleView';

/** ms from the boss's fall to the result, and ms that leaving waits for the server at most. */
const [moment, patience] = [1200, 1500];

type Phase = 'outside' | 'entering' | 'fighting' | 'result';

/** The way to a neutral boss and back, and what the server tells meanwhile. */
export class NeutralFight {
  /** The present fight, or the last one. */
  race = new Race(0);
  private phase: Phase = 'outside';
  private listeners: readonly (() => void)[] = [];
  private readonly trip = new FightTrip({
    start: async (isOn) => {
      const isSetUp = await this.start(isOn);
      // who can't see the fight isn't there
      if (!isSetUp && isOn()) void ask(10180006, { fuben_id: this.race.copy });
      return isSetUp;
    },
    stop: () => this.stop(),
    home: () => this.home(),
  });

  constructor(private readonly home: () => unknown) {}

  /** The fight goes on, or the way there. */
  get isOn(): boolean {
    return this.phase === 'entering' || this.phase === 'fighting';
  }

  /** Asks to be let in; one request at a time. `isSeveral` uses several entries. */
  async enter(copy: number, isSeveral: boolean): Promise<Answer<unknown> | undefined> {
    if (this.phase !== 'outside') return undefined;
    this.phase = 'entering';
    const race = new Race(copy);
    this.race = race;
    // the boss may fall while the way is still under way
    this.listen(race);
    const answer = await ask(10180005, { fuben_id: copy, is_open_vip_challage: isSeveral });
    if (answer.ok) {
      race.ranking = answer.data.sort_info;
      this.welcome(answer.data.role_info);
      void this.trip.go();
    } else {
      this.forget();
      // the server may have let him in without his hearing of it
      if (answer.timedOut) void ask(10180006, { fuben_id: copy });
    }
    return answer;
  }

  /** Leaves before the boss has fallen; if it falls meanwhile, the player sees the result first. */
  async leave(): Promise<void> {
    if (!this.isOn) return;
    const left = ask(10180006, { fuben_id: this.race.copy });
    await Promise.race([left, pause(patience)]);
    if (this.isOn) await this.trip.end();
    explain(await left);
  }

  /** Closes the result. */
  end(): Promise<void> {
    return this.trip.end();
  }

  private listen(race: Race): void {
    this.listeners = [
      hear(10180008, (push) => race.follow(push)),
      hear(10180009, (push) => this.onFall(push)),
      hear(10180011, ({ role_info }) => this.welcome(role_info)),
      hear(10180012, ({ player_id }) => {
        race.players.delete(player_id);
        m.battle_m.onBossFightPlayerLeave(player_id);
      }),
    ];
  }

  /** Shows others who have come; before the fight is set up they wait for it. */
  private welcome(players: readonly vorlane_pt.Pt_DpsRoleInfo[]): void {
    for (const player of players) this.race.players.set(player.play_id, player);
    if (this.phase === 'fighting') m.battle_m.onBossFightPlayerEnter(players);
  }

  private async start(isOn: () => boolean): Promise<boolean> {
    const { race } = this;
    m.common_tab.hideETabView();
    await m.maincity_m.hide();
    // without its buttons nobody gets out
    if (!(await m.uiMgr.showUI(NeutralCopyBattleView)) || !isOn()) return false;
    const isSetUp = await m.battle_m.startDpsBossFight(race.copy, (shares) => m.YMain.set_hp_perc(shares));
    if (!isSetUp || !isOn()) return false;
    this.phase = 'fighting';
    this.welcome([...race.players.values()]);
    if (race.spoils) void this.showFall();
    return true;
  }

  private onFall(spoils: vorlane_pt.Sc_10180009): void {
    this.race.spoils = spoils;
    if (this.phase === 'fighting') void this.showFall();
  }

  private async showFall(): Promise<void> {
    this.phase = 'result';
    m.uiMgr.getUI(NeutralCopyBattleView)?.hideExitBtn();
    m.bossCommon_m.closeDialogs();
    m.common_tips.hideTipsDialog();
    void m.battle_m.onDpsBossDead();
    await pause(moment);
    if (!this.trip.isAway) return;
    await openWith(NeutralAccountDialog, this.race);
    if (!m.uiMgr.isShowing(NeutralAccountDialog)) await this.trip.end();
  }

  private async stop(): Promise<void> {
    this.forget();
    for (const view of [NeutralAccountDialog, NeutralCopyBattleView]) m.uiMgr.hideUI(view);
    m.bossCommon_m.closeDialogs();
    await m.battle_m.stopDpsBossFight();
    m.YMain.resetHp();
  }

  private forget(): void {
    this.phase = 'outside';
    for (const end of this.listeners) end();
    this.listeners = [];
  }
}
