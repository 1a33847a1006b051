/*
 * Makes tables of skills, buffs, heroes and monsters from draws of one Dice, on top of the real
 * attribute tables. Rows point at each other by ids from fixed ranges, so a skill can name a buff
 * before that buff's row is drawn. Optional fields are spread in behind a chance, and a chance
 * that fails adds no key at all. Since later draws depend on how many came before, a new or moved
 * draw alters the rest of the tables for the same seed.
 */
import attributes from '../../content/tables/attributes';
import type { Written } from '../../src/Its/tables';
import type { SeededRandom } from '../../src/Torv/TorvCore/utils/MathUtil';

type Skill = Written<'cfg_skillV2'>;
type Buff = Written<'cfg_stateV2'>;

const actives = 60;
const passives = 80;
const buffs = 60;
/**
 * Together with the counts above these give actives 5000 to 5059, passives 6000 to 6079 and buffs
 * 7000 to 7059. Actives and passives share one table, so a count that runs into the next range
 * would overwrite rows.
 */
const firstActive = 5000;
const firstPassive = 6000;
const firstBuff = 7000;

/** Draws for tests: the same seed makes the same tables and fights. */
export class Dice {
  constructor(private readonly random: SeededRandom) {}

  /**
   * Both ends have to be possible results: the methods below pass the last index of a list, not
   * its length.
   */
  whole = (from: number, to: number): number => this.random.seededRandomInt(from, to);
  /**
   * With 20, the draws 1 to 20 out of 100 count as a hit; 0 never happens and 100 always does.
   */
  happens = (percent: number): boolean => this.whole(1, 100) <= percent;

  /**
   * A value that is listed more than once comes up more often: of(2, 2, 2, 0) gives 2 three times
   * in four. The list can't be empty by its type.
   */
  of<Value>(...list: readonly [Value, ...Value[]]): Value {
    return list[this.whole(0, list.length - 1)] ?? list[0];
  }

  /**
   * Draws without putting back, so no position is taken twice, and a count beyond the length gives
   * the whole list in random order. Taking from a copy leaves the caller's list as it was.
   */
  some<Value>(list: readonly Value[], count: number): Value[] {
    const rest = [...list];
    // The length is settled before the first splice shortens the rest; each splice gives a list of
    // one, which flat() unpacks.
    return Array.from({ length: Math.min(count, rest.length) }, () =>
      rest.splice(this.whole(0, rest.length - 1), 1),
    ).flat();
  }
}

/** Tables in which skills, passives and buffs do whatever they can, in every mixture. */
export function randomTables(dice: Dice) {
  // Consecutive ids: count(1, 40) runs from 1 to 40.
  const count = (first: number, length: number) => Array.from({ length }, (_, i) => first + i);
  // Heroes 1 to 5 keep their id as their type, others draw one; 1001 to 1006 are the bodies that
  // monsters name as their profession.
  const classes = [1, 2, 3, 4, 5, 1001, 1002, 1003, 1004, 1005, 1006];
  // Calls the row function once for each id in the order given, so rows that draw take their turns
  // in that order.
  const rows = <Row>(ids: readonly number[], row: (id: number) => Row) =>
    Object.fromEntries(ids.map((id) => [id, row(id)]));
  const skillIds = count(firstActive, actives);
  const passiveIds = count(firstPassive, passives);
  // The real attribute tables come first so that the keys below can replace theirs. Attribute
  // 12071 keeps its other fields and only gets another initial value.
  return {
    ...attributes,
    cfg_attribute: {
      ...attributes.cfg_attribute,
      12071: { ...attributes.cfg_attribute[12071], initial: 10000 },
    },
    cfg_mode: { 1: { url: 'body.lh' } },
    cfg_monsterexp: rows(count(1, 120), () => ({ attribute: [] })),
    cfg_general: { 48: { value2: [[6, 6, 7, 7, 8]] }, 62: { value: 1.5 } },
    cfg_hero: rows(classes, (id) => ({
      name: `${id}`,
      type: id < 6 ? id : dice.whole(1, 5),
      model_id: 1,
      radius: dice.whole(4, 12) / 10,
      attribute: [
        [11007, 100],
        [11023, dice.whole(2, 6)],
      ] as [number, number][],
      skill_initi: [firstActive, ...dice.some(skillIds, 2)],
      skill_passive: dice.some(passiveIds, dice.whole(0, 4)),
    })),
    cfg_monster: rows(count(1, 40), () => ({
      monstername: '',
      monstertype: dice.whole(1, 3),
      profession: dice.whole(1001, 1006),
      lv: dice.whole(1, 60),
      mon_attribute: attributesOfMonster(dice),
      ...(dice.happens(30) && {
        lvl_press: [50, 10000] as [number, number],
        combat_press: [100000, 5] as [number, number],
      }),
    })),
    cfg_skillV2: {
      ...rows(skillIds, (id) => activeSkill(dice, id === firstActive || dice.happens(20))),
      ...rows(passiveIds, () => passiveSkill(dice)),
    },
    cfg_stateV2: rows(count(firstBuff, buffs), () => buff(dice)),
  };
}

