/*
 * Checks the way of a skill from its choice to its hit: which skill is picked, how long the hit
 * and the next cast wait, what a cast costs, and what is called off when the hits are cleared. The
 * casts run against a mocked show, whose answer of 77 can be followed through to `stopCast`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { FightShow } from '#src/Bus/Battle/rules/FightHost';
import { enter, fighter, surround } from '../../../../../../../test/fights';
import { smallStore } from '../../../../../../../test/smallStore';
import { ECSWorld } from '../../../../../../Torv/TorvCore/ECS/ECSWorld';
import { EAFCompType } from '../../../Const/CompType';
import { SkillProcceser } from '../SkillProcceser';

/**
 * Skills 2 to 5 share a priority so that cool-down and cost have to settle the choice. Skill 6
 * costs 101, more than the 100 any row offers.
 */
const st = smallStore({
  cfg_skillV2: {
    1: { priority: 1 },
    2: { priority: 5, cd: 2, cost: [0, 30] },
    3: { priority: 5, cd: 4, cost: [0, 60] },
    4: { priority: 5, cd: 4, cost: [0, 80] },
    5: { priority: 5, cd: 4 },
    6: { priority: 9, cost: [0, 101] },
    10: { gcd: 1, cd: 3, delay_time: 500, cost: [0, 80], gain: [0, 30] },
    11: { gcd: 1 },
    12: { gcd: 0, delay_time: 250 },
  },
});
const cast = vi.fn<FightShow['cast']>(() => [77]);
const stopCast = vi.fn<FightShow['stopCast']>();

beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(ELog, 'log').mockReturnValue();
  surround({ st, show: { cast, stopCast } });
});

test.each([
  ['the highest priority', [1, 2], 100, 2],
  ['what can be paid', [6, 2, 1], 20, 1],
  ['the longest cool-down', [2, 3], 100, 3],
  ['the highest cost', [3, 4], 100, 4],
  ['the first, where one of them is free', [5, 4], 100, 5],
  ['nothing, and keeps its choice', [6], 100, 8],
])('a fighter chooses %s', (_name, skills, now_power, expected) => {
  const own = fighter(1, { now_power }, skills);
  // None of the listed skills is 8, so an 8 afterwards proves that the choice was left alone.
  own.skillState.nowSkillId = 8;
  SkillProcceser.searchBestInitiSkill(own);
  expect(own.skillState.nowSkillId).toBe(expected);
});

/** Casts at two enemies, of whom the first one is dead. */
function castAt(id: number, att_speed: number) {
  const world = new ECSWorld();
  const own = fighter(1, { power: 100, now_power: 50, att_speed }, [id]);
  const caster = enter(world, own);
  const targets = [enter(world, fighter(2, {})), enter(world, fighter(2, {}))];
  Object.assign(targets[0]?.[EAFCompType.Fighter] ?? {}, { isDead: true });
  const { skillState } = own;
  Object.assign(skillState, { nowSkillId: id, targetEId: 2, targetIds: targets.map((target) => target.id) });
  SkillProcceser.releaseSkill(skillState, own, caster, [caster, ...targets], world, false);
  return { own, caster, targets };
}

// In these rows the wait is the `gcd` in ms less 5 for each point of speed: 1000 - 5 * 100 = 500,
// and 1000 - 5 * 250 = -250. It may fall below 0.
test.each([
  [10, 0, 5, 1000],
  [10, 100, 3, 500],
  [10, 250, 0, -250],
  [11, 0, 0, 1000],
  [12, 100, 3, -500],
])(
  'skill %i hits at attack speed %i after %i rounds; then there are %i ms to wait',
  (id, speed, rounds, gcd) => {
    const { own, caster } = castAt(id, speed);
    expect(own.skillState).toMatchObject({ now_gcd: gcd, nowSkillId: 0, targetEId: 0 });
    let passed = 0;
    // Asking comes before counting down, so a hit that is due at once takes 0 rounds. The limit of
    // 99 ends the loop if no hit ever comes due.
    while (SkillProcceser.getCanHitSkillInfos(caster).length === 0 && passed < 99) {
      SkillProcceser.subSkillHitDelay(caster);
      passed++;
    }
    // The empty list shows that asking for due hits also takes them out of the queue.
    expect([passed, own.skillState.delayHitSkillInfos]).toEqual([rounds, []]);
  },
);

test('a cast is paid before it gives energy; its effects fly to the dead too, its hit does not', () => {
  const { own, caster, targets } = castAt(10, 0);
  // Paying 80 out of 50 stops at 0, and the gain of 30 then leaves 30. The other order would end
  // at 0.
  expect([own.baseData.now_power, own.skillState.initSkillItemMap.get(10)?.now_cd]).toEqual([30, 3000]);
  expect(cast.mock.calls[0]?.[2]).toEqual(targets);
  expect(own.skillState.delayHitSkillInfos[0]?.tarIds).toEqual([targets[1]?.id]);
  SkillProcceser.clearCanHitSkillInfos(caster);
  // Clearing hands the 77 that `cast` returned to `stopCast`, in a single call.
  expect([stopCast.mock.calls, own.skillState.delayHitSkillInfos]).toEqual([[[[77]]], []]);
});
