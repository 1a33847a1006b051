import { beforeEach, expect, it, vi } from 'vitest';
import { ECopy } from '#src/Const/ECopy';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { smallStore } from '../../../../test/smallStore';
import { onClickNPC } from '../../Battle/ECS/Huds/clicks';
import type { BossEntry } from './BossContest';
import { BossStay } from './BossStay';

vi.mock('#src/Torv/TorvCore/Net/explain', () => ({
  explain: ({ ok }: Answer<unknown>) => ok || log.push('tip'),
}));

class Field extends UIPanel {}
class Zone extends UIPanel {}

const [copy, boss, map] = [220001, 710001, 404311];
const done: Answer<unknown> = { ok: true, data: {}, code: 1, timedOut: false };
const refused: Answer<unknown> = { ok: false, data: {}, code: 2, timedOut: false };

/** What the player sees, one after the other. */
let log: string[];
let stay: BossStay;
let heard: number;
/** What keeps the player waiting until the test lets it go on. */
let held: Map<string, (value: unknown) => void>;
let slow: readonly string[];
/** The view and the map whose files are lost, and how often the server has heard that the player left. */
let lost: { view?: unknown; map?: boolean };
let left: number;
let answers: Partial<Record<'enter' | 'leave' | 'goHome' | 'relive', Answer<unknown>>>;

function take<Value>(step: string, value: Value): Promise<Value> {
  if (!slow.includes(step)) return Promise.resolve(value);
  return new Promise((settle) => held.set(step, () => settle(value)));
}
const ask = (name: keyof typeof answers) => () => take(name, answers[name] ?? done);

beforeEach(() => {
  [log, slow, heard, answers, held, lost, left] = [[], [], 0, {}, new Map(), {}, 0];
  onClickNPC.removeAll();
  const shows = new Map<unknown, string>([
    [Field, 'field'],
    [Zone, 'zone'],
  ]);
  Object.assign(m, {
    st: smallStore({ cfg_monster: { [boss]: {} } }),
    ecsCtrl: {
      curMapId: map,
      onEnterSafeMap: () => take('map', true),
      getLastSafePos: () => undefined,
      getCurMapNpcMap: () => undefined,
      gotoNPC: (_: number, arrived: () => void) => arrived(),
    },
    uiMgr: {
      sigUICache: new Map(),
      hideUI() {},
      isShowing: () => true,
      updateUI() {},
      closeUI() {},
      loadUIAsync() {},
      showUI: async (view: unknown) => {
        if (view === lost.view) return undefined;
        if (shows.has(view)) log.push(shows.get(view) ?? '');
        return view;
      },
    },
    common_tab: { hideETabView() {} },
    common_popUp_m: { showBossInfoDialog() {} },
    maincity_m: { hide() {} },
    main_m: { showMainScene: async () => log.push('home') },
    YMain: { resetHp() {} },
    battle_m: { onMutiPlayerBossDead: () => take('fall', undefined), stopMpBossFight: async () => {} },
    bossCommon_m: {
      updateInspire: (count: number) => log.push(`${count} inspires`),
      showBossHpUI: async () => {},
      updateBossHpBar() {},
      hideBossHpUI() {},
      closeDialogs() {},
      hideIfRelife() {},
      showIfRelife: () => log.push('down'),
    },
  });
  stay = new BossStay({
    copyType: ECopy.WorldBoss,
    battleView: Field,
    safeZoneView: Zone,
    onBossInfoUpdate: new Signal<ReadonlyMap<number, BossEntry>>('bosses'),
    bosses: () => new Map(),
    rowOf: () => undefined,
    startFight: () => take('fight', !lost.map),
    ask: {
      enter: ask('enter'),
      leave() {
        left++;
        return ask('leave')();
      },
      goHome: ask('goHome'),
      relive: ask('relive'),
      attack: ask('leave'),
      inspires: async () => ({ ...done, data: { inspire: 2 } }),
      inspire: async () => ({ ...refused, timedOut: true, data: { inspire: 0 } }),
    },
    hearFight() {
      heard++;
      return [() => heard--];
    },
  });
});

