import { region } from './Region';

/** Where the star fell. */
export const crater = region({
  name: '陨坑',
  detail: '那颗星就落在这里。坑底很暖，有什么在说话。',
  places: ['碎星坡', '裂谷', '坑底'],
  map: 402115,
  walker: ['游尸', 'walker'],
  hound: ['变异蟹', 'crab'],
  elite: ['辐射巨怪', 'brute'],
  lines: [
    '坡上的石头，白天也发光。',
    '它们捡了一路石头。',
    '指南针转了一圈，放弃了。',
    '裂谷边有条警戒线，新的。',
    '回声比你先到对岸。',
    '有人在谷里量你的影子。',
    '晶兽不叫，只会亮。',
    '下坑的梯子还差三级。',
    '坑底很暖，别坐太久。',
    '落下来的东西正在说话。',
  ],
  boss: 'surveyor',
  bosses: {
    2: ['拣石工', '这块不要。', 'stonePicker'],
    4: ['爆破员', '听我口令。', 'blaster'],
    6: ['标尺员', '站直，别动。', 'rodMan'],
    8: ['钻探工', '再打一米。', 'driller'],
    10: ['勘测队长', '退后，正在测量。'],
  },
});
