import { beforeEach, expect, it } from 'vitest';
import { gold, pheromone, samples, strongPheromone } from '../../../content/tables/kit/goods';
import { startGame, type TestClient } from '../../../test/testGame';
import { type GeneRecord, genesOf } from '../../common/genes';
import { slotsOf } from '../../common/heroGenes';
import { give, owned } from '../../common/purse';
import { strengthOf } from '../../common/strength';
import { readTables } from '../../common/tables';
import { ErrorCode } from '../../game/ErrorCode';

const st = readTables();
let client: TestClient;

const gene = (id: number, rest: Partial<GeneRecord> = {}): GeneRecord => ({
  id,
  base_id: 1001,
  star_rank: 1,
  strg_rank: 1,
  limit_id: 0,
  num: 1,
  ...rest,
});
const ask = (id: number, request: object) => client.ask(id, request);
const refused = (code: ErrorCode) => expect.objectContaining({ code });
const inject = (gene_id: number, pos_id = 1) => ask(10100004, { hero_id: 1, gene_id, pos_id });
const held = () => genesOf(client.player).map(({ id }) => id);
const attributes = () => {
  const [hero] = client.player.heroes;
  if (!hero) throw new Error('no hero');
  return strengthOf(client.game, client.player, hero).attributes;
};

function play(genes: readonly GeneRecord[], rest: object = {}): void {
  const heroes = [{ id: 1, hero_id: 1, hero_name: '', grade: 30 }];
  const bag = [samples, pheromone, strongPheromone].map((base_id, i) => ({
    id: 900 + i,
    base_id,
    num: 5000,
  }));
  client = startGame({ heroes, bag, genes, assets: { [gold]: 10_000_000 }, ...rest }, { st });
}

beforeEach(() => play([gene(1)]));

it('a gene goes into a slot, and the one before it comes back without counting as new', () => {
  play([gene(1), gene(2, { strg_rank: 5 })]);
  inject(1);
  client.told.length = 0;
  inject(2);
  expect(held()).toEqual([1]);
  expect(client.told.slice(0, 2)).toMatchObject([
    {
      id: 10100012,
      message: { hero_gene_list: [{ hero_genes_info: [{ pos_id: 1, gene_item: { id: 2 } }] }] },
    },
    {
      id: 10100002,
      message: {
        gene_msg: [
          { id: 2, num: 0 },
          { id: 1, num: 1 },
        ],
      },
    },
  ]);
});

it.each<[string, GeneRecord, ErrorCode]>([
  ['a level above the hero', gene(9, { base_id: 1002, strg_rank: 21 }), ErrorCode.LEVEL_TOO_LOW],
  ['another class', gene(9, { base_id: 1002, limit_id: 2 }), ErrorCode.GENE_UNFIT],
  ['a kind twice', gene(9, { base_id: 1001 }), ErrorCode.GENE_UNFIT],
  ['a fourth of his own class', gene(9, { base_id: 1005, limit_id: 1 }), ErrorCode.OWN_GENES_FULL],
])('no hero carries %s', (_, other, code) => {
  const own = [1, 2, 3].map((n) => gene(n, { base_id: 1000 + n, limit_id: 1 }));
  play([...own.slice(0, other.base_id === 1002 ? 1 : 3), other]);
  for (let i = 0; i < 3; i++) ask(10100007, { id: 1 });
  for (const { id } of [...genesOf(client.player)]) if (id !== 9) inject(id, id);
  expect(() => inject(9, 4)).toThrow(refused(code));
});

it('slots open one after the other, as levels and samples allow', () => {
  const open = () => ask(10100007, { id: 1 });
  expect(open()).toEqual({ talent_lv: 2, pos_id: [2] });
  for (let i = 0; i < 2; i++) open();
  expect(owned(client.player, samples)).toBe(5000 - 10 - 40 - 90);
  expect(open).toThrow(refused(ErrorCode.LEVEL_TOO_LOW));
});

it('ten levels at once give what the table says, and cost as much as one after the other', () => {
  inject(1);
  const before = attributes().get(11011) ?? 0;
  const raise = (flag: number) => ask(10100008, { hero_id: 1, gene_id: 1, pos_id: 1, flag });
  expect(raise(2)).toMatchObject({ gene_msg: { strg_rank: 11 } });
  const levels = Array.from({ length: 10 }, (_, i) => st.getGeneLvItem(i + 2)?.cost_item[0]?.[1] ?? 0);
  expect(5000 - owned(client.player, samples)).toBe(levels.reduce((sum, price) => sum + price));
  expect(attributes().get(11011)).toBeGreaterThan(before);
  expect(raise(2)).toMatchObject({ gene_msg: { strg_rank: 20 } });
  expect(() => raise(1)).toThrow(refused(ErrorCode.LEVEL_TOO_LOW));
});

