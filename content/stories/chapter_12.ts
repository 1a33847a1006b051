import { hero, say } from './kit/actions';
import { bossOf, people } from './kit/people';
import { beforeFight, bossSpeaks, lookAtThem } from './kit/scenes';

const dispatcher = bossOf(120);

/** Whoever sends the orders sits behind the last door. */
export const opening = beforeFight(
  say(people.headquarters, '前方拥挤，请疏导。'),
  say(hero, '我们到门口了。'),
  say(people.headquarters, '收到。请继续。'),
  lookAtThem,
  say(people.xiaoZhou, '替我问问，它累不累。'),
);

export const boss = bossSpeaks(
  12,
  say(dispatcher, '前方拥挤，请等待。'),
  say(hero, '等到什么时候？'),
  say(dispatcher, '等到最后一位。'),
);
