/*
 * Lets two players meet before one world boss and checks ownership, spoils, return, falling and
 * getting up again. openApron builds the scene, with levels chosen so that both are equal or the
 * second one is far stronger. Time passes only through the faked date and pass, and the tests read
 * the messages that each client was told, which pile up over a test.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { diamonds } from '../../content/tables/kit/goods';
import { comeBack, letPass } from '../../test/startSeveral';
import { startGame, TestClient } from '../../test/testGame';
import { notesOf } from '../common/bosses/bossNotes';
import { readTables } from '../common/tables';
import { now } from '../game/clock';

// the server's own people would come too, at hours when they are awake
vi.mock('../people/rivals', () => ({ compete() {} }));

const copy = 220001;
const at = { ser_num: 1, id: copy };

/** Two players before the bosses, equal but for their levels. */
function openApron(...grades: readonly [number, number]) {
  vi.useFakeTimers({ toFake: ['Date'] });
  // Registered here, so that every test that opens the scene gets the real clock back, even if it
  // fails.
  onTestFinished(() => void vi.useRealTimers());
  const squadOf = (grade: number) =>
    [1, 2, 3, 4, 5].map((hero_id) => ({ id: hero_id, hero_id, hero_name: '', grade }));
  const client = startGame(
    { heroes: squadOf(grades[0]), assets: { [diamonds]: 1000 } },
    { st: readTables() },
  );
  const { game } = client;
  // The second player joins the same game and server, so both stand before the same boss.
  const other = new TestClient(game);
  game.clients.add(other);
  game.change(() =>
    other.play(game.players.add({ account_id: 2, server_id: 1, heroes: squadOf(grades[1]) })),
  );
  // Opens all functions to both, whatever their levels would allow.
  for (const one of [client, other]) vi.spyOn(one, 'mayUse').mockReturnValue(true);
  const pass = (seconds: number) => letPass(client, seconds);
  return { client, other, pass };
}

test('who owns the boss when it falls takes all; it tires him, and comes back for all', () => {
  const { client, other, pass } = openApron(120, 120);
  const bossOf = () => client.ask(10120001, { ser_num: 1 })?.boss_msg_list?.find(({ id }) => id === copy);

  // Follows the boss; the news of its return at the end depends on this.
  client.ask(10120002, at);
  // Enters before the other, which makes him the owner that the news names.
  client.ask(10120005, at);
  other.ask(10120005, at);
  expect(client.ask(10120004, at)).toMatchObject({ inspire: 1 });
  pass(3);
  expect(client.told.findLast(({ id }) => id === 10120008)?.message).toMatchObject({
    bel_role_info: { play_id: client.role_id },
    com_role_info: [{ play_id: other.role_id }],
  });
  pass(300);
  const spoils = (one: TestClient) => one.told.find(({ id }) => id === 10120014)?.message;
  expect(spoils(client)).toMatchObject({ base_goods_list: expect.arrayContaining([expect.anything()]) });
  // Whoever doesn't own the boss is told of its fall too, but with empty lists.
  expect(spoils(other)).toMatchObject({ base_goods_list: [], base_gene_list: [] });
  expect(client.ask(10120001, { ser_num: 1 })?.fatigue_value).toBe(1);
  // the day's task tells how many he can still own
  expect(client.ask(10080001)?.task_msg?.find(({ daily_id }) => daily_id === 8)).toMatchObject({
    may_innum: 1,
  });
  expect(bossOf()).toMatchObject({ boss_alive: 0 });
  expect(() => client.ask(10120005, at)).toThrow();
  // Quarter of an hour later the boss stands again, still marked as followed.
  pass(15 * 60);
  expect(bossOf()).toMatchObject({ boss_alive: 1, focus_falg: 1 });
  expect(client.told).toContainEqual({ id: 10120013, message: { fuben_id: copy, fuben_type: 2 } });
});

test('whoever follows a boss hears of its return after a restart, without asking for the list', () => {
  const { client, other, pass } = openApron(60, 60);
  client.game.change(() => {
    Object.assign(client.player, { followedBosses: [copy] });
    // Writes the return straight into the notes of server 1, five seconds ahead, so no boss has to
    // be fought first.
    notesOf(client.game, `1 ${copy}`).returns = now() + 5;
  });
  const seats = [client, other].map(comeBack);
  pass(5);
  // Nobody has asked for the list since the restart; the follower hears of the return, the other
  // doesn't.
  expect(seats.map(({ heard }) => heard(10120013))).toEqual([{ fuben_id: copy, fuben_type: 2 }, undefined]);
});

test('who lies there waits, whatever he tries; getting up at once has its price', () => {
  const { client, other, pass } = openApron(60, 120);
  const wallet = () => client.player.assets[diamonds] ?? 0;
  const relive = (relife_type: number) => client.ask(10120015, { fuben_id: copy, relife_type });
  client.ask(10120005, at);
  other.ask(10120005, at);
  // Somebody who stands can't buy himself up, and the refusal must cost nothing.
  expect(() => relive(2)).toThrow();
  expect(wallet()).toBe(1000);
  other.ask(10120006, { ...at, pk_play_id: client.role_id ?? 0 });
  // How long the weaker one lasts is left open, so time runs second by second until he is told
  // that he is down.
  while (!client.told.some(({ id }) => id === 10120010)) pass(1);
  expect(() => relive(1)).toThrow();
  // Leaving doesn't end the wait, neither for this boss nor for the one next to it.
  for (const id of [copy, copy + 1]) {
    client.ask(10120009, at);
    expect(() => client.ask(10120005, { ser_num: 1, id })).toThrow();
  }
  pass(15);
  client.ask(10120005, at);
  other.ask(10120006, { ...at, pk_play_id: client.role_id ?? 0 });
  // The message of the first fall is still in the list, so this waits for a second one.
  while (client.told.filter(({ id }) => id === 10120010).length < 2) pass(1);
  relive(2);
  expect(wallet()).toBeLessThan(1000);
  pass(1);
  expect(client.told.findLast(({ id }) => id === 10120008)?.message).toMatchObject({
    com_role_info: [{ play_id: client.role_id, role_now_hp: expect.not.closeTo(0) }],
  });
});

test('wounds stay with whoever leaves a boss and comes back', () => {
  /** Seconds for which the weaker of two stands. */
  const stands = (act: (client: TestClient) => void) => {
    const { client, other, pass } = openApron(60, 120);
    for (const one of [client, other]) one.ask(10120005, at);
    other.ask(10120006, { ...at, pk_play_id: client.role_id ?? 0 });
    for (let second = 1; second < 60; second++) {
      pass(1);
      if (client.told.some(({ id }) => id === 10120010)) return second;
      // Runs after each second that he has survived, so entering again would show if it healed
      // him.
      act(client);
    }
    return 60;
  };
  const still = stands(() => {});
  // Proves that he really falls; a result of 60 means that he was still standing at the end.
  expect(still).toBeLessThan(30);
  // If coming back restored his health, he would last clearly longer; one second is granted as
  // leeway.
  expect(stands((client) => client.ask(10120005, at))).toBeLessThanOrEqual(still + 1);
});
