import { beforeEach, expect, it, vi } from 'vitest';
import { TorvApp } from './TorvApp';

let app: TorvApp;
let calls: string[];

beforeEach(() => {
  app = new TorvApp();
  calls = [];
  for (const level of ['e', 'w', 'i'] as const) {
    vi.spyOn(ELog, level).mockImplementation((line) => void calls.push(`${level} ${line}`));
  }
});

/** A module class whose steps take a moment and are written down. */
function moduleClass(key: string, failing?: 'start' | 'afterStart') {
  const run = async (step: 'start' | 'afterStart') => {
    await Promise.resolve();
    if (step === failing) throw new Error(`${key} failed`);
    calls.push(`${key}.${step}`);
  };
  return class Feature {
    static readonly _name = key;
    start = () => run('start');
    afterStart = () => run('afterStart');
    stop(): void {
      calls.push(`${key}.stop`);
    }
  };
}

it('starts a batch in two passes, one module after the other, and each module once', async () => {
  const a = app.loadModule(moduleClass('a'));
  app.loadModule(moduleClass('b'));
  await app.startUp();
  expect(calls).toEqual(['a.start', 'b.start', 'a.afterStart', 'b.afterStart']);

  calls = [];
  app.loadModule(moduleClass('c'));
  await app.boot();
  await app.boot();
  expect(calls).toEqual(['c.start', 'c.afterStart']);

  calls = [];
  await a?.start();
  await a?.afterStart();
  expect(calls).toEqual(['i 模块：Feature，已经start了', 'i 模块：Feature，已经afterStart了']);
});

it('keeps the first module of a key and starts classes without one', async () => {
  const first = app.loadModule(moduleClass('a'));
  expect(app.loadModule(moduleClass('a'))).toBeUndefined();
  class Plain {
    start(): void {
      calls.push('plain');
    }
  }
  app.loadModule(Plain);
  expect(app.loaded).toHaveLength(2);
  expect(Reflect.get(app.m, 'a')).toBe(first);
  await app.startUp();
  expect(calls).toEqual([
    'w ignore duplicate subMgr:  a',
    'e module name is null',
    'a.start',
    'plain',
    'a.afterStart',
    'w 模块：Plain，初始化方法afterStart不存在',
  ]);
});

it('halts at a failing module and goes on from there at the next try', async () => {
  const broken = moduleClass('b', 'start');
  app.loadModule(moduleClass('a'));
  const b = app.loadModule(broken);
  app.loadModule(moduleClass('c'));
  await expect(app.startUp()).rejects.toThrow('b failed');
  expect(calls).toEqual(['a.start']);
  expect(app.loadIdx).toBe(0);

  if (b) b.start = async () => void calls.push('b.start');
  await app.startUp();
  expect(calls.slice(1, 4)).toEqual(['i 模块：Feature，已经start了', 'b.start', 'c.start']);
  expect(app.loadIdx).toBe(3);
});

it('after boot refuses modules and writes, and reports missing keys to the application only', async () => {
  const published = app.m;
  const a = app.loadModule(moduleClass('a'));
  await app.boot();
  calls = [];
  expect(app.loadModule(moduleClass('b'))).toBeUndefined();
  expect(Reflect.get(app.m, 'a')).toBe(a);
  expect(Reflect.get(Reflect.get(app.m, 'b'), 'show')).toBeUndefined();
  expect(Reflect.set(app.m, 'a', null)).toBe(false);
  expect(Reflect.get(published, 'b')).toBeUndefined();
  expect(Reflect.get(published, 'a')).toBe(a);
  expect(calls).toEqual(['e app is booted', 'e 模块:b 未加载', 'i target', 'i key', 'w 模块不可重新赋值']);
});

it('stops what has started, and fails for a key without module', async () => {
  app.loadModule(moduleClass('a'));
  await app.stopAll();
  expect(calls).toEqual(['w --- stop all module ---', 'w --- stop all module success---']);
  await app.boot();
  calls = [];
  await app.stop('a');
  expect(calls).toEqual([
    'w --------- stop module a----------',
    'a.stop',
    'w --------- stop module a success ----------',
  ]);
  calls = [];
  await expect(app.stop('b')).rejects.toThrow();
  expect(calls).toEqual(['w --------- stop module b----------', 'e 模块:b 未加载']);
});
