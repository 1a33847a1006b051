/*
 * Plays VIP features in a test game and holds what the server grants against what the VIP tables
 * promise. One test repeats a request until it is refused and compares the count with the number
 * in the page's text. The two others play the same thing singly and tripled, and compare entries
 * left, diamonds paid and experience. The tables are read once and shared, while a fresh game is
 * started for each grade.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { diamonds } from '../../content/tables/kit/goods';
import { startGame } from '../../test/testGame';
import { readTables } from '../common/tables';

// Fakes nothing but the date and sets it to noon, so the 95 seconds that a night adds don't run
// into the next day and its fresh daily limits.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 1, 12) }));
afterEach(() => void vi.useRealTimers());

const st = readTables();
const plenty = 100_000;

function start(vip_grade: number, grade = 40) {
  const heroes = [{ id: 1, hero_id: 1, hero_name: '', grade }];
  return startGame({ heroes, vip_grade, exper_pool: 0, assets: { [diamonds]: plenty } }, { st });
}

/** The number that the VIP page names behind these words. */
function promised(grade: number, words: string): number {
  // Grade 3 looks at ids 300 to 319; ids without a row become empty text. If no line has the
  // words, the result is NaN, which equals no count, so the test fails.
  const lines = Array.from({ length: 20 }, (_, i) => st.getVipPrivilege(100 * grade + i)?.describe ?? '');
  const line = lines.find((text) => text.includes(words)) ?? '';
  return Number(/\d+/.exec(line.slice(line.indexOf(words)).replace('[t=color:$Green]', ''))?.[0]);
}

/** How often something can be done until it is refused. */
function timesUntilRefused(task: () => unknown): number {
  // Any error counts as a refusal, and there is no upper bound: a task that is never refused would
  // loop for ever.
  for (let times = 0; ; times++) {
    try {
      task();
    } catch {
      return times;
    }
  }
}

it.each([0, 3, 10])('grants at grade %i what the page of that grade says', (grade) => {
  const client = start(grade);
  const can = (id: number) => timesUntilRefused(() => client.ask(id, { id: 1 }));
  expect(can(10320002)).toBe(promised(grade, '速战训练每日'));
  expect(can(10570002)).toBe(promised(grade, '摇钱树每日'));
  const [tower, wall, trial, arena] = [10190011, 10370005, 10220004, 10450011];
  expect([tower, wall, trial, arena].map(can)).toEqual(Array(4).fill(promised(grade, '每日各可加购')));
});

it('a triple night at the wall takes three entries, pays inspires three times, and brings three times as much', () => {
  const night = (grade: number, in_num: number) => {
    const client = start(grade, 25);
    client.ask(10370005);
    // Read after the extra entry is bought, so that the cost holds the inspiring alone.
    const before = client.player.assets[diamonds] ?? 0;
    client.ask(10370002, { id: 1, in_num });
    client.ask(10370004, { inspire_type: 1 });
    vi.setSystemTime(Date.now() + 95_000);
    const experience = client.ask(10370003, { client_exp: 1e12 })?.total_exp ?? 0;
    const left = client.ask(10370001)?.challenge_num;
    return { left, cost: before - (client.player.assets[diamonds] ?? 0), experience };
  };
  const single = night(0, 1);
  // Three entries stood ready: one taken leaves 2, three taken leave 0.
  expect(single).toEqual({ left: 2, cost: 20, experience: expect.any(Number) });
  expect(night(10, 3)).toEqual({ left: 0, cost: 60, experience: 3 * single.experience });
});

it('a triple climb takes three entries, pays inspires three times, and brings three times as much', () => {
  const climb = (vip_grade: number, is_open_vip_challage: boolean) => {
    const heroes = [1, 2, 3, 4].map((hero_id) => ({ id: hero_id, hero_id, hero_name: '', grade: 39 }));
    const client = startGame({ heroes, vip_grade, exper_pool: 0, assets: { [diamonds]: plenty } }, { st });
    while (vip_grade > 0 && (client.ask(10190002)?.challenge_num ?? 0) < 3) client.ask(10190011);
    const before = client.player.assets[diamonds] ?? 0;
    client.ask(10190003, { instance_tier: 1, is_open_vip_challage });
    client.ask(10190009, { inspire_type: 1 });
    const cost = before - (client.player.assets[diamonds] ?? 0);
    // Asked before the fight is done: the entries go when the climb begins.
    const left = client.ask(10190002)?.challenge_num;
    client.ask(10190004, { instance_id: 230101 });
    const experience = client.ask(10190005, { instance_id: 230101 })?.total_exp ?? 0;
    return { left, cost, experience };
  };
  const single = climb(0, false);
  expect(single).toEqual({ left: 0, cost: 20, experience: expect.any(Number) });
  // With no experience at all, 3 * 0 would match 0 and the comparison below would prove nothing.
  expect(single.experience).toBeGreaterThan(0);
  expect(climb(10, true)).toEqual({ left: 0, cost: 60, experience: 3 * single.experience });
});
