import { region } from './Region';

/** The pass, and the giant that stands in it. */
export const oneArmValley = region({
  name: '独臂谷',
  detail: '湖是脚印，一步一个。谷口站着的那位，只剩一只手。',
  places: ['脚印湖', '断臂坡', '灯眼'],
  map: 402114,
  walker: ['焊接机', 'welder'],
  hound: ['毒尾蝎', 'stinger'],
  elite: ['哨戒机', 'sentry'],
  lines: [
    '湖是脚印，一步一个。',
    '水面上漂着荧光棒。',
    '谷里起风，风里有机油味。',
    '半截手臂还在挥。',
    '坡上的树都朝一边倒。',
    '它们排着队走，间隔一臂。',
    '地面每隔一分钟抖一下。',
    '抬头看，那不是月亮。',
    '光扫过来时，站着别动。',
    '它弯下腰，给你照路。',
  ],
  boss: 'marshaller',
  bosses: {
    2: ['船夫', '坐稳，别晃。', 'boatman'],
    4: ['修理工', '让它转完。', 'repairman'],
    6: ['领操员', '第八节。', 'drillLeader'],
    8: ['瞭望员', '有东西下来。', 'lookout'],
    10: ['引导机', '请保持间距。'],
  },
});
