import { hero, say } from './kit/actions';
import { bossOf, people } from './kit/people';
import { beforeFight, bossSpeaks, lookAtThem } from './kit/scenes';

const teacher = bossOf(80);

/** A shelter that never opened its door may know how it all began. */
export const opening = beforeFight(
  say(people.xiaoZhou, '井城里有人记得穹环掉下来那晚！'),
  say(hero, '他们怎么不出来？'),
  say(people.xiaoZhou, '门从里面锁着。锁了三十年。'),
  lookAtThem,
  say(people.shenFeng, '数清楚再下去。上来时再数一遍。'),
);

export const boss = bossSpeaks(
  8,
  say(teacher, '安静，点名。'),
  say(hero, '……到？'),
  say(teacher, '迟到的，站着听。'),
);
