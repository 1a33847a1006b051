import { monsterId } from '../../tables/kit/stages';

/** Everybody at home who speaks in stories: rows of `cfg_monster`. */
export const people = {
  shenFeng: 44101,
  laoTie: 44102,
  linWu: 44103,
  aMan: 44104,
  ya: 44106,
  baiZhi: 44107,
  xiaoZhou: 44108,
  headquarters: 44302,
  stranger: 44304,
  beyondTheSea: 44306,
} as const;

/** Who waits at the end of a stage, by its number on the whole road. */
export const bossOf = (stage: number): number => monsterId('boss', stage);
