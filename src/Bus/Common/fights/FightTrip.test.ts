import { beforeEach, expect, it, vi } from 'vitest';
import { FightTrip } from './FightTrip';

// what shows needs a page
vi.mock('#engine', () => vi.importActual('../../../../engine/time/clocks'));

let log: string[];
let hasFiles: boolean;
let isKnown: boolean;
let arrive: (isThere: boolean) => void;
let trip: FightTrip;

beforeEach(() => {
  log = [];
  hasFiles = isKnown = true;
  Object.assign(m, {
    common_tab: { hideETabView() {} },
    uiMgr: {
      sigUICache: new Map(),
      loadUIAsync: async () => hasFiles || undefined,
      hideUI: () => log.push('hide'),
      showUI() {},
      isShowing: () => true,
      updateUI() {},
      closeUI() {},
      awaited: { failed: { dispatch: () => log.push('tip') } },
    },
  });
  const step = (name: string) => async () => {
    log.push(name);
  };
  const start = (_isOn: () => boolean, leave: () => void): Promise<boolean> => {
    log.push('start');
    if (isKnown) leave();
    return new Promise((settle) => {
      arrive = settle;
    });
  };
  trip = new FightTrip({ views: [vi.fn()], start, stop: step('stop'), home: step('home') });
});

it('leads back once, whoever asks for it, and then into the next fight', async () => {
  const way = trip.go();
  expect(await trip.go()).toBe(false);
  await vi.waitFor(() => expect(log).toEqual(['start']));
  arrive(true);
  expect(await way).toBe(true);
  await Promise.all([trip.end(), trip.end()]);
  await trip.end();
  expect(log.splice(0)).toEqual(['start', 'stop', 'hide', 'home']);
  void trip.go();
  await vi.waitFor(() => expect(log).toEqual(['start']));
});

it('leads back from a fight that cannot be had', async () => {
  const way = trip.go();
  await vi.waitFor(() => expect(log).toEqual(['start']));
  arrive(false);
  expect(await way).toBe(false);
  expect(log).toEqual(['start', 'stop', 'hide', 'home']);
});

it('whoever has not left yet stays on his page', async () => {
  isKnown = false;
  const way = trip.go();
  await vi.waitFor(() => expect(log).toEqual(['start']));
  arrive(false);
  expect(await way).toBe(false);
  expect(log).toEqual(['start', 'stop', 'hide']);
});

it('nobody sets out without the buttons that lead back', async () => {
  hasFiles = false;
  expect(await trip.go()).toBe(false);
  expect(log).toEqual(['tip', 'stop', 'hide']);
});

it('whoever turns back on his way in is not drawn into the fight, and may set out again at once', async () => {
  const first = trip.go();
  await vi.waitFor(() => expect(log).toEqual(['start']));
  const back = trip.end();
  arrive(true);
  const second = trip.go();
  expect(await first).toBe(false);
  await back;
  await vi.waitFor(() => expect(log).toEqual(['start', 'stop', 'hide', 'home', 'start']));
  arrive(true);
  expect(await second).toBe(true);
});

it('a step that fails keeps nobody from getting home', async () => {
  const report = vi.fn();
  vi.stubGlobal('reportError', report);
  const fail = () => {
    throw new Error('broken');
  };
  const breakOff = async (_isOn: () => boolean, leave: () => void): Promise<boolean> => {
    leave();
    return fail();
  };
  trip = new FightTrip({ start: breakOff, stop: fail, home: () => log.push('home') });
  expect(await trip.go()).toBe(false);
  expect([log, report.mock.calls.length]).toEqual([['home'], 2]);
  vi.unstubAllGlobals();
});
