import { region } from './Region';

/** A shelter that shut its door. */
export const shaftCity = region({
  name: '井城',
  detail: '一座往下修的城。门从里面锁着，一锁三十年。',
  places: ['井口', '第七层', '点名室'],
  map: 402113,
  walker: ['游尸', 'walker'],
  hound: ['变异鼠', 'rat'],
  elite: ['腐化保安', 'security'],
  lines: [
    '往下的城，先看见屋顶。',
    '电梯每层都停，除了这层。',
    '楼道里有粉笔画的箭头。',
    '热水房的壶还在响。',
    '第七层的灯，只亮单号。',
    '课桌摆好了，没有椅子。',
    '黑板上写着：别开门。',
    '门从里面锁着，里面很静。',
    '名单上有你认识的姓。',
    '点到谁，谁要喊到。',
  ],
  boss: 'teacher',
  bosses: {
    2: ['测氧员', '还够喘。', 'oxygenChecker'],
    4: ['锅炉工', '水马上开。', 'boilerMan'],
    6: ['生活老师', '熄灯了。', 'dormTeacher'],
    8: ['校工', '钥匙在我这儿。', 'schoolJanitor'],
    10: ['班主任', '安静，点名。'],
  },
});
