/*
 * Checks how Layer grades a time, picks the next target and drops late news, using small made-up
 * tables. Each test calls openLayer, which must put the store into m before it makes the Layer, as
 * the constructor looks its targets up there.
 */
import { expect, it } from 'vitest';
import { smallStore } from '../../../test/smallStore';
import { getScoreLvByTime, Layer, letterOf } from './Layer';

const limits = [90, 120, 150, 180, 200].map((limit, i): [number, number] => [i, limit]);

function openLayer(): Layer {
  const st = smallStore({
    cfg_instanceBossTrials: { 1: { pass_id: [11, 12], pass_time: 300, layer_time: limits } },
    cfg_instanceBossTrialspass: { 11: { target_type: 2, monster_num: 4 }, 12: { target_type: 1 } },
  });
  Object.assign(m, { st });
  const row = st.table.cfg_instanceBossTrials.rows.get('1');
  if (!row) throw new Error('There is no layer.');
  return new Layer(row);
}

it('grades a time by the limits of its own layer', () => {
  const { row } = openLayer();
  // Limits are inclusive: 90 still earns S, 91 falls to A, and 201 is past the last limit and
  // earns nothing.
  const letters = [90, 91, 200, 201].map((time) => letterOf(getScoreLvByTime(row, time)));
  expect(letters).toEqual(['S', 'A', 'D', '']);
});

it('sends the player to the first target that needs somebody, and tells when the mark gets worse', () => {
  const layer = openLayer();
  const follow = (use_time: number, ...states: number[]) =>
    layer.follow({ use_time, msgs: states.map((state, i) => ({ id: 11 + i, prog: 0, total: 4, state })) });
  // State 3 needs nobody, so target 12 is chosen; further down 4 and 3 leave nobody needed, and
  // the last target is taken.
  follow(100, 3, 1);
  expect(layer.best?.id).toBe(12);
  follow(100, 1, 1);
  expect(layer.best?.id).toBe(11);
  follow(100, 4, 3);
  expect(layer.best?.id).toBe(12);
  // At 100 the mark is at index 1, whose limit is 120, so 20 remain.
  expect(layer.curCountDownInfo).toMatchObject({ scoreLevel: 1, nextScoreLvl: 2, nextScoreRemainTime: 20 });
  // told too late
  follow(301, 1, 1);
  expect(layer.useTime).toBe(100);
});
