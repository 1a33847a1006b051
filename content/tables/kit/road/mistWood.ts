import { region } from './Region';

/** A team was lost there, and the plants know. */
export const mistWood = region({
  name: '雾林',
  detail: '白芷的小队在这里走散。雾里有人应声，声音太多了。',
  places: ['苗圃', '护林站', '红雾谷'],
  map: 402117,
  walker: ['游尸', 'walker'],
  hound: ['毒尾蝎', 'stinger'],
  elite: ['腐化巡逻兵', 'patrol'],
  lines: [
    '苗圃刚浇过水，没有人。',
    '花盆上写着名字，是人名。',
    '白芷的队在这里丢了一只鞋。',
    '树皮上刻着箭头，指着树。',
    '护林站的茶还冒着热气。',
    '雾里有人应，声音太多了。',
    '标本柜开着，里面在长。',
    '帐篷搭得整齐，住着蘑菇。',
    '雾一红，先闭气，再闭嘴。',
    '最大的那棵树转过身来。',
  ],
  boss: 'forester',
  bosses: {
    2: ['育苗员', '浅点埋。', 'seedlingGrower'],
    4: ['量树员', '又长了一圈。', 'treeMeasurer'],
    6: ['导游', '跟紧小旗。', 'tourGuide'],
    8: ['采菇人', '这朵能吃。', 'mushroomPicker'],
    10: ['护林员', '别踩，刚种的。'],
  },
});
