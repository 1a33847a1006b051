/*
 * Plays the money tree through client requests: what a shake costs and gives, when it is refused
 * and when the day turns. Each case calls start, which freezes the date and starts a game with its
 * own player, while the tables are read once and shared. The real clock is put back after each
 * case. The last case steers Math.random to reach each row of multiples in turn.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { diamonds, gold } from '../../content/tables/kit/goods';
import { multiples } from '../../content/tables/kit/moneyTree';
import { startGame } from '../../test/testGame';
import { readTables } from '../common/tables';
import { ErrorCode } from '../game/ErrorCode';
import type { PlayerData } from '../game/Players';

afterEach(() => void vi.useRealTimers());

/**
 * Ten in the evening leaves seven hours until the day turns at five, hence the 7 * 3600 below.
 */
const evening = new Date(2026, 5, 1, 22);
const st = readTables();

function start({ grade = 34, ...data }: PlayerData & { grade?: number } = {}) {
  vi.useFakeTimers({ toFake: ['Date'], now: evening });
  const heroes = [{ id: 1, hero_id: 1, grade }];
  const client = startGame({ heroes, assets: { [diamonds]: 50 }, ...data }, { st });
  return {
    player: client.player,
    look: () => client.ask(10570001),
    shake: () => client.ask(10570002),
  };
}

it('the first shake of a day is free, the others cost, and then the tree rests until five', () => {
  const { player, look, shake } = start({ vip_grade: 1 });
  expect(look()).toMatchObject({
    tree_msg: { consume: 0, surplus_innum: 3, count_down_time: 7 * 3600, vip_ratio: 500 },
  });
  expect(shake()).toMatchObject({ tree_msg: { consume: 20, surplus_innum: 2 } });
  expect(player.assets[diamonds]).toBe(50);
  shake();
  expect(shake()).toMatchObject({ tree_msg: { surplus_innum: 0 } });
  // Three shakes with the first one free: 50 - 2 * 20 = 10.
  expect(player.assets[diamonds]).toBe(10);
  expect(shake).toThrow(`${ErrorCode.NO_ENTRY}`);
  vi.setSystemTime(new Date(2026, 5, 2, 5));
  expect(look()).toMatchObject({ tree_msg: { consume: 0, surplus_innum: 3, count_down_time: 24 * 3600 } });
});

it('gives nothing to whoever is too young or can not pay', () => {
  expect(start({ grade: 33 }).shake).toThrow(`${ErrorCode.LEVEL_TOO_LOW}`);
  // 19 diamonds are one short of the price, so the free shake works and the second is refused
  // without touching gold, diamonds or the count.
  const { player, shake, look } = start({ assets: { [diamonds]: 19 } });
  shake();
  const before = player.assets[gold];
  expect(shake).toThrow(`${ErrorCode.NO_DIAMONDS}`);
  expect([player.assets[gold], player.assets[diamonds]]).toEqual([before, 19]);
  expect(look()).toMatchObject({ tree_msg: { surplus_innum: 1 } });
});

it('gives what it shows, as often over as it says', () => {
  let below = 0;
  for (const [multiple, percent] of multiples) {
    const { player, look, shake } = start({ vip_grade: 4 });
    // Aims at the middle of the row's band: with 50 percent below it, a row of 30 percent is hit
    // by (50 + 15) / 100 = 0.65.
    vi.spyOn(Math, 'random').mockReturnValueOnce((below + percent / 2) / 100);
    below += percent;
    const { tree_msg } = look() as { tree_msg: { least_gold: number } };
    expect(shake()).toMatchObject({ dorp_multiple: multiple });
    expect(player.assets[gold]).toBe(tree_msg.least_gold * multiple);
  }
  expect(below).toBe(100);
});
