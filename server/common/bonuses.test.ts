import { expect, it } from 'vitest';
import { startGame } from '../../test/testGame';
import { now } from '../game/clock';
import { experienceRate } from './bonuses';
import { readTables } from './tables';

const st = readTables();
/** An item that brings more experience for a time. */
const boost = [...st.table.cfg_item.rows.values()].find(({ state_id }) => state_id);

it('counts a bonus for the part of the time in which it ran, and the share of the squad that had it', () => {
  const heroes = [1, 2].map((id) => ({ id, hero_id: id, hero_name: '', grade: 9 }));
  const [, state] = boost?.state_id ?? [];
  const { num = 0 } = st.getStateFight(state) ?? {};
  const end = now();
  const buffs = [{ hid: 1, item: boost?.id ?? 0, ends: end - 1800 }];
  const { game, player } = startGame({ heroes, buffs }, { st });
  const rate = (from: number, until: number) => experienceRate(game, player, from, until);
  expect(num).toBeGreaterThan(0);
  expect(rate(end - 3600, end)).toBeCloseTo(1 + num / 10_000 / 4);
  expect(rate(end - 3600, end - 1800)).toBeCloseTo(1 + num / 10_000 / 2);
  expect(rate(end - 1800, end)).toBe(1);
});
