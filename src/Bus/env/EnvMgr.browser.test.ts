/*
 * Runs `EnvMgr` in a real browser page against a fake native shell. `start` publishes a
 * descriptor, boots a small app and returns its environment module; the tests then compare what
 * the shell was told in `told` with what it answered from `answers`. Both are shared by the tests
 * and renewed before each, while the globals, log level, base path and timers are put back
 * afterwards. The last group drives the loading of the main part with fake time.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { loader, set } from '#engine';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { LOG_LEVEL } from '#src/Torv/TorvCore/utils/ELog';
import { Env } from '../../../boot/Env';
import { EBuildType, EEnv } from '../../../boot/EnvDescriptor';
import { H5Env } from '../../../boot/H5Env';
import { ErrMgr } from '../error/ErrMgr';
import { QXPlatformAdapter } from '../PlatformAdapters/QXPlatformAdapter';
import { EChannelId } from './const';
import { EnvMgr } from './EnvMgr';

/** What the shell answers, and what it was told. */
let answers: Record<string, unknown>;
let told: [name: string, value: string][];
/**
 * Answers by name from `answers`, where an unset name gives undefined, and records each call that
 * carries a value.
 */
const shell = {
  call: (name: string) => answers[name],
  callWithValue: (name: string, value: string) => told.push([name, value]),
};

beforeEach(() => {
  answers = {};
  told = [];
  Object.assign(globalThis, { pubVer: '1.0.0.2', pubTime: '2020.06.28_13.38.06' });
});

