import { attributes } from './cells';
import { entry, flag, formula, id, int, list, num, optional, ref, table, text } from './schema';

const maybeFormula = optional(formula);
const numbers = optional(list(num));
/** [not read, energy] */
const energy = optional(entry([num, num]));

/** Skills of heroes and monsters. Times are in seconds where nothing else is said, rates in 1/10000. */
export const cfg_skillV2 = table({
  id,
  name: text,
  icon: optional(text),
  /** May hold {lv}, {star}, formulas and references to other tables. */
  desc: optional(text),
  /** 0 normal attack, 1 active, 2 passive. */
  skill_type: int,
  /** The highest one that is ready is cast. */
  priority: int,
  cd: num,
  /** Common cool-down after the cast. */
  gcd: num,
  cost: energy,
  gain: energy,
  /** Reach, in map units. */
  skill_distance: num,
  /** From the cast to the hit, in ms. */
  delay_time: optional(num),
  /** Floats over the caster. */
  skill_name: optional(text),
  /** Picture of the name for a stunt. */
  skill_sp: optional(text),
  /** Attributes that whoever has the skill keeps. */
  permanent_attribute: optional(attributes),
  /** Attributes of the caster while the hit is reckoned. */
  tmp_att: optional(attributes),

  target_type: int,
  target_param: numbers,
  /** 1 circle, 2 rectangle; else the chosen targets alone. */
  hurt_range_type: optional(int),
  /** [radius] or [length, width] */
  range_params: numbers,
  target_num: optional(int),

  /** Members of `HurtType`. */
  skill_hurt_type: optional(list(int)),
  /** Whom the first hurt group covers: 0 all, 1 friends, 2 enemies, 3 the caster, 4 friends but the caster. */
  hurt1_aims: optional(int),
  /** Damage that no defence lowers. */
  hurt1_true: maybeFormula,
  /** Share of the attack. */
  hurt1_damage_attack_bonus: maybeFormula,
  /** Share of the attack for each skill level. */
  hurt1_damage_level: maybeFormula,
  hurt2_aims: optional(int),
  hurt2_true: maybeFormula,
  hurt2_damage_attack_bonus: maybeFormula,
  hurt2_damage_level: maybeFormula,
  hurt3_aims: optional(int),
  hurt3_true: maybeFormula,
  hurt3_damage_attack_bonus: maybeFormula,
  hurt3_damage_level: maybeFormula,
  /** Shares of the parts in which the damage shows; their sum is 10000. */
  harm_count: numbers,
  /** When each part shows, in ms after the part before. */
  harm_time: numbers,

  /** The first buff that the skill puts on its targets. */
  state1_id: optional(ref('cfg_stateV2')),
  state1_aims: optional(int),
  /** Kinds of conditions, 1 to 4. */
  state1_condition: optional(list(int)),
  /** The parameters of each condition. */
  state1_condition_parameter: optional(list(list(formula))),
  state1_rate: optional(num),
  /** Attributes of the caster while the buff's value is reckoned. */
  state1_contribute: optional(attributes),
  /** Fixed addition to the buff's value. */
  state1_add: maybeFormula,
  state2_id: optional(ref('cfg_stateV2')),
  state2_aims: optional(int),
  state2_condition: optional(list(int)),
  state2_condition_parameter: optional(list(list(formula))),
  state2_rate: optional(num),
  state2_contribute: optional(attributes),
  state2_add: maybeFormula,
  state3_id: optional(ref('cfg_stateV2')),
  state3_aims: optional(int),
  state3_condition: optional(list(int)),
  state3_condition_parameter: optional(list(list(formula))),
  state3_rate: optional(num),
  state3_contribute: optional(attributes),
  state3_add: maybeFormula,

  /** [[not read, `PassiveTriggerType`], …]: what sets a passive skill off. */
  trigger_type: optional(list(entry([num, int]))),
  /** The parameters of each trigger. */
  trigger_param: optional(list(list(num))),
  /** Chance that it goes off; without one it never does. */
  trigger_pro: optional(num),

  /** How the cast looks, as JSON: a list of {animName, endToIdle, preloadRess, effectTimeLine}. */
  skillEf: optional(text),
  /** [ms] of black screen. */
  bsef_param: numbers,
  /** Motion blur: [delay, duration, level, radius] */
  foggy: numbers,
  /** Screen shake: [delay, duration, level, interval] */
  shock: numbers,
  /** Slow motion: [delay, duration, scale, resume delay] */
  time_slow: numbers,
  /** Effects before and after a flash, and the node that they are bound to. */
  flash_effect: optional(entry([text, text, text])),
  /** [side, arc in degrees]: flash to the target; side 1 is behind it, 2 before it. */
  flash_to: numbers,
  /** [distance, turn in degrees]: flash away. */
  flash_out: numbers,
});

/** Buffs and states in fights. */
export const cfg_stateV2 = table({
  id,
  state_name: text,
  /** 1 works once, 2 lasts. */
  function_type: int,
  /** What a second one does to the first, 1 to 4. */
  overlay_type: int,
  gain_type: int,
  /** Buffs of one class displace each other by priority. */
  sort_id: optional(int),
  priority: optional(int),
  /** Refuses new buffs of that gain type. */
  immunity_able: optional(int),
  /** What it removes when it arrives: one buff, buffs of some gain types, buffs of a class. */
  remove_id: optional(ref('cfg_stateV2')),
  remove_gain_type: optional(list(int)),
  remove_sort_id: optional(int),
  /** Seconds; -1 is endless. */
  duration: optional(num),
  /** Seconds between two effects. */
  interval: optional(num),
  /** Works on arrival too, not only after the first interval. */
  first_able: optional(flag),
  /** Most layers. */
  layers: optional(int),
  /** Members of `HurtType`. */
  atk_type: optional(list(int)),
  attribute_id: optional(ref('cfg_attribute')),
  num: maybeFormula,
  crit_able: optional(flag),
  /** Skills of which it sets `skill_field` to `skill_value`. */
  skill_id: optional(list(ref('cfg_skillV2'))),
  skill_field: optional(text),
  skill_value: optional(num),
  /** Its effect is undone when it ends. */
  back_able: optional(flag),
  /** It ends when its holder dies. */
  death_able: optional(flag),
  /** [node, effect] shown while it lasts. */
  effect_id: optional(entry([text, text])),
  /** Animation that the holder plays. */
  show_ac: optional(text),
});

/** States outside fights, such as more idle experience. */
export const cfg_stateNofight = table({
  id,
  state_name: text,
  icon: text,
  describe: text,
  /** 5000 is half as much again. */
  num: int,
});
