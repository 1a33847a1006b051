import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { type Clicked, onClickNPC } from '../../Battle/ECS/Huds/clicks';
import { FightTrip } from '../../Common/fights/FightTrip';
import { hideWay } from '../../Common/fights/hideWay';
import { closeWindows } from '../../Common/pages/closeWindows';
import { coverWhile } from '../../Common/touch/coverWhile';
import { barOf } from '../barOf';
import { BossContest, type BossEntry, type DuelNews, type FightNews } from './BossContest';
import { updateBossInfoHud } from './bossPlates';
import { StayInspires } from './StayInspires';
import type { Fallen, StayKind } from './StayKind';
import { type Phase, StayPhases } from './StayPhases';

/** A relive in the safe zone; the other one is in place. */
const reliveOutside = 1;

/** A stay among shared bosses: from the safe zone into a fight and back, until the player goes home. */
export class BossStay {
  readonly contest = new BossContest();
  readonly inspires: StayInspires;
  copy: number | undefined;
  private readonly phases: StayPhases;
  private safeMap: number | undefined;
  /** What was told of the fight while it was still being set up: a death, or that the boss has fallen. */
  private late: { readonly isEnd: boolean; readonly show: () => unknown } | undefined;
  /** The way back leads home, not to the safe zone. */
  private isOver = false;
  private readonly trip = new FightTrip({
    start: (isOn, leave) => this.beginFight(isOn, leave),
    stop: () => this.endFight(),
    home: () => (this.isOver ? this.goHome() : this.backToSafeZone()),
  });

  constructor(private readonly kind: StayKind) {
    this.inspires = new StayInspires(kind, () => this.fought);
    this.phases = new StayPhases({
      safe: () => this.watchBosses(),
      fight: () => kind.hearFight(this),
      stay: () => kind.hearStay?.(this) ?? [],
    });
  }

  private get phase(): Phase {
    return this.phases.now;
  }

  get isInside(): boolean {
    return this.phase !== 'outside';
  }

  /** He stands among the bosses, and nothing is under way that takes him away. */
  get isFree(): boolean {
    return this.phase === 'safe' || this.phase === 'walking';
  }

  /** Has the player's choices in the shared dialogs come here. */
  serve(): void {
    m.bossCommon_m.serve(this.kind.copyType, {
      relive: (type) => this.relive(type),
      inspire: () => this.inspires.buy(),
    });
  }

  /** From anywhere to the safe zone; false when the player isn't let in. */
  async arrive(map: number): Promise<boolean> {
    if (this.phase === 'onTheWay') return false;
    this.isOver = false;
    this.phases.change('onTheWay');
    // its buttons are there when he arrives
    void m.uiMgr.loadUIAsync(this.kind.safeZoneView, true);
    // whoever stands there already has arrived
    if ((await m.ecsCtrl.onEnterSafeMap(map)) === false) {
      this.phases.change('outside');
      // the last map may be gone by then
      if (!m.yd3Mgr.getCurShowScene()) await m.main_m.showMainScene();
      return false;
    }
    this.safeMap = map;
    // whoever is led back after a lost connection may have opened some
    closeWindows();
    m.maincity_m.hide();
    return this.stand();
  }

  /** Has the leader walk up to a boss, and begins the fight there. */
  walkTo(copy: number | undefined, boss: number | undefined): void {
    if (!copy || !boss || !this.isFree) return;
    this.copy = copy;
    this.phases.change('walking');
    m.ecsCtrl.gotoNPC(boss, () => {
      if (this.phase === 'walking' && this.copy === copy) void this.enter(copy);
    });
  }

  /** Asks to be let into the fight for a boss; one request at a time. */
  async enter(copy: number): Promise<Answer<unknown> | undefined> {
    if (!this.isFree) return undefined;
    this.copy = copy;
    this.late = undefined;
    this.contest.reset(this.kind.rowOf(copy), this.entryOf(copy));
    this.phases.change('entering');
    const answer = await coverWhile(this.kind.ask.enter(copy));
    if (this.phase !== 'entering') return answer;
    if (answer.ok) void this.trip.go();
    else {
      explain(answer);
      // the server may have let him in without his hearing of it
      if (answer.timedOut) void this.kind.ask.leave(copy);
      this.phases.change('safe');
    }
    return answer;
  }

