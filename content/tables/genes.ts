import type { Rows, Written } from '#src/Its/tables';
import { hp } from './kit/attributes';
import { pheromone, samples } from './kit/goods';
import { points, worth, worthIn } from './kit/growth';
import { ladder } from './kit/ladder';
import { join } from './kit/series';

const icon = (name: string) => `uiRes/gene/${name}.png`;

/** A hero carries seven genes; their levels give most of what genes are worth, stars and bonds the rest. */
const slots = 7;
const byLevels = 0.7;
const byStars = 0.2;
const byBond = 0.1;
const stars = 5;

/** Hero levels at which the slots open. */
const slotLevels = [11, 14, 18, 23, 34, 42, 55];
/** Bonds grow every five levels. */
const bondSteps = 22;

/** Others without a star that the next star costs. */
const othersForStar = [1, 1, 2, 2, 3];

const classes = [1, 2, 3, 4, 5];

const slotsOf = (hero: number): [id: number, Written<'cfg_geneunlock'>][] =>
  slotLevels.map((need_lv, i) => [
    10000 * hero + i + 1,
    {
      lv: i + 1,
      need_lv,
      cost_item: i + 1 < slots ? [[samples, 10 * (i + 1) ** 2]] : undefined,
      skill: i < 2 ? [1902] : undefined,
    },
  ]);

const bondOf = (hero: number) =>
  ladder(
    'genes',
    {
      id: 10000 * hero,
      from: 10,
      every: 5,
      steps: bondSteps,
      parts: slots,
      pieces: 5 * slots,
      pays: pheromone,
    },
    ({ n, points, price }): Written<'cfg_geneaffinity'> => ({
      affinity_need: price,
      attribute: [worthIn(hp, byBond * points)],
      skill: 50 * n,
      item_need: [
        [pheromone, 1],
        [21702, 10],
      ],
    }),
  );

export default {
  cfg_gene: {
    1001: {
      name: '巨噬基因',
      icon: icon('devourer'),
      dec: '什么都吃，包括子弹。带着它更难倒下。',
      sort: 1,
      skill_id: 1902,
      evolve__needs: 1,
      fuse_needs: 1,
      resolve_needs: stars,
      resolve_item: [samples, 20],
      good_partners: [1002],
    },
    1002: {
      name: '猎手基因',
      icon: icon('hunter'),
      dec: '夜里比白天清醒，只有刺客管得住它。',
      sort: 2,
      skill_id: 1902,
      role_limit: 2,
      evolve__needs: 1,
      fuse_needs: 1,
      resolve_needs: stars,
      resolve_item: [samples, 30],
      good_partners: [1001],
    },
  },

  cfg_geneBreak: { 1: { items: [[samples, 20]] } },

  cfg_genelv: ladder(
    'genes',
    { id: 1, from: 11, every: 1, steps: 109, parts: slots, pieces: 5 * slots, pays: samples, reached: true },
    ({ n, level, points, price, gold }) => ({
      lv: n + 1,
      hero_lv: level,
      quality: Math.min(5, 1 + Math.floor(n / 22)),
      cost_item: [[samples, price]],
      cost_gold: [[2, gold(900)]],
      attribute: worth(byLevels * points),
    }),
  ),

  cfg_genefuse: Object.fromEntries(
    Array.from({ length: stars + 1 }, (_, star) => [
      star,
      {
        ...(star < stars && { cost_self_gene: [1, 1], cost_other_gene: [0, othersForStar[star] ?? 1] }),
        cost_item: [[samples, 20 * (star + 1)]],
        skill_lv: star + 1,
        attribute: worth((byStars * points('genes', 120) * star) / stars / slots),
      } satisfies Written<'cfg_genefuse'>,
    ]),
  ),

  cfg_geneaffinity: join(classes.map(bondOf)),
  cfg_geneunlock: Object.fromEntries(classes.flatMap(slotsOf)),
} satisfies Rows;
