import type { Rows } from '#src/Its/tables';
import { attack, defense, hp, moveSpeed, power } from './kit/attributes';
import { list } from './kit/list';
import { series } from './kit/series';

/** A hero's model and pictures, all named alike. */
const looks = (name: string) => ({
  url: `${name}.lh`,
  headicon: `head_${name}.png`,
  bodyTextureUrl: `${name}.png`,
});

const ranks = [
  '列兵',
  '上等兵',
  '下士',
  '中士',
  '上士',
  '准尉',
  '少尉',
  '中尉',
  '上尉',
  '少校',
  '中校',
  '上校',
];
const stepsOfRank = 10;

export default {
  cfg_hero: {
    1: {
      name: '铁卫',
      type: 1,
      model_id: 1,
      occupation_icon: 'cj_icon_tanke.png',
      attack_type: '近战 · 防御',
      style: '持盾顶在最前，替队友挡下伤害',
      role_feature: '生命与防御最高',
      radius: 0.7,
      attribute: list([hp, 1600], [power, 100], [attack, 90], [defense, 80], [moveSpeed, 4]),
      skill_initi: [101, 102],
    },
    2: {
      name: '刺客',
      type: 2,
      model_id: 2,
      occupation_icon: 'cj_icon_cike.png',
      attack_type: '近战 · 爆发',
      style: '绕到敌人身后，双刃连斩',
      role_feature: '暴击与移动最快',
      radius: 0.5,
      attribute: list([hp, 1000], [power, 100], [attack, 140], [defense, 40], [moveSpeed, 5]),
      skill_initi: [201, 202],
    },
    3: {
      name: '控制者',
      type: 3,
      model_id: 3,
      occupation_icon: 'cj_icon_kongzhizhe.png',
      attack_type: '近战 · 控制',
      style: '指挥无人机压制敌群，修复队友',
      role_feature: '治疗与控制兼备',
      radius: 0.5,
      attribute: list([hp, 1100], [power, 120], [attack, 100], [defense, 50], [moveSpeed, 4]),
      skill_initi: [301, 302],
    },
    4: {
      name: '雷霆',
      type: 4,
      model_id: 4,
      occupation_icon: 'cj_icon_leiting.png',
      attack_type: '近战 · 群伤',
      style: '背负线圈，电弧在敌群中跳跃',
      role_feature: '范围伤害最高',
      radius: 0.6,
      attribute: list([hp, 1300], [power, 100], [attack, 120], [defense, 60], [moveSpeed, 4]),
      skill_initi: [401, 402],
    },
    5: {
      name: '女枪手',
      type: 5,
      model_id: 5,
      occupation_icon: 'cj_icon_nvqiangshou.png',
      attack_type: '远程 · 狙击',
      style: '长枪远射，先取首领',
      role_feature: '射程最远',
      radius: 0.5,
      attribute: list([hp, 900], [power, 100], [attack, 150], [defense, 35], [moveSpeed, 4]),
      skill_initi: [501, 502],
    },
  },

  cfg_mode: {
    1: looks('tanke'),
    2: looks('cike'),
    3: looks('kongzhizhe'),
    4: looks('leiting'),
    5: looks('nvqiangshou'),
  },

  cfg_herolvl: series(1, ranks.length * stepsOfRank, (level) => {
    const rank = Math.ceil(level / stepsOfRank);
    const step = level - (rank - 1) * stepsOfRank;
    const exp = Math.round(60 * level ** 1.6);
    return {
      name: ranks[rank - 1] ?? '',
      rank,
      rank_lvl: step,
      exp: step === stepsOfRank ? 0 : exp,
      limit_exp: exp * 20,
      attribute: list([hp, 80 * (level - 1)], [attack, 8 * (level - 1)], [defense, 3 * (level - 1)]),
    };
  }),

  cfg_heroMilitaryrank: series(1, ranks.length, (rank) => ({
    military_rank: rank,
    name: ranks[rank - 1] ?? '',
    attribute: list([hp, 200 * rank], [attack, 20 * rank]),
    open_level: rank * stepsOfRank,
  })),

  cfg_roleunlock: {
    1: { lvl_num: 0 },
    2: { lvl_num: 2 },
    3: { lvl_num: 8 },
    4: { lvl_num: 20 },
    5: { lvl_num: 40 },
  },

  cfg_heroCreate: series(1, 5, () => ({ type: 1, create_id: [[1], [2], [3], [4], [5]] })),

  cfg_strengthen: {
    1: { view_id: 390101, stay: 1, function_detail: '在前哨接取任务，获得经验与装备' },
  },
} satisfies Rows;