  /** Leaves the fight by the player's own wish. A boss that has fallen shows first what it leaves. */
  async leaveFight(): Promise<void> {
    const { copy } = this;
    if (copy === undefined) refuse('参数不足');
    if (copy === undefined || !this.isFighting) return;
    const answer = await coverWhile(this.kind.ask.leave(copy));
    if (!this.isFighting) return;
    if (answer.ok) await this.trip.end();
    else explain(answer);
  }

  /** Leaves the bosses for good, if he may. */
  async leaveSafeZone(): Promise<void> {
    if (!this.isFree) return;
    this.phases.change('onTheWay');
    const answer = await coverWhile(this.kind.ask.goHome(this.copy ?? 0));
    if (answer.ok || this.isOver) await hideWay(() => this.goHome());
    else {
      explain(answer);
      this.phases.change('safe');
    }
  }

  /** The player has to go: at once, or when he has seen what the last boss left. */
  async sendHome(): Promise<void> {
    this.isOver = true;
    // he goes as soon as he may
    if (this.phase === 'onTheWay' || this.phase === 'result' || this.late?.isEnd) return;
    await this.trip.end();
    if (this.isInside) await this.goHome();
  }

  async attack(player: number, nickname: string): Promise<Answer<unknown> | undefined> {
    if (this.copy === undefined) {
      refuse('参数不足');
      return undefined;
    }
    const answer = await this.kind.ask.attack(this.copy, player);
    if (answer.ok) this.contest.attack(player, nickname);
    else explain(answer);
    return answer;
  }

  /** Ends the wait of the fallen squad: where it lies, or in the safe zone. */
  async relive(type: number): Promise<void> {
    if (this.copy === undefined) refuse('参数不足');
    if (this.copy === undefined || this.phase !== 'dead') return;
    const answer = await this.kind.ask.relive(this.copy, type);
    // the boss has fallen, or he is on his way back
    if (this.phase !== 'dead') return;
    if (!answer.ok) explain(answer);
    else if (type === reliveOutside) await this.trip.end();
    else {
      m.bossCommon_m.hideIfRelife();
      this.phases.change('fighting');
    }
  }

  onNews(news: FightNews): void {
    this.contest.follow(news);
    this.showLife();
  }

  onDuel(news: DuelNews): void {
    this.contest.onDuel(news);
  }

  /** The squad has fallen. */
  onDeath(news: { readonly over_num: number; readonly kill_name: string }): void {
    if (this.phase === 'entering') this.late ??= { isEnd: false, show: () => this.onDeath(news) };
    if (!this.isFighting) return;
    this.phases.change('dead');
    // both may have fallen in it
    this.contest.endDuel();
    void m.bossCommon_m.showIfRelife(news.over_num, news.kill_name, this.kind.copyType);
  }

  /** The server has sent the player out of the fight. */
  onSentOut(): void {
    if (this.phase !== 'result') void this.trip.end();
  }

  /** The boss has fallen: shows its end and then the result, once the fight is there. */
  onBossDeath(showResult: (fallen: Fallen, close: () => void) => unknown): void {
    const { boss, owner } = this.contest;
    const fallen = { monster: boss?.boss_id, owner: owner?.nickname ?? '' };
    const show = async (): Promise<void> => {
      this.phases.change('result');
      // the list has been renewed since he came
      const listed = this.kind.bosses().get(this.copy ?? 0);
      for (const entry of [boss, listed]) if (entry) entry.boss_now_hp = 0;
      this.showLife();
      m.bossCommon_m.closeDialogs();
      await m.battle_m.onMutiPlayerBossDead();
      if (this.phase === 'result') await showResult(fallen, () => void this.closeResult());
    };
    if (this.isFighting) void show();
    else if (this.phase === 'entering') this.late = { isEnd: true, show };
  }

  /** Whatever he buys for it still counts. */
  private get fought(): number | undefined {
    return this.phase === 'entering' || this.isFighting ? this.copy : undefined;
  }

  private get isFighting(): boolean {
    return this.phase === 'fighting' || this.phase === 'dead';
  }

  /** Leads back whoever has seen the result: home if nothing is left for him here. */
  private async closeResult(): Promise<void> {
    const { phase, copy = 0 } = this;
    if (phase !== 'result') return;
    await hideWay(async (cover) => {
      cover();
      const answer = this.isOver ? undefined : await coverWhile(this.kind.ask.leave(copy));
      if (answer) explain(answer);
      this.isOver ||= answer?.ok === false;
      await this.trip.end();
    });
  }

