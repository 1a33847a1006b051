import { region } from './Region';

/** The way home leads through it. */
export const scrapyard = region({
  name: '废车场',
  detail: '回家的路从这里穿过。车一层压着一层，有几辆还亮着灯。',
  places: ['车坟', '磁吊场', '旧城熔炉'],
  map: 402105,
  walker: ['游尸', 'walker'],
  hound: ['变异犬', 'hound'],
  elite: ['腐化保安', 'security'],
  lines: [
    '清出通往前哨的路。',
    '有辆车在敲自己的门。',
    '有人在车堆里养狗，养了很多。',
    '饭盆摆成一排，还是热的。',
    '磁铁还通着电，扣子系紧。',
    '吊在半空的车里亮着灯。',
    '地上的影子比车多一个。',
    '它放下一辆车，又看了看你。',
    '保安还在查证件，查得很细。',
    '熔炉又亮了，看守不欢迎客人。',
  ],
  boss: 'keeper',
  bosses: {
    3: ['养犬人', '开饭了。别挤，都有份。', 'dogKeeper'],
    4: ['打饭师傅', '一人一勺。', 'canteenCook'],
    6: ['代驾', '去哪儿？', 'hiredDriver'],
    8: ['吊车工', '慢慢放。', 'craneDriver'],
    10: ['熔炉看守', '没有票，不许进。'],
  },
});
