import { type AttrKey, RoleAttrMap } from '#src/Const/RoleAttrMap';

/** Attributes as messages give them; whatever they leave out is 0. */
export type AttObj = Readonly<Partial<Record<AttrKey, number>>>;

/** What a fighter has now, by attribute. */
export interface IFighterBaseData extends Record<AttrKey, number> {
  lvl: number;
  /** Size on the ground. */
  radius: number;
  /** Skills of its class. */
  skillIds: readonly number[];
  skill_passive: readonly number[];
}

const keys: readonly AttrKey[] = Object.values(RoleAttrMap);
const isFull = (all: AttObj): all is Record<AttrKey, number> => keys.every((key) => key in all);

/** Every attribute, those of 0 too. */
export function fullAttributes(given: AttObj): Record<AttrKey, number> {
  const all: AttObj = Object.fromEntries(keys.map((key) => [key, given[key] || 0]));
  if (!isFull(all)) throw new Error('an attribute without a name');
  return all;
}

/** A fighter with some attributes, for whom nothing else matters. */
export const plainData = (given: AttObj): IFighterBaseData => ({
  ...fullAttributes(given),
  lvl: 0,
  radius: 0,
  skillIds: [],
  skill_passive: [],
});