const settle = async (): Promise<void> => {
  for (let turn = 0; turn < 50; turn++) await Promise.resolve();
};
const go = (step: string) => () => held.get(step)?.(undefined);
const close = { run() {} };

/** What may come at any time. */
const news = {
  death: () => stay.onDeath({ over_num: 1, kill_name: '门卫' }),
  fall: () =>
    stay.onBossDeath((_, closed) => {
      log.push('result');
      close.run = closed;
    }),
  out: () => stay.onSentOut(),
  full: () => void stay.sendHome(),
  leave: () => void stay.leaveFight(),
  leaveZone: () => void stay.leaveSafeZone(),
  relive: () => void stay.relive(1),
  reliveInPlace: () => void stay.relive(2),
  close: () => close.run(),
  again: () => void stay.enter(copy),
};

interface Case {
  readonly what: string;
  readonly slow?: readonly string[];
  readonly answers?: typeof answers;
  readonly steps: readonly (() => unknown)[];
  readonly sees: string;
}

const { death, fall, out, full, leave, leaveZone, relive, reliveInPlace, again } = news;

it.each<Case>([
  {
    what: 'a fallen squad that gets up fights on',
    steps: [death, reliveInPlace, fall],
    sees: 'field down result',
  },
  { what: 'all ways back are one', steps: [death, relive, out, leave, out], sees: 'field down zone' },
  {
    what: 'the boss falls before a dead squad',
    steps: [death, fall, relive, out],
    sees: 'field down result',
  },
  {
    what: 'nobody dies with the boss',
    slow: ['fall'],
    steps: [fall, death, go('fall')],
    sees: 'field result',
  },
  {
    what: 'leaving waits for a result',
    slow: ['fall'],
    steps: [fall, leave, go('fall')],
    sees: 'field result',
  },
  {
    what: 'a boss that falls while one asks to leave shows what it left',
    slow: ['leave'],
    steps: [leave, fall, go('leave')],
    sees: 'field result',
  },
  {
    what: 'a boss that falls while the map loads falls when it is there',
    slow: ['fight'],
    steps: [death, fall, go('fight')],
    sees: 'field result',
  },
  { what: 'a death while the map loads', slow: ['fight'], steps: [death, go('fight')], sees: 'field down' },
  {
    what: 'who has seen the result is back',
    steps: [fall, news.close, news.close],
    sees: 'field result zone',
  },
  {
    what: 'who may not leave after the result goes home',
    answers: { leave: refused },
    steps: [fall, news.close],
    sees: 'field result tip home',
  },
  {
    what: 'one who has had his fill sees the result first',
    steps: [fall, full, news.close],
    sees: 'field result home',
  },
  { what: 'one who has had his fill goes home', steps: [death, full], sees: 'field down home' },
  {
    what: 'who has to go on his way back ends at home',
    slow: ['map'],
    steps: [leave, full, go('map')],
    sees: 'field zone home',
  },
  { what: 'a refused entry leaves him there', answers: { enter: refused }, steps: [leave], sees: 'tip' },
  {
    what: 'one entry at a time, and nobody leaves meanwhile',
    slow: ['enter'],
    steps: [again, leaveZone],
    sees: '',
  },
])('$what', async ({ slow: slowSteps = [], answers: told = {}, steps, sees }) => {
  await stay.arrive(map);
  log = [];
  [slow, answers] = [slowSteps, told];
  stay.walkTo(copy, boss);
  await settle();
  for (const step of steps) {
    step();
    await settle();
  }
  expect(log.join(' ')).toBe(sees);
  expect(heard).toBe(/(zone|home|tip)$/.test(sees) ? 0 : 1);
});

it.each([
  ['buttons', { view: Field }],
  ['map', { map: true }],
])('whose fight has lost its %s stays among the bosses, and has left for the server', async (_, files) => {
  await stay.arrive(map);
  lost = files;
  stay.walkTo(copy, boss);
  await settle();
  expect([log.at(-1), stay.isFree, left]).toEqual(['zone', true, 1]);
});

it('an inspire whose answer was lost may have been sold: the next one shows its own price', async () => {
  await stay.arrive(map);
  stay.walkTo(copy, boss);
  await settle();
  log = [];
  await stay.inspires.buy();
  expect(log).toEqual(['tip', '2 inspires']);
});
