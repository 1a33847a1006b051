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
const resident = (monstername: string, profession: number, desc: string, ...lines: string[]) => ({
  monstername,
  monstertype: 4,
  profession,
  desc,
  dialog: lines.join(';'),
  dialog_cd: 9,
});

export default {
  cfg_hero: {
    1101: body('军官', 1101),
    1102: body('技师', 1102),
    1103: body('医师', 1103),
    1104: body('士兵', 1104),
  },

  cfg_mode: {
    1101: looks('commander'),
    1102: looks('mechanic'),
    1103: looks('medic'),
    1104: looks('trooper'),
  },

  cfg_monster: {
    44101: resident(
      '指挥官 沈锋',
      1101,
      '黎明前哨的最高指挥官，撤离战里最后一个上飞机的人。',
      '小队集合，先看地图，再看彼此。',
      '前哨守住一天，后方就多一天。',
    ),
    44102: resident(
      '机械师 老铁',
      1102,
      '能把三辆报废卡车拼成一台无人机。',
      '零件别扔，扔了的都得捡回来。',
      '这台炮艇？再给我两天。',
    ),
    44103: resident(
      '军医 林雾',
      1103,
      '前哨唯一的外科医生，手稳，话少。',
      '伤口别碰水，也别碰变异体。',
      '下一个。',
    ),
    44104: resident(
      '军需官 阿满',
      1104,
      '仓库里每一颗子弹她都记得去向。',
      '弹药按人头领，签字。',
      '想要好东西？先去把废车场清干净。',
    ),
    44106: resident(
      '斥候 鸦',
      2,
      '从不走正门，总比警报早到一步。',
      '东边的路又断了，绕行。',
      '别跟太紧，会踩到我的陷阱。',
    ),
    44107: resident(
      '基因学者 白芷',
      1103,
      '研究变异体血清，自己也试过三支。',
      '样本在发光，说明它还活着。',
      '放心，副作用只有一点点。',
    ),
    44108: resident(
      '通讯员 小周',
      1104,
      '守着电台等一个三年没响的频道。',
      '……这里是黎明前哨，有人吗？',
      '嘘，刚才有声音。',
    ),
    44109: resident('教官 石磊', 1101, '新兵怕他，老兵敬他。', '再来一组！', '枪口朝外，脑子带上。'),
  },
} satisfies Rows;
