import { attributes } from './cells';
import { entry, flag, id, int, num, optional, ref, table, text } from './schema';

/** Monsters, and the points that maps name: a point's row tells what stands there. */
export const cfg_monster = table({
  id,
  monstername: text,
  /** 1 ordinary, 2 elite, 3 boss, 4 someone to talk to, 8 to be gathered; 6 and up but 8 are map points. */
  monstertype: int,
  /** Class that it borrows model and skills from; none for map points. */
  profession: optional(ref('cfg_hero')),
  desc: optional(text),
  lv: optional(int),
  headicon: optional(text),
  /** Starts with its health. */
  mon_attribute: optional(attributes),
  /** [hero level, coefficient in 1/1000000]: what lower heroes suffer. */
  lvl_press: optional(entry([num, num])),
  /** [fight power, coefficient]: what weaker squads suffer. */
  combat_press: optional(entry([num, num])),
  /** Segments of the health bar. */
  show_blood: optional(int),
  /** The guild boss shows its health bar. */
  show_isable: optional(flag),
  /** Experience for killing it. */
  monsterexp: optional(int),
  /** What it says in a fight, lines separated by ";". */
  dialog: optional(text),
  /** Seconds between two lines. */
  dialog_cd: optional(num),
});

/** What a monster's level gives it. */
export const cfg_monsterexp = table({ id, attribute: attributes });
