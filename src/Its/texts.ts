import { check, pipe } from 'valibot';
import { flag, id, list, num, optional, table, text } from './schema';

/** Texts of the screens, one column a language; ids are the members of `Language`. */
export const cfg_language = pipe(
  table({ zh: text, zh_tw: optional(text), us: optional(text) }),
  check(
    ({ zh, zh_tw = zh, us = zh }) => places(zh) === places(zh_tw) && places(zh) === places(us),
    'The languages differ in their places "{0}", "{1}" …',
  ),
);

/** The places that `format` fills, in ascending order. */
function places(text: string): string {
  return [...new Set(text.match(/\{\d+\}/g))].sort().join();
}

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

/** Letters that the server sends by their number. */
export const cfg_mail = table({
  id,
  /** "#" marks stand for the letter's values. */
  title: text,
  /** The same, in markup. */
  content: text,
  fromname: text,
});

/** Orders of the GM panel. */
export const cfg_gms = table({
  id,
  name: text,
  /** The order itself. */
  gm: text,
  /** What each value means; "随机数字" may be left out. */
  desofparams: list(text),
});

/** Rules, and the branches that texts unfold; only texts refer to them. */
export const cfg_rule = table({ id, txt: text });
export const cfg_tree = table({ id, txt: text });
