import type { Occasion } from '../../content/people/words';
import { isQuestion } from './questions';

type Signs = readonly (readonly [sign: RegExp, occasion: Occasion])[];

/** By what an occasion is known in a line that somebody gets; the first one counts. */
const signs: Signs = [
  [/晚安|睡/, 'night'],
  [/下线|[我先]下了|再见|拜拜|明天见|回头[见聊]|先走|[我先]去.+了/, 'leaves'],
  [/谢/, 'thanks'],
  [/^(你好|嗨|哈喽|早上好|早安|早$|晚上好|hello|hi$)|在[吗么不]|有人[吗么]|不理|人呢/i, 'hello'],
  [/一起|组队|来打|来帮|帮我|带我|带带/, 'comes'],
  [/你.{0,2}(谁|叫什么|几级|多少级|多大|在[干做哪忙]|干[嘛什]|喜欢|怎么样|还好|呢)/, 'self'],
  [/吃.{0,2}[吗没]|男的|女的|机器人|真人/, 'self'],
];

/** The same for lines that ask nothing. */
const moods: Signs = [
  [/累|难过|难受|伤心|生气|(?<!麻)烦|唉|惨|倒霉|输了|没打过|没过|对不起|抱歉|不好意思/, 'comfort'],
  [/哈哈|嘿嘿|666|厉害|牛|赢了|过了|拿下|加油|快乐|开心|高兴|太好|真棒|终于|耶/, 'cheer'],
];

/** What to answer to a line. */
export function occasionOf(text: string): Occasion {
  const find = (all: Signs) => all.find(([sign]) => sign.test(text))?.[1];
  return find(signs) ?? (isQuestion(text) ? 'answer' : (find(moods) ?? 'reply'));
}
