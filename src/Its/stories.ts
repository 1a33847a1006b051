import { id, int, list, num, optional, record, ref, table, text, union } from './schema';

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
  /** 1 at its beginning, 2 at its end, 3 the last words of a stage's boss: its victory shows them. */
  time_type: int,
  npc_id: ref('cfg_monster'),
  /** Lines separated by ";"; "[P]" begins those of the player. */
  talk: text,
  /** Seconds that a line stays, at least 1. */
  time: num,
  /** 1: the fight stands still. */
  stop_type: optional(int),
});

/** One step of a guide. */
const step = record({
  /** What is said beside the target. */
  desc: optional(text),
  /** "finger", "locate" or "text" */
  cmd: text,
  /** [type, view, path, circle, cell, "x,y,w,h"] */
  args: optional(list(union([text, num]))),
  /** ms before it begins. */
  delay: optional(num),
  /** ms between finding the target and pointing at it. */
  fDelay: optional(num),
});

const jsonText = optional(text);
/** Columns "step_1", "step_2" … */
const numberedSteps: Record<`step_${number}`, typeof jsonText> = Object.fromEntries(
  Array.from({ length: 60 }, (_, i) => [`step_${i + 1}`, jsonText]),
);

/** The guide for new players. */
export const cfg_guide = table(
  Object.assign(
    {
      id,
      name: text,
      /** Seconds until it can be skipped. */
      ship_delay: num,
      /** As many as it takes; without them the numbered ones count, up to the first that is missing. */
      steps: optional(list(step)),
    },
    numberedSteps,
  ),
);
