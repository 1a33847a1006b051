import { expect, it, vi } from 'vitest';
import { Tools } from '#src/core/utils/Tools';
import { formatChatTime, isSpeakable } from './chatText';

vi.mock('#engine', () => vi.importActual('../../../../engine/time/clocks'));

const said = 1_700_000_000;

it.each([
  [-5, Tools.formatTimeStampToDate(said, 1)],
  [299, Tools.formatTimeStampToDate(said, 1)],
  [300, '5分钟前'],
  [330, '6分钟前'],
  [3599, '60分钟前'],
  [3600, '1小时前'],
  [86_400, '1天前'],
  [2_592_000, '30天前'],
  [2_592_001, ''],
])('a line that is %d seconds old tells "%s"', (age, text) => {
  expect(formatChatTime(said, said + age)).toBe(text);
});

it.each([
  ['', true],
  ['abc123汤', true],
  ['two words', false],
  ['two words!', true],
  ['a-b=c|d\\e', false],
  ['基因怎么升？', true],
  ['😀', false],
])('"%s" may be said: %s', (text, isAllowed) => {
  expect(isSpeakable(text)).toBe(isAllowed);
});
