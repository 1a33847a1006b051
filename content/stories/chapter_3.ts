import { hero, say } from './kit/actions';
import { bossOf, people } from './kit/people';
import { beforeFight, bossSpeaks, lookAtThem } from './kit/scenes';

const pilot = bossOf(30);

/** The outpost needs fuel. A freighter lies on the sand, and a lamp blinks on its mast. */
export const opening = beforeFight(
  say(people.laoTie, '炮艇缺油。枯港有条船，满的。'),
  say(hero, '港里没水，船怎么开？'),
  say(people.laoTie, '不开。你们扛。'),
  say(people.aMan, '桶要还。'),
  lookAtThem,
  say(people.stranger, '别点那盏灯。'),
  say(people.xiaoZhou, '这个声音……我认识。'),
);

export const boss = bossSpeaks(
  3,
  say(pilot, '跟着灯走。'),
  say(hero, '灯在船上，船在沙里。'),
  say(pilot, '水会来的。'),
);
