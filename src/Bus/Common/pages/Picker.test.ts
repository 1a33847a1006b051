import { expect, it } from 'vitest';
import { Picker } from './Picker';

/** Boxes in stacks, of which three places take some. */
function boxes(...stacks: [id: number, num: number][]) {
  const owned = stacks.map(([id, num]) => ({ id, num }));
  const picker = new Picker<{ id: number; num: number }>({
    owned: () => owned,
    fits: ({ num }) => num > 0,
    room: 3,
    pieces: ({ num }) => num,
  });
  return { owned, picker, ids: () => picker.places.map((box) => box?.id) };
}

it('takes as many pieces of a stack as it has, each into the first free place', () => {
  const { picker, ids } = boxes([1, 2], [2, 5]);
  expect([1, 1, 1, 2, 2].map((id) => picker.put(id))).toEqual([true, true, false, true, false]);
  expect(ids()).toEqual([1, 1, 2]);
  picker.takeOut(1);
  expect(ids()).toEqual([1, undefined, 2]);
  picker.put(2);
  expect(ids()).toEqual([1, 2, 2]);
  expect(picker.put(2, 0)).toBe(true);
  expect(ids()).toEqual([2, 2, 2]);
});

it('keeps what is chosen when the stacks change, as far as they still hold it', () => {
  const { owned, picker, ids } = boxes([1, 2], [2, 1]);
  picker.fill();
  owned.splice(0, 2, { id: 1, num: 1 }, { id: 2, num: 9 });
  expect(ids()).toEqual([1, undefined, 2]);
  expect(picker.chosen).toHaveLength(2);
});

it('has a thing without pieces once, and gives it up at the next tap', () => {
  const picker = new Picker({ owned: () => [{ id: 1 }, { id: 2 }], fits: () => true, room: 2 });
  expect([1, 2, 1].map((id) => picker.toggle(id))).toEqual([true, true, true]);
  expect(picker.chosen).toEqual([{ id: 2 }]);
});
