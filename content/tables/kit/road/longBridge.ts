import { region } from './Region';

/** The way to those who send the orders. */
export const longBridge = region({
  name: '长桥',
  detail: '往总部去，只有这一座桥。堵车的尽头，也在堵车。',
  places: ['收费站', '车龙', '断口'],
  map: 402105,
  walker: ['游尸', 'walker'],
  hound: ['变异犬', 'hound'],
  elite: ['哨戒机', 'sentry'],
  lines: [
    '长桥收费，零钱自备。',
    '栏杆抬了三十年，又落下。',
    '堵车的尽头，也在堵车。',
    '有辆车的雨刷还在动。',
    '它们坐在驾驶座上，系着带。',
    '后座有张地图，终点涂黑了。',
    '喇叭响了一声，全桥都响。',
    '从车顶走，别踩天窗。',
    '桥断了，脚印没断。',
    '杆落下来了，它在等零钱。',
  ],
  boss: 'tollKeeper',
  bosses: {
    2: ['测速员', '超速了。', 'speedChecker'],
    4: ['拖车师傅', '拖走，都拖走。', 'towDriver'],
    6: ['播报员', '前方缓行。', 'trafficReporter'],
    8: ['换胎工', '下车等。', 'tyreChanger'],
    10: ['收费员', '一车一杆，请勿跟车。'],
  },
});
