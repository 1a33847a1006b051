import { region } from './Region';

/** Fuel lies there, and somebody puts the beacons out. */
export const dryHarbour = region({
  name: '枯港',
  detail: '海走了三十年，船还停着。油就在那条船里。',
  places: ['盐滩', '吊臂区', '远归号'],
  map: 402111,
  walker: ['游尸', 'walker'],
  hound: ['变异蟹', 'crab'],
  elite: ['腐化搬运工', 'porter'],
  lines: [
    '海退了三十年，盐还是咸的。',
    '脚印只有去的，没有回的。',
    '船在沙里，锚也在沙里。',
    '有人数着集装箱，数错了。',
    '吊臂还在转，下面没有货。',
    '哨子一响，它们全让开了。',
    '一盏灯灭了，又一盏。',
    '熄灯人刚走，灯罩还烫。',
    '远归号没走远，也没归来。',
    '桅杆上的灯在等人。',
  ],
  boss: 'pilot',
  bosses: {
    2: ['晒盐工', '踩脏了，重晒。', 'saltWorker'],
    4: ['理货员', '少了一箱。', 'tallyClerk'],
    6: ['装卸工头', '搭把手。', 'dockForeman'],
    8: ['守塔人', '灯不能灭。', 'lighthouseKeeper'],
    10: ['引水员', '跟着灯走。'],
  },
});
