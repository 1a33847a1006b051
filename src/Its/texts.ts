import { flag, id, list, num, optional, table, text } from './schema';

/** Texts of the screens, one column a language; ids are the members of `Language`. */
export const cfg_language = table({ zh: text, zh_tw: optional(text), us: optional(text) });

/** What the player reads when the server refuses; ids are its result codes. */
export const cfg_error = table({
  /** "$0", "$1" stand for the values that come with the code. */
  errorMsg: text,
});

/** Single settings of the whole game: capacities, cool-downs, limits. */
export const cfg_general = table({
  id,
  value: optional(num),
  value2: optional(list(list(num))),
  remark: optional(text),
});

/** Longer texts that are no captions. */
export const cfg_texts = table({ id, txt: text });

/** Templates of the system's chat messages. */
export const cfg_syschar = table({
  id,
  /** Markup in which "$1", "$2" … stand for the message's values. */
  sys_msg: text,
  /** Runs over the scrolling board. */
  lamp: optional(flag),
  /** Shows in the system channel. */
  system: optional(flag),
});

/** Banned words: row 1 holds all of them. */
export const cfg_maskword = table({
  id,
  /** Words separated by ",". */
  remark: text,
});

/** Halves of the names offered to new accounts. */
export const cfg_nameaccount = table({ id, name_first: text, name_last: text });

/** Halves of the names offered to heroes. */
export const cfg_namerole = table({ id, name_first: text, name_last: text });
