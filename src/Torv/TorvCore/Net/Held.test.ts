/*
 * Tests `Held` against a fake `netMgr.request` that answers with whatever `reply` holds at that
 * time. Answers come in a microtask, so a value is never there right after the question.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Held } from './Held';

// The rest of the engine needs a page.
vi.mock('#engine', () => vi.importActual('../../../../engine/time/clocks'));

/** What the server answers next. */
let reply: object;
const request = vi.fn(
  (_id: number, _data: object, cb: (reply: { data: object }) => void, _onTimeOut: () => void) =>
    queueMicrotask(() => cb({ data: reply })),
);

beforeEach(() => {
  // Clears the count of calls but keeps the fake's behaviour.
  request.mockClear();
  Object.assign(m, { netMgr: { request } });
});

it('keeps what the server last told, asks by itself only for dots, and keeps the old value at a refusal', async () => {
  const power = new Held(10000005, { id: 0 });
  const seen: unknown[] = [];
  power.changed.add(() => seen.push(power.value?.time));
  reply = { res: { result: 1 }, time: 5 };
  // Both reads build the same key, so they share one request.
  expect([power.known(), power.known()]).toEqual([undefined, undefined]);
  await vi.waitFor(() => expect(power.known()).toMatchObject({ time: 5 }));
  expect(request).toHaveBeenCalledTimes(1);

  reply = { res: { result: 7 }, time: 6 };
  expect(await power.load()).toMatchObject({ ok: false, code: 7 });
  expect(seen).toEqual([5]);

  // Dropping the value changes that key, so the next read asks anew.
  power.forget();
  reply = { res: { result: 1 }, time: 8 };
  expect(power.known()).toBeUndefined();
  await vi.waitFor(() => expect(power.known()).toMatchObject({ time: 8 }));
});

// The last column is the time expected in `value` once the late answer is in.
it.each([
  ['takes what comes after all', () => {}, undefined, 5],
  ['leaves it once its value was dropped', (held: Held<10000005>) => held.forget(), undefined, undefined],
  ['leaves what somebody else wanted to see', () => {}, { id: 7 }, undefined],
])('after the time-out %s', async (_, meanwhile, asked, time) => {
  const held = new Held(10000005, { id: 0 });
  let answer = (): void => {};
  // Reports the time-out at once and keeps the answer for later. It then counts only if the
  // request is the very object given to the constructor and `forget` hasn't been called since.
  request.mockImplementationOnce((_id, _data, cb, onTimeOut) => {
    answer = () => cb({ data: { res: { result: 1 }, time: 5 } });
    onTimeOut();
  });
  expect(await held.load(asked)).toMatchObject({ timedOut: true });
  meanwhile(held);
  answer();
  expect(held.value?.time).toBe(time);
});
