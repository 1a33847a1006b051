import { expect, it } from 'vitest';
import { occasionOf } from './occasionOf';
import { isQuestion } from './questions';

it.each([
  ['在吗？', 'hello'],
  ['谢谢你帮我', 'thanks'],
  ['先下了，明天一起打', 'leaves'],
  ['我先去上班了', 'leaves'],
  ['一起打首领吗', 'comes'],
  ['你在干什么', 'self'],
  ['基因怎么升', 'answer'],
  ['把首领拿下了', 'cheer'],
  ['又输了，好累', 'comfort'],
  ['今天下灰', 'reply'],
])('%s is answered as %s', (text, occasion) => expect(occasionOf(text)).toBe(occasion));

it('a story with a question word in it is no question', () => {
  expect(isQuestion('白芷说只会掉点头发，她没说多少。')).toBe(false);
  expect(isQuestion('首领怎么打？求助。')).toBe(true);
  expect(isQuestion('2-5过不去')).toBe(true);
});
