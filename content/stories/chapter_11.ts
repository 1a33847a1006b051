import { hero, say } from './kit/actions';
import { bossOf, people } from './kit/people';
import { beforeFight, bossSpeaks, lookAtThem } from './kit/scenes';

const purser = bossOf(110);

/** The whole broadcast must still be there, where it was spoken. */
export const opening = beforeFight(
  say(people.xiaoZhou, '整段广播就在里面。我带了新本子！'),
  say(hero, '一本够吗？'),
  say(people.xiaoZhou, '它三十年只说一句。够了。'),
  lookAtThem,
  say(people.linWu, '安全带。系好。'),
);

export const boss = bossSpeaks(
  11,
  say(purser, '请回到座位。'),
  say(hero, '我们没有座位。'),
  say(purser, '有的。每一位都有。'),
);
