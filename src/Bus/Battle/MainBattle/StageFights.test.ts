import { beforeEach, expect, it, vi } from 'vitest';
import { gameClock } from '#engine';
import { MainViewState } from '#src/Const/MainViewState';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { smallStore } from '../../../../test/smallStore';
import { idleTime } from '../../Common/idleTime';
import { CommandFightCtrl } from '../commandFight/CommandFightCtrl';
import { FightRecords } from '../FightRecords';
import { FightTurns } from '../running/FightTurns';
import { BattleModel } from './BattleModel';
import { IdleField } from './IdleField';
import { StageFights } from './StageFights';
import { StageProgress } from './StageProgress';
import { TimedFights } from './TimedFights';

const stage = 200001;
const [askReport, settle, enterField] = [10040002, 10040003, 10040004];
const [won, lost] = [1, 2];

/** What lies over the scene, and how a replay and a result are ended. */
const seen = vi.hoisted(() => ({
  over: new Set<string>(),
  hasFiles: true,
  endReplay() {},
  closeResult() {},
}));

// What shows needs a page.
vi.mock('#engine', () => vi.importActual('../../../../engine/time/clocks'));
vi.mock('#src/Torv/TorvEngine/utils/tweenEffects/tips', () => ({
  showTipsDownToUp() {},
  refuse() {},
  tell() {},
}));
vi.mock('#src/Torv/TorvEngine/EngineUI/openWith', () => ({
  async openWith(view: string, { turnBackCb }: { readonly turnBackCb?: () => void } = {}) {
    if (!seen.hasFiles) return;
    seen.over.add(view);
    seen.closeResult = () => void (seen.over.delete(view) && turnBackCb?.());
  },
}));
vi.mock('../../Common/talk/talks', () => ({ async playTalk() {}, talkOf: {}, before: 1, after: 2 }));
vi.mock('./UI/BattleUIView', () => ({ BattleUIView: 'time' }));
vi.mock('./UI/MatchDetailsUIView', () => ({ MatchDetailsUIView: 'details' }));
vi.mock('./UI/MatchResultUIView', () => ({ MatchResultUIView: 'result' }));
vi.mock('./UI/HangUpDropUIView', () => ({}));
vi.mock('./UI/OuntLineDropUIView', () => ({}));
vi.mock('./UI/OutpostGround', () => ({ OutpostGround: 'outpost' }));
vi.mock('../running/FieldFightScene', () => ({}));
vi.mock('./FieldStage', () => ({
  FieldStage: class {
    id = 200001;
    setCopyId() {}
  },
}));
vi.mock('./MainLineEffectUIView', () => ({
  MainLineEffectUIView: class {
    async preload() {}
    showTransMask = () => seen.over.add('darkness');
    hideTransMask = () => seen.over.delete('darkness');
    showSearchingEf = () => seen.over.add('search');
    hideSearchingEf = () => seen.over.delete('search');
    showBossComingEf = () => seen.over.add('boss');
    hideBossComingEf = () => seen.over.delete('boss');
    showScreenBlock = async () => seen.over.add('break');
    hideAll = () => {
      for (const effect of ['search', 'boss', 'break']) seen.over.delete(effect);
    };
  },
}));
vi.mock('./FrontField', () => ({
  FrontFieldState: {},
  FrontField: class {
    enter = async () => true;
    stop() {}
    async leaveWhenArriveNextPoint(onFightStop: () => void) {
      onFightStop();
      return true;
    }
  },
}));
vi.mock('../commandFight/CommandFightCtrl', () => ({
  CommandFightCtrl: class {
    readonly onGone = new Signal();
    isFightEnd = true;
    constructor(private readonly turns: FightTurns) {}
    async initPveFight() {
      const isWanted = await this.turns.begin(this);
      this.onGone.dispatch();
      this.isFightEnd = false;
      return isWanted();
    }
    startFight(_report: object, onEnd: () => void) {
      seen.endReplay = onEnd;
      return true;
    }
    async end() {
      this.isFightEnd = true;
      this.onGone.dispatch();
    }
  },
}));

