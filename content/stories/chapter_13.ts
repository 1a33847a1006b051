import { hero, say } from './kit/actions';
import { bossOf, people } from './kit/people';
import { beforeFight, bossSpeaks, lookAtThem } from './kit/scenes';

const latecomer = bossOf(130);

/** Somebody beyond the sea has replied, and the old gunship flies. */
export const opening = beforeFight(
  say(people.beyondTheSea, '听到了。我们还在排队。'),
  say(people.laoTie, '炮艇修好了。没多要两天。'),
  say(people.shenFeng, '去接人。座位留空。'),
  lookAtThem,
  say(hero, '他们让出了一条路。'),
  say(people.ya, '比我们会排队。'),
);

export const boss = bossSpeaks(
  13,
  say(latecomer, '我来晚了吗？'),
  say(hero, '不晚。门还开着。'),
  say(latecomer, '那我跑两步。'),
);
