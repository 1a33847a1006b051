import type { ECopy } from '#src/Const/ECopy';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import type { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import type { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_instanceBossWorld } from '#tables';
import { type Clicked, onClickNPC } from '../../Battle/ECS/Huds/clicks';
import { FightTrip } from '../../Common/fights/FightTrip';
import { BossContest, type BossEntry, type DuelNews, type FightNews } from './BossContest';
import { updateBossInfoHud } from './bossPlates';

type Phase =
  | 'outside'
  | 'safe'
  | 'walking'
  | 'entering'
  | 'fighting'
  | 'dead'
  /** The boss has fallen. */
  | 'result'
  | 'returning';

/** A fallen boss, and who has owned it then. */
interface Fallen {
  readonly monster: number | undefined;
  readonly owner: string;
}

type Asked = Promise<Answer<unknown>>;

/** What one kind of bosses brings to the stay among them. */
export interface StayKind {
  readonly copyType: ECopy.WorldBoss | ECopy.RedJungle;
  readonly battleView: ViewClass<UIPanel>;
  readonly safeZoneView: ViewClass<UIPanel>;
  /** Tells how all bosses are, once a second. */
  readonly onBossInfoUpdate: Signal<ReadonlyMap<number, BossEntry>>;
  bosses(): ReadonlyMap<number, BossEntry>;
  rowOf(copy: number): IT_instanceBossWorld | undefined;
  startFight(copy: number): Promise<boolean>;
  readonly ask: {
    enter(copy: number): Asked;
    leave(copy: number): Asked;
    goHome(copy: number): Asked;
    relive(copy: number, type: number): Asked;
    attack(copy: number, player: number): Asked;
  };
  /** Hears what is told in a fight, and what is told from the safe zone on; both return what ends each. */
  hearFight(stay: BossStay): readonly (() => void)[];
  hearStay?(stay: BossStay): readonly (() => void)[];
}

/** What belongs to each phase: the bosses of the safe zone can be tapped, the news of a fight are heard. */
const belongs: { readonly [Name in Phase]: { readonly isSafe?: true; readonly isFight?: true } } = {
  outside: {},
  safe: { isSafe: true },
  walking: { isSafe: true },
  entering: { isSafe: true, isFight: true },
  fighting: { isFight: true },
  dead: { isFight: true },
  result: { isFight: true },
  returning: {},
};

/** A relive in the safe zone, and in place. */
const [reliveOutside, reliveInPlace] = [1, 2];

/** A stay among shared bosses: from the safe zone into a fight and back, until the player goes home. */
export class BossStay {
  readonly contest = new BossContest();
  copy: number | undefined;
  private phase: Phase = 'outside';
  private safeMap: number | undefined;
  private ends: {
    readonly safe: (() => void)[];
    readonly fight: (() => void)[];
    readonly stay: (() => void)[];
  } = { safe: [], fight: [], stay: [] };
  /** The boss has fallen while the fight was still being set up. */
  private lateResult: (() => void) | undefined;
  /** The way back leads home, not to the safe zone. */
  private isOver = false;
  private readonly trip = new FightTrip({
    start: (isOn) => this.beginFight(isOn),
    stop: () => this.endFight(),
    home: () => (this.isOver ? this.goHome() : this.backToSafeZone()),
  });

  constructor(private readonly kind: StayKind) {}

  get isInside(): boolean {
    return this.phase !== 'outside';
  }

  /** From anywhere to the safe zone; false when the player isn't let in. */
  async arrive(map: number): Promise<boolean> {
    // whoever stands there already has arrived
    if ((await m.ecsCtrl.onEnterSafeMap(map)) === false) return false;
    this.safeMap = map;
    this.isOver = false;
    await m.uiMgr.showUI(this.kind.safeZoneView);
    await m.maincity_m.hide();
    this.change('safe');
    return true;
  }

  /** Has the leader walk up to a boss, and begins the fight there. */
  walkTo(copy: number | undefined, boss: number | undefined): void {
    if (!copy || !boss || !['safe', 'walking'].includes(this.phase)) return;
    this.copy = copy;
    this.change('walking');
    m.ecsCtrl.gotoNPC(boss, () => {
      if (this.phase === 'walking' && this.copy === copy) void this.enter(copy);
    });
  }

  /** Asks to be let into the fight for a boss; one request at a time. */
  async enter(copy: number): Promise<Answer<unknown> | undefined> {
    if (!['safe', 'walking'].includes(this.phase)) return undefined;
    this.copy = copy;
    this.lateResult = undefined;
    this.contest.reset(this.kind.rowOf(copy), this.entryOf(copy));
    this.change('entering');
    const answer = await this.kind.ask.enter(copy);
    if (this.phase !== 'entering') return answer;
    if (answer.ok) void this.trip.go();
    else {
      explain(answer);
      // the server may have let him in without his hearing of it
      if (answer.timedOut) void this.kind.ask.leave(copy);
      this.change('safe');
    }
    return answer;
  }

  /** Leaves the fight by the player's own wish. */
  async leaveFight(): Promise<void> {
    const { copy } = this;
    if (copy === undefined) refuse('参数不足');
    if (copy === undefined || this.phase === 'returning') return;
    const hasFallen = this.phase === 'result';
    const answer = await this.kind.ask.leave(copy);
    if (answer.ok) return this.trip.end();
    explain(answer);
    // nothing is left to fight for: he is led home
    if (!hasFallen) return;
    this.isOver = true;
    await this.trip.end();
  }

  /** Leaves the bosses for good; tells whether he may. */
  async leaveSafeZone(): Asked {
    const answer = await this.kind.ask.goHome(this.copy ?? 0);
    if (answer.ok) await this.goHome();
    else explain(answer);
    return answer;
  }

  /** The player has to go: at once, or when he has seen what the last boss left. */
  sendHome(): void {
    this.isOver = true;
    if (!this.trip.isAway) void this.goHome();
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
    if (!answer.ok) explain(answer);
    else if (type === reliveOutside) await this.trip.end();
    else if (type === reliveInPlace && this.phase === 'dead') {
      m.bossCommon_m.hideIfRelife();
      this.change('fighting');
    }
  }

  onNews(news: FightNews): void {
    this.contest.follow(news);
    const { boss } = this.contest;
    if (boss) m.bossCommon_m.updateBossHpBar({ curHp: boss.boss_now_hp, initHp: boss.boss_init_hp });
  }

  onDuel(news: DuelNews): void {
    this.contest.onDuel(news);
  }

  /** The squad has fallen. */
  onDeath({ over_num, kill_name }: { readonly over_num: number; readonly kill_name: string }): void {
    if (this.phase !== 'fighting' && this.phase !== 'dead') return;
    this.change('dead');
    void m.bossCommon_m.showIfRelife(over_num, kill_name, this.kind.copyType);
  }

  /** The server has sent the player out of the fight. */
  onSentOut(): void {
    if (this.phase !== 'result') void this.trip.end();
  }

  /** The boss has fallen: shows its end and then the result, once the fight is there. */
  onBossDeath(showResult: (fallen: Fallen, close: () => void) => unknown): void {
    const { boss, owner } = this.contest;
    const fallen = { monster: boss?.boss_id, owner: owner?.nickname ?? '' };
    const end = async (): Promise<void> => {
      this.change('result');
      m.bossCommon_m.closeDialogs();
      await m.battle_m.onMutiPlayerBossDead();
      if (this.phase === 'result') await showResult(fallen, () => void this.leaveFight());
    };
    if (this.phase === 'fighting' || this.phase === 'dead') void end();
    else if (this.phase === 'entering') this.lateResult = () => void end();
  }

  private entryOf(copy: number): BossEntry | undefined {
    const entry = this.kind.bosses().get(copy);
    const [boss_id] = this.kind.rowOf(copy)?.boss_id ?? [];
    if (entry || boss_id === undefined) return entry;
    // until the first news of the fight
    const boss = { id: copy, boss_id, boss_init_hp: 1, boss_now_hp: 1, boss_alive: 1 };
    return { ...boss, cool_time: 0, team_num: 0, role_info_list: [] };
  }

  private async beginFight(isOn: () => boolean): Promise<boolean> {
    const { kind, copy, contest } = this;
    if (copy === undefined) return false;
    m.uiMgr.hideUI(kind.safeZoneView);
    await m.uiMgr.showUI(kind.battleView);
    const { boss_id, boss_now_hp: curHp = 0, boss_init_hp: initHp = 0 } = contest.boss ?? {};
    const { monstername, lv: lvl = 0 } = m.st.getMoster(boss_id) ?? {};
    await m.bossCommon_m.showBossHpUI({
      name: contest.row?.name ?? monstername,
      bloodNum: contest.row?.blood_num,
      headIcon: m.st.getMonsterHeadIcon(boss_id),
      lvl,
      top: 137,
      onClickDetail: () => void m.common_popUp_m.showBossInfoDialog(boss_id),
    });
    m.bossCommon_m.updateBossHpBar({ curHp, initHp });
    if (!isOn() || !(await kind.startFight(copy)) || !isOn()) return false;
    this.change('fighting');
    this.lateResult?.();
    this.lateResult = undefined;
    return true;
  }

  private async endFight(): Promise<void> {
    this.change('returning');
    m.uiMgr.hideUI(this.kind.battleView);
    m.bossCommon_m.hideBossHpUI();
    m.bossCommon_m.closeDialogs();
    await m.battle_m.stopMpBossFight();
  }

  private async backToSafeZone(): Promise<void> {
    const { safeMap } = this;
    const at = safeMap && m.ecsCtrl.getLastSafePos(safeMap);
    const isBack = safeMap && (await m.ecsCtrl.onEnterSafeMap(safeMap, true, [], at || undefined));
    if (isBack === false || !safeMap) {
      await this.goHome();
      return;
    }
    await m.uiMgr.showUI(this.kind.safeZoneView);
    m.YMain.resetHp();
    this.contest.reset();
    this.change('safe');
  }

  private async goHome(): Promise<void> {
    this.change('outside');
    this.contest.reset();
    this.copy = undefined;
    m.uiMgr.hideUI(this.kind.safeZoneView);
    m.YMain.resetHp();
    await m.main_m.showMainScene();
  }

  /** The only place in which listeners come and go. */
  private change(phase: Phase): void {
    this.phase = phase;
    const { isSafe = false, isFight = false } = belongs[phase];
    this.keep('safe', isSafe, () => this.watchBosses());
    this.keep('fight', isFight, () => this.kind.hearFight(this));
    this.keep('stay', phase !== 'outside', () => this.kind.hearStay?.(this) ?? []);
  }

  private keep(part: keyof BossStay['ends'], isOn: boolean, begin: () => readonly (() => void)[]): void {
    const ends = this.ends[part];
    if (!isOn) for (const end of ends.splice(0)) end();
    else if (ends.length === 0) ends.push(...begin());
  }

  /** Keeps the plates over the bosses right, and has taps on them lead there. */
  private watchBosses(): readonly (() => void)[] {
    const { onBossInfoUpdate } = this.kind;
    updateBossInfoHud(this.kind.bosses());
    onBossInfoUpdate.add(this.onBosses, this);
    onClickNPC.add(this.onTap, this);
    return [() => onBossInfoUpdate.remove(this.onBosses, this), () => onClickNPC.remove(this.onTap, this)];
  }

  private onBosses(bosses: ReadonlyMap<number, BossEntry>): void {
    // somebody has led the player elsewhere
    if (this.phase === 'safe' && m.ecsCtrl.curMapId !== this.safeMap) this.change('outside');
    else updateBossInfoHud(bosses);
  }

  private onTap([, info]: Clicked): void {
    if ('copy_id' in info) this.walkTo(info.copy_id, info.npcId);
  }
}
