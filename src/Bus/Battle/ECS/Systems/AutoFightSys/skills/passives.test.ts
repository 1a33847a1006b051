/*
 * Checks when passive skills fire, in which order, how many random draws they cost, and that a
 * chain which feeds itself ends. The store holds one skill for each case, and fighters get their
 * passive skills as a list of ids. Each test starts with a new world and a new random source,
 * whose count of draws is part of what is checked. The calls go through SkillProcceser.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enter, fighter, Middling, surround } from '../../../../../../../test/fights';
import { smallStore } from '../../../../../../../test/smallStore';
import { ECSWorld } from '../../../../../../Torv/TorvCore/ECS/ECSWorld';
import { EAFCompType } from '../../../Const/CompType';
import { PassiveTriggerType } from '../../../Const/passive-trigger-type';
import { SkillProcceser } from '../SkillProcceser';

const { Fighter } = EAFCompType;
/**
 * A chance of 10000 passes any draw from 1 to 10000, so the cases turn on the trigger and its
 * limits alone.
 */
const passive = { skill_type: 2, cd: 1, trigger_pro: 10_000, target_type: 0, priority: 1 };
/**
 * The trigger stands second in its pair, where fires looks for it, and its limits stand at the
 * same index, 0. Without limits the parameter is left out altogether.
 */
const on = (type: PassiveTriggerType, ...limits: number[]) => ({
  trigger_type: [[0, type]] as [number, number][],
  ...(limits.length > 0 && { trigger_param: [limits] }),
});
const st = smallStore({
  cfg_skillV2: {
    1: { ...passive, ...on(PassiveTriggerType.HpLow, 3000) },
    2: { ...passive, ...on(PassiveTriggerType.HitAndHasBuff, 12, 7) },
    3: { ...passive, ...on(PassiveTriggerType.HitAndHasBuff) },
    4: { ...passive, ...on(PassiveTriggerType.EnterFightXSecond, 5000) },
    5: { ...passive, ...on(PassiveTriggerType.HpChangeValueOverX, 100) },
    6: { ...passive, ...on(PassiveTriggerType.Hit), trigger_pro: 0 },
    7: { ...passive, ...on(PassiveTriggerType.Hit), priority: 5 },
    8: { ...passive, ...on(PassiveTriggerType.Hit), cd: 3 },
    9: { ...passive, ...on(PassiveTriggerType.Hit) },
    /** Strikes again whenever it strikes. */
    20: { ...passive, ...on(PassiveTriggerType.Hit), cd: 0, hurt1_aims: 2, hurt1_true: 1, target_type: 12 },
  },
});

let world: ECSWorld;
let random: Middling;

beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(ELog, 'log').mockReturnValue();
  world = new ECSWorld();
  random = new Middling();
  surround({ st, random });
});

test.each<[string, number, PassiveTriggerType, number[] | undefined, boolean]>([
  ['health just under the limit', 1, PassiveTriggerType.HpLow, [2999.5], true],
  ['health at the limit', 1, PassiveTriggerType.HpLow, [3000], false],
  ['one of the buffs', 2, PassiveTriggerType.HitAndHasBuff, [9, 7], true],
  ['another buff', 2, PassiveTriggerType.HitAndHasBuff, [9], false],
  ['no buff', 2, PassiveTriggerType.HitAndHasBuff, [], false],
  ['no buff, where any target will do', 3, PassiveTriggerType.HitAndHasBuff, [], true],
  ['the round before', 4, PassiveTriggerType.EnterFightXSecond, [4900], false],
  ['its round', 4, PassiveTriggerType.EnterFightXSecond, [5000], true],
  ['a change of just so much', 5, PassiveTriggerType.HpChangeValueOverX, [100], false],
  ['a greater change', 5, PassiveTriggerType.HpChangeValueOverX, [150], true],
  ['something else', 1, PassiveTriggerType.Hit, undefined, false],
])('a passive skill and %s', (_name, id, trigger, values, fires) => {
  // Skill 3 has no parameter, so it fires even with an empty list of buffs; skill 1 does not
  // listen to Hit and drops out before the draw.
  const { skillState } = fighter(1, {}, [], [id]);
  expect(SkillProcceser.onTriggerPassive(skillState, trigger, values).length).toBe(fires ? 1 : 0);
});

test('each one that is ready draws once; they go by priority, then by cool-down', () => {
  const { skillState } = fighter(1, {}, [], [9, 6, 8, 7, 1]);
  const fired = SkillProcceser.onTriggerPassive(skillState, PassiveTriggerType.Hit);
  // Skill 1 waits for another trigger and does not draw; the other four do, and 6 fails with its
  // chance of 0. Skill 7 leads by priority 5, then 8 with cool-down 3 comes before 9 with 1.
  expect([fired.map(({ id }) => id), random.draws]).toEqual([[7, 8, 9], 4]);
  // Three skills now cool down and are passed over before the draw, so only 6 draws again: 4 + 1 =
  // 5.
  for (const skill of fired) skill.now_cd = 100;
  SkillProcceser.onTriggerPassive(skillState, PassiveTriggerType.Hit);
  expect(random.draws).toBe(5);
});

test('one that sets itself off on a whole crowd comes to an end, with one line in the log', () => {
  const warned = vi.spyOn(ELog, 'w').mockReturnValue();
  const own = fighter(1, { hit: 10_000 }, [], [20]);
  const caster = enter(world, own);
  const crowd = Array.from({ length: 6 }, () => enter(world, fighter(2, { hp: 1000, now_hp: 1000 })));
  const { skillState } = own;
  // The second round shows that depth and cut are reset after the first: the chain runs again and
  // warns once more.
  for (let i = 0; i < 2; i++) {
    const { skillStateItems_passive: passives } = skillState;
    SkillProcceser.releasePassiveSkill(skillState, passives, own, caster, undefined, [caster, ...crowd]);
    expect(warned).toHaveBeenCalledTimes(i + 1);
  }
  // each of the eight levels strikes everybody once
  expect(crowd.map((target) => target[Fighter]?.baseData.now_hp)).toEqual(crowd.map(() => 984));
});
