import type { Rows, Written } from '#src/Its/tables';
import { hp } from './kit/attributes';
import { behind, firstKind, geneSkill, mostStars, slotLevels, talentSkill } from './kit/genes';
import { pheromone, samples, strongPheromone } from './kit/goods';
import { points, worth, worthIn } from './kit/growth';
import { ladder } from './kit/ladder';
import { highestLevel } from './kit/promotion';
import { join } from './kit/series';

const slots = slotLevels.length;
const heroes = 5;
const classes = [1, 2, 3, 4, 5];

/** What genes are worth comes from their levels, their stars and the bond; some of the first two sits in skills. */
const inNumbers = 0.85;
const byLevels = 0.7 * inNumbers;
const byStars = 0.2 * inNumbers;
const byBond = 0.1;

/** Bonds grow every five levels; each step adds so much to what the levels of the gene give, in 1/1000000. */
const bondSteps = 22;
const bondBonus = 4000;

/** Others without a star that the next star costs, from the first star on. */
const othersForStar = [1, 1, 2, 2, 3];

/** Kinds in the order of their ids: name, picture, what they do, and what 白芷 says of them. */
const kinds: readonly (readonly [name: string, icon: string, does: string, says: string])[] = [
  ['巨噬', 'devourer', '命中后追打', '什么都吃，包括子弹。'],
  ['猎手', 'hunter', '暴击后追打', '夜里比白天清醒，鼻子也是。'],
  ['夜行', 'prowler', '出招后追打', '关了灯才开始上班。'],
  ['硬壳', 'shell', '受击时反击', '敲一敲，回声是实的。'],
  ['再生', 'regrowth', '半血时反击', '我先试过了，指甲长得很快。'],
  ['群嗥', 'howl', '定时打重伤者', '一个人叫，五个人一起疼。'],
  ['拟态', 'mimic', '被暴击时反击', '像谁都行，别像我。'],
  ['冬眠', 'sleeper', '掉血时反扑', '睡着的时候，千万别碰它。'],
  ['蜕皮', 'molt', '开打5秒后偷袭', '旧皮别扔，还能补衣服。'],
  ['回声', 'echo', '命中后打最弱者', '打过一次的地方，会再疼一次。'],
];

/** Signs of the classes. */
const emblems = ['tanke', 'cike', 'kongzhizhe', 'leiting', 'nvqiangshou'];

const slotsOf = (hero: number): [id: number, Written<'cfg_geneunlock'>][] =>
  slotLevels.map((_, i) => {
    const tier = i + 1;
    const skill = talentSkill(hero, tier);
    return [
      10000 * hero + tier,
      {
        lv: tier,
        need_lv: slotLevels[tier] ?? 0,
        icon: `uiRes/createRole/type_${emblems[hero - 1]}.png`,
        ...(tier < slots && { cost_item: [[samples, 10 * tier ** 2]], wear_unlock: 1 }),
        ...(skill && { skill: [skill] }),
      },
    ];
  });

const bondOf = (hero: number) =>
  ladder(
    'genes',
    {
      id: 10000 * hero,
      from: behind,
      every: 5,
      steps: bondSteps,
      parts: slots,
      pieces: heroes * slots,
      pays: pheromone,
    },
    ({ n, points, price }): Written<'cfg_geneaffinity'> => ({
      affinity_need: price,
      attribute: [worthIn(hp, (byBond - (byLevels * bondBonus * n) / 1_000_000) * points)],
      skill: bondBonus * n,
      item_need: [
        [pheromone, 1],
        [strongPheromone, 10],
      ],
    }),
  );

export default {
  cfg_gene: Object.fromEntries(
    kinds.map(([name, icon, does, says], i): [number, Written<'cfg_gene'>] => [
      firstKind + i,
      {
        name: `${name}基因`,
        icon: `uiRes/gene/${icon}.png`,
        dec: `${does}。${says}`,
        sort: i + 1,
        skill_id: geneSkill.first + i,
        evolve__needs: 1,
        fuse_needs: 1,
        // what has cost other genes can't be broken down by mistake
        resolve_needs: 1,
        resolve_item: [samples, 20],
        addskill_type: 1,
        add_type1: geneSkill.damage,
        good_partners: [firstKind + ((i + 1) % kinds.length)],
      },
    ]),
  ),

  cfg_geneBreak: { 1: { items: [[samples, 20]] } },

  cfg_genelv: ladder(
    'genes',
    {
      id: 1,
      from: behind + 1,
      every: 1,
      steps: 109,
      parts: slots,
      pieces: heroes * slots,
      pays: samples,
      reached: true,
    },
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
    Array.from({ length: mostStars + 1 }, (_, star) => [
      star,
      {
        ...(star < mostStars && {
          cost_self_gene: [1, 1],
          cost_other_gene: [0, othersForStar[star - 1] ?? 1],
        }),
        cost_item: [[samples, 20 * (star + 1)]],
        skill_lv: star + 1,
        attribute: worth((byStars * points('genes', highestLevel) * star) / mostStars / slots),
      } satisfies Written<'cfg_genefuse'>,
    ]),
  ),

  cfg_geneaffinity: join(classes.map(bondOf)),
  cfg_geneunlock: Object.fromEntries(classes.flatMap(slotsOf)),
} satisfies Rows;
