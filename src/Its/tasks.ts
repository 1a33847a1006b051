import { attributes, heroLevels, items, prices } from './cells';
import { entry, flag, id, int, list, optional, ref, table, text } from './schema';

/** Tasks; ids rise along the main chain, which begins with `firstTask`. */
export const cfg_mission = table({
  id,
  /** A `TaskType`, 1 to 5. */
  mis_line: int,
  mis_name: text,
  /** What is to be done; "id=…#" stands for a monster. */
  mis_goal: text,
  /** [count to reach] */
  progress_detection: list(int),
  /** [next task of the chain] */
  next_mis: optional(list(ref('cfg_mission'))),
  /** Tasks, hero levels and fight power that it needs. */
  need_mis: optional(list(ref('cfg_mission'))),
  need_level: optional(heroLevels),
  need_combat: optional(int),
  /** Price of accepting it. */
  need_gold: optional(prices),

  /** 1: accepted by itself. */
  receive_type: optional(int),
  /** Rewarded by itself. */
  auto_complete: optional(flag),
  /** Guided by itself. */
  guide_auto: optional(flag),
  /** A frame draws the eye to it. */
  prompt: optional(flag),

  /** [kind of guidance, 0 to 6] and its parameters. */
  guide_type: optional(list(int)),
  guide_parameter: optional(list(list(int))),
  /** What happens at the end of a walk: 1 a talk, 25 a fight. */
  target1_type: optional(int),
  /** [[the one thing to do it to, fight of `cfg_instanceMission`]] */
  target1_type_parameter: optional(list(list(int))),
  /** View that opens after the talk, or by a tap once the guide has been seen. */
  ui_id: optional(ref('cfg_uiview')),
  /** Lines of the talk, separated by ";"; "[P]" begins those of the player. */
  mis_dialog: optional(text),

  award_item: optional(items),
  /** [[gene, level, star, class], …] */
  award_gene: optional(list(entry([ref('cfg_gene'), int, int, int]))),
  award_attribute: optional(attributes),
  award_gold: optional(prices),
  award_exp: optional(int),
});

/** Daily tasks. */
export const cfg_missionDaily = table({
  id,
  /** Task whose progress counts. */
  mis_id: ref('cfg_mission'),
  title: text,
  icon: text,
  /** Shown while the task is closed. */
  condition: text,
  /** Texts of its description: when, in which form, what. */
  time: text,
  form: text,
  describe: text,
  /** Most activity points that it gives. */
  award_limit: int,
  /** Up to four. */
  award: items,
});

/** Boxes for the day's activity points: five, six or seven. */
export const cfg_missionDailyactive = table({
  id,
  /** Points needed. */
  vitality: int,
  /** The first entry counts. */
  active_award: items,
});

/** Achievements; the steps of a chain follow each other. */
export const cfg_achievement = table({
  id,
  /** Category, 1 to 4. */
  type: int,
  des: text,
  /** What counts; 1008 shows no progress. */
  condition: int,
  condition_para: int,
  /** Step before it. */
  pre_achieve: optional(ref('cfg_achievement')),
  award: ref('cfg_drop'),
  /** View where it can be earned. */
  target: optional(ref('cfg_uiview')),
});

/** Titles. */
export const cfg_title = table({
  id,
  /** Category, 1 to 4. */
  title_type: int,
  title_path: text,
  /** Kept once the title is won. */
  activation_attributes: attributes,
  /** Only while it is worn. */
  wear_attributes: attributes,
  /** How to win it, parts separated by ",". */
  title_access: text,
});
