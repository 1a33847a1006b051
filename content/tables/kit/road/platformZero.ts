import { region } from './Region';

/** Whoever sends the orders sits there. */
export const platformZero = region({
  name: '零号台',
  detail: '屏幕上的航班延误了三十年。有人替你留了位置。',
  places: ['候机厅', '调度室', '空椅子'],
  map: 402116,
  walker: ['游尸', 'walker'],
  hound: ['清扫机', 'sweeper'],
  elite: ['哨戒机', 'sentry'],
  lines: [
    '他们排着队，我们也排。',
    '屏幕上的航班都写着延误。',
    '椅子上留着三十年的包。',
    '有人替你留了位置。',
    '调度室的灯从没关过。',
    '打印机在等下一句话。',
    '三千条线，只通一间屋。',
    '所有命令都用「请」字开头。',
    '那把椅子很干净。',
    '走廊尽头，椅子是空的。',
  ],
  boss: 'dispatcher',
  bosses: {
    2: ['问讯员', '请问去哪儿？', 'infoClerk'],
    4: ['地勤', '请往前走。', 'groundCrew'],
    6: ['打字员', '慢点说。', 'typist'],
    8: ['值班长', '换班的人呢？', 'shiftLeader'],
    10: ['调度员', '前方拥挤，请等待。'],
  },
});
