import type { Rows } from '#src/Its/tables';
import { attack, defense, hp } from './kit/attributes';
import { list } from './kit/list';
import { series } from './kit/series';

const icon = (name: string) => `uiRes/gene/${name}.png`;

/** Share of bond points that each level of a class asks for. */
const bondPoints = [0, 100, 250, 500];

/** Skills of a class's first three gene tiers. */
const tierSkills = [[1902], [1902], undefined];

export default {
  cfg_gene: {
    1001: {
      name: '巨噬基因',
      icon: icon('devourer'),
      dec: '吞噬辐射的细胞链，让携带者更难倒下。',
      sort: 1,
      skill_id: 1902,
      evolve__needs: 0,
      fuse_needs: 0,
      resolve_needs: 2,
      resolve_item: [20010, 2],
      good_partners: [1002],
    },
    1002: {
      name: '猎手基因',
      icon: icon('hunter'),
      dec: '来自夜行掠食者，只有刺客能驾驭它的本能。',
      sort: 2,
      skill_id: 1902,
      role_limit: 2,
      evolve__needs: 0,
      fuse_needs: 1,
      resolve_needs: 2,
      resolve_item: [20010, 3],
      good_partners: [1001],
    },
  },

  cfg_geneBreak: { 1: { items: [[20010, 2]] } },

  cfg_genelv: series(1, 10, (level) => ({
    lv: level,
    hero_lv: (level - 1) * 5 + 1,
    quality: Math.ceil(level / 2),
    cost_item: [[20010, level]],
    cost_gold: [[2, 200 * level]],
    attribute: list([hp, 60 * level], [attack, 6 * level]),
  })),

  cfg_genefuse: series(0, 5, (star) => ({
    cost_self_gene: [star, 1],
    cost_other_gene: [star, 1 + star],
    cost_item: [[20010, 5 * (star + 1)]],
    skill_lv: star + 1,
    attribute: list([hp, 100 * star], [defense, 5 * star]),
  })),

  cfg_geneaffinity: series(10000, 10000 + bondPoints.length - 1, (id) => ({
    affinity_need: bondPoints[id - 10000] ?? 0,
    attribute: [[hp, 50 * (id - 10000)]],
    skill: 100 * (id - 10000),
    item_need: [[20010, 10]],
  })),

  cfg_geneunlock: series(10001, 10000 + tierSkills.length, (id) => ({
    lv: id - 10000,
    need_lv: (id - 10000) * 5,
    cost_item: tierSkills[id - 10000] ? [[20010, 5 * (id - 10000)]] : undefined,
    skill: tierSkills[id - 10001],
  })),
} satisfies Rows;
