import type { Occasion } from '../../content/people/words';
import { isQuestion } from './questions';

/** By what an occasion is known in a line that somebody gets; the first one counts. */
const signs: readonly (readonly [sign: RegExp, occasion: Occasion])[] = [
  [/晚安|睡|下线|[我先]下了|再见|拜拜|明天见/, 'night'],
  [/谢/, 'thanks'],
  [/^(你好|嗨|哈喽|早上好|早安|早$|晚上好|hello|hi$)|在[吗么不]|有人[吗么]/i, 'hello'],
  [/一起|组队|来打|来帮|帮我|带我|带带/, 'comes'],
  [/你.{0,2}(谁|叫什么|几级|多少级|在[干做哪忙]|干[嘛什]|喜欢|怎么样|还好|呢)/, 'self'],
];

/** What to answer to a line. */
export function occasionOf(text: string): Occasion {
  const [, occasion] = signs.find(([sign]) => sign.test(text)) ?? [];
  return occasion ?? (isQuestion(text) ? 'answer' : 'reply');
}
