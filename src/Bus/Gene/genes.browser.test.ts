import { beforeEach, expect, it, vi } from 'vitest';
import { Box, Image, set } from '#engine';
import { vorlane_pt } from '#messages';
import { smallStore } from '../../../test/smallStore';
import { GeneDots } from './GeneDots';
import type { GeneItem } from './GeneRecords';
import { drawStars, slotRecord } from './UI/geneCells';

const samples = 7;
/** How many samples the player has. */
let owned = 0;

beforeEach(() => {
  owned = 0;
  Object.assign(m, {
    st: smallStore({
      cfg_gene: { 1: { resolve_needs: 5 }, 2: { resolve_needs: 5 }, 3: { resolve_needs: 0 } },
      cfg_genelv: {
        1: { hero_lv: 0, quality: 1 },
        2: { hero_lv: 20, quality: 2, cost_item: [[samples, 4]], cost_gold: [] },
        3: { hero_lv: 60, quality: 2, cost_item: [[samples, 9]], cost_gold: [] },
      },
      cfg_genefuse: {
        1: { cost_self_gene: [1, 1], cost_other_gene: [0, 2], cost_item: [[samples, 1]] },
        2: {},
      },
      cfg_geneunlock: { 50001: { need_lv: 20, cost_item: [[samples, 4]] }, 50002: { need_lv: 20 } },
      cfg_geneaffinity: { 50000: { item_need: [[samples, 1]] }, 50001: { item_need: [[samples, 1]] } },
    }),
    role_m: { getRoleGrade: () => 30, getAllHeroids: () => [10] },
    YMain: { getCurrencyItemByType: () => undefined },
    bag_m: { getBagNumByItemId: () => owned },
  });
});

let ids = 0;
const gene = (base_id: number, star_rank = 0, strg_rank = 1, limit_id = 0): GeneItem =>
  vorlane_pt.Pt_GeneMsg.create({ id: ++ids, base_id, star_rank, strg_rank, limit_id, num: 1 });

/** One hero of class 5 with these slots, and this bag. */
class Genes extends GeneDots {
  constructor(slots: readonly (GeneItem | null)[], bag: readonly GeneItem[] = []) {
    super();
    this.FirstBagStorage(vorlane_pt.Sc_10100001.create({ bag_msg: [...bag] }));
    const hero_genes_info = slots.map((gene_item, i) => ({ pos_id: i + 1, gene_item })).reverse();
    const hero = { hid: 10, hero_id: 5, talent_lv: 1, hero_genes_info, hero_genes_aff: [] };
    this.ListenRoleGene(vorlane_pt.Sc_10100012.create({ hero_gene_list: [hero] }));
  }

  change(gene_msg: GeneItem[]): void {
    this.ListenGeneBagOneItem(vorlane_pt.Sc_10100002.create({ location: 1, gene_msg }));
  }
}

it('keeps the best genes first, whatever comes and goes', () => {
  const weak = gene(2, 1, 2);
  const genes = new Genes([], [gene(3), weak, gene(1, 2, 1)]);
  const told = vi.fn();
  genes.changed.add(told);
  genes.change([gene(1, 1, 3), { ...weak, num: 0 }, { ...gene(9), num: 0 }]);
  expect(genes.gene_bag().map(({ base_id, strg_rank }) => [base_id, strg_rank])).toEqual([
    [1, 1],
    [1, 3],
    [3, 1],
  ]);
  expect(told).toHaveBeenCalledOnce();
});

it.each([
  ['every kind, if he carries none of it', [null], gene(1), true],
  ['no second one of a kind', [gene(1), null], gene(1), false],
  ['a better one of the same kind', [gene(1, 1, 2)], gene(1, 2, 1), true],
  ['no worse one', [gene(1, 1, 2)], gene(1, 1, 1), false],
  ['none above his level', [null], gene(1, 0, 3), false],
  ['none of another class', [null], gene(1, 0, 1, 4), false],
  ['one of his own class', [gene(2, 0, 1, 5), null], gene(1, 0, 1, 5), true],
  ['no fourth one of it', [2, 3, 4].map((kind) => gene(kind, 0, 1, 5)), gene(1, 0, 1, 5), false],
])('a slot waits for %s', (_, slots, found, isLit) => {
  const free = slots.length === 3 ? [...slots, null] : slots;
  expect(new Genes(free, [found]).redot_gene_injection()).toBe(isLit);
});

it('lights what can be paid for, and nothing any more at the top', () => {
  const genes = new Genes([gene(1, 1, 1)], [gene(1, 1), gene(2), gene(3)]);
  const dots = () => [
    genes.redot_gene_unlock(),
    genes.redot_gene_strong(),
    genes.redot_gene_merge(),
    genes.redot_gene_affinity(),
  ];
  expect(dots()).toEqual([false, false, false, false]);
  owned = 4;
  expect(dots()).toEqual([true, true, true, true]);
  const hero = genes.getRoleGene(10);
  if (hero) Object.assign(hero, { talent_lv: 2, hero_genes_aff: [{ pos_id: 1, lv: 1, exp: 0 }] });
  Object.assign(genes.slotOf(10, 1)?.gene_item ?? {}, { strg_rank: 3, star_rank: 2 });
  expect(dots()).toEqual([false, false, false, false]);
});

it.each([
  [-1, 4],
  [0, 4],
  [1, 3],
  [2, 2],
  [3, 1],
  [9, 0],
])('rule %i offers %i genes to break down', (rule, count) => {
  const bag = [gene(1, 1, 2), gene(1), gene(1), gene(2), gene(3, 1)];
  expect(new Genes([gene(2, 0, 2)], bag).decompose_filter(rule)).toHaveLength(count);
});

it.each([
  [-1, -1, [5, 4, 1, 0]],
  [0, -1, [0]],
  [5, -1, [5]],
  [-1, 4, [1]],
  [-1, 5, [4]],
])('choice %i of stars and %i of levels', (star, level, stars) => {
  const genes = new Genes([], [gene(1, 0, 10), gene(1, 1, 1000), gene(1, 4, 1001), gene(1, 5, 1)]);
  expect(genes.gene_bag(star, level).map(({ star_rank }) => star_rank)).toEqual(stars);
});

it('tells how many genes a hero shows', () => {
  const genes = new Genes([gene(1), null, gene(2)]);
  expect([genes.getRoleGeneUnlockID(10), genes.getRoleGeneUnlockID(99)]).toEqual(['50002', undefined]);
});

it('a cell forgets the stars of a gene when it shows another slot', () => {
  Object.assign(m, { gene_m: new Genes([]) });
  const stars = set(new Box(), { name: 'stars' });
  for (let i = 0; i < 3; i++) stars.addChild(new Image());
  const cell = new Box();
  cell.addChild(stars);
  const shown = [{ pos_id: 1, gene_item: gene(1, 2) }, { pos_id: 1, gene_item: null }, undefined].map(
    (slot) => {
      cell.data = slotRecord(slot);
      drawStars(cell);
      return stars.visible;
    },
  );
  expect(shown).toEqual([true, false, false]);
});
