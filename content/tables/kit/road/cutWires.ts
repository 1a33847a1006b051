import { region } from './Region';

/** A plain without power, full of machines. */
export const cutWires = region({
  name: '断线原',
  detail: '电线断了，机器没停。它们挨家敲门，可这里没有家。',
  places: ['倒塔', '变电站', '雷田'],
  map: 402112,
  walker: ['清扫机', 'sweeper'],
  hound: ['变异犬', 'hound'],
  elite: ['哨戒机', 'sentry'],
  lines: [
    '电线断了，影子还连着。',
    '塔倒向哪边，路就在哪边。',
    '机器在巡线，线早没了。',
    '门牌还在，门后是平原。',
    '变电站嗡嗡响，谁在用电？',
    '它们站成一排，等着通电。',
    '雷打在同一个地方，七次。',
    '地里种的是避雷针。',
    '没有信标的夜里，别倒下。',
    '有人挨家敲门，这里没有家。',
  ],
  boss: 'meterReader',
  bosses: {
    2: ['架线工', '手别碰。', 'lineman'],
    4: ['安装师傅', '钻个孔就好。', 'installer'],
    6: ['值班电工', '合闸了。', 'dutyElectrician'],
    8: ['测雷员', '数到几了？', 'thunderWatcher'],
    10: ['抄表员', '有人在家吗？'],
  },
});
