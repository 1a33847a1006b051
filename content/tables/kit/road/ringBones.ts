import { region } from './Region';

/** What is left of the Ring, and of its crew. */
export const ringBones = region({
  name: '环骨',
  detail: '货箱上写着「易碎，朝上」。走廊是弯的，走完就是圆。',
  places: ['货舱', '客舱', '轮轴'],
  map: 402117,
  walker: ['游尸', 'walker'],
  hound: ['变异鼠', 'rat'],
  elite: ['腐化搬运工', 'porter'],
  lines: [
    '箱子上写着：易碎，朝上。',
    '行李转盘还在转。',
    '货网里睡着一整班机组。',
    '有人把救生衣叠得很好。',
    '安全带的灯亮了，先坐下。',
    '遮光板全拉着，只剩一扇。',
    '广播说了一半，这次没停。',
    '走廊是弯的，走完就是圆。',
    '轮轴里能听见地面。',
    '全舱站起来，给你让座。',
  ],
  boss: 'purser',
  bosses: {
    2: ['行李员', '请认领行李。', 'luggageClerk'],
    4: ['配餐员', '鸡肉还是面？', 'caterer'],
    6: ['乘务员', '请收起小桌板。', 'steward'],
    8: ['机械长', '还在转。', 'chiefEngineer'],
    10: ['乘务长', '请回到座位。'],
  },
});
