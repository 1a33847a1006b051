import type { ReqInfo } from '#src/Torv/TorvCore/Net/INet';
import { CommonUtil } from '#src/Torv/TorvCore/utils/CommonUtil';
import type { Layer } from './Layer';
import { TRIAL_PASS_FIGHT_STATE, TRIAL_PROTO } from './TeamTrialDefines';

const { NONE, UNFIGHTING, END } = TRIAL_PASS_FIGHT_STATE;
const fine = { result: 1 };
const refused = { result: 0 };
/** No purchase is left. */
const usedUp = { result: 675 };
const second = 1000;

/** How far a layer has come. */
interface Progress {
  /** Seconds */
  use_time: number;
  msgs: { readonly id: number; prog: number; readonly total: number; state: number }[];
}

const played: ReadonlySet<string> = new Set(Object.values(TRIAL_PROTO).map(String));

/** Enters a map. */
const entering = 10130001;

/**
 * Plays the server of the trial within the client, to try its screens without one. From the console of `npm start`:
 *
 *     const { TeamTrialMockServer } = await import('/src/Bus/TeamTrialCopy/TeamTrialMockServer.ts');
 *     new TeamTrialMockServer(m.teamtrial_m.model).setMock();
 */
export class TeamTrialMockServer {
  private readonly counts = { challenge_num: 2, challenge_total: 2, buy_num: 0, buy_total: 4, res: fine };
  private readonly progress: Progress = { use_time: 1, msgs: [] };
  private copyTimer: number | undefined;
  private bossTimer: number | undefined;

  constructor(private readonly trial: { readonly layer: Layer | undefined }) {}

  /** From now on the trial talks to this, until the page is loaded anew. */
  setMock(): void {
    const { netMgr } = m;
    const answer = (id: number, handle: (data: object) => object | undefined): void =>
      netMgr.setMockRequest(id, undefined, 0, (req: ReqInfo) => {
        const reply = handle(req.data);
        if (reply) netMgr.resMockReq(req, reply);
      });
    netMgr.setMockRequest(TRIAL_PROTO.REQ_TRIAL_COUNT, this.counts, 200);
    netMgr.setMockRequest(TRIAL_PROTO.REQ_ENTER_TRIAL, { res: fine, layer_id: 1 }, 300);
    netMgr.setMockRequest(TRIAL_PROTO.REQ_ALL_LAYER_USE_TIME, { res: fine, use_times: [] });
    netMgr.setMockRequest(TRIAL_PROTO.REQ_OPEN_AUTO_MANAGE, { res: fine });
    netMgr.setMockRequest(entering, { res: fine });
    answer(TRIAL_PROTO.REQ_START_COPY, () => {
      netMgr.setMockRequest(TRIAL_PROTO.REQ_EXIT_TRIAL, { res: fine, drop_item: this.getLowLvDrop() });
      return this.testStartCopyInfoUpdate();
    });
    answer(TRIAL_PROTO.REQ_BUY_CHALLENGE_COUNT, () => this.buy());
    answer(TRIAL_PROTO.NOTIFY_KILL_MONSTER, ({ pass_id }: { pass_id?: number }) => this.countKill(pass_id));
    answer(TRIAL_PROTO.REQ_START_FIGHT, ({ pass_id }: { pass_id?: number }) => this.startFight(pass_id));
    answer(TRIAL_PROTO.REQ_EXIT_FIGHT, () => {
      this.stopTestBossHpUpdate();
      return { res: fine };
    });
    this.takeOver();
  }

  /** Lets the layer's clock run; tells how far the layer has come. */
  testStartCopyInfoUpdate() {
    this.stopTestCopyInfoUpdate();
    this.lineUp();
    this.copyTimer = CommonUtil.setInterval(() => this.tick(), second);
    return this.progress;
  }

  stopTestCopyInfoUpdate(): void {
    CommonUtil.clearInterval(this.copyTimer);
  }

  /** Takes a point of a boss's life each second. */
  testStartBossHpUpdate(passId: number): void {
    this.stopTestBossHpUpdate();
    const boss = this.get10220003Msg(this.progress, passId);
    if (!boss || boss.prog <= 0) return;
    this.bossTimer = CommonUtil.setInterval(() => {
      boss.prog = Math.max(0, boss.prog - 1);
      if (boss.prog > 0) return;
      boss.state = END;
      this.stopTestBossHpUpdate();
    }, second);
  }

