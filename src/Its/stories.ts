import { id, int, num, optional, ref, table, text } from './schema';

/** Stories. */
export const cfg_story = table({
  id,
  /** File in "gameConfigs/story/", without its ending. */
  config_name: text,
  /** Map that it plays on; 0 is the one that shows. */
  map_id: optional(ref('cfg_map')),
  /** 1 on the main map with leader and bystanders, 2 with the whole squad. */
  type: int,
});

/** Talk that begins by itself at a moment of a task or stage. */
export const cfg_no_npc_talk = table({
  id,
  /** 1 of a task, 2 of a stage. */
  type: int,
  /** The task or stage. */
  term: int,
  /** 1 at its beginning, 2 at its end. */
  time_type: int,
  npc_id: ref('cfg_monster'),
  /** Lines separated by ";"; "[P]" begins those of the player. */
  talk: text,
  /** Seconds that a line stays, at least 1. */
  time: num,
  /** 1: the fight stands still. */
  stop_type: optional(int),
});

const step = optional(text);

/** The guide for new players. */
export const cfg_guide = table({
  id,
  name: text,
  /** Seconds until it can be skipped. */
  ship_delay: num,
  /** Steps as JSON: {desc, cmd, args, delay, fDelay}; delays in ms. */
  step_1: text,
  step_2: step,
  step_3: step,
  step_4: step,
  step_5: step,
  step_6: step,
  step_7: step,
  step_8: step,
});
