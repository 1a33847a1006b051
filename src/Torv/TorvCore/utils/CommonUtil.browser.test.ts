import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import {
  CommonUtil,
  debounce,
  distinct,
  distinctBySet,
  getUrlVarValue,
  objToForm,
  throttle,
} from './CommonUtil';

let lines: unknown[];

beforeEach(() => {
  lines = [];
  vi.spyOn(ELog, 'i').mockImplementation((line) => void lines.push(line));
  vi.useFakeTimers();
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  localStorage.clear();
});

describe('items on the device', () => {
  it('keeps texts, numbers and objects, and refuses what is empty', () => {
    CommonUtil.setItem('flag', 0);
    CommonUtil.setItem('flag', '');
    CommonUtil.setItem('', 'x');
    CommonUtil.setObj('list', [1]);
    expect(lines).toEqual(['SetItem value is null ', 'SetItem key is null ']);
    expect(CommonUtil.getItem('flag')).toBe('0');
    expect(CommonUtil.getObj('list')).toEqual([1]);

    lines = [];
    expect(CommonUtil.getItem('none')).toBeUndefined();
    expect(CommonUtil.getObj('none')).toBeNull();
    expect(CommonUtil.getObj('')).toBeUndefined();
    expect(lines).toEqual(['key:none value is null ', 'key:none value is null ', 'GetObj key is null ']);
  });
});

describe('random picks', () => {
  it('draws distinct numbers, as many as there are', () => {
    expect(CommonUtil.getSomeRandomInt(0, 3, 10).sort()).toEqual([0, 1, 2, 3]);
    expect(CommonUtil.getSomeRandomInt(3, 0, 10).sort()).toEqual([0, 1, 2, 3]);
    expect(CommonUtil.getSomeRandomInt(0, 3, 0)).toEqual([]);
  });

  it('takes elements from distinct places, each as often as any other', () => {
    const list = ['a', 'b', 'c'];
    const firsts = new Map<string | undefined, number>();
    for (let i = 0; i < 3000; i++) {
      const taken = CommonUtil.getRandomArrayElements(list, 2) ?? [];
      expect(new Set(taken).size).toBe(2);
      firsts.set(taken[0], (firsts.get(taken[0]) ?? 0) + 1);
    }
    for (const letter of list) expect(firsts.get(letter)).toBeGreaterThan(850);
    expect([0, 4].map((count) => CommonUtil.getRandomArrayElements(list, count))).toEqual([
      undefined,
      undefined,
    ]);
  });

  it('makes identifiers', () => {
    expect(CommonUtil.GetUUID(10, 16)).toMatch(/^[0-9A-F]{10}$/);
    expect(CommonUtil.GetUUID()).toMatch(
      /^[0-9A-F]{8}-[0-9A-F]{4}-4[0-9A-F]{3}-[89AB][0-9A-F]{3}-[0-9A-F]{12}$/,
    );
  });
});

describe('timers', () => {
  it('repeats until it is cleared, also from inside', () => {
    let runs = 0;
    const id = CommonUtil.setInterval(() => {
      if (++runs === 3) CommonUtil.clearInterval(id);
    }, 100);
    vi.advanceTimersByTime(1000);
    expect(runs).toBe(3);
  });

  it('tweens what is not 0 in steps of a frame', () => {
    Object.assign(globalThis, { m: { rtMgr: { detlatime: 20 } } });
    const target = { scale: 1, x: 0 };
    const onEnd = vi.fn();
    CommonUtil.tween(target, { scale: 0.5, x: 9 }, 100, onEnd);
    vi.advanceTimersByTime(40);
    expect(target).toEqual({ scale: 0.8, x: 0 });
    vi.advanceTimersByTime(1000);
    expect(target).toEqual({ scale: 0.5, x: 0 });
    expect(onEnd).toHaveBeenCalledOnce();
  });

  it('throttles at the start or at the end of the window', () => {
    const seen: string[] = [];
    const atStart = throttle((value: number) => seen.push(`start ${value}`), 100);
    const atEnd = throttle((value: number) => seen.push(`end ${value}`), 100, false);
    for (let i = 0; i < 12; i++) {
      atStart(i);
      atEnd(i);
      vi.advanceTimersByTime(10);
    }
    expect(seen).toEqual(['start 0', 'end 9', 'start 10']);
    atEnd.cancel();
    vi.advanceTimersByTime(200);
    expect(seen).toHaveLength(3);
  });

  it('debounces to the last call, or to the first of a series', () => {
    const seen: string[] = [];
    const last = debounce((value: number) => seen.push(`last ${value}`), 100);
    const first = debounce((value: number) => seen.push(`first ${value}`), 100, true);
    for (let i = 0; i < 3; i++) {
      last(i);
      first(i);
      vi.advanceTimersByTime(50);
    }
    vi.advanceTimersByTime(100);
    first(3);
    expect(seen).toEqual(['first 0', 'last 2', 'first 3']);
  });
});

it('reads JSON of objects only', () => {
  expect(['[1]', '1', '{'].map(CommonUtil.isJSON)).toEqual([[1], null, null]);
  expect(CommonUtil.isJSON(1)).toBeUndefined();
  expect(lines).toEqual([expect.stringContaining('error：{!!!SyntaxError'), 'It is not a string!']);
});

it('rounds halves upwards', () => {
  expect(CommonUtil.roundWithDecimal(1.005, 2)).toBe(1);
  expect(CommonUtil.roundWithDecimal(-2.5, 0)).toBe(-2);
});

it('finds equal elements by text or by identity', () => {
  expect(distinct([1, '1', 2])).toEqual([1, 2]);
  expect(distinctBySet([1, '1', 2, 2])).toEqual([1, '1', 2]);
});

it('reads query parameters raw, and writes forms without absent fields', () => {
  const { href } = location;
  history.replaceState(null, '', '?a=x%20y=z&b&token=t');
  expect(['a', 'b', 'token', 'c'].map(getUrlVarValue)).toEqual(['x%20y', undefined, 't', false]);
  history.replaceState(null, '', href);
  expect(objToForm({ name: '中 &', id: 0, none: undefined, token: false })).toBe(
    'name=%E4%B8%AD+%26&id=0&token=false',
  );
});
