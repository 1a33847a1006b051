/*
 * Plays whole hits through `onHitCalculate` and checks both the health that is left and the
 * numbers waiting to be shown, as the two are worked out apart. `Middling` stands in for the
 * random source, with a spread the tests set and a count of its draws, so results are exact. World
 * and random source are made anew for each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enter, fighter, Middling, surround } from '../../../../../../../test/fights';
import { smallStore } from '../../../../../../../test/smallStore';
import type { IEntity } from '../../../../../../Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '../../../../../../Torv/TorvCore/ECS/ECSWorld';
import type { AttObj } from '../../../Comps/FighterData';
import { EAFCompType } from '../../../Const/CompType';
import { SkillProcceser } from '../SkillProcceser';

const { Fighter, RoleInfoComp } = EAFCompType;
const blow = { skill_type: 0, gcd: 1, hurt1_aims: 2, hurt1_damage_attack_bonus: 10_000 };
const st = smallStore({
  cfg_skillV2: {
    1: blow,
    2: { ...blow, harm_count: [5000, 5000], harm_time: [0, 200] },
    3: { ...blow, tmp_att: [[11011, 500]], hurt1_aims: 1 },
    4: { ...blow, skill_hurt_type: [11], hurt1_aims: 1, hurt1_damage_attack_bonus: 20_000 },
    5: { ...blow, hurt1_damage_attack_bonus: 0, hurt1_true: '#D@hp#*0.01' },
    /** A passive skill that strikes back, to death for some. */
    6: { ...blow, skill_type: 2, trigger_type: [[0, 9]], trigger_pro: 10_000, hurt1_true: 500 },
  },
});
/**
 * Against a dodge of 0 no draw is above 10_000, so hits land unless a row says otherwise.
 */
const sure = { hit: 10_000 };

let world: ECSWorld;
let random: Middling;

beforeEach(() => {
  vi.spyOn(ELog, 'log').mockReturnValue();
  world = new ECSWorld();
  random = new Middling();
  surround({ st, random });
});

const hero = (attributes: AttObj, actives = [1], passives: number[] = []) =>
  enter(world, fighter(1, { hp: 5000, now_hp: 5000, ...sure, ...attributes }, actives, passives));
const enemy = (attributes: AttObj, passives: number[] = []) =>
  enter(world, fighter(2, { hp: 5000, now_hp: 5000, ...sure, ...attributes }, [], passives));
const healthOf = (entity: IEntity) => entity[Fighter]?.baseData.now_hp;
/** Numbers and letters that wait over somebody. */
const shownOver = (entity: IEntity) =>
  entity[RoleInfoComp]?.fighterUIInfo?.hurtQueue
    .flat()
    .map(({ hurt, hurtEffectType }) => (hurtEffectType ? [hurt + 0, hurtEffectType] : hurt));

/**
 * Goes straight to the hit, without cast, cost or delay. An id the caster does not have does
 * nothing.
 */
function strike(caster: IEntity, targets: readonly IEntity[], id = 1): void {
  const skill = caster[Fighter]?.skillState.initSkillItemMap.get(id);
  const fighters = [...world.getAllEntities().values()];
  const ids = targets.map((target) => target.id);
  if (skill) SkillProcceser.onHitCalculate(caster, skill, ids, world, fighters);
}

