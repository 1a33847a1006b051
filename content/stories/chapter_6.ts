import { hero, say } from './kit/actions';
import { bossOf, people } from './kit/people';
import { beforeFight, bossSpeaks, lookAtThem } from './kit/scenes';

const surveyor = bossOf(60);

/** The star that fell has something to say. */
export const opening = beforeFight(
  say(people.xiaoZhou, '坑底有信号，一直在响！'),
  say(hero, '哪个频道？'),
  say(people.xiaoZhou, '每一个。'),
  lookAtThem,
  say(people.laoTie, '带块石头回来。小的。'),
);

export const boss = bossSpeaks(
  6,
  say(surveyor, '退后，正在测量。'),
  say(hero, '量到多深了？'),
  say(surveyor, '比昨天深。'),
);
