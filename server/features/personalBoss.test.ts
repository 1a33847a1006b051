import { expect, onTestFinished, test, vi } from 'vitest';
import { startGame } from '../../test/testGame';
import { isBusy } from '../common/busy';
import { lettersOf } from '../common/letters';
import { readTables } from '../common/tables';
import { now } from '../game/clock';
import type { PlayerData } from '../game/Players';
import personalBoss from './personalBoss';

const [copy, pass] = [222101, 22001];
/** A boss for another class. */
const [other, otherPass] = [222201, 22002];

/** Somebody with three passes. */
function openLadder(data: PlayerData = {}) {
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const heroes = [{ id: 1, hero_id: 1, hero_name: '', grade: 40 }];
  const bag = [{ id: 1, base_id: pass, num: 3 }];
  return startGame({ heroes, bag, ...data }, { st: readTables() });
}

test('a boss takes one pass, waits for who has left, and pays once its time is over', () => {
  const client = openLadder();
  const passes = () => client.player.bag.find(({ base_id }) => base_id === pass)?.num;
  const ask = () => client.ask(10110002, { boss_id: copy });

  expect(ask()).toMatchObject({ war_rate_time: 0 });
  expect(() => client.ask(10110003, { boss_id: copy })).toThrow();
  const states = () => Reflect.get(client.ask(10110001, { type_id: 1 }) ?? {}, 'boss_msg')?.slice(0, 2);
  vi.advanceTimersByTime(60_000);
  expect(states()).toEqual([{ enter_type: 3 }, { enter_type: 1 }]);
  expect([ask(), passes()]).toMatchObject([{ war_time: 40, war_rate_time: 40 }, 2]);
  const spoils = client.ask(10110003, { boss_id: copy });
  expect(spoils).toHaveProperty('base_goods_list');
  const has = JSON.stringify(client.player);
  // asked again since the answer got lost
  expect(client.ask(10110003, { boss_id: copy })).toEqual(spoils);
  expect(JSON.stringify(client.player)).toBe(has);

  expect(states()).toEqual([{ enter_type: 2 }, { enter_type: 1 }]);
  client.ask(10110004, { boss_id: copy });
  expect(passes()).toBe(1);
});

test('bosses that wait go on waiting while another one is fought', () => {
  const client = openLadder({
    heroes: [1, 2].map((id) => ({ id, hero_id: id, hero_name: '', grade: 40 })),
    bag: [pass, otherPass].map((base_id, index) => ({ id: index + 1, base_id })),
  });
  const begin = (boss_id: number) => client.ask(10110002, { boss_id });
  begin(copy);
  vi.advanceTimersByTime(10_000);
  begin(other);
  vi.advanceTimersByTime(10_000);
  expect(begin(copy)).toMatchObject({ war_rate_time: 20 });
  expect(begin(other)).toMatchObject({ war_rate_time: 10 });
  expect(client.player.bag).toEqual([]);

  client.game.change(() => personalBoss.arrived(client));
  expect(client.heard(10110005)).toMatchObject({ boss_id: other });
  vi.advanceTimersByTime(40_000);
  for (const boss_id of [copy, other]) expect(client.ask(10110003, { boss_id })).toBeDefined();
});

test('a fight that an older record has open goes on', () => {
  const client = openLadder({ personalBosses: { open: { copy, since: now(), isLeft: false } } });
  client.game.change(() => personalBoss.arrived(client));
  expect(client.heard(10110005)).toMatchObject({ boss_id: copy });
  client.ask(10110002, { boss_id: copy });
  expect(client.player.bag).toMatchObject([{ num: 3 }]);
});

test('a victory counts without room for what it brings, which comes by letter', () => {
  const client = openLadder({
    genes: Array.from({ length: 1000 }, (_, id) => ({ id: id + 1, base_id: 1001 })),
  });
  vi.spyOn(Math, 'random').mockReturnValue(0.3);
  client.ask(10110002, { boss_id: copy });
  vi.advanceTimersByTime(40_000);
  expect(client.ask(10110003, { boss_id: copy })?.base_gene_list).not.toEqual([]);
  expect(lettersOf(client.player)).toMatchObject([{ isClaimed: false }]);
});

test('a login leads back into a fight that has broken off, not into one that was left', () => {
  const client = openLadder();
  const isLedBack = () => {
    client.told.length = 0;
    client.game.change(() => personalBoss.arrived(client));
    return client.heard(10110005) !== undefined;
  };
  const stand = (isHome: boolean) => client.ask(10130007, { map_type: isHome });
  client.ask(10110002, { boss_id: copy });
  // each login leads home first, and from there into the fight
  for (const isHome of [false, true, false]) stand(isHome);
  expect(isLedBack()).toBe(true);
  stand(true);
  expect(isLedBack()).toBe(false);
  client.ask(10110002, { boss_id: copy });
  expect(isLedBack()).toBe(true);
});

test('a fight that began while the clock was ahead is over after its time', () => {
  const begun = { [copy]: { since: now() + 3600, isLeft: true } };
  const client = openLadder({ personalBosses: { begun } });
  vi.advanceTimersByTime(40_000);
  expect(client.ask(10110003, { boss_id: copy })).toBeDefined();
});

test('whoever sweeps a boss is in no fight', () => {
  const client = openLadder({ personalBosses: { won: [copy] } });
  client.ask(10110004, { boss_id: copy });
  expect(isBusy(client)).toBe(false);
});
