import { beforeEach, expect, it, vi } from 'vitest';
import { NeutralFight } from './NeutralFight';
import { NeutralAccountDialog } from './view/NeutralAccountDialog';
import { NeutralCopyBattleView } from './view/NeutralCopyBattleView';

// Only an answer that isn't ok writes a tip, so a granted request leaves no trace here.
vi.mock('#src/Torv/TorvCore/Net/explain', () => ({
  explain: ({ ok }: { readonly ok: boolean }) => ok || log.push('tip'),
}));
vi.mock('#src/Torv/TorvCore/utils/pause', () => ({ pause: () => ready('pause') }));

const [copy, enter, leave, fall] = [224001, 10180005, 10180006, 10180009];

/** What the player sees and what the server is asked, one after the other. */
let log: string[];
let listeners: Map<number, Set<(packet: { data: object }) => void>>;
/** Result codes by request; without one it succeeds, with 0 the server keeps silent. */
let codes: Partial<Record<number, number>>;
/** What waits until the test lets it go on. */
let slow: readonly string[];
let held: Map<string, () => void>;
let fight: NeutralFight;

/**
 * Resolves at once unless the step is listed in `slow`; otherwise the resolver is put into `held`
 * under the step's name.
 */
function ready(step: string): Promise<void> {
  if (!slow.includes(step)) return Promise.resolve();
  return new Promise((settle) => held.set(step, settle));
}
const tell = (id: number, data: object = {}): void => {
  // Walks over a copy, because a listener may remove itself or others while it is called.
  for (const hear of [...(listeners.get(id) ?? [])]) hear({ data: { res: { result: 1 }, ...data } });
};
/**
 * A timer runs after the promise callbacks that are already queued, so chains of resolved promises
 * have gone through by then.
 */
const settled = () => new Promise((settle) => setTimeout(settle));
const heard = () => [...listeners.values()].reduce((sum, { size }) => sum + size, 0);

beforeEach(() => {
  [log, listeners, codes, slow, held] = [[], new Map(), {}, [], new Map()];
  const shown = new Set<unknown>();
  const names = new Map<unknown, string>([
    [NeutralCopyBattleView, 'field'],
    [NeutralAccountDialog, 'result'],
  ]);
  Object.assign(m, {
    netMgr: {
      request(id: number, _: object, answer: (reply: object) => void, giveUp: () => void) {
        log.push(`ask ${id}`);
        // `??` keeps a code of 0, which the line that answers turns into giving up instead of a
        // reply.
        const result = codes[id] ?? 1;
        const data = { res: { result }, role_info: [], sort_info: [] };
        void ready(`ask ${id}`).then(() => (result ? answer({ data }) : giveUp()));
      },
      on(id: number, hear: (packet: { data: object }) => void) {
        const all = listeners.get(id) ?? new Set();
        listeners.set(id, all.add(hear));
        return () => all.delete(hear);
      },
    },
    uiMgr: {
      sigUICache: new Map(),
      getUI: () => null,
      updateUI() {},
      closeUI() {},
      loadUIAsync() {},
      hideUI: (view: unknown) => shown.delete(view),
      isShowing: (view: unknown) => shown.has(view),
      async showUI(view: unknown) {
        // Only the two views in `names` are logged; any other is marked as shown without an entry.
        if (names.has(view)) log.push(names.get(view) ?? '');
        return shown.add(view);
      },
    },
    common_tab: { hideETabView() {} },
    common_tips: { hideTipsDialog() {} },
    maincity_m: { hide() {} },
    YMain: { resetHp() {} },
    bossCommon_m: { closeDialogs() {} },
    battle_m: {
      startDpsBossFight: () => ready('map').then(() => true),
      stopMpBossFight: async () => log.push('stop'),
      onMutiPlayerBossDead: async () => log.push('fall'),
      onBossFightPlayerEnter() {},
      onBossFightPlayerLeave() {},
    },
  });
  fight = new NeutralFight(() => log.push('home'));
});

it('a boss that falls while the map still loads falls before the player, and then he sees the result', async () => {
  slow = ['map'];
  // Entering resolves although the map is still held, so the fall below arrives during loading.
  await fight.enter(copy, false);
  await settled();
  tell(fall);
  await settled();
  // The fall has been told already, but nothing of it may happen before the map is there.
  expect(log).toEqual([`ask ${enter}`, 'field']);
  held.get('map')?.();
  await settled();
  expect(log.slice(2)).toEqual(['fall', 'result']);
  // Two ends at once must lead to a single stop and a single way home, with all listeners gone.
  await Promise.all([fight.end(), fight.end()]);
  expect([log.slice(4), heard()]).toEqual([['stop', 'home'], 0]);
});

it.for([
  { what: 'refuses', code: 3, asked: [enter] },
  { what: 'keeps silent: it may have let him in', code: 0, asked: [enter, leave] },
])('the player stays where he is when the server $what', async ({ code, asked }) => {
  codes = { [enter]: code };
  // The second call comes while the first is under way and must not send another request.
  await Promise.all([fight.enter(copy, false), fight.enter(copy, false)]);
  expect([log, heard()]).toEqual([asked.map((id) => `ask ${id}`), 0]);
  codes = {};
  // A failed try must not block the next one: this time listeners are in place.
  await fight.enter(copy, false);
  expect(heard()).toBeGreaterThan(0);
});

it.for([
  { what: 'refused', code: 3, last: ['stop', 'home', 'tip'] },
  { what: 'silent', code: 0, last: ['stop', 'home', 'tip'] },
  { what: 'granted', code: 1, last: ['stop', 'home'] },
])('leaving leads home, also when it is $what', async ({ code, last }) => {
  await fight.enter(copy, false);
  await settled();
  // Set only now, so that the entry itself still succeeds.
  codes = { [leave]: code };
  await fight.leave();
  expect(log.slice(2)).toEqual([`ask ${leave}`, ...last]);
});

it('whoever leaves while the boss falls sees the result first', async () => {
  slow = [`ask ${leave}`, 'pause'];
  await fight.enter(copy, false);
  await settled();
  const left = fight.leave();
  tell(fall);
  held.get(`ask ${leave}`)?.();
  await left;
  // Leaving has been answered, yet neither stop nor home follows, since the fall has taken over
  // and waits in its pause.
  expect(log.slice(2)).toEqual([`ask ${leave}`, 'fall']);
  held.get('pause')?.();
  await settled();
  expect(log.at(-1)).toBe('result');
});