  private showLife(): void {
    const { boss } = this.contest;
    if (boss) m.bossCommon_m.updateBossHpBar({ curHp: boss.boss_now_hp, initHp: boss.boss_init_hp });
  }

  private entryOf(copy: number): BossEntry | undefined {
    const entry = this.kind.bosses().get(copy);
    const [boss_id] = this.kind.rowOf(copy)?.boss_id ?? [];
    if (entry || boss_id === undefined) return entry;
    // until the first news of the fight
    const boss = { id: copy, boss_id, boss_init_hp: 1, boss_now_hp: 1, boss_alive: 1 };
    return { ...boss, cool_time: 0, team_num: 0, role_info_list: [] };
  }

  private async beginFight(isOn: () => boolean, leave: () => void): Promise<boolean> {
    leave();
    const { kind, copy } = this;
    if (copy === undefined) return false;
    m.uiMgr.hideUI(kind.safeZoneView);
    void m.uiMgr.loadUIAsync('WorldBossResultUIView', true);
    const hasButtons = (await m.uiMgr.showUI(kind.battleView)) !== undefined;
    if (hasButtons && isOn()) await this.showBar();
    if (!isOn()) {
      this.hideViews();
      return false;
    }
    if (!hasButtons || !(await kind.startFight(copy))) {
      // who can't see the fight isn't there
      if (isOn()) void kind.ask.leave(copy);
      return false;
    }
    if (!isOn()) return false;
    this.phases.change('fighting');
    this.late?.show();
    this.late = undefined;
    return true;
  }

  private async showBar(): Promise<void> {
    const { boss, row } = this.contest;
    const bar = barOf(boss?.boss_id);
    await m.bossCommon_m.showBossHpUI({
      ...bar,
      name: row?.name ?? bar.name,
      bloodNum: row?.blood_num,
      top: 137,
    });
    this.showLife();
  }

  private hideViews(): void {
    m.uiMgr.hideUI(this.kind.battleView);
    m.bossCommon_m.hideBossHpUI();
    m.bossCommon_m.closeDialogs();
  }

  private async endFight(): Promise<void> {
    this.phases.change('returning');
    this.late = undefined;
    this.hideViews();
    await m.battle_m.stopMpBossFight();
  }

  private async backToSafeZone(): Promise<void> {
    const { safeMap } = this;
    const at = safeMap && m.ecsCtrl.getLastSafePos(safeMap);
    const isBack = safeMap && (await m.ecsCtrl.onEnterSafeMap(safeMap, true, [], at || undefined));
    if (isBack === false || !safeMap) await this.goHome();
    else await this.stand();
  }

  /** Shows the player where he is; without buttons he goes home. */
  private async stand(): Promise<boolean> {
    m.YMain.resetHp();
    this.contest.reset();
    const isShown = (await m.uiMgr.showUI(this.kind.safeZoneView)) !== undefined;
    if (!isShown || this.isOver) await this.goHome();
    else this.phases.change('safe');
    return isShown;
  }

  private async goHome(): Promise<void> {
    if (!this.isInside) return;
    closeWindows();
    this.leave();
    await m.main_m.showMainScene();
  }

  private leave(): void {
    this.phases.change('outside');
    this.contest.reset();
    this.copy = undefined;
    m.uiMgr.hideUI(this.kind.safeZoneView);
    m.YMain.resetHp();
  }

  /** Keeps the plates over the bosses right, and has taps on them lead there. */
  private watchBosses(): readonly (() => void)[] {
    const { onBossInfoUpdate } = this.kind;
    updateBossInfoHud(this.kind.bosses().values(), true);
    onBossInfoUpdate.add(this.onBosses, this);
    onClickNPC.add(this.onTap, this);
    return [() => onBossInfoUpdate.remove(this.onBosses, this), () => onClickNPC.remove(this.onTap, this)];
  }

  private onBosses(bosses: ReadonlyMap<number, BossEntry>): void {
    // somebody has led the player elsewhere
    if (this.isFree && m.ecsCtrl.curMapId !== this.safeMap) this.leave();
    else updateBossInfoHud(bosses.values());
  }

  private onTap([, info]: Clicked): void {
    if ('copy_id' in info) this.walkTo(info.copy_id, info.npcId);
  }
}
