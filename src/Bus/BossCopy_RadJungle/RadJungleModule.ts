import { ECopy } from '#src/Const/ECopy';
import { WarRes } from '#src/Const/warResults';
import { ServerTime } from '#src/Sys/ServerTime';
import { Module } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { askTwice } from '#src/Torv/TorvCore/Net/askTwice';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_instanceBossRadiation } from '#tables';
import { type BossEntry, showOwnHealth } from '../BossCommon/contest/BossContest';
import { BossStay } from '../BossCommon/contest/BossStay';
import { Lookout } from '../BossCommon/contest/Lookout';
import { onceInGame } from '../Common/opening/onceInGame';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { JungleEntries } from './JungleEntries';
import { RadiationJungleUIView } from './UI/RadiationJungleUIView';
import { RadJungleBattleUIView } from './UI/RadJungleBattleUIView';
import { RadJungleSafeZoneUIView } from './UI/RadJungleSafeZoneUIView';

/** Its window, its page in `cfg_uiview`, and its button on the main screen. */
const [window, view, button] = ['RadJungle', 391103, 312];

/** Bosses in a garden that gives off radiation: whoever has had his fill has to go. */
export class RadJungleModule extends Module {
  static readonly _name = 'RadJungle_m';
  readonly entries = new JungleEntries();
  readonly rbInfoListMap = new Map<number, BossEntry>();
  readonly lookout = new Lookout(() => this.getrdInfo());
  readonly onBossInfoUpdate = new Signal<ReadonlyMap<number, BossEntry>>('onBossInfoUpdate');
  /** What the player has taken up in this stay. */
  rb_radNum = 0;
  readonly stay = new BossStay({
    copyType: ECopy.RedJungle,
    battleView: RadJungleBattleUIView,
    safeZoneView: RadJungleSafeZoneUIView,
    onBossInfoUpdate: this.onBossInfoUpdate,
    bosses: () => this.rbInfoListMap,
    rowOf: (copy) => this.getRadBossOneData(copy),
    startFight: (copy) => m.battle_m.startRadJunglBossFight(copy),
    ask: {
      enter: (fuben_id) => ask(10140005, { fuben_id }),
      leave: (fuben_id) => askTwice(10140009, { fuben_id }),
      goHome: () => askTwice(10140012, { id: 1 }),
      attack: (fuben_id, pk_play_id) => ask(10140006, { fuben_id, pk_play_id }),
      relive: (fuben_id, relife_type) => ask(10140015, { fuben_id, relife_type }),
      inspires: (fuben_id) => ask(10140003, { fuben_id }),
      inspire: (fuben_id) => ask(10140004, { fuben_id }),
    },
    hearFight: (stay) => [
      hear(10140007, (push) => stay.onDuel(push)),
      hear(10140008, (push) => {
        const all = [push.bel_role_info, ...push.com_role_info];
        this.rb_radNum = all.find((one) => one?.play_id === m.YMain.plyId)?.radiation ?? this.rb_radNum;
        stay.onNews(push);
      }),
      hear(10140010, (push) => stay.onDeath(push)),
      hear(10140011, () => stay.onSentOut()),
      hear(10140014, (push) =>
        stay.onBossDeath((fallen, close) =>
          m.WarResult_m.showSpoils(push, WarRes.wonInJungle, fallen, close),
        ),
      ),
    ],
    hearStay: (stay) => [
      hear(10140016, () => {
        tell('辐射值满了，小队先撤出来');
        void stay.sendHome();
      }),
      hear(10140017, ({ role_info }) => {
        if (!role_info) return;
        this.rb_radNum = role_info.radiation;
        showOwnHealth(role_info);
        stay.contest.changed.dispatch();
      }),
    ],
  });
  readonly RBInspireInfo = () => this.stay.inspires.open();
  readonly RBInspire = () => this.stay.inspires.buy();
  readonly RBExit = () => this.stay.leaveFight();
  readonly RBExitSafeZone = () => this.stay.leaveSafeZone();
  readonly getEntryNum = () => this.entries.getEntryNum();

  override afterStart(): void {
    const { item_num_change } = m.bag_m;
    onceOpen(
      view,
      () => {
        addTab(window, RadiationJungleUIView, '辐射丛林', 'uiRes/main-view/icon_sys_fusheconglin.png');
        watchDot(button, this.entries.changed, item_num_change);
        ServerTime.newDay.add(() => void this.entries.getEntryNum());
      },
      this,
    );
    this.stay.serve();
  }

  /** Leads back whoever was in the jungle when his connection was lost. */
  reRadSafeZone(): void {
    hear(10140018, () => onceInGame(this.maincityEntrySafeZone, this));
  }

  showRadBossView(): Promise<unknown> {
    return m.common_tab.showETabViewByType(window, RadiationJungleUIView._name);
  }

  /** The player could go in now. */
  dotFunc(): boolean {
    return this.entries.isOpen;
  }

  getRadBossOneData(copy: number): IT_instanceBossRadiation | undefined {
    return m.st.table.cfg_instanceBossRadiation.rows.get(String(copy));
  }

  /** The series of the garden, as its pages stand. */
  getClass(): number[] {
    return [...new Set(this.rows.map(({ sort }) => sort))];
  }

  /** The bosses of a series. */
  bossesOf(series: number | undefined): IT_instanceBossRadiation[] {
    return this.rows.filter(({ sort }) => sort === series);
  }

  async getrdInfo(): Promise<Answer<unknown>> {
    const answer = await ask(10140001, { id: 1 });
    if (!answer.ok) return answer;
    this.rbInfoListMap.clear();
    for (const entry of answer.data.boss_msg_list) this.rbInfoListMap.set(entry.id, entry);
    this.onBossInfoUpdate.dispatch(this.rbInfoListMap);
    return answer;
  }

  async showWbLogUI(copy: number): Promise<void> {
    await m.bossCommon_m.showOwners(this.rbInfoListMap.get(copy)?.role_info_list ?? []);
  }

  /** Leads into the garden, which takes an entry. */
  async maincityEntrySafeZone(): Promise<boolean> {
    const [first] = this.rows;
    return first !== undefined && this.stay.arrive(first.map_safety_id);
  }

  private get rows(): IT_instanceBossRadiation[] {
    return [...m.st.table.cfg_instanceBossRadiation.rows.values()];
  }
}

declare global {
  interface Registry {
    RadJungle_m: RadJungleModule;
  }
}