let fights: StageFights;
let field: IdleField;
let progress: StageProgress;
let reports: CommandFightCtrl;
/** By message: the reply, or the code of a refusal; without one the server is silent. */
let replies: Record<number, object | number | undefined>;
let asked: number[];
let challenge: boolean;

beforeEach(async () => {
  asked = [];
  challenge = false;
  seen.over.clear();
  seen.hasFiles = true;
  replies = {
    10040001: { customs_id: stage, state: false },
    [enterField]: { hb: {} },
    [askReport]: { war_command: { war_res: won, war_heros: [], bs: [] } },
    [settle]: {},
  };
  const request = (id: number, _: object, onReply?: (reply: object) => void, onTimeOut?: () => void) => {
    asked.push(id);
    const reply = replies[id];
    if (reply === undefined) onTimeOut?.();
    else
      onReply?.({
        data: typeof reply === 'number' ? { res: { result: reply } } : { res: { result: 1 }, ...reply },
      });
  };
  const time = { startTimer() {}, stopTimer() {}, setOnTimeEnd() {}, setOnExit() {} };
  const main = {
    curViewState: MainViewState.NONE,
    viewStateChange: new Signal<MainViewState>(),
    async showMainView(state: MainViewState) {
      main.curViewState = state;
      main.viewStateChange.dispatch(state);
    },
    showMainChallengeBtn: () => (challenge = true),
    hideMainChallengeBtn: () => (challenge = false),
  };
  Object.assign(m, {
    st: smallStore({
      cfg_instanceplot: { [stage]: { map: 1, map_afk: 1, boss: [[1, 1]] }, [stage + 1]: { boss: [[1, 1]] } },
      cfg_map: {},
      cfg_general: {},
    }),
    netMgr: { request },
    main_m: main,
    maincity_m: { hide: () => main.showMainView(MainViewState.NONE) },
    role_m: { async RolesAttrValues() {} },
    vip: { isAutoBattle: false },
    YMain: { async showChangeWait() {}, updateWaitViewContent() {}, hideChangeWait() {} },
    common_tab: { hideETabView() {} },
    common_popUp_m: { hideBossInfoDialog() {} },
    common_tips: { hideTipsDialog() {} },
    map: { hide_chapter() {}, hide_world() {} },
    uiMgr: {
      sigUICache: new Map(),
      showUI: async (view: string) => seen.over.add(view) && time,
      hideUI: (view: string) => seen.over.delete(view),
      isShowing: (view: string) => seen.over.has(view),
      updateUI() {},
    },
  });
  const [turns, model] = [new FightTurns(() => {}), new BattleModel()];
  progress = new StageProgress();
  field = new IdleField(turns, model, progress, () => fights.startBattle());
  reports = new CommandFightCtrl(turns);
  fights = new StageFights(new TimedFights(reports), field, progress, new FightRecords(), model);
  field.afterStart();
  await field.showMatchUI();
});

/** Waits while time goes by. */
const until = (isSo: () => void) =>
  vi.waitFor(
    () => {
      gameClock.advance(1000);
      isSo();
    },
    { timeout: 60_000, interval: 1 },
  );

/** The squad idles, nothing lies over it, and the player may go on. */
const isBack = (): void => {
  expect([m.main_m.curViewState, challenge, ...seen.over]).toEqual([MainViewState.FIELD, true]);
};
const isFighting = (): void => expect([...seen.over]).toEqual(['time']);

it('leads from the field through a won fight back to the field', async () => {
  void fights.startBattle();
  void fights.startBattle();
  await until(isFighting);
  seen.endReplay();
  await until(() => expect([...seen.over]).toContain('result'));
  replies[10040001] = { customs_id: stage + 1, state: false };
  seen.closeResult();
  await until(isBack);
  expect(asked.filter((id) => id === askReport || id === settle)).toEqual([askReport, settle]);
  expect(progress.getCurBattleId()).toBe(stage + 1);
});

