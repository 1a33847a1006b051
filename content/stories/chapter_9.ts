import { hero, say } from './kit/actions';
import { bossOf, people } from './kit/people';
import { beforeFight, bossSpeaks, lookAtThem } from './kit/scenes';

const wenDi = bossOf(90);

/** The voice that fell silent three years ago leads to a town without a radio. */
export const opening = beforeFight(
  say(people.xiaoZhou, '镇上一点电波都没有。跟三年前一样。'),
  say(hero, '三年前怎么了？'),
  say(people.xiaoZhou, '总部的声音说了句晚安，就没了。'),
  lookAtThem,
  say(people.stranger, '脚步轻些。有人刚睡着。'),
);

export const boss = bossSpeaks(
  9,
  say(wenDi, '你听，多安静。'),
  say(hero, '有人还在等回话。'),
  say(wenDi, '关了灯，大家都能睡。'),
);