  stopTestBossHpUpdate(): void {
    CommonUtil.clearInterval(this.bossTimer);
  }

  /** Ends the layer. */
  testPushDrop(use_time: number, drop_item: readonly object[]): void {
    this.stopTestCopyInfoUpdate();
    const row = this.trial.layer?.row;
    const next = (row?.id ?? 0) + 1;
    const isPassed = use_time <= (row?.layer_condition[1] ?? 0);
    const hasNext = m.st.table.cfg_instanceBossTrials.rows.has(String(next));
    const next_layer_id = isPassed && hasNext ? next : 0;
    m.netMgr.mockPush(TRIAL_PROTO.ON_DROP_PUSH, { use_time, drop_item, next_layer_id });
  }

  /** What the worst mark brings. */
  getLowLvDrop() {
    return this.dropOf((this.trial.layer?.row.layer_award.length ?? 0) - 1);
  }

  get10220003Msg({ msgs }: Progress, id: number | undefined) {
    return msgs.find((target) => target.id === id);
  }

  private dropOf(grade: number) {
    const [id, num] = this.trial.layer?.row.layer_award[grade] ?? [];
    return id ? [{ id, num }] : [];
  }

  /** Puts up the targets of a layer that it hasn't shown before. */
  private lineUp(): void {
    const targets = this.trial.layer?.targets ?? [];
    const { progress } = this;
    if (targets.every(({ id }) => this.get10220003Msg(progress, id))) return;
    progress.msgs = targets.map(({ id, isBoss, total }, i) => ({
      id,
      prog: isBoss ? total : 0,
      total,
      state: i === 0 ? UNFIGHTING : NONE,
    }));
  }

  private tick(): void {
    const { progress, trial } = this;
    progress.use_time++;
    m.netMgr.mockPush(TRIAL_PROTO.ON_COPY_INFO_UPDATE, progress);
    const { row, curCountDownInfo } = trial.layer ?? {};
    if (progress.use_time >= (row?.pass_time ?? 0)) this.testPushDrop(progress.use_time, this.getLowLvDrop());
    else if (progress.msgs.every(({ state }) => state === END)) {
      this.testPushDrop(progress.use_time, this.dropOf(curCountDownInfo?.scoreLevel ?? -1));
    }
  }

  private buy() {
    const { counts } = this;
    const isLeft = counts.buy_num < counts.buy_total;
    if (isLeft) {
      counts.buy_num++;
      counts.challenge_num++;
    }
    return { ...counts, res: isLeft ? fine : usedUp };
  }

  private countKill(pass_id: number | undefined): undefined {
    const target = this.get10220003Msg(this.progress, pass_id);
    if (!target) return;
    target.prog++;
    if (target.prog >= target.total) target.state = END;
  }

  private startFight(pass_id: number | undefined) {
    const target = this.get10220003Msg(this.progress, pass_id);
    if (!target || target.state === END) return { res: refused };
    if (this.trial.layer?.passInfoMap.get(target.id)?.isBoss) {
      this.testStartBossHpUpdate(target.id);
      return { res: fine };
    }
    const rounds = Array.from({ length: target.total }, () => ({ pcs: [], pch: [] }));
    return { res: fine, bs: { war_res: 1, war_heros: [], bs: rounds } };
  }

  /** The way to the layer that is tried, which the server would refuse. */
  private isYard(data: object): boolean {
    return 'map_id' in data && data.map_id === this.trial.layer?.row.map_safety_id;
  }

  /** Has requests of the trial answered here, and tells its listeners what is pushed here. */
  private takeOver(): void {
    const { netMgr } = m;
    const request: typeof netMgr.request = netMgr.request.bind(netMgr);
    const play: typeof netMgr.request = (route, data, cb, onTimeOut, ...rest) =>
      played.has(netMgr.getRoute(route)) || this.isYard(data)
        ? netMgr.mockRequest(route, data, cb, onTimeOut)
        : request(route, data, cb, onTimeOut, ...rest);
    netMgr.request = play;
    for (const id of [TRIAL_PROTO.ON_COPY_INFO_UPDATE, TRIAL_PROTO.ON_DROP_PUSH]) {
      const route = netMgr.getRoute(id);
      netMgr.mockOn(id, (push: object) => netMgr.net?.getEventMgr().event(route, push));
    }
  }
}
