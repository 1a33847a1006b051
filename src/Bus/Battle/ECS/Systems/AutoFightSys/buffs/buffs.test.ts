/*
 * Plays buffs through their whole life on two fighters, from being put on to being undone, and
 * checks attributes, health, skills and what is still held. Each test starts with a new world and
 * new fighters, while the table of buff rows is shared. Time passes only when a test runs rounds,
 * ten to a second, so numbers of rounds stand for durations. The random source counts its draws,
 * which shows whether a calculation has drawn at all.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enter, fighter, Middling, surround } from '../../../../../../../test/fights';
import { smallStore } from '../../../../../../../test/smallStore';
import type { IEntity } from '../../../../../../Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '../../../../../../Torv/TorvCore/ECS/ECSWorld';
import { FighterComp } from '../../../Comps/FighterComp';
import type { AttObj } from '../../../Comps/FighterData';
import { GainType, OverlayType } from '../../../Const/buff-types';
import { EAFCompType } from '../../../Const/CompType';
import { PassiveTriggerType } from '../../../Const/passive-trigger-type';
import { SkillTargetType } from '../../../Const/SkillTargetType';
import { TargetType } from '../../../Const/target-type';
import { MovementSystem } from '../../MovementSystem';
import { BuffProcceser } from '../BuffProcceser';

const { Fighter, RoleState, MotionCtrl } = EAFCompType;
const { hurt, gain, sub, ctrl, cure } = GainType;
/** Held for 5 s, undone at its end. */
const lasting = {
  function_type: 2,
  overlay_type: OverlayType.replace,
  gain_type: gain,
  duration: 5,
  back_able: 1,
  death_able: 1,
} as const;
/**
 * Without first_able, a row built on this with an interval first hurts when that interval is over.
 */
const burn = { ...lasting, gain_type: hurt, attribute_id: 11004, num: -10, atk_type: [3] };
const st = smallStore({
  cfg_attribute: { 11011: {}, 11018: { zeor_judge: 1 } },
  cfg_skillV2: {
    7: { cd: 4 },
    /** Whoever is hurt shakes off what helps him. */
    8: {
      skill_type: 2,
      target_type: SkillTargetType.Self,
      trigger_type: [[0, PassiveTriggerType.HpChangeValueOverX]],
      trigger_pro: 10_000,
      state1_id: 33,
      state1_aims: TargetType.Self,
      state1_rate: 10_000,
    },
  },
  cfg_stateV2: {
    1: { ...lasting, attribute_id: 11018, num: 100 },
    2: { ...lasting, attribute_id: 11018, num: 100, overlay_type: OverlayType.overlayLayer, layers: 3 },
    3: { ...lasting, attribute_id: 11018, num: 100, overlay_type: OverlayType.overlayLayerTime },
    4: { ...lasting, attribute_id: 11018, num: 100, overlay_type: OverlayType.switch },
    5: { ...lasting, attribute_id: 11018, num: 100, overlay_type: OverlayType.NONE },
    10: { ...burn, interval: 2, duration: 6, first_able: 1 },
    11: { ...burn, interval: 2, duration: 6 },
    12: { ...burn, duration: 4, interval: 1 },
    13: { ...burn, duration: 4, interval: 1, crit_able: 1, first_able: 1, atk_type: [] },
    20: { ...lasting, gain_type: ctrl, attribute_id: 14008, num: 1, duration: 4 },
    21: { ...lasting, immunity_able: ctrl },
    22: { ...lasting, attribute_id: 11028, num: 500 },
    23: { ...lasting, attribute_id: 11018, num: 100, interval: 1, duration: 3 },
    24: { ...lasting, skill_id: [7], skill_field: 'cd', skill_value: 500, interval: 1 },
    29: { ...lasting, attribute_id: 11008, num: 20, interval: 1 },
    28: { ...lasting, skill_id: [7], skill_field: 'cd', skill_value: 300 },
    25: {
      ...lasting,
      gain_type: cure,
      attribute_id: 11004,
      num: 100,
      interval: 1,
      first_able: 1,
      death_able: 0,
    },
    26: { ...lasting, function_type: 1, attribute_id: 11018, num: 100 },
    27: { ...lasting, attribute_id: 12003, num: 500 },
    30: { ...lasting, sort_id: 7, priority: 5 },
    31: { ...lasting, sort_id: 7, priority: 1 },
    32: { ...lasting, sort_id: 7, priority: 3 },
    34: { ...lasting, sort_id: 8, attribute_id: 11018, num: '#A@dodge#+100' },
    35: { ...lasting, sort_id: 8, attribute_id: 11018, num: '#A@dodge#+100' },
    37: {
      ...lasting,
      attribute_id: 11018,
      num: 100,
      overlay_type: OverlayType.overlayLayer,
      layers: 3,
      atk_type: [3],
    },
    33: { ...lasting, gain_type: sub, remove_gain_type: [gain], remove_id: 20 },
  },
});

