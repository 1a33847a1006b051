import { flag, formula, id, int, num, optional, table, text } from './schema';

/** The attributes of a fighter. */
export const cfg_attribute = table({
  id,
  /** Name in formulas, as in "#A@name#". */
  att_name: text,
  display_name: text,
  /** 1 whole number, 2 percent, 3 percent with one decimal, 4 with two; 2 to 4 are stored in 1/100 %. */
  display_rule: int,
  type: optional(int),
  att_icon: optional(text),
  /** What the attribute does. */
  dec: optional(text),
  /** Value before anything adds to it. */
  initial: optional(num),
  /** A value below 0 counts as 0. */
  zeor_judge: optional(flag),
});

/** Which attributes the hero details list, and where. */
export const cfg_attributedisplay = table({
  id,
  /** 1 basic, 2 special, 3 advanced. */
  group: int,
  sort: int,
});

/** Attributes explained for texts that refer to them. */
export const cfg_attributestable = table({ id, name: text });

/** Formulas that texts refer to. */
export const cfg_formual = table({ id, formula });