/**
 * The four fixed ids don't occur among the rates of special(), so no attribute is given twice.
 */
const attributesOfMonster = (dice: Dice): [number, number][] => [
  [11001, dice.whole(1000, 9000)],
  [11009, dice.whole(100, 400)],
  [11012, dice.whole(10, 100)],
  [11015, dice.whole(0, 30)],
  ...special(dice, 4),
];

/** Attributes that change how hits and buffs come out. */
export function special(dice: Dice, count: number): [number, number][] {
  // Drawn without repeats, so the ids in one result differ. Attribute 11022 gets a range of its
  // own, 0 to 120, while others can be negative.
  const rates = [
    11018, 11022, 11029, 11031, 12001, 12003, 12004, 12006, 12009, 12010, 12013, 12015, 12019, 12021, 12023,
    12025, 12027, 12033, 12037, 12050, 12061, 12062, 12072, 12074, 12075, 12078, 12079,
  ];
  return dice
    .some(rates, count)
    .map((id) => [id, id === 11022 ? dice.whole(0, 120) : dice.whole(-500, 3000)]);
}

/**
 * A normal skill has type 0, no cooldown and a gain; another one has type 1, a cooldown and a
 * cost. The caller makes the first active a normal one in any case, because each hero starts with
 * it.
 */
function activeSkill(dice: Dice, isNormal: boolean): Partial<Skill> {
  // For a normal skill the dice aren't thrown here, so the draws that follow shift by one.
  const isCure = !isNormal && dice.happens(20);
  const isArea = dice.happens(40);
  return {
    skill_type: isNormal ? 0 : 1,
    priority: isNormal ? 1 : dice.whole(1, 9),
    cd: isNormal ? 0 : dice.whole(2, 8),
    gcd: dice.of(0, 0.5, 1, 1.5),
    ...(isNormal ? { gain: [0, 20] } : { cost: [0, dice.whole(0, 60)] }),
    skill_distance: dice.whole(5, 80) / 10,
    delay_time: dice.of(0, 100, 250, 300, 700),
    target_type: isCure ? dice.of(5, 6, 7, 11, 13, 15) : dice.of(2, 2, 3, 4, 12, 14, 1),
    target_param: dice.of([1], [2], [4], [3, 1, 2, 4, 5]),
    ...(isArea && {
      hurt_range_type: dice.of(1, 2),
      range_params: [dice.whole(1, 5), 2],
      target_num: dice.whole(1, 8),
    }),
    ...hurts(dice, isCure),
    ...states(dice),
    ...(dice.happens(15) && { flash_to: [dice.whole(1, 3), 90] }),
  };
}

/** Places differ between client and server, so passive skills choose by what doesn't depend on them. */
function passiveSkill(dice: Dice): Partial<Skill> {
  // One or two different trigger types out of 1 to 22.
  const triggers = dice.some(
    Array.from({ length: 22 }, (_, i) => i + 1),
    dice.whole(1, 2),
  );
  // One such trigger is enough to keep target type 0 out of the draw below; otherwise 0 has two
  // chances in eight. The lists of types and parameters are both mapped from the same triggers, so
  // entries at the same index belong together.
  const handsNobody = triggers.some((type) => [8, 17, 20, 21].includes(type));
  const isCure = dice.happens(30);
  return {
    skill_type: 2,
    priority: dice.whole(1, 5),
    cd: dice.of(0, 1, 2, 5),
    gcd: 0,
    skill_distance: 0,
    target_type: handsNobody ? dice.of(4, 7, 11, 12, 13, 15) : dice.of(0, 0, 4, 7, 11, 12, 13, 15),
    target_param: [dice.whole(1, 3)],
    trigger_type: triggers.map((type) => [0, type]),
    trigger_param: triggers.map((type) => parametersOf(dice, type)),
    trigger_pro: dice.of(500, 2000, 5000, 10000),
    ...hurts(dice, isCure),
    ...states(dice),
    ...(dice.happens(10) && { permanent_attribute: special(dice, 2) }),
    ...(dice.happens(5) && { flash_out: [2, 180] }),
  };
}

/**
 * What the number means depends on the trigger: 12, 13 and 22 take the id of a buff that exists,
 * 7000 to 7059, and 17 takes whole thousands from 1000 to 20000.
 */
function parametersOf(dice: Dice, trigger: number): number[] {
  if (trigger === 12 || trigger === 13 || trigger === 22)
    return [dice.whole(firstBuff, firstBuff + buffs - 1)];
  if (trigger === 17) return [dice.whole(1, 20) * 1000];
  return [dice.whole(20, 6000)];
}

