import type { IT_tactics } from '#tables';

/** A level of a tactic, with what it adds to the one before. */
export interface TacticStep {
  readonly row: IT_tactics;
  readonly all_skill: readonly number[];
  readonly attribute_add: NonNullable<IT_tactics['attribute_add']>;
  readonly skill_add: NonNullable<IT_tactics['skill_add']>;
}

/** The levels of each tactic, by its type. */
export function stepsByType(rows: Iterable<IT_tactics>): Map<number, TacticStep[]> {
  const steps = new Map<number, TacticStep[]>();
  for (const row of [...rows].sort((a, b) => a.id - b.id)) {
    const levels = steps.get(row.type) ?? [];
    steps.set(row.type, [...levels, stepOf(row, levels.at(-1)?.row)]);
  }
  return steps;
}

/** Values stand in full, not as what they have grown by. */
function stepOf(row: IT_tactics, before?: IT_tactics): TacticStep {
  const valueAt = (position: number, attribute: number) =>
    before?.attribute_add?.find(([place, id]) => place === position && id === attribute)?.[2];
  const skillOf = (position: number) => before?.skill_add?.find(([place]) => place === position)?.[1];
  return {
    row,
    all_skill: row.all_skill?.filter((skill, i) => skill !== before?.all_skill?.[i]) ?? [],
    attribute_add:
      row.attribute_add?.filter(([place, id, value]) => value > (valueAt(place, id) ?? -Infinity)) ?? [],
    skill_add: row.skill_add?.filter(([place, skill]) => skill !== skillOf(place)) ?? [],
  };
}

/** The position that a level does most for; undefined when it is for all. */
export const positionOf = ({ attribute_add, skill_add }: TacticStep): number | undefined =>
  attribute_add[0]?.[0] ?? skill_add[0]?.[0];
