import { hero, say } from './kit/actions';
import { bossOf, people } from './kit/people';
import { beforeFight, bossSpeaks, lookAtThem } from './kit/scenes';

const tollKeeper = bossOf(70);

/** The bridge leads to those who send the orders. */
export const opening = beforeFight(
  say(people.shenFeng, '过了桥，就是总部。'),
  say(hero, '有人去过吗？'),
  say(people.shenFeng, '没有。所以一起去，一起回。'),
  lookAtThem,
  say(people.aMan, '过桥费。零钱，签字。'),
);

export const boss = bossSpeaks(
  7,
  say(tollKeeper, '一车一杆，请勿跟车。'),
  say(hero, '我们是走来的。'),
  say(tollKeeper, '行人请走下面。'),
);