/**
 * A cure has hurt type 11 alone; any other skill gets none to three types, never 11. Strings among
 * the values are formulas in place of plain numbers.
 */
const hurts = (dice: Dice, isCure: boolean): Partial<Skill> => ({
  skill_hurt_type: isCure ? [11] : dice.some([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12], dice.whole(0, 3)),
  hurt1_aims: isCure ? dice.of(1, 3, 4) : dice.of(2, 2, 2, 0),
  hurt1_damage_attack_bonus: dice.of<number | string>(10000, 15000, 5000, '8000+#A@violent#'),
  ...(dice.happens(20) && { hurt1_damage_level: 100 }),
  ...(dice.happens(20) && { hurt2_aims: 2, hurt2_true: '#D@hp#*0.01' }),
  ...(dice.happens(20) && { tmp_att: special(dice, 2) }),
  ...(dice.happens(20) && { harm_count: [4000, 6000], harm_time: [0, 200] }),
});

/**
 * The two states are drawn apart from each other, so a skill can have both, either or none.
 * Chances inside the first one multiply: a contribution comes with 30 of 100 of those 40, which is
 * 12 of 100 skills.
 */
const states = (dice: Dice): Partial<Skill> => ({
  ...(dice.happens(40) && {
    state1_id: dice.whole(firstBuff, firstBuff + buffs - 1),
    state1_aims: dice.of(0, 1, 2, 2, 3, 4),
    state1_rate: dice.of(2000, 6000, 10000),
    ...(dice.happens(30) && { state1_contribute: special(dice, 2) }),
    ...(dice.happens(30) && { state1_add: '-#A@attack#*0.1' }),
  }),
  ...(dice.happens(20) && {
    state2_id: dice.whole(firstBuff, firstBuff + buffs - 1),
    state2_aims: dice.of(0, 1, 2, 3),
    state2_rate: 10000,
    state2_condition: [dice.whole(1, 2)],
    state2_condition_parameter: [['3000*(#A@now_hp#<#D@now_hp#)']],
  }),
});

/**
 * Fields that any kind can have are drawn first; the kind then adds what it changes and by how
 * much.
 */
function buff(dice: Dice): Partial<Buff> {
  const shared: Partial<Buff> = {
    state_name: '',
    function_type: dice.of(1, 2, 2, 2, 2),
    overlay_type: dice.whole(1, 4),
    sort_id: dice.whole(0, 5),
    priority: dice.whole(0, 3),
    duration: dice.of(-1, 1, 2.5, 4, 6),
    layers: dice.whole(1, 5),
    atk_type: dice.some([3, 4, 5, 12], dice.whole(0, 2)),
    back_able: 1,
    death_able: 1,
    ...(dice.happens(40) && { interval: dice.of(0.3, 0.5, 1, 2) }),
    ...(dice.happens(50) && { first_able: 1 as const }),
    ...(dice.happens(10) && { immunity_able: dice.whole(1, 5) }),
    ...(dice.happens(10) && { remove_gain_type: [dice.whole(1, 6)] }),
    ...(dice.happens(30) && { crit_able: 1 as const }),
  };
  // Kinds 1 to 3 lead to the same branch, so three buffs in ten have gain type 1; 4 to 8 have one
  // in ten each, and 9 and 10 share the last branch.
  const kind = dice.whole(1, 10);
  if (kind <= 3)
    return {
      ...shared,
      gain_type: 1,
      attribute_id: 11004,
      num: dice.of<number | string>('-#A@attack#*0.2', -50),
    };
  if (kind === 4) return { ...shared, gain_type: 6, attribute_id: 11004, num: '#A@attack#*0.3' };
  if (kind === 5) return { ...shared, gain_type: 2, attribute_id: 11028, num: '#D@hp#*0.1' };
  if (kind === 6) return { ...shared, gain_type: 2, attribute_id: 11008, num: dice.whole(-20, 20) };
  if (kind === 7) {
    // The duration stands after the shared fields and so replaces theirs: a buff of this kind
    // lasts 0.5, 1 or 2, never -1.
    return {
      ...shared,
      gain_type: 5,
      duration: dice.of(0.5, 1, 2),
      attribute_id: dice.of(14004, 14007, 14008, 14010, 14011, 14012),
      num: 1,
    };
  }
  if (kind === 8)
    return { ...shared, gain_type: 2, skill_id: [firstActive], skill_field: 'cd', skill_value: 500 };
  return {
    ...shared,
    gain_type: dice.of(2, 3, 4),
    attribute_id: dice.of(11003, 11011, 11018, 11022, 12001, 12003, 12004, 12061, 12062),
    num: dice.whole(-900, 1500),
  };
}