/**
 * Set anew before each test; a test may put another holder in place of the usual one.
 */
let world: ECSWorld;
let random: Middling;
let caster: IEntity;
let holder: IEntity;

beforeEach(() => {
  vi.spyOn(ELog, 'log').mockReturnValue();
  world = new ECSWorld();
  random = new Middling();
  surround({ st, random });
  caster = enter(world, fighter(1, { hp: 1000, now_hp: 1000, attack: 50 }));
  holder = enter(world, fighter(2, { hp: 1000, now_hp: 1000, base_attack: 200, attack: 200 }, [7]));
});

const everybody = () => [caster, holder];
const put = (id: number) => BuffProcceser.addBuff(caster, holder, { id, addValue: 0 }, everybody());
/**
 * A Map keeps the order of insertion, so the expected ids stand in the order in which the buffs
 * came.
 */
const held = () => [...(holder[Fighter]?.buffState.buffMap.keys() ?? [])];
/**
 * This is the fighter's own object, not a copy: tests write to it to change him.
 */
const data = () => holder[Fighter]?.baseData ?? expect.fail();
/**
 * Has to come before the buff is put on, because a buff keeps a copy of the caster's attributes
 * from that moment.
 */
const lend = (attributes: AttObj) => Object.assign(caster[Fighter]?.baseData ?? {}, attributes);

function rounds(count: number): void {
  for (let i = 0; i < count; i++) BuffProcceser.dealBuffTime(holder, everybody());
}

/** Rounds until the holder has no buff. */
function lasts(): number {
  // The limit keeps a buff that never ends from hanging the test; infinity then fails the
  // comparison.
  for (let count = 0; count < 1000; count++) {
    if (held().length === 0) return count;
    rounds(1);
  }
  return Number.POSITIVE_INFINITY;
}

// The last column is what remains after 20 of 50 rounds: 50 when the time is renewed, 30 + 50 = 80
// when it is added, and 30 when the second buff changes nothing or is refused.
test.each([
  ['begins anew', 1, true, 100, 50],
  ['adds a layer', 2, true, 200, 50],
  ['adds its time', 3, true, 100, 80],
  ['changes nothing', 4, true, 100, 30],
  ['is refused', 5, false, 100, 30],
])('a second one of its kind after 2 s %s', (_name, id, isTaken, dodge, left) => {
  put(id);
  rounds(20);
  expect([put(id), data().dodge]).toEqual([isTaken, dodge]);
  expect([lasts(), data().dodge]).toEqual([left, 0]);
});

test('layers stop at their most, which the caster may raise', () => {
  for (let i = 0; i < 5; i++) put(2);
  expect(data().dodge).toBe(300);
  // The first buff has to be gone, or its 300 would count in the second sum as well.
  lasts();
  // Buff 37 carries an attack type that this attribute applies to, and buff 2 has none. Its 3
  // layers become 5, so 500.
  lend({ light_layer_add: 2 });
  for (let i = 0; i < 5; i++) put(37);
  expect(data().dodge).toBe(500);
});

// Both work at 2, 4 and 6 s, the last time in the very round in which they end. That is 3 × 10 of
// harm, and 10 more for the one that also works at once.
test.each([
  ['at once and every 2 s', 10, 960, 60],
  ['every 2 s', 11, 970, 60],
])('a burn of 6 s that works %s', (_name, id, health, left) => {
  put(id);
  expect([lasts(), data().now_hp]).toEqual([left, health]);
});

// The two factors multiply: 4000 × 1.5 × 1.2 = 7200. The stun has no attack type, so only the
// second counts for it: 4000 × 1.2 = 4800 ms, or 48 rounds.
test('a burn of 4 s lasts 7200 ms when its caster lengthens fires by half and all harm by a fifth', () => {
  lend({ light_time_add_rate: 5000, negative_time_add_rate: 2000 });
  put(12);
  expect(holder[Fighter]?.buffState.buffMap.get(12)?.nowTime).toBeCloseTo(7200, 6);
  expect(lasts()).toBe(72);
  put(20);
  expect(lasts()).toBe(48);
});

test('a critical burn draws, any other does not', () => {
  lend({ violent: 10_000, violent_add_rate: 5000 });
  // This one waits for its first interval, so by now nothing has been calculated and health is
  // full.
  put(12);
  expect([random.draws, data().now_hp]).toEqual([0, 1000]);
  // Works at once, and its chance of 10,000 covers every draw: -10 and half of it again make -15.
  put(13);
  expect([random.draws, data().now_hp]).toEqual([1, 985]);
});

