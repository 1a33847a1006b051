/*
 * Checks which buffs a skill would put on a target and how many random draws that takes. Each
 * skill in the store varies the aims, the chance or the conditions of its buff slots. Every row
 * builds a new world with a caster, a friend and an enemy, and compares the buffs and the draws
 * together, so a check that moves before or after a draw shows up as well.
 */
import { expect, test, vi } from 'vitest';
import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import { enter, fighter, Middling, surround } from '../../../../../../../test/fights';
import { smallStore } from '../../../../../../../test/smallStore';
import { ECSWorld } from '../../../../../../Torv/TorvCore/ECS/ECSWorld';
import type { ISkillBuffInfo } from '../../../Comps/SkillState';
import { TargetType } from '../../../Const/target-type';
import { BuffProcceser } from '../BuffProcceser';
import { SkillProcceser } from '../SkillProcceser';

const { All, Enemy, Friend, Self, OnlyFirend } = TargetType;
/**
 * A rate of 10000 passes any draw but still costs one.
 */
const sure = { state1_id: 1, state1_aims: Enemy, state1_rate: 10_000 };
const st = smallStore({
  cfg_stateV2: { 1: { function_type: 2 }, 2: { function_type: 2 } },
  cfg_skillV2: {
    1: { ...sure, state1_add: '#A@attack#-#D@defendse#' },
    2: { ...sure, state1_aims: Friend },
    3: { ...sure, state1_aims: OnlyFirend },
    4: { ...sure, state1_aims: Self },
    5: { ...sure, state1_rate: 0, state2_id: 9, state3_id: 2, state3_aims: Enemy, state3_rate: 5000 },
    6: {
      ...sure,
      state1_aims: All,
      state1_condition: [3, 2],
      state1_condition_parameter: [['D', '2'], [10_000]],
    },
    7: { ...sure, state1_condition: [1, 4], state1_condition_parameter: [['#A@attack#>50'], ['A', '7']] },
    8: { ...sure, state1_condition: [2], state1_condition_parameter: [['#D@defendse#']] },
    9: { ...sure, state1_condition: [5], state1_condition_parameter: [[]] },
  },
});

const first = { id: 1, addValue: 0 };

// Skill 1 adds 100 - 40 = 60. Skill 5 draws for its first slot and fails, skips buff 9, which the
// store lacks, without a draw, and draws again for the third. Skill 6 draws once for its chance
// condition and once for its rate, but not at all if buff 2 is missing. Skill 8 has a chance of
// only 40 in 10000.
test.each<[string, number, 'caster' | 'friend' | 'enemy', ISkillBuffInfo[], number]>([
  ['an enemy', 1, 'enemy', [{ id: 1, addValue: 60 }], 1],
  ['no friend', 1, 'friend', [], 0],
  ['a friend', 2, 'friend', [first], 1],
  ['himself among his friends', 2, 'caster', [first], 1],
  ['another friend', 3, 'friend', [first], 1],
  ['nobody, where others are meant', 3, 'caster', [], 0],
  ['himself alone', 4, 'caster', [first], 1],
  ['an enemy, with luck', 5, 'enemy', [{ id: 2, addValue: 0 }], 2],
  ['nobody who lacks another buff', 6, 'friend', [], 0],
  ['somebody who has another buff', 6, 'enemy', [first], 2],
  ['an enemy, since he is strong and knows a skill', 7, 'enemy', [first], 1],
  ['nobody, for his chance is small', 8, 'enemy', [], 1],
  ['nobody, under a condition that nobody knows', 9, 'enemy', [], 0],
])('a caster puts buffs on %s', (_name, id, target, expected, draws) => {
  vi.spyOn(ELog, 'log').mockReturnValue();
  const world = new ECSWorld();
  const random = new Middling();
  surround({ st, random });
  const all = {
    caster: enter(world, fighter(1, { attack: 100 }, [7])),
    friend: enter(world, fighter(1, {})),
    enemy: enter(world, fighter(2, { defendse: 40 })),
  };
  // Only the enemy holds buff 2, which is what tells the two rows of skill 6 apart.
  BuffProcceser.addBuff(all.caster, all.enemy, { id: 2, addValue: 0 }, []);
  const skill = FightDataUtil.getSkillItem(id, 1, 0);
  const buffs = skill && SkillProcceser.judAndCaculBuff(skill, all.caster, all[target]);
  expect([buffs, random.draws]).toEqual([expected, draws]);
});
