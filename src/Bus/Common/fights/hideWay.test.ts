import { beforeEach, expect, it, vi } from 'vitest';
import { realClock } from '#engine';
import { hideWay } from './hideWay';

// what shows needs a page
vi.mock('#engine', () => vi.importActual('../../../../engine/time/clocks'));

let isHidden: boolean;

beforeEach(() => {
  isHidden = false;
  const uiMgr = {
    showUI: () => {
      isHidden = true;
    },
    closeUI: () => {
      isHidden = false;
    },
  };
  Object.assign(m, { uiMgr });
});

it('a way that breaks off or never ends hides nothing for ever', async () => {
  const broken = hideWay(() => Promise.reject(new Error('broken')));
  expect(isHidden).toBe(true);
  await expect(broken).rejects.toThrow('broken');
  expect(isHidden).toBe(false);
  void hideWay(() => new Promise(() => {}));
  expect(isHidden).toBe(true);
  realClock.advance(60_000);
  expect(isHidden).toBe(false);
});

it('of two ways at once the one that began last stays hidden to its end, whatever the first one does', async () => {
  let [endFirst, endLast] = [() => {}, () => {}];
  const first = hideWay(() => new Promise<void>((end) => (endFirst = end)));
  const last = hideWay(() => new Promise<void>((end) => (endLast = end)));
  endFirst();
  await first;
  expect(isHidden).toBe(true);
  endLast();
  await last;
  expect(isHidden).toBe(false);
});
