import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { copyFileSync, mkdtempSync, readdirSync, readFileSync, rmSync, truncateSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { open } from 'lmdb';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Store } from './Store';
import { listOf, mapOf } from './startValues';

interface Purse {
  gold: number;
  items: { id: number; num: number }[];
}
const emptyPurse: Purse = { gold: 0, items: [] };

let folder: string;
let store: Store;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'vorlane-'));
  store = new Store(folder);
});
afterEach(async () => {
  await store.close();
  rmSync(folder, { recursive: true });
});

async function reopen(): Promise<void> {
  await store.close();
  store = new Store(folder);
  store.keepCopy();
}

it('saves a change as a whole, and a refusal within it takes back its own part only', async () => {
  const purses = store.open('purses', emptyPurse);
  const told: string[] = [];
  const [a, b] = store.change(() => [
    purses.set(1, { gold: 10 }),
    purses.set(2, { items: [{ id: 7, num: 1 }] }),
  ]);
  const refused = () => {
    throw new Error('refused');
  };

  store.change(() => {
    a.gold -= 4;
    a.items.push({ id: 8, num: 1 }, { id: 9, num: 1 });
    store.afterwards(() => told.push('outer'));
    const inner = () =>
      store.change(() => {
        a.gold = 0;
        a.items.splice(0, 1);
        a.items.reverse();
        b.items = b.items.filter(({ id }) => id !== 7);
        purses.set(3, {});
        purses.delete(2);
        store.afterwards(() => told.push('inner'));
        refused();
      });
    expect(inner).toThrow('refused');
    store.change(() => {
      b.gold += 4;
    });
    expect(told).toEqual([]);
  });

  const expected = [
    {
      gold: 6,
      items: [
        { id: 8, num: 1 },
        { id: 9, num: 1 },
      ],
    },
    { gold: 4, items: [{ id: 7, num: 1 }] },
  ];
  expect(told).toEqual(['outer']);
  expect([...purses]).toEqual(expected);
  expect(() =>
    store.change(() => {
      store.change(() => b.items.pop());
      refused();
    }),
  ).toThrow('refused');
  await reopen();
  expect([...store.open('purses', emptyPurse)]).toEqual(expected);
});

it('changes nothing outside a change, and shares nothing between records', () => {
  const purses = store.open('purses', emptyPurse);
  const gift = { id: 1, num: 1 };
  const [a, b] = store.change(() => [purses.set(1, { items: [gift] }), purses.set(2, { items: [gift] })]);
  expect(() => a.gold++).toThrow('within');
  expect(() => a.items.pop()).toThrow('within');
  store.change(() => {
    for (const item of a.items) {
      b.items.push(item);
      item.num = 5;
      a.items = a.items.filter(({ num }) => num === 5);
      item.num++;
    }
  });
  expect([a.items, b.items]).toEqual([
    [{ id: 1, num: 6 }],
    [
      { id: 1, num: 1 },
      { id: 1, num: 1 },
    ],
  ]);
  for (const value of [Number.NaN, new Date()]) {
    expect(() => store.change(() => Object.assign(a, { gold: value }))).toThrow(TypeError);
  }
});

it('gives old records what they lack, at every depth', async () => {
  const old = store.open<object>('heroes', {});
  store.change(() => old.set(1, { level: 3, gear: { hat: 1 }, pets: [{ id: 5 }], seen: { 7: {} } }));
  await reopen();
  const start = {
    level: 1,
    gear: { hat: 0, boots: 2 },
    pets: listOf({ id: 0, food: { meat: 1 } }),
    seen: mapOf({ times: 0 }),
    titles: [1],
  };
  expect(store.open('heroes', start).get(1)).toEqual({
    level: 3,
    gear: { hat: 1, boots: 2 },
    pets: [{ id: 5, food: { meat: 1 } }],
    seen: { 7: { times: 0 } },
    titles: [1],
  });
});

it('never gives an id twice', async () => {
  const given = [0, store.newId(), store.newId()];
  expect(() =>
    store.change(() => {
      given.push(store.newId());
      throw new Error('refused');
    }),
  ).toThrow();
  await reopen();
  given.push(store.newId());
  await store.close();
  const database = open({ path: join(folder, 'world') });
  await database.openDB({ name: 'ids', encoding: 'binary' }).put('next', Buffer.from('1e'));
  await database.close();
  vi.spyOn(console, 'error').mockReturnValueOnce();
  store = new Store(folder);
  given.push(store.newId());
  expect(given).toEqual([...new Set(given)].sort((a, b) => a - b));
});

it('gives no id that it could not reserve', async () => {
  await store.close();
  for (const _ of [1, 2]) expect(() => store.newId()).toThrow();
});

