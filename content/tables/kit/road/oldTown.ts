import { region } from './Region';

/** A family calls for help there. */
export const oldTown = region({
  name: '旧城',
  detail: '一家三口在频道里求救。街上的它们，一直在等绿灯。',
  places: ['红灯路口', '末班车站', '百货楼'],
  map: 401011,
  walker: ['游尸', 'walker'],
  hound: ['变异鼠', 'rat'],
  elite: ['腐化送水工', 'carrier'],
  lines: [
    '它们在等绿灯，四十个。',
    '电话亭响了，没人接。',
    '求救的频道里还有回声。',
    '过街走斑马线，有人看着。',
    '末班车晚了三十年。',
    '候车椅坐满了，没人说话。',
    '车灯亮着，发动机是凉的。',
    '喇叭在报一个旧站名。',
    '橱窗里的人都转过头来。',
    '末班车开进了百货楼。',
  ],
  boss: 'driver',
  bosses: {
    2: ['接线员', '请不要挂断。', 'switchboard'],
    4: ['协管员', '走斑马线。', 'trafficWarden'],
    6: ['售票员', '先买票。', 'conductor'],
    8: ['报站员', '下一站，到了。', 'stopCaller'],
    10: ['末班车司机', '往里走，后面还有人。'],
  },
});