it('leads to the next stage after a won fight that has begun by itself', async () => {
  replies[10040001] = { customs_id: stage + 1, state: false };
  m.vip.isAutoBattle = true;
  void fights.startBattle();
  await until(isFighting);
  seen.endReplay();
  await until(() => expect([...seen.over]).toContain('result'));
  seen.closeResult();
  await until(() => expect([m.main_m.curViewState, ...seen.over]).toEqual([MainViewState.FIELD, 'details']));
});

it('settles nothing after a lost fight', async () => {
  replies[askReport] = { war_command: { war_res: lost, war_heros: [], bs: [] } };
  void fights.startBattle();
  await until(isFighting);
  seen.endReplay();
  await until(() => expect([...seen.over]).toContain('result'));
  seen.closeResult();
  await until(isBack);
  expect(asked).not.toContain(settle);
});

it.each([
  ['the report', askReport, 7],
  ['the report', askReport, undefined],
  ['the settlement', settle, 7],
  ['the settlement', settle, undefined],
])('leads back to the field when the server answers %s (%i) with %s', async (_, id, reply) => {
  replies[id] = reply;
  void fights.startBattle();
  if (id === settle) {
    await until(isFighting);
    seen.endReplay();
  }
  await until(isBack);
});

it('lets another fight take the place of the one that goes on', async () => {
  void fights.startBattle();
  await until(isFighting);
  const { endReplay } = seen;
  void fights.startBattle();
  await until(() => expect(seen.endReplay).not.toBe(endReplay));
  seen.endReplay();
  await until(() => expect([...seen.over]).toContain('result'));
});

it('leads back to the field when the result can not be shown', async () => {
  void fights.startBattle();
  await until(isFighting);
  seen.hasFiles = false;
  seen.endReplay();
  await until(isBack);
});

it('leaves nothing of a fight that the player has left, nor of one that another fight has ended', async () => {
  for (const leave of [() => fights.exitBattleFight(), () => field.showMatchUI()]) {
    void fights.startBattle();
    await until(isFighting);
    void leave();
    await until(isBack);
    seen.endReplay();
    gameClock.advance(60_000);
    await until(isBack);
  }
  expect(asked).not.toContain(settle);
});

it('waits before the outpost while there is no field, and can still go on from there', async () => {
  replies[enterField] = undefined;
  replies[askReport] = undefined;
  void fights.startBattle();
  await until(() =>
    expect([m.main_m.curViewState, challenge, ...seen.over]).toEqual([MainViewState.FIELD, true, 'outpost']),
  );
  replies[askReport] = { war_command: { war_res: won, war_heros: [], bs: [] } };
  void fights.startBattle();
  await until(isFighting);
  replies[enterField] = { hb: {} };
  fights.exitBattleFight();
  await until(isBack);
});

it('does not come back to the field when another fight begins while it loads', async () => {
  await field.stopAllFieldFight();
  const get = () => {
    void reports.initPveFight({ mapId: 1, warHeros: [] });
    return { hb: {} };
  };
  Object.defineProperty(replies, enterField, { get });
  await field.showMatchUI();
  expect([m.main_m.curViewState, ...seen.over]).toEqual([MainViewState.NONE]);
});

it('the idle box fills anew once it was emptied, however late the answer is', async () => {
  idleTime.hand_time = 600;
  const request = (_id: number, _: object, onReply: (reply: object) => void, onTimeOut: () => void) => {
    onTimeOut();
    onReply({ data: { res: { result: 1 } } });
  };
  Object.assign(m, { netMgr: { request } });
  await field.getFielAward();
  expect(idleTime.hand_time).toBeLessThan(600);
});
