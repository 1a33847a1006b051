import { hero, say } from './kit/actions';
import { bossOf, people } from './kit/people';
import { beforeFight, bossSpeaks, lookAtThem } from './kit/scenes';

const driver = bossOf(20);

/** A family calls for help. On the way a traffic light still works, and forty dead wait at the red. */
export const opening = beforeFight(
  say(people.xiaoZhou, '旧城有人求救！一家三口，还有水。'),
  say(people.linWu, '绷带带两份。'),
  say(hero, '不是三口吗？'),
  say(people.linWu, '下一个。'),
  lookAtThem,
  say(hero, '它们在等红灯？'),
  say(people.ya, '别学。走。'),
);

export const boss = bossSpeaks(
  2,
  say(driver, '往里走，后面还有人。'),
  say(hero, '我们不坐车。'),
  say(driver, '末班车。下一趟没有了。'),
);
