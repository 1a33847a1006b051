import { hero, say } from './kit/actions';
import { bossOf, people } from './kit/people';
import { beforeFight, bossSpeaks, lookAtThem } from './kit/scenes';

const marshaller = bossOf(100);

/** A giant stands in the pass. */
export const opening = beforeFight(
  say(people.ya, '谷口站着一个。……不是人。'),
  say(hero, '多高？'),
  say(people.ya, '抬头。再抬。'),
  lookAtThem,
  say(people.laoTie, '能动就能修。先别拆。'),
);

export const boss = bossSpeaks(
  10,
  say(marshaller, '请保持间距。'),
  say(hero, '它的眼睛在闪。'),
  say(marshaller, '请沿灯光滑行。'),
);
