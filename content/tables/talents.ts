import type { Rows } from '#src/Its/tables';
import { attack, defense, hp } from './kit/attributes';
import { manuals } from './kit/goods';
import { points, worthIn } from './kit/growth';
import { ladder } from './kit/ladder';
import { series } from './kit/series';

/** Levels by which a page of talents is full, and its nodes; a fifth of their worth sits in the gems. */
const pageFull = 47;
const nodesOfPage = 6;
const inGems = 0.2;
const node = ((1 - inGems) * points('talents', pageFull)) / nodesOfPage;
const levels = 10;

/** What a tactic gives everybody; the rest goes by position. */
const forAll = 0.6;

export default {
  cfg_talent: {
    1: {
      page: 1,
      coordinates: '1,2',
      talent_name: '强健体魄',
      talent_detail: '提升生命。',
      icon: 'uiRes/nature/body.png',
      frame: 1,
      talent_points: levels,
    },
    2: {
      page: 1,
      coordinates: '2,2',
      pre_pos: 1,
      talent_name: '火力专精',
      talent_detail: '提升攻击，可镶嵌一枚晶片。',
      icon: 'uiRes/nature/firepower.png',
      frame: 2,
      talent_points: levels,
    },
  },

  cfg_talentGrade: {
    ...series(101, 100 + levels, (id) => ({ attributes: [worthIn(hp, (node * (id - 100)) / levels)] })),
    ...series(201, 200 + levels, (id) => ({
      attributes: [worthIn(attack, (node * (id - 200)) / levels)],
      front_talent: [1, id - 200],
    })),
  },

  cfg_talentStone: { 20101: { attributes: [worthIn(attack, (inGems * points('talents', pageFull)) / 2)] } },

  cfg_tactics: ladder(
    'tactics',
    { id: 1001, from: 24, every: 2, steps: 48, pays: manuals, reached: true },
    ({ n, points, price }) => {
      const own = (1 - forAll) * points;
      return {
        type: 1,
        name: '楔形阵',
        icon: 'uiRes/tactics/wedge.png',
        lv: n + 1,
        break: n > 0 && n % 10 === 0 ? 1 : 0,
        stuff: [[manuals, price]],
        attribute_all: [worthIn(attack, forAll * points)],
        attribute_add: [
          [1, ...worthIn(hp, own)],
          [2, ...worthIn(attack, own)],
          [3, ...worthIn(attack, own)],
          [4, ...worthIn(defense, own)],
          [5, ...worthIn(hp, own)],
        ],
      };
    },
  ),
} satisfies Rows;
