/*
 * Checks whom a skill chooses as targets and whom its area then touches. Five fighters stand on
 * one line, and their places, health and attack differ so that nearest, farthest and weakest give
 * different answers. The two helpers build a skill from the store, search through SkillProcceser
 * and turn the entities found back into names, in the order of the result. That order is part of
 * what most cases check.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import { enter, fighter, surround } from '../../../../../../../test/fights';
import { smallStore } from '../../../../../../../test/smallStore';
import type { IEntity } from '../../../../../../Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '../../../../../../Torv/TorvCore/ECS/ECSWorld';
import { ROLE_STATE, RoleStateComp } from '../../../Comps/RoleStateComp';
import { EAFCompType } from '../../../Const/CompType';
import { SkillRangeType } from '../../../Const/SkillRangeType';
import { SkillTargetType } from '../../../Const/SkillTargetType';
import { TargetType } from '../../../Const/target-type';
import { setRotation } from '../../../facing';
import { SkillProcceser } from '../SkillProcceser';

const { Enemy, OnlyFirend, Self } = TargetType;
const circle = { hurt_range_type: SkillRangeType.Circle, range_params: [2], hurt1_aims: Enemy };
const st = smallStore({
  cfg_skillV2: {
    1: circle,
    2: { ...circle, target_num: 2 },
    3: { ...circle, hurt1_aims: OnlyFirend, hurt2_aims: Self, range_params: [20] },
    4: { ...circle, hurt_range_type: SkillRangeType.Rect, range_params: [6, 1] },
    5: { ...circle, range_params: [] },
  },
});

type Name = 'caster' | 'friend' | 'far' | 'near' | 'last';
let all: Record<Name, IEntity>;

/** On a line, the caster in the middle. */
beforeEach(() => {
  vi.spyOn(ELog, 'log').mockReturnValue();
  const world = new ECSWorld();
  surround({ st });
  const health = (now_hp: number, attack = 0) => ({ hp: 100, now_hp, attack });
  // The order of these keys is the order of the fighters list, and so of results that nobody
  // sorts: far comes before near.
  all = {
    caster: enter(world, fighter(1, health(100))),
    friend: enter(world, fighter(1, health(50, 9)), -1),
    far: enter(world, fighter(2, health(90)), 7.5),
    near: enter(world, fighter(2, health(80)), 5),
    last: enter(world, fighter(2, health(10)), 7.51),
  };
});

const fighters = () => Object.values(all);
/**
 * Found by identity, so that a failed case shows names and not whole entities.
 */
const namesOf = (found: readonly IEntity[]) =>
  found.map((entity) => Object.entries(all).find(([, one]) => one === entity)?.[0]);

function search(target_type: SkillTargetType, ...target_param: number[]) {
  // Skill 1 only lends its other fields; target type and parameters are replaced below. The fail
  // call throws, so the skill is surely there afterwards.
  const skill = FightDataUtil.getSkillItem(1, 1, 0) ?? expect.fail();
  return namesOf(
    SkillProcceser.searchSkillTargetV2(all.caster, { ...skill, target_type, target_param }, fighters()),
  );
}

function inArea(id: number, around: Name) {
  const skill = FightDataUtil.getSkillItem(id, 1, 0) ?? expect.fail();
  const aims = SkillProcceser.getSkillTarTypes(skill);
  return namesOf(SkillProcceser.searchTarInSkillRangeV2(skill, all.caster, all[around], fighters(), aims));
}

// Without a number, NearNEnemy takes one. Where the number covers all three enemies, they come
// back in list order, even for FarNEnemy. The caster is among his own friends and, at distance 0,
// the nearest. Class 3 alone finds nobody, so [3, 1] goes on to the next class.
test.each<[keyof typeof SkillTargetType, number[], Name[]]>([
  ['None', [], []],
  ['ClassPriority', [3, 1], ['near']],
  ['ClassPriority', [3], []],
  ['NearNEnemy', [], ['near']],
  ['FarNEnemy', [2], ['last', 'far']],
  ['FarNEnemy', [3], ['far', 'near', 'last']],
  ['LowHpNEnemy', [2], ['last', 'near']],
  ['NearNFriend', [1], ['caster']],
  ['FarNFriend', [1], ['friend']],
  ['LowHpNFriend', [1], ['friend']],
  ['HighAtkNFriend', [1], ['friend']],
  ['SelfCamp', [], ['caster', 'friend']],
  ['AllEnemy', [], ['far', 'near', 'last']],
  ['RandNEnemy', [3], ['far', 'near', 'last']],
  ['SelfSummon', [], []],
])('%s with %j chooses %j', (type, parameters, expected) => {
  expect(search(SkillTargetType[type], ...parameters)).toEqual(expected);
});

test('chance chooses different enemies', () => {
  // The choice is random and one run might miss a repeated pick, hence twenty; a Set of size 2
  // means two different enemies.
  for (let i = 0; i < 20; i++) expect(new Set(search(SkillTargetType.RandNEnemy, 2)).size).toBe(2);
});

test('nobody else chooses or hits somebody who hides', () => {
  for (const name of ['near', 'caster'] as const) {
    RoleStateComp.setEntityStateType(all[name], ROLE_STATE.CLOAKING);
  }
  // The circle is laid around near himself, yet only far is hit.
  expect([search(SkillTargetType.NearNEnemy), inArea(1, 'near')]).toEqual([['far'], ['far']]);
  // The hidden caster is passed over as the nearest friend, but can still choose himself.
  expect([search(SkillTargetType.NearNFriend), search(SkillTargetType.Self)]).toEqual([
    ['friend'],
    ['caster'],
  ]);
});

// With range 2 around near at 5, far at 7.5 is still inside and last at 7.51 is not. The circle
// for two lies around far and leaves out near, the farthest from its middle. The rectangle is 6
// long and so reaches near but not the two behind him.
test.each<[string, number, Name, Name[]]>([
  ['a circle, up to its edge', 1, 'near', ['near', 'far']],
  ['a circle for two, from its middle outwards', 2, 'far', ['far', 'last']],
  ['a circle for friends and the caster', 3, 'near', ['caster', 'friend']],
  ['a rectangle before the caster', 4, 'last', ['near']],
  ['a circle without a size', 5, 'near', []],
])('in %s', (_name, id, around, expected) => {
  const trans = all.caster[EAFCompType.Transform];
  // Turns the caster along the line towards his enemies; the rectangle depends on it.
  if (trans) setRotation(trans, { x: 5, y: 0 });
  expect(inArea(id, around)).toEqual(expected);
});
