import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { gameClock, realClock } from '#engine';
import { DateStyle } from './DateStyle';
import { DateUtil } from './DateUtil';

const stamp = new Date(2024, 2, 5, 9, 7, 3).getTime();

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => {
  vi.useRealTimers();
  DateUtil._serverTime = 0;
});

it.each([
  [0, 1, '00:00:00'],
  [3725.9, 1, '01:02:05'],
  [360_000, 1, '100:00:00'],
  [-5, 1, '00:00:00'],
  [stamp / 1000, 2, '2024-3-5 9:7:3'],
  [3725, 3, '02:05'],
  [3599, 4, '59分钟前'],
  [3600, 4, '1小时前'],
  [90_061, 4, '1天前'],
  [stamp / 1000, 6, '09:07:03'],
  [3599, 7, ' <1小时'],
  [86_400, 7, '1天'],
  [stamp / 1000, 8, '2024-3-5 9:07'],
  [360_000, 9, '100时00分00秒'],
  [3725, 10, '62分05秒'],
  [3725, 11, '0天01:'],
  [3725, 12, ''],
  [3725, 0, ''],
])('writes %d seconds by type %d', (seconds, type, text) => {
  expect(DateUtil.getFormatBySecond(seconds, type)).toBe(text);
});

it('writes as many units as asked for, the days always', () => {
  const write = (length: number) => DateUtil.getFormatBySecond(90_061, DateUtil.TIME_FORMAT_5, length);
  expect([0, 1, 2, 4, 5].map(write)).toEqual(['1天', '1天', '1天01时', '1天01时01分01秒', '1天01时01分01秒']);
});

it.each([
  [DateUtil.STYLE_1, '1时2分5', '9时7分3'],
  [DateUtil.STYLE_2, '0天1时2分5', '5天9时7分3'],
  [DateUtil.STYLE_3, '01:02:05', '09:07:03'],
  [DateUtil.STYLE_4, '62分5', '7分3'],
  [DateUtil.STYLE_5, '1时2', '9时7'],
  [DateUtil.STYLE_6, '0天1', '5天9'],
  [DateUtil.STYLE_7, '0月0日1', '3月5日9'],
])('writes a duration and a date by a style: $1', (style, duration, date) => {
  expect(DateUtil.getFormatTimeByStyle1(3_725_000, style)).toBe(duration);
  expect(DateUtil.getTimeStampDate1(stamp / 1000, style)).toBe(date);
});

it('logs and mends what cannot be written by a style', () => {
  const error = vi.spyOn(ELog, 'e').mockImplementation(() => {});
  expect(DateUtil.getFormatTimeByStyle(-5)).toBe('0时0分0');
  expect(DateUtil.getFormatTimeByStyle(5, new DateStyle([], 2, 0, false))).toBe('');
  expect(error.mock.calls).toEqual([
    ['输入参数有误!时间为负数:-5'],
    ['输入参数有误!to参数必须大于等于from参数,请检查style参数的值'],
  ]);
});

it('writes percentages', () => {
  expect([0.05, 0.5, 0.999, 1, 1.15, 1.5, -1].map(DateUtil.toPercent)).toEqual([
    '05%',
    '50%',
    '100%',
    '100%',
    '115%',
    '150%',
    '00%',
  ]);
});

describe('server clock', () => {
  it('runs on from the time that the server told', () => {
    DateUtil.setServerTime(5000);
    vi.advanceTimersByTime(250);
    expect(DateUtil.serverTime).toBe(5250);
  });

  it('knows the end of the week and times of the day', () => {
    vi.setSystemTime(new Date(2024, 0, 1));
    const sunday = new Date(2024, 2, 10, 23, 59, 59, 999).getTime();
    for (const day of [4, 8, 10]) {
      DateUtil.setServerTime(new Date(2024, 2, day, 23).getTime());
      expect(DateUtil.getLastSundayTime()).toBe(sunday);
    }
    vi.setSystemTime(DateUtil.serverTime);
    DateUtil.setServerTime(Date.now());
    expect(DateUtil.getTimeInADay(29)).toBe(-6 * DateUtil.MS_PER_HOUR);
  });

  it.each([
    [new Date(2024, 2, 4), 7 * DateUtil.MS_PER_DAY],
    [new Date(2024, 2, 10, 12), 12 * DateUtil.MS_PER_HOUR],
  ])('counts from %s to next Monday', (now, left) => {
    vi.setSystemTime(now);
    expect(DateUtil.calcWeekFirstDay().getTime()).toBe(left);
  });
});

describe('countdown', () => {
  // A new frame: timers count from the moment they are started, not from the last frame.
  const beginFrame = () => realClock.advance(0);
  beforeEach(beginFrame);

  const run = (start: number, seconds: number) => {
    const seen: number[] = [];
    const owner = {};
    beginFrame();
    DateUtil.countdown(owner, start, (left) => seen.push(left));
    for (let i = 0; i < seconds; i++) gameClock.advance(1010);
    DateUtil.countdownClearAll(owner);
    gameClock.advance(1010);
    return seen;
  };

  it('calls once a second down to 0', () => {
    expect(run(3, 5)).toEqual([3, 2, 1, 0]);
  });

  it('goes on below 0 until its owner is cleared when the start is no whole number above 0', () => {
    expect(run(0, 2)).toEqual([0, -1, -2]);
    expect(run(1.5, 3)).toEqual([1.5, 0.5, -0.5, -1.5]);
  });

  it('to a moment of the server passes while nobody looks, too', () => {
    const seen: number[] = [];
    const pass = (ms: number) => {
      vi.advanceTimersByTime(ms);
      gameClock.advance(1010);
    };
    DateUtil.countdownTo({}, DateUtil.serverTime + 30_000, (left) => seen.push(left));
    for (const ms of [1010, 20_000, 1010, 60_000, 1010]) pass(ms);
    expect(seen).toEqual([30, 29, 9, 8, 0]);
  });

  it('counts milliseconds in steps of 100', () => {
    const seen: number[] = [];
    DateUtil.countdownMs({}, 200, (left) => seen.push(left));
    for (let i = 0; i < 5; i++) gameClock.advance(110);
    expect(seen).toEqual([200, 100, 0]);
  });
});
