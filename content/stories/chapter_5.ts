import { hero, say } from './kit/actions';
import { bossOf, people } from './kit/people';
import { beforeFight, bossSpeaks, lookAtThem } from './kit/scenes';

const forester = bossOf(50);

/** A team was lost in the wood, and somebody still answers there. */
export const opening = beforeFight(
  say(people.baiZhi, '我的小队就是在这片雾里走散的。'),
  say(hero, '他们还会回话吗？'),
  say(people.baiZhi, '会呀。就是声音多了几个。'),
  lookAtThem,
  say(people.ya, '谁喊都别应。……我喊也别应。'),
);

export const boss = bossSpeaks(
  5,
  say(forester, '别踩，刚种的。'),
  say(hero, '下面是什么？'),
  say(forester, '还没发芽。'),
);