afterEach(() => {
  // `afterStart` falls back to a browser descriptor only when `env` is undefined, and a leftover
  // `appMain` would be found at the first check of the next test.
  Object.assign(globalThis, { env: undefined, appMain: undefined });
  ELog.logLv = LOG_LEVEL.NONE;
  loader.basePath = '';
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** Starts the environment with what the page publishes. */
async function start(published?: H5Env): Promise<EnvMgr> {
  const app = new TorvApp();
  // Both globals must stand before `startUp`: `afterStart` reads `env` from there, and code under
  // test reaches the modules through `m`.
  Object.assign(globalThis, { m: app.m, env: published });
  app.loadModule(EnvMgr);
  app.loadModule(QXPlatformAdapter);
  await app.startUp();
  return m.env;
}

describe('inside the native shell', () => {
  it('takes the channel ids from the shell and describes the build to it', async () => {
    // One id comes as text and one as a number, since `toId` reads the digits of either.
    answers = { getGameChannelId: '10001', getChannelId: 7 };
    const env = await start(new Env(shell));
    expect(env.isEnv(EEnv.native)).toBe(true);
    expect(env.isChannel(EChannelId.taptap)).toBe(true);
    expect(env.env.channel_id).toBe(7);
    // Compared as text, so the order of the fields counts too; the channel is a number in
    // `channelId` and text in `channelDesc`.
    const build =
      '{"pubVer":"1.0.0.2","pubTime":"2020.06.28_13.38.06","channelId":10001,"channelDesc":"10001"}';
    expect(told).toEqual([['config', build]]);
    expect(ELog.enable).toBe(false);
  });

  // `toId` makes 0 of all three answers, '0' as well as those without leading digits, and 0 never
  // replaces a channel.
  it.each(['0', undefined, 'none'])('keeps its channel when the shell answers %s', async (answer) => {
    answers = { getGameChannelId: answer, getChannelId: answer };
    const { env } = await start(new Env(shell));
    expect([env.game_channel_id, env.channelDesc, env.channel_id]).toEqual([1, 'dev', 1]);
  });

  it('reports uncaught errors', async () => {
    const env = await start(new Env(shell));
    // Caught here, since the test runner counts errors of the page as its own.
    const page = new EventTarget();
    vi.spyOn(globalThis, 'addEventListener').mockImplementation(page.addEventListener.bind(page));
    new ErrMgr(env.app).afterStart();
    // Forgets the `config` call that the start has made.
    told = [];
    const error = new Error('broken');
    page.dispatchEvent(new ErrorEvent('error', { error }));
    // The same error a second time, and then an event without an error object: neither adds a
    // report to the first.
    page.dispatchEvent(new ErrorEvent('error', { error }));
    page.dispatchEvent(new ErrorEvent('error', { message: 'without error object' }));
    const report = `版本：1.0.0.2 打包时间：2020.06.28_13.38.06 捕获错误\nbroken\n${error.stack}`;
    expect(told).toEqual([['postException', report]]);
  });

  it.each([
    ['x-1', 'didx-1'],
    ['', undefined],
  ])('identifies the player by the device "%s"', async (device, openid) => {
    answers = { getDeviceUuid: device };
    const env = await start(new Env(shell));
    told = [];
    m.sdk_m.init();
    // `postOpenId` reads the id from `m.sdk_m.data`, so it runs in the callback, once the answer
    // is there.
    m.sdk_m.startup(() => env.postOpenId());
    expect(m.sdk_m.data).toEqual({ openid });
    // An empty device id yields no `openid`, and `postOpenId` then stays silent.
    expect(told).toEqual(openid ? [['postOpenId', openid]] : []);
  });
});

it('in a browser has no shell and no identity', async () => {
  const env = await start();
  expect(env.isEnv(EEnv.h5)).toBe(true);
  expect(env.isRelease).toBe(false);
  expect(env.execFunc('getImei')).toBeUndefined();
  m.sdk_m.init();
  const started = vi.fn();
  m.sdk_m.startup(started);
  expect(started).toHaveBeenCalledWith(true);
  expect(m.sdk_m.data).toEqual({});
});

// A blank address is skipped by the `trim` check, which leaves the base path as it was.
it.each([
  ['  ', ''],
  ['https://cdn.example/', 'https://cdn.example/'],
])('loads resources below the address "%s"', async (cdn, basePath) => {
  await start(set(new H5Env(), { cdn }));
  expect(loader.basePath).toBe(basePath);
});

describe('loading the main part', () => {
  // Reports its scripts as arrived after `way` ms, or within the call itself when `way` is 0.
  class SlowEnv extends H5Env {
    override buildType = EBuildType.debug;
    override showFailure = vi.fn();
    /** ms that the scripts are on their way. */
    way = 0;
    override loadSubPkg(onLoaded: () => void): void {
      if (this.way > 0) setTimeout(onLoaded, this.way);
      else onLoaded();
    }
  }

  it('starts it once, as soon as it is there', async () => {
    const env = await start(new SlowEnv());
    // Faked only after the start, so that booting the app still runs on real time.
    vi.useFakeTimers();
    const startUp = vi.fn(async () => {});
    const onStarted = vi.fn();
    env.loadSubPkg(onStarted);
    // Checks have run at 0, 50 and 100 ms; the entry published now is found by the one at 150,
    // hence no call yet.
    vi.advanceTimersByTime(120);
    Object.assign(globalThis, { appMain: { startUp } });
    expect(onStarted).not.toHaveBeenCalled();
    // Far beyond the limit of 30 s, to show that finding the entry has also stopped the time-out
    // and further checks.
    vi.advanceTimersByTime(60_000);
    expect(startUp).toHaveBeenCalledOnce();
    expect(onStarted).toHaveBeenCalledOnce();
    expect(env.env.showFailure).not.toHaveBeenCalled();
  });

  it('waits for as long as its scripts are on their way', async () => {
    const env = await start(set(new SlowEnv(), { way: 300_000 }));
    vi.useFakeTimers();
    env.loadSubPkg();
    // The limit counts from the arrival at 300 s, so at 329 s only 29 s of it have passed.
    vi.advanceTimersByTime(329_000);
    expect(env.env.showFailure).not.toHaveBeenCalled();
  });

  it('says so when it does not come or does not start', async () => {
    const env = await start(new SlowEnv());
    vi.useFakeTimers();
    // The failure path calls `reportError`, which would otherwise raise a page error and fail the
    // run.
    vi.spyOn(globalThis, 'reportError').mockImplementation(() => {});
    env.loadSubPkg();
    vi.advanceTimersByTime(29_000);
    expect(env.env.showFailure).not.toHaveBeenCalled();
    // 31 s in all, just past the limit of 30 s.
    vi.advanceTimersByTime(2000);
    expect(env.env.showFailure).toHaveBeenCalledOnce();

    // A second call waits afresh: the entry is found at once, but its start rejects, which leads
    // to the same failure message.
    Object.assign(globalThis, { appMain: { startUp: () => Promise.reject(new Error('broken module')) } });
    env.loadSubPkg();
    await vi.waitFor(() => expect(env.env.showFailure).toHaveBeenCalledTimes(2));
  });
});
