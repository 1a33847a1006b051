import { region } from './Region';

/** Somebody replied from there. */
export const farShore = region({
  name: '对岸',
  detail: '海那边有人回了话。他们等得最久，脾气最好。',
  places: ['浅滩机场', '回声湾', '登机口'],
  map: 402111,
  walker: ['游尸', 'walker'],
  hound: ['变异蟹', 'crab'],
  elite: ['腐化送水工', 'carrier'],
  lines: [
    '对岸也有人在排队。',
    '跑道在水下，灯在水上。',
    '他们等得最久，脾气最好。',
    '行李发了芽，开了花。',
    '喊一声，湾里答三声。',
    '第四声不是回声。',
    '登机牌湿了，字还在。',
    '最后一排也坐着人。',
    '登机口开着，风往里吹。',
    '有人在跑，别关门。',
  ],
  boss: 'latecomer',
  bosses: {
    2: ['塔台员', '请重复。', 'towerController'],
    4: ['海关员', '有要申报的吗？', 'customsOfficer'],
    6: ['翻译', '他说，谢谢。', 'translator'],
    8: ['登机员', '请出示登机牌。', 'gateAgent'],
    10: ['迟到的人', '我来晚了吗？'],
  },
});