test('the stunned stand and do nothing until the stun ends', () => {
  // Gives him a way and a target, so that there is something for the stun to clear.
  MovementSystem.setLookTarMove(holder, { x: 9, y: 9 });
  Object.assign(holder[MotionCtrl] ?? {}, { lastTargetId: caster.id });
  put(20);
  expect(holder[RoleState]?.unableFight).toBe(true);
  expect(holder[MotionCtrl]).toMatchObject({ lastTargetId: 0, isTarMove: false, targetPos: { x: 0, y: 0 } });
  rounds(40);
  expect([holder[RoleState]?.unableFight, data().giddy_state]).toEqual([false, 0]);
});

// Immunity is asked about before a buff is merged with the one already held. A buff of another
// gain type still gets through.
test('whoever is immune refuses also what he has', () => {
  put(20);
  put(21);
  expect([put(20), put(1)]).toEqual([false, true]);
});

test('the end of a shield leaves none below 0', () => {
  put(22);
  // 300 of the 500 are left, so taking back the full 500 would end at -200.
  data().shield -= 200;
  expect(lasts()).toBe(50);
  expect(data().shield).toBe(0);
});

// The buff offers 20 a second, but from 70 only 20 and then 10 fit below 100. It therefore takes
// back 30, not 60: 100 becomes 70, and 0 stays 0.
test.each([
  ['unused', 0, 70],
  ['used up', 100, 0],
])('energy that a buff lends stays within its bounds, %s', (_name, used, left) => {
  Object.assign(data(), { power: 100, now_power: 70 });
  put(29);
  rounds(30);
  expect(data().now_power).toBe(100);
  FighterComp.changeNowPower(holder, -used);
  BuffProcceser.removeBuff(29, holder);
  expect(data().now_power).toBe(left);
});

// It works at 1, 2 and 3 s. The third time falls in the round of its end, so 300 has to be taken
// back at once.
test('all that a repeated buff has changed is undone', () => {
  put(23);
  rounds(25);
  expect(data().dodge).toBe(200);
  rounds(5);
  expect(data().dodge).toBe(0);
});

// The second setting finds 500 in the field. Only the value from before the first one, 4000, may
// be kept for the way back.
test('a changed field of a skill comes back, however often it was set', () => {
  const skill = holder[Fighter]?.skillState.initSkillItemMap.get(7);
  put(24);
  rounds(20);
  expect(skill?.cd).toBe(500);
  expect([lasts(), skill?.cd]).toEqual([30, 4000]);
});

test('of two buffs on one field of a skill the one that is left counts, and none leaves a trace', () => {
  const skill = holder[Fighter]?.skillState.initSkillItemMap.get(7);
  // Without an interval this one sets 300 at once, while 24 first sets 500 after ten rounds. By
  // then the field no longer shows 4000, so 24 has to take that value over from 28.
  put(28);
  put(24);
  rounds(10);
  BuffProcceser.removeBuff(28, holder);
  expect(skill?.cd).toBe(500);
  expect([lasts(), skill?.cd]).toEqual([40, 4000]);
});

// The burn triggers the passive skill, whose buff 33 removes what has the gain type of 23. The
// burn is put on first and so runs first, and 23 is gone before its own turn comes.
test('a buff that another one ends in the same round does nothing any more', () => {
  holder = enter(world, fighter(2, { hp: 1000, now_hp: 1000 }, [], [8]));
  put(12);
  put(23);
  rounds(10);
  expect([held(), data().dodge]).toEqual([[12, 33], 0]);
});

// The number is the fighter's own dodge plus 100. Were the attributes copied before 34 is undone,
// 35 would start from 100 and give 200.
test("a buff of one's own counts without the one whose place it takes", () => {
  for (const id of [34, 35]) BuffProcceser.addBuff(holder, holder, { id, addValue: 0 }, everybody());
  expect([held(), data().dodge]).toEqual([[35], 100]);
});

// 500 ten-thousandths of the base attack of 200 are 10.
test('a raised rate raises the attack by its base', () => {
  put(27);
  expect(data().attack).toBe(210);
  lasts();
  expect(data().attack).toBe(200);
});

test('a cure over time leaves the dead dead', () => {
  put(25);
  // Death is set by hand, and this buff outlives it. In the 20 rounds two cures would fall due.
  Object.assign(holder[Fighter] ?? {}, { isDead: true });
  data().now_hp = -50;
  BuffProcceser.onEntityDead(holder);
  rounds(20);
  expect([held(), data().now_hp, holder[Fighter]?.isDead]).toEqual([[25], -50, true]);
});

// It is undone as it leaves, because its row has back_able; that is why dodge ends at 0.
test('what works once is never held', () => {
  put(26);
  expect([held(), data().dodge]).toEqual([[], 0]);
});

// 31 ranks below 30 and displaces nothing. 32 passes over 30, whose priority is 5, and takes the
// place of 31. Later 33 removes 20 by its id and the rest by their gain type.
test('a buff takes the place of the first of its class that does not rank above it', () => {
  for (const id of [30, 31, 32]) put(id);
  expect(held()).toEqual([30, 32]);
  put(20);
  put(33);
  expect(held()).toEqual([33]);
});
