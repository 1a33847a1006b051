import { beforeEach, expect, it, vi } from 'vitest';
import type { Payload, Requests } from '#messages';
import { startGame, type TestClient } from '../../../test/testGame';
import { entered } from '../../common/deeds';
import { socialOf } from '../../common/social';
import { readTables } from '../../common/tables';
import { now } from '../../game/clock';
import { remember } from '../memories';
import { Person } from '../Person';

const st = readTables();

let client: TestClient;
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 10, 20, 30) });
  client = startGame({ nickname: '老兵', heroes: [{ id: 1, hero_id: 5, grade: 20 }] }, { st });
  pass(60);
});

const ask = <Id extends keyof Requests>(id: Id, request: Payload<Requests[Id]>) => client.ask(id, request);

function pass(seconds: number): void {
  for (let second = 0; second < seconds; second++) {
    vi.setSystemTime(Date.now() + 1000);
    client.game.beat();
  }
}

/** People who are awake. */
const awake = () =>
  [...client.game.clients].flatMap((one) => (one instanceof Person ? one.player.role_id : []));

/** What people have written to the player. */
const lines = () =>
  client.told.flatMap(({ id, message }) => {
    if (id !== 10360014) return [];
    const [line] = Reflect.get(message, 'private_chat_txt');
    return line.role_id === client.role_id ? [] : { time: Number(line.time), text: String(line.msg_txt) };
  });

it('people agree to be friends and answer within a minute, each line once a day', () => {
  const people = awake().slice(0, 5);
  for (const role_id of people) ask(10360002, { role_id });
  pass(60);
  expect(socialOf(client.player).friends.toSorted()).toEqual(people.toSorted());
  expect(lines()).toHaveLength(5);
  for (let i = 0; i < 6; i++) {
    const [role_id = 0] = people;
    const before = lines().length;
    ask(10360015, { role_id, msg: i % 2 ? '今天冷。' : '去哪里？' });
    pass(60);
    expect(lines().length).toBeGreaterThan(before);
  }
  const texts = lines().map(({ text }) => text);
  expect(new Set(texts).size).toBe(texts.length);
});

it('friends say hello one after the other, three minutes apart, and nobody does during a fight or a story', () => {
  client.game.change(() => {
    socialOf(client.player).friends = awake();
    for (const { player } of client.game.clients) {
      if (player !== client.player) socialOf(player).friends = [client.player.role_id];
    }
    entered(client, 8);
  });
  const start = now();
  pass(1800);
  const before = lines().length;
  ask(10130007, { map_type: false });
  pass(600);
  expect(lines()).toHaveLength(before);
  ask(10130007, { map_type: true });
  pass(1800);
  const times = lines().map(({ time }) => time);
  expect(times.length).toBeGreaterThan(3);
  expect((times[0] ?? 0) - start).toBeGreaterThanOrEqual(90);
  for (const [i, time] of times.entries())
    if (i > 0) expect(time - (times[i - 1] ?? 0)).toBeGreaterThanOrEqual(180);
});

it('after the third thing in common somebody asks to be friends, and once only', () => {
  const [role_id = 0] = awake();
  const meet = () =>
    client.game.change(() => remember(client.game, role_id, client.player.role_id, 'together'));
  meet();
  meet();
  pass(600);
  expect(socialOf(client.player).applications).toEqual([]);
  meet();
  pass(900);
  expect(socialOf(client.player).applications).toMatchObject([{ role_id }]);
  ask(10360005, { flag: 2, role_id });
  meet();
  pass(900);
  expect(socialOf(client.player).applications).toEqual([]);
});

it('in the afternoon people near his level look in when somebody searches for friends, for a quarter of an hour', () => {
  vi.setSystemTime(new Date(2026, 5, 11, 16));
  pass(2);
  const before = awake();
  ask(10360019, {});
  pass(5);
  const called = awake().filter((one) => !before.includes(one));
  expect(called).not.toEqual([]);
  pass(1000);
  expect(awake()).not.toEqual(expect.arrayContaining(called));
});