// The rows start from 1000 - 400 = 600, and the spread scales that: 8000 gives 480, 12_000 gives
// 720. Factors multiply: a critical pierce is 600 * 2 * 1.3 = 1560, a deadly critical hit 600 *
// 1.3 * 1.5 = 1170. The pierce has a `hit` of 0 to show that it cannot miss.
test.each<[string, AttObj, AttObj, number, unknown]>([
  ['the middle of the spread', {}, {}, 10_000, -600],
  ['its lower end', {}, {}, 8000, -480],
  ['its upper end', {}, {}, 12_000, -720],
  ['a pierce', { penetrate: 10_000, hit: 0 }, {}, 10_000, [-1200, 'C']],
  [
    'a pierce that is held off',
    { penetrate: 10_000 },
    { penetrate_mininjury_rate: 15_000 },
    10_000,
    [-600, 'C'],
  ],
  ['a dodge, whatever the least damage is', {}, { dodge: 10_000, accept_hurt_min: 10 }, 10_000, [0, 'S']],
  ['a parry that takes all', {}, { ward_rate: 10_000, ward_reduce_rate: 10_000 }, 10_000, [-30, 'G']],
  ['luck', { luck_rate: 10_000 }, {}, 8000, [-720, 'X']],
  ['a critical pierce', { penetrate: 10_000, violent: 10_000 }, {}, 10_000, [-1560, 'B']],
  [
    'a deadly critical hit',
    { violent: 10_000, deadly: 10_000, deadly_add_rate: 5000 },
    {},
    10_000,
    [-1170, 'Z'],
  ],
  ['true damage', { real_hurt: 50 }, { real_defense: 20 }, 10_000, -630],
  ['a cap', {}, { accept_hurt_max: 50 }, 10_000, -50],
  ['a floor', { attack: 403 }, { accept_hurt_min: 10 }, 10_000, -10],
])('an attack of 1000 on a defence of 400: %s', (_name, own, its, spread, expected) => {
  random.spread = spread;
  const target = enemy({ defendse: 400, ...its });
  strike(hero({ attack: 1000, ...own }), [target]);
  expect(shownOver(target)).toEqual([expected]);
  // An expected value is a number or a pair of number and letter; `flat` brings out the number in
  // both cases.
  expect(healthOf(target)).toBe(5000 + Number([expected].flat()[0]));
});

test('true damage counts also where the attack does not', () => {
  const target = enemy({ defendse: 400 });
  strike(hero({ attack: 1000 }, [5]), [target], 5);
  // The attack's share is 0, so what remains is 5000 * 0.01 = 50.
  expect(healthOf(target)).toBe(4950);
});

test('life steal comes back for each target, and shows once', () => {
  const caster = hero({ attack: 1000, now_hp: 1000, vampire_rate: 1000 });
  strike(caster, [enemy({}), enemy({})]);
  // Each hit of 1000 gives back a tenth: 1000 + 2 * 100 = 1200, shown as a single 200.
  expect(healthOf(caster)).toBe(1200);
  expect(shownOver(caster)).toEqual([200]);
});

test('somebody who dies of the answer to his blow strikes no more, and steals no life back', () => {
  const caster = hero({ attack: 1000, now_hp: 50, vampire_rate: 10_000 });
  // The first enemy answers with at least 500 true damage, far more than the caster's 50 health.
  const [first, second] = [enemy({}, [6]), enemy({})];
  strike(caster, [first, second]);
  expect(caster[Fighter]?.isDead).toBe(true);
  // The first blow was reckoned while the caster lived and still takes its 1000; the second is set
  // to 0. Stolen life would have brought the caster back up.
  expect([healthOf(first), healthOf(second)]).toEqual([4000, 5000]);
});

test('those who have fallen are left out', () => {
  const target = enemy({ now_hp: -5 });
  Object.assign(target[Fighter] ?? {}, { isDead: true });
  strike(hero({ attack: 1000 }), [target]);
  expect([healthOf(target), shownOver(target)]).toEqual([-5, []]);
});

test('the parts of a damage are rounded each for itself', () => {
  const target = enemy({});
  strike(hero({ attack: 101 }, [2]), [target], 2);
  // Each half is 50.5 and shows as 51, 102 in sum, while the health loses the true 101.
  expect([shownOver(target), healthOf(target)]).toEqual([[-51, -51], 4899]);
});

test('a cure counts the attack, and stops at full health', () => {
  const caster = hero({ attack: 100, cure_markup_rate: 1000 }, [4]);
  const friend = hero({ now_hp: 4000, rec_cure_rate: 5000 });
  strike(caster, [friend, caster], 4);
  // 100 * 2 = 200, raised by a tenth for the caster and by half for the receiver: 200 * 1.1 * 1.5
  // = 330. The caster is at full health and stays at 5000.
  expect([healthOf(friend), healthOf(caster)]).toEqual([4330, 5000]);
  // Cures have neither luck nor spread, so they must not use up draws that replays rely on.
  expect(random.draws).toBe(0);
});

test('attributes that a skill lends are gone after it, though it was not meant for the target', () => {
  const caster = hero({ attack: 100 }, [3]);
  const target = enemy({});
  strike(caster, [target], 3);
  // Skill 3 has the same `hurt1_aims` as the cure, which goes to friends, so the enemy loses
  // nothing. The attack has to be back at 100 all the same.
  expect([caster[Fighter]?.baseData.attack, healthOf(target)]).toEqual([100, 5000]);
});
