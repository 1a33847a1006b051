import type { Rows } from '#src/Its/tables';
import { attack, defense, hp } from './kit/attributes';
import { list } from './kit/list';
import { series } from './kit/series';

const icon = (name: string) => `uiRes/tactics/${name}.png`;

export default {
  cfg_talent: {
    1: {
      page: 1,
      coordinates: '1,2',
      talent_name: '强健体魄',
      talent_detail: '提升生命。',
      icon: 'uiRes/nature/body.png',
      frame: 1,
      talent_points: 10,
    },
    2: {
      page: 1,
      coordinates: '2,2',
      pre_pos: 1,
      talent_name: '火力专精',
      talent_detail: '提升攻击，可镶嵌一颗宝石。',
      icon: 'uiRes/nature/firepower.png',
      frame: 2,
      talent_points: 10,
    },
  },

  cfg_talentGrade: {
    ...series(101, 110, (id) => ({ attributes: [[hp, 60 * (id - 100)]] })),
    ...series(201, 210, (id) => ({ attributes: [[attack, 6 * (id - 200)]], front_talent: [1, id - 200] })),
  },

  cfg_talentStone: { 20101: { attributes: [[attack, 50]] } },

  cfg_tactics: {
    1001: {
      type: 1,
      name: '楔形阵',
      icon: icon('wedge'),
      lv: 1,
      break: 0,
      stuff: [[20050, 1]],
      attribute_all: [[attack, 20]],
      attribute_add: [[1, defense, 10]],
    },
    1002: {
      type: 1,
      name: '楔形阵',
      icon: icon('wedge'),
      lv: 2,
      break: 0,
      stuff: [[20050, 2]],
      attribute_all: [[attack, 40]],
      attribute_add: list([1, defense, 20], [2, attack, 10]),
    },
  },
} satisfies Rows;
