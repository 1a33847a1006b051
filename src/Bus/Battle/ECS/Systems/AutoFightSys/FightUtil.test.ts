/*
 * Checks the arithmetic of a blow with tables of worked cases: suppression by level and power,
 * rates by kind of damage, and the split between shield and health. Rates are in ten-thousandths,
 * and harm is negative.
 */
import { expect, test } from 'vitest';
import { plainData } from '../../Comps/FighterData';
import { HurtType } from '../../Const/HurtType';
import { FightUtil } from './FightUtil';

const monster = {
  suppressData: { lvl: 50, lvlCoe: 10_000, power: 100_000, powerCoe: 5 },
  lvl: 1,
  fightPower: 0,
};
const hero = (lvl: number, fightPower = 80_000) => ({ suppressData: undefined, lvl, fightPower });

// Lacking 10 levels and 20,000 power counts a tenth each: 1.1 × 1.1 for the monster's blow, 0.9 ×
// 0.9 for the hero's. At 160 levels short, a hundredth of the blow is left.
test.each([
  ['a monster on a hero who lacks level and power', monster, hero(40), -1210],
  ['the hero on it', hero(40), monster, -810],
  ['a hero far below it', hero(-110, 100_000), monster, -10],
  ['a hero who lacks nothing', hero(50, 100_000), monster, -1000],
  ['a hero on a hero', hero(1), hero(99), -1000],
])('suppression: a blow of 1000 by %s', (_name, caster, target, expected) => {
  expect(FightUtil.caculSuppressHurt(caster, target, -1000)).toBe(expected);
});

// The fire row multiplies 1.2 × 1.1 × 0.9, while the rates of a cure add up to 1.15.
test.each([
  [
    { flame_hurt_add_rate: 2000, negative_hurt_add_rate: 1000 },
    { flame_mininjury_rate: 1000 },
    [HurtType.Fire],
    1.188,
  ],
  [{}, { all_hurt_drop_rate: 2000 }, [HurtType.Physics], 0.8],
  [{ all_hurt_add_rate: 1000 }, {}, undefined, 1.1],
  [{ cure_markup_rate: 1000 }, { rec_cure_rate: 500 }, [HurtType.Cure], 1.15],
])('kinds of damage: %j against %j', (caster, target, types, expected) => {
  expect(FightUtil.hurtAddSubRateCal(types, plainData(caster), plainData(target))).toBeCloseTo(expected, 10);
});

// Half of 1000 falls to the shield, but one of 300 spares health just 300. A rate above 10,000
// takes no more than the whole blow.
test.each([
  [-1000, 300, 5000, -700, -500],
  [-1000, 1000, 5000, -500, -500],
  [-1000, 300, 0, -1000, 0],
  [-1000, 2000, 15_000, 0, -1000],
  [400, 300, 5000, 400, 0],
])(
  'a change of %i on a shield of %i that takes %i: %i for health',
  (hurt, shield, shield_rate, health, taken) => {
    const split = FightUtil.getHurtAndHurtShield(hurt, plainData({ shield, shield_rate }));
    // Adding 0 turns -0 into 0, which `toEqual` tells apart.
    expect([split.hurt + 0, split.hurtShield + 0]).toEqual([health, taken]);
  },
);
