import { hero, say } from './kit/actions';
import { bossOf, people } from './kit/people';
import { beforeFight, bossSpeaks, lookAtThem } from './kit/scenes';

const meterReader = bossOf(40);

/** The lamps at home go dim, and machines keep the plain where the power is. */
export const opening = beforeFight(
  say(people.laoTie, '电只够一盏灯了。断线原上有座变电站。'),
  say(people.ya, '那边有机器。三台。……三十台。'),
  lookAtThem,
  say(hero, '它们在干什么？'),
  say(people.ya, '敲门。那里没有门。'),
);

export const boss = bossSpeaks(
  4,
  say(meterReader, '有人在家吗？'),
  say(hero, '没人。'),
  say(meterReader, '那这三十年的电，谁用的？'),
);