it('only genes with a star grow', () => {
  play([gene(1, { star_rank: 0 })]);
  inject(1);
  expect(() => ask(10100008, { hero_id: 1, gene_id: 1, pos_id: 1, flag: 1 })).toThrow(/^refused/);
});

it('a star takes the chosen genes and the weakest copies, and gives back what their levels cost', () => {
  const other = gene(5, { base_id: 1002, star_rank: 0 });
  play([gene(1), gene(2, { strg_rank: 9 }), gene(3, { strg_rank: 3 }), gene(4, { star_rank: 0 }), other]);
  inject(1);
  const fuse = (...cost_gene_list: number[]) =>
    ask(10100009, { hero_id: 1, gene_id: 1, pos_id: 1, cost_gene_list });
  for (const wrong of [[], [4], [2], [5, 5], [99]]) expect(() => fuse(...wrong)).toThrow(/^refused/);
  expect(fuse(5)).toMatchObject({ gene_msg: { star_rank: 2 } });
  expect(held()).toEqual([2, 4]);
  const back = [2, 3].reduce((sum, level) => sum + (st.getGeneLvItem(level)?.cost_item[0]?.[1] ?? 0), 0);
  expect(owned(client.player, samples)).toBe(5000 - 40 + back);
});

it('a gene broken down gives back the samples of its levels', () => {
  const before = owned(client.player, samples);
  inject(1);
  ask(10100008, { hero_id: 1, gene_id: 1, pos_id: 1, flag: 2 });
  client.game.change(() => give(client, { genes: [[1001, 1, 1, 1]] }));
  const [fresh = 0] = held();
  inject(fresh);
  expect(ask(10100010, { gene_id_list: [1] })).toMatchObject({ item_list: [{ id: samples }] });
  expect(owned(client.player, samples)).toBe(before + 20);
  expect(() => ask(10100010, { gene_id_list: [1] })).toThrow(/^refused/);
});

it('a bond rolls over its levels, and stays with the slot', () => {
  const feed = (item_id: number) => ask(10100011, { id: 1, pos_id: 1, item_id });
  expect(feed(strongPheromone)).toMatchObject({ gene_aff_lv: expect.any(Number) });
  const [slot] = slotsOf(client.player, 1);
  expect(slot?.lv).toBeGreaterThan(1);
  inject(1);
  expect(slotsOf(client.player, 1)[0]?.lv).toBe(slot?.lv);
  expect(() => feed(samples)).toThrow(/^refused/);
});

it('whoever loses the answers to paid steps knows all the same what they gave', () => {
  play([gene(1), gene(2), gene(3, { base_id: 1002, star_rank: 0 })]);
  inject(1);
  client.told.length = 0;
  const slot = { hero_id: 1, gene_id: 1, pos_id: 1 };
  const heard = [
    [10100007, { id: 1 }, { talent_lv: 2 }],
    [10100008, { ...slot, flag: 1 }, { hero_genes_info: [{ gene_item: { strg_rank: 2 } }, {}] }],
    [10100009, { ...slot, cost_gene_list: [3] }, { hero_genes_info: [{ gene_item: { star_rank: 2 } }, {}] }],
    [10100011, { id: 1, pos_id: 1, item_id: pheromone }, { hero_genes_aff: [{ lv: 1 }, {}] }],
  ] as const;
  for (const [id, request] of heard) ask(id, request);
  const told = client.told.filter(({ id }) => id === 10100012);
  expect(told).toMatchObject(heard.map(([, , hero]) => ({ message: { hero_gene_list: [hero] } })));
});

it('a full store breaks down what arrives without a star, if the player wants it', () => {
  play(Array.from({ length: 200 }, (_, i) => gene(i + 1)));
  const arrive = (star: number) => client.game.change(() => give(client, { genes: [[1001, star, 1, 1]] }));
  expect(() => arrive(0)).toThrow(refused(ErrorCode.GENES_FULL));
  ask(10100014, { if_atuo_resolve: 1 });
  arrive(0);
  expect([held().length, owned(client.player, samples)]).toEqual([200, 5020]);
  expect(() => arrive(1)).toThrow(refused(ErrorCode.GENES_FULL));
});
