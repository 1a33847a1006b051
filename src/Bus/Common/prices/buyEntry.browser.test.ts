import { beforeEach, expect, test, vi } from 'vitest';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import type { TipsDialogConfig } from '#src/GlobalUI/TipsDialogUIViewV2';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { openViews } from '../../../../test/views';
import { buyEntry } from './buyEntry';
import { canPay, isShort } from './purse';

const diamonds = 1;
const alloy = 20001;
const bag: Record<number, number> = { [alloy]: 7 };
const done: Answer<object> = { ok: true, data: {}, code: 1, timedOut: false };
const refused: Answer<object> = { ok: false, data: {}, code: 675, timedOut: false };

const openTip = vi.fn();
/** Questions to the player, the newest last. */
let questions: TipsDialogConfig[];

/** 30 diamonds, and some alloy. */
beforeEach(async () => {
  await openViews();
  openTip.mockClear();
  questions = [];
  const number = `[color='${Colors.FRONT_GREEN}']{0}[-]`;
  Object.assign(m, {
    vip: { vipGrade: 0 },
    YMain: {
      getCurrencyItemByType: (id: number) => (id === diamonds ? { num: 30 } : undefined),
      showChangeWait: async () => {},
      updateWaitViewContent: () => {},
      hideChangeWait: () => {},
    },
    bag_m: { getBagNumByItemId: (id: number) => bag[id] ?? 0 },
    tip_m: { showDetail: async () => ({ items: openTip }) },
    common_tips: { showTipsDialog: (config: TipsDialogConfig) => questions.push(config) },
    st: {
      GetItemName: () => '强化合金',
      getCopyOneData: (mode: number) =>
        mode === 10
          ? {
              challenge_price: [
                [1, 20],
                [2, 40],
              ],
              challenge_buy: [[0, 2]],
            }
          : {},
      getLanguage: (id: number) => (id === Language.COM_LACKCHALLENGE ? '没有次数' : number),
      errorCodeTips: () => '',
    },
  });
});

const colours = (text = ''): string[] => text.match(/#\w+/g) ?? [];

test('a price is paid from the purse and the bag; what is missing is named, with its sources', async () => {
  expect([
    canPay([]),
    canPay(undefined),
    canPay([
      [diamonds, 30],
      [alloy, 7],
    ]),
  ]).toEqual([true, false, true]);
  expect(
    isShort([
      [diamonds, 30],
      [alloy, 7],
    ]),
  ).toBe(false);
  expect(
    isShort([
      [diamonds, 30],
      [alloy, 8],
    ]),
  ).toBe(true);
  await vi.waitFor(() => expect(openTip).toHaveBeenCalledWith(alloy, undefined, true));
  expect(isShort([[diamonds, 31]])).toBe(true);
  expect(questions.map(({ content }) => content)).toEqual(['钻石不足,是否前往充值']);
});

test.each([
  { what: 'bought', buy_num: 0, answer: done, bought: true, colour: Colors.FRONT_GREEN },
  { what: 'refused by the server', buy_num: 0, answer: refused, bought: false, colour: Colors.FRONT_GREEN },
  { what: 'too dear', buy_num: 1, answer: done, bought: false, colour: Colors.RED },
])('one more entry is $what', async ({ buy_num, answer, bought, colour }) => {
  const buy = vi.fn(async () => answer);
  const result = buyEntry(10, { buy_num }, buy);
  const [question] = questions;
  expect(colours(question?.content)).toEqual([colour, Colors.FRONT_GREEN]);
  question?.sureBtn?.cb?.();
  question?.onClose?.();
  expect(await result).toBe(bought);
  expect(buy).toHaveBeenCalledTimes(colour === Colors.RED ? 0 : 1);
});

test('nothing is bought when the player closes the question, none is left, or the kind has no price', async () => {
  const buy = vi.fn(async () => done);
  const closed = buyEntry(10, { buy_num: 0, buy_total: 1 }, buy, true);
  expect(questions[0]?.content).toContain('没有次数');
  questions[0]?.onClose?.();
  expect(await closed).toBe(false);
  expect(await buyEntry(10, { buy_num: 1, buy_total: 1 }, buy)).toBe(false);
  expect(await buyEntry(2, { buy_num: 0 }, buy)).toBe(false);
  expect([questions.length, buy.mock.calls.length]).toEqual([1, 0]);
});
