/*
 * Plays out duels and deaths at a boss in a small game, without waiting for real time. `openBoss`
 * joins one squad per share, and since the boss has no owner yet, the first to join gets it.
 * `pass` then calls `second` once for each simulated second and gathers the news that the tests
 * check.
 */
import { expect, test } from 'vitest';
import { strength } from '../../../content/tables/kit/growth';
import { smallStore } from '../../../test/smallStore';
import { startGame, TestClient } from '../../../test/testGame';
import { heroesOf } from '../../fights/anyFight';
import { now } from '../../game/clock';
import { BossSquad } from './BossSquad';
import { LiveBoss } from './LiveBoss';
import { Ownership } from './Ownership';

const [monster, level] = [1, 30];

/** A boss with a squad for each of these shares of its strength; the first one has come first. */
function openBoss(life: number, ...shares: readonly number[]) {
  const attributes = { 11001: { initial: 0 }, 11003: { initial: 0 }, 11009: { initial: 0 } };
  const st = smallStore({
    cfg_monster: { [monster]: { lv: level, mon_attribute: [[11001, life]] } },
    cfg_attribute: attributes,
    cfg_hero: { 1: {}, 2: {}, 3: {}, 4: {}, 5: {} },
  });
  const { game } = startGame({}, { st, features: [] });
  const rule = { seats: 4, seconds: 180, returns: 900, waits: () => 15 };
  const ownership = new Ownership({ mayOwn: () => true, bonus: () => 0 });
  const boss = game.change(() => new LiveBoss(game, 'boss', monster, { ...rule, ownership }));
  for (const [index, share] of shares.entries()) {
    const client = new TestClient(game);
    client.role_id = index + 1;
    game.clients.add(client);
    boss.join(new BossSquad(index + 1, heroesOf(game, { classes: [1, 2, 3, 4, 5], level, share })));
  }
  // Runs on from one `pass` to the next, so 900 seconds go by at once.
  let time = now();
  /** Lets seconds pass, and tells what has happened in them. */
  const pass = (seconds: number) =>
    Array.from({ length: seconds }, () => game.change(() => boss.second(++time))).flat();
  return { game, boss, ownership, pass };
}

// The life is so large that the boss outlasts the duel: its two empty seats take about 1e12 * 2 /
// (4 * 180) a second, some 8% in 30 seconds. Those 30 must hold the duel and the 15-second wait,
// as `out` follows `down` only then.
test('whoever beats the owner takes the boss over; the loser waits, and may not come back before', () => {
  const { boss, ownership, pass } = openBoss(1e12, 0.8, 1.3);
  expect(boss.owner).toBe(1);
  ownership.duel(2, 1);
  const news = pass(30);
  expect(news).toContainEqual({ what: 'down', role_id: 1, by: 2 });
  expect(news).toContainEqual({ what: 'out', role_id: 1 });
  expect(boss.owner).toBe(2);
  expect(boss.notes.tallies[1]).toMatchObject({ deaths: 1 });
});

// A squad of full strength strikes for 0.03 * 5 * strength, or 0.15 * strength, a second, so the
// life lasts one squad about 20 seconds and two about 10. The rest of the first 30 is silent, and
// the 900 counted from the fall end within the second `pass`.
test('it falls before all who are there, pays its owner, and comes back as new', () => {
  const { boss, pass } = openBoss(Math.round(20 * 0.15 * strength(level)), 1, 1);
  const news = pass(30);
  expect(news).toMatchObject([{ what: 'fallen', owner: 1, there: [1, 2] }]);
  expect(pass(900)).toEqual([{ what: 'back' }]);
  expect(boss.now).toBe(boss.life);
});
