import { expect, it } from 'vitest';
import type { IT_tactics } from '#tables';
import { positionOf, stepsByType } from './tacticSteps';

const level = (id: number, gives: Partial<IT_tactics>): IT_tactics => ({
  id,
  type: Math.floor(id / 1000),
  name: '',
  icon: '',
  lv: id % 1000,
  break: 0,
  stuff: [],
  attribute_all: [],
  ...gives,
});

it('a level adds what the one before it in the same tactic did not give', () => {
  const first: [number, number, number] = [1, 11003, 10];
  const rows = [
    level(1002, { attribute_add: [first, [2, 11003, 5]], all_skill: [7] }),
    level(1001, { attribute_add: [first] }),
    level(1003, {
      attribute_add: [
        [1, 11003, 20],
        [2, 11003, 5],
      ],
      all_skill: [7],
      skill_add: [[3, 8]],
    }),
    level(2001, { attribute_add: [first], all_skill: [7] }),
  ];
  const added = [...stepsByType(rows).values()].map((steps) =>
    steps.map((step) => [step.row.id, positionOf(step), step.attribute_add, step.all_skill, step.skill_add]),
  );
  expect(added).toEqual([
    [
      [1001, 1, [first], [], []],
      [1002, 2, [[2, 11003, 5]], [7], []],
      [1003, 1, [[1, 11003, 20]], [], [[3, 8]]],
    ],
    [[2001, 1, [first], [7], []]],
  ]);
});
