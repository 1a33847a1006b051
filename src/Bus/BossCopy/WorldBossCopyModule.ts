import { ECopy } from '#src/Const/ECopy';
import { WarRes } from '#src/Const/warResults';
import type { Goods } from '#src/Its/Goods';
import { Module } from '#src/Torv/TorvCore/Module';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import { askTwice } from '#src/Torv/TorvCore/Net/askTwice';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { bossCopyType } from '../BossCommon/BossCommonModule';
import { BossStay } from '../BossCommon/contest/BossStay';
import { Lookout } from '../BossCommon/contest/Lookout';
import { onceOpen } from '../Common/opening/onceOpen';
import { addTab } from '../CommonBg/addTab';
import { WorldBossAwardTip } from './UI/WorldBossAwardTip';
import { WorldBossBattleUIView } from './UI/WorldBossBattleUIView';
import { WorldBossListUIView } from './UI/WorldBossListUIView';
import { WorldBossSafeZoneUIView } from './UI/WorldBossSafeZoneUIView';
import { WorldBossUIView } from './UI/WorldBossUIView';
import { WorldBosses } from './WorldBosses';

/** The page in `cfg_uiview`. */
const view = 391101;

/** Bosses that all players of a server fight, and fight each other for. */
export class WorldBossCopyModule extends Module {
  static readonly _name = 'wboss_m';
  readonly bosses = new WorldBosses();
  readonly lookout = new Lookout(() => this.bosses.getWbInfo());
  readonly stay = new BossStay({
    copyType: ECopy.WorldBoss,
    battleView: WorldBossBattleUIView,
    safeZoneView: WorldBossSafeZoneUIView,
    onBossInfoUpdate: this.bosses.onBossInfoUpdate,
    bosses: () => this.bosses.wbInfoListMap,
    rowOf: (copy) => m.st.getBossWorldOneData(copy),
    startFight: (copy) => m.battle_m.startWorldBossFight(copy),
    ask: {
      enter: (copy) => ask(10120005, this.at(copy)),
      leave: (copy) => askTwice(10120009, this.at(copy)),
      goHome: (copy) => askTwice(10120012, { id: copy }),
      attack: (copy, player) => ask(10120006, { ...this.at(copy), pk_play_id: player }),
      inspires: (copy) => ask(10120003, this.at(copy)),
      inspire: (copy) => ask(10120004, this.at(copy)),
      relive: (copy, relife_type) =>
        ask(10120015, { ser_num: this.bosses.wbPageIndex + 1, fuben_id: copy, relife_type }),
    },
    hearFight: (stay) => [
      hear(10120007, (push) => stay.onDuel(push)),
      hear(10120008, (push) => stay.onNews(push)),
      hear(10120010, (push) => stay.onDeath(push)),
      hear(10120011, () => stay.onSentOut()),
      hear(10120014, (push) =>
        stay.onBossDeath((fallen, close) => m.WarResult_m.showSpoils(push, WarRes.won, fallen, close)),
      ),
    ],
  });
  /** What the player has set for his VIP grade: so many inspires at once when a fight begins. */
  autoInspire: { readonly isAutoAction: boolean; readonly percent: number } | undefined;
  readonly gotoWorldBoss = (copy?: number, boss?: number) => this.stay.walkTo(copy, boss);
  readonly WBDoPK = (player: number, nickname: string) => this.stay.attack(player, nickname);
  readonly WBInspireInfo = () => this.stay.inspires.open();
  readonly WBInspire = () => this.stay.inspires.buy();
  readonly WBExit = () => this.stay.leaveFight();
  readonly WBExitSafeZone = () => this.stay.leaveSafeZone();

  override afterStart(): void {
    onceOpen(
      view,
      () =>
        addTab(bossCopyType, WorldBossUIView, '世界Boss', 'uiRes/common-tabs-icon/icon_sys_shijieboss.png'),
      this,
    );
    this.stay.serve();
  }

  /** Hears from the login on which followed bosses are back. */
  WBRelifeListen(): void {
    hear(10120013, ({ fuben_id, fuben_type }) => {
      const series = m.st.getBossWorldSer_num(fuben_id);
      void m.bossCommon_m.addOneBossRelifeUI(fuben_id, fuben_type, () => {
        if (series) void this.showWbossBySerIndex(series - 1, fuben_id);
      });
    });
  }

  /** Opens the page of a series, with a boss chosen; without one the last that the player can fight. */
  async showWbossBySerIndex(page = 0, copy?: number): Promise<void> {
    const place = copy === undefined ? undefined : this.bosses.getCopyInd(page, copy);
    const isMissing = copy !== undefined && place === undefined;
    if (isMissing) refuse('BOSS不存在');
    await m.common_tab.showETabViewByType(bossCopyType, WorldBossUIView._name);
    // the page may have stood open with another boss
    if (m.uiMgr.isShowing(WorldBossUIView))
      await m.uiMgr.getUI(WorldBossUIView)?.turnTo(page, isMissing ? 0 : place);
  }

  /** Shows all bosses to somebody who stands among them. */
  async WorldBossListPop(): Promise<void> {
    await m.uiMgr.showUI(WorldBossListUIView);
  }

  async showBossRewardUI(goods: Goods): Promise<void> {
    await openWith(WorldBossAwardTip, goods);
  }

  async showWbLogUI(copy: number): Promise<void> {
    await m.bossCommon_m.showOwners(this.bosses.wbInfoListMap.get(copy)?.role_info_list ?? []);
  }

  /** Leads into the safe zone of the open series. */
  async maincityEntrySafeZone(): Promise<boolean> {
    const { safeMap } = this.bosses;
    return safeMap !== undefined && this.stay.arrive(safeMap);
  }

  /** Buys what the player has set for his VIP grade, when a fight begins. */
  async inspireByItself(): Promise<void> {
    const { isAutoAction = false, percent = 0 } = this.autoInspire ?? {};
    for (let left = isAutoAction ? percent : 0; left > 0; left--) {
      // who can't pay one can't pay the next
      if (!(await this.WBInspire())?.ok) return;
    }
  }

  private at(copy: number) {
    return { ser_num: this.bosses.wbPageIndex + 1, id: copy };
  }
}

declare global {
  interface Registry {
    wboss_m: WorldBossCopyModule;
  }
}
