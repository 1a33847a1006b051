import { expect, it } from 'vitest';
import { checkPassives } from './checkPassives';

it.each([
  ['a target that anybody finds', { target_type: 7, trigger_type: [[0, 8]] }, 0],
  ['the one who was hit', { target_type: 0, trigger_type: [[0, 7]] }, 0],
  [
    'nobody',
    {
      target_type: 0,
      trigger_type: [
        [0, 7],
        [0, 20],
      ],
    },
    1,
  ],
  ['the nearest', { target_type: 2, trigger_type: [[0, 7]] }, 1],
  ['the nearest, without a trigger', { target_type: 2 }, 0],
  ['itself, but never', { target_type: 13, trigger_type: [[0, 7]], trigger_pro: undefined }, 1],
])('a passive skill for %s', (_name, skill, expected) => {
  const errors: string[] = [];
  const report = { error: (where: string) => errors.push(where), missing: () => {} };
  checkPassives({ 5: { trigger_pro: 10_000, ...skill } }, report);
  expect(errors).toEqual(Array.from({ length: expected }, () => 'cfg_skillV2 5'));
});
