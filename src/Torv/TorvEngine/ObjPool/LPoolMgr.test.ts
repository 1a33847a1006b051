/*
 * Checks that a pool reuses waiting objects before it calls its factory, and that replacing the
 * factory leaves those objects in place.
 */
import { expect, test, vi } from 'vitest';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { LPoolMgr } from './LPoolMgr';

class Tip {
  poolSign?: string;
  isInPool?: boolean;
  place = '';

  onGet(x: number, y: number): void {
    this.place = `${x},${y}`;
  }
}

test('hands out what was made ahead, also after the maker is set again', () => {
  const pools = new LPoolMgr(new TorvApp());
  const make = vi.fn(() => new Tip());
  expect(pools.get('tip')).toBeUndefined();
  pools.createByFunc('tip', make);
  pools.preCreate('tip', 2);
  pools.createByFunc('tip', make);

  // Two tips wait from preCreate; the third get finds the pool empty, which brings the factory to
  // three calls.
  const tips = [1, 2, 3].map((x) => pools.get<Tip>('tip', x, 0));
  expect(make).toHaveBeenCalledTimes(3);
  expect(tips.map((tip) => [tip?.place, tip?.isInPool, tip?.poolSign])).toEqual([
    ['1,0', false, 'tip'],
    ['2,0', false, 'tip'],
    ['3,0', false, 'tip'],
  ]);
  const [tip] = tips;
  // The second free returns early because isInPool is already true, so the tip waits once and the
  // later get with 5,5 must make another.
  for (let i = 0; i < 2; i++) if (tip) pools.free(tip);
  expect(tip?.isInPool).toBe(true);
  expect(pools.get<Tip>('tip', 4, 4)).toBe(tip);
  expect(tip?.place).toBe('4,4');
  expect(pools.get<Tip>('tip', 5, 5)).not.toBe(tip);
});