it('names a damaged database and its copy, with which all goes on', async () => {
  const [file, copy] = ['world', 'copy'].map((name) => join(folder, name, 'data.mdb')) as [string, string];
  const gold = () => [...store.open('purses', emptyPurse)].map((purse) => purse.gold);
  store.change(() => store.open('purses', emptyPurse).set(1, { gold: 5 }));
  await reopen();
  for (const damage of [() => truncateSync(file, 8192), () => truncateSync(file), () => rmSync(file)]) {
    await store.close();
    damage();
    expect(() => new Store(folder)).toThrow(new RegExp(`"${file}".*"${copy}"`));
    copyFileSync(copy, file);
    store = new Store(folder);
    expect(gold()).toEqual([5]);
  }
});

it.each(['{"gold":1', '{"items":null}'])(
  'sets the damaged record %s aside, names it, and goes on with what it held at the last start',
  async (text) => {
    store.change(() => store.open('purses', emptyPurse).set('a/b', { gold: 1 }));
    await reopen();
    const purses = store.open('purses', emptyPurse);
    store.change(() => [purses.set('a/b', { gold: 3 }), purses.set('c', { gold: 2 }), purses.set('new', {})]);
    await store.close();
    const database = open({ path: join(folder, 'world') });
    const damaged = database.openDB({ name: 'purses', encoding: 'binary' });
    await damaged.put('a/b', Buffer.from(text));
    await damaged.put('new', Buffer.from('{'));
    await database.close();
    const log = vi.spyOn(console, 'error').mockReset();
    store = new Store(folder);
    const golds = () => [...store.open('purses', emptyPurse)].map(({ gold }) => gold);
    expect(golds()).toEqual([1, 2]);
    expect(log.mock.calls[0]?.[0]).toContain('"a/b" of purses');
    const [file = ''] = readdirSync(join(folder, 'damaged'));
    expect(readFileSync(join(folder, 'damaged', file), 'utf8')).toBe(text);
    log.mockReset();
    await reopen();
    expect([golds(), log.mock.calls]).toEqual([[1, 2], []]);
    log.mockRestore();
  },
);

it.each([{ items: { 7: 1 } }, { gold: { coins: 1 } }, { gold: 'much' }])(
  'refuses %o of another version, however often it is started, and changes neither the world nor its copies',
  async (saved) => {
    const openOld = () => store.open<object>('purses', {});
    store.change(() => openOld().set('old', {}));
    await reopen();
    // what nobody had at the last start
    store.change(() => openOld().set('old', saved));
    await store.close();
    const copied = readFileSync(join(folder, 'copy', 'data.mdb'));
    for (const _ of [1, 2]) {
      store = new Store(folder);
      expect(() => store.open('purses', emptyPurse)).toThrow(
        /1 records of purses .* "old" in "(gold|items)"/,
      );
      await store.close();
    }
    expect(readFileSync(join(folder, 'copy', 'data.mdb'))).toEqual(copied);
    expect(readdirSync(folder).sort()).toEqual(['copy', 'earlier', 'world']);
    store = new Store(folder);
    expect([...openOld()]).toEqual([saved]);
  },
);

/** A process that runs a script with the store in hand. */
function startProcess(script: string, folder: string): ChildProcess {
  const begin = `import { runnerImport } from 'vite';
    const { module } = await runnerImport('./server/game/Store.ts', { configFile: false });
    const store = new module.Store(process.argv[1]);`;
  return spawn(process.execPath, ['--input-type=module', '-e', begin + script, folder]);
}

it('refuses a folder on which another server runs', async () => {
  expect(() => new Store(folder)).toThrow('Another server');
  const other = startProcess('', folder);
  let said = '';
  other.stderr?.on('data', (text) => (said += text));
  expect(await once(other, 'close')).toEqual([1, null]);
  expect(said).toContain('Another server');
});

it('loses and doubles nothing when the server is killed during trades', async () => {
  const trade = `import { writeSync } from 'node:fs';
    const purses = store.open('purses', { gold: 0, items: [] });
    const [a, b] = store.change(() => [purses.set(1, { gold: 1e6 }), purses.set(2, {})]);
    for (let paid = 1; ; paid++) {
      store.change(() => { a.gold--; b.gold++; });
      writeSync(1, paid + ' ');
    }`;
  await Promise.all(
    Array.from({ length: 5 }, async (_, run) => {
      const home = join(folder, String(run));
      const trader = startProcess(trade, home);
      let said = '';
      trader.stdout?.on('data', (text) => (said += text));
      await once(trader.stdout ?? trader, 'data');
      setTimeout(() => trader.kill('SIGKILL'), 20 + Math.random() * 100);
      await once(trader, 'close');
      const survivor = new Store(home);
      const [kept = 0, paid = 0] = [...survivor.open('purses', emptyPurse)].map(({ gold }) => gold);
      await survivor.close();
      const reported = Number(said.split(' ').at(-2));
      expect(kept + paid).toBe(1e6);
      expect(paid - reported).toBeOneOf([0, 1]);
    }),
  );
});
