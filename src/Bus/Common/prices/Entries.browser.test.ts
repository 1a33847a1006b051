import { beforeEach, expect, it, vi } from 'vitest';
import { EVipFunction } from '#src/Const/vip';
import type { TipsDialogConfig } from '#src/GlobalUI/TipsDialogUIViewV2';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { openViews } from '../../../../test/views';
import { Entries, type EntryCounts } from './Entries';

const mode = 10;
const done: Answer<object> = { ok: true, data: {}, code: 1, timedOut: false };
let value: EntryCounts;
let entries: Entries;
/** Hears how many had been bought when touches came through again. */
const uncovered = vi.fn();
const purchase = vi.fn(async () => done);
/** A purchase counts from the next time that the server is asked. */
const load = vi.fn(async () => {
  value = { ...value, challenge_num: value.challenge_num + 1, buy_num: value.buy_num + 1 };
});

beforeEach(async () => {
  await openViews();
  purchase.mockClear();
  value = { challenge_num: 2, challenge_total: 3, buy_num: 0, buy_total: 1 };
  Object.assign(m, {
    vip: { vipGrade: 0, getCurTimesChallenge: () => 3 },
    YMain: {
      getCurrencyItemByType: () => ({ num: 30 }),
      showChangeWait: async () => {},
      updateWaitViewContent: () => {},
      hideChangeWait: () => uncovered(value.buy_num),
    },
    common_tips: {
      showTipsDialog: ({ sureBtn }: TipsDialogConfig) => sureBtn?.cb?.(),
    },
    st: { getCopyOneData: () => ({ challenge_price: [[1, 20]] }), getLanguage: () => '' },
  });
  const told = {
    get value() {
      return value;
    },
    load,
  };
  entries = new Entries(mode, told, purchase);
});

it('uses several at once only if the player wants that, and no more than he has', () => {
  expect(entries.several).toBe(1);
  entries.timesChanges = { type: EVipFunction.TIMES_CHANGE, isAutoAction: true, percent: 3 };
  expect(entries.several).toBe(2);
  value = { ...value, challenge_num: 0 };
  expect(entries.several).toBe(1);
});

it('lets the player in with an entry, or with one that he buys, until none is on sale', async () => {
  expect([await entries.getReady(), purchase.mock.calls.length, entries.price]).toEqual([true, 0, undefined]);
  value = { ...value, challenge_num: 0 };
  expect(entries.price).toBe(20);
  expect([await entries.getReady(), entries.counts.challenge_num]).toEqual([true, 1]);
  expect(uncovered.mock.calls).toEqual([[1]]);
  value = { ...value, challenge_num: 0 };
  expect([await entries.getReady(), purchase.mock.calls.length, entries.price]).toEqual([
    false,
    1,
    undefined,
  ]);
});
