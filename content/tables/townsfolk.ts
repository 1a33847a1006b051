import type { Rows } from '#src/Its/tables';
import { moveSpeed } from './kit/attributes';
import { list } from './kit/list';

/** Bodies of those who never fight. */
const body = (name: string, model_id: number) => ({
  name,
  type: 2,
  model_id,
  radius: 0.5,
  attribute: list<[number, number]>([moveSpeed, 2]),
  skill_initi: [],
});
const looks = (name: string) => ({
  url: `${name}.lh`,
  headicon: `head_${name}.png`,
  bodyTextureUrl: `${name}.png`,
});

/** Someone at the outpost; the lines are said one after the other. */
const resident = (monstername: string, profession: number, ...lines: string[]) => ({
  monstername,
  monstertype: 4,
  profession,
  dialog: lines.join(';'),
  dialog_cd: 9,
});

export default {
  cfg_hero: {
    1101: body('军官', 1101),
    1102: body('技师', 1102),
    1103: body('医师', 1103),
    1104: body('通讯员', 1104),
    1105: body('商人', 1105),
    1108: body('军需官', 1108),
    1109: body('斥候', 1109),
    1110: body('学者', 1110),
    1111: body('教官', 1111),
  },

  cfg_mode: {
    1101: looks('commander'),
    1102: looks('mechanic'),
    1103: looks('medic'),
    1104: looks('operator'),
    1105: looks('trader'),
    1108: looks('quartermaster'),
    1109: looks('scout'),
    1110: looks('geneticist'),
    1111: looks('instructor'),
  },

  cfg_monster: {
    44101: resident(
      '指挥官 沈锋',
      1101,
      '回来几个？',
      '少一个都不算赢。',
      '门开到最后一个人。',
      '先看地图，再看身边的人。',
      '昨夜门外又长了一排。',
    ),
    44102: resident(
      '机械师 老铁',
      1102,
      '再给我两天。',
      '能响就能修。',
      '零件别扔，都有用。',
      '它三十年没飞，也没生锈。',
      '那声音？它在做梦。',
    ),
    44103: resident(
      '军医 林雾',
      1103,
      '下一个。',
      '疼就好，说明还在。',
      '洗手。',
      '手给我。',
      '绷带带两份。',
    ),
    44104: resident(
      '军需官 阿满',
      1108,
      '签字。',
      '多的那盒，我没看见。',
      '子弹按人头，汤不限。',
      '桶要还。',
      '罐头够吃到雨季。',
    ),
    44105: resident(
      '流浪商人 骆叔',
      1105,
      '不讲价，讲来历。',
      '买不买，先喝口水。',
      '这刀柄缠过三次胶布。',
      '这表停在环落那晚。',
      '北边的路，只走一次。',
    ),
    44106: resident(
      '斥候 鸦',
      1109,
      '东边三只。……两只。',
      '别跟太紧。',
      '它们在排队，很直。',
      '路又换了。……大概。',
      '远处有灯。没人点。',
    ),
    44107: resident(
      '基因学者 白芷',
      1110,
      '我先试过，只掉了头发。',
      '你的血今天很精神。',
      '样本发光，它没睡着。',
      '副作用只有一点点。',
      '别怕，尾巴会掉的。',
    ),
    44108: resident(
      '通讯员 小周',
      1104,
      '有人吗？……明天再问。',
      '它响了半声，真的！',
      '每个声音我都记下。',
      '总部三年没说话了。',
      '你在第一页，第一行。',
    ),
    44109: resident(
      '教官 石磊',
      1111,
      '再来一组！',
      '趴下了？趴着也能练。',
      '枪口朝外，脑子带上。',
      '练完有汤，热的！',
      '靶子不会躲，你会。',
    ),
  },
} satisfies Rows;
