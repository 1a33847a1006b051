import { beforeEach, describe, expect, it, test, vi } from 'vitest';
import { frames } from '../../../test/stage';
import { openViews } from '../../../test/views';
import { UITools } from './UITools';

const showTipsDialog = vi.fn();

beforeEach(async () => {
  await openViews();
  showTipsDialog.mockClear();
  Object.assign(m, { common_tips: { showTipsDialog } });
});

test.each([
  ['$1打败了$2', ['阿满', '游尸'], '阿满打败了游尸'],
  ['$1、$1和$2', ['a', 'b'], 'a、$1和b'],
  // a name may hold a place of its own, and signs that replacements know
  ['$1得到$2', ['$2$&', '长刀'], '$2$&得到长刀'],
  ['$1$10$3', ['a', 'b'], 'a$10$3'],
])('a system message puts each value where its number stands first: %s', (template, params, text) => {
  expect(UITools.buildSystemChatMsg(params, template)).toBe(text);
});

describe('banned words', () => {
  const ban = (list: string): void => {
    Object.assign(m, { st: { getMaskWord: () => list } });
  };

  it('are masked in chat in any case, and refused in names as they are written', () => {
    ban('ab,*c*,(d');
    expect(UITools.chatCheckMaskWord('xABc(D.')).toBe('x******.');
    expect(['xc', 'AB', 'd'].map((name) => UITools.inputCheckMaskWord(name, false))).toEqual([
      false,
      true,
      true,
    ]);
  });

  it('mask and refuse nothing while they are empty', () => {
    ban('**,,*');
    expect([UITools.chatCheckMaskWord('abc'), UITools.inputCheckMaskWord('abc')]).toEqual(['abc', true]);
  });
});

test('counts down once a second to 0, and with nothing to count says nothing', () => {
  const seen: number[] = [];
  UITools.countTime({}, 5, (left) => seen.push(left));
  UITools.countTime({}, 0, () => seen.push(-1));
  frames(70, 100);
  expect(seen).toEqual([4, 3, 2, 1, 0]);
});

test('names the next VIP grade', () => {
  const tabViewConfigMap = new Map([['vip', {}]]);
  Object.assign(m, { vip: { vipGrade: 0 }, common_tab: { tabViewConfigMap } });
  UITools.CheckHadNextVIP('');
  Object.assign(m, { vip: { vipGrade: 7 } });
  UITools.CheckHadNextVIP('');
  Object.assign(m, { vip: { vipGrade: 15 } });
  UITools.CheckHadNextVIP('当前次数已用完！');
  const asked = showTipsDialog.mock.calls.map(([{ content }]) => content.match(/VIP\d+/)[0]);
  expect(asked).toEqual(['VIP1', 'VIP8']);
});
