import { afterEach, expect, it } from 'vitest';
import { firstKind } from '../content/tables/kit/genes';
import { EAFCompType } from '../src/Bus/Battle/ECS/Const/CompType';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;
afterEach(() => game?.close());

it('a new gene leads to the free slot, where a double tap injects it once; the hero glows with it at once', async () => {
  const heroes = [{ id: 7, hero_id: 1, hero_name: '铁壁', grade: 12 }];
  // for heroes who have grown further than this one
  const genes = [{ id: 1, base_id: firstKind, star_rank: 1, strg_rank: 30, num: 1 }];
  game = await openGame({ as: { heroes, genes, customs_id: 200005 }, allowsOrders: true });
  const { page } = game;
  const player = new Player(page);
  const state = () => ({
    pages: m.gene_m.redot_all(),
    glow: m.gene_m.getRoleGeneUnlockID(7),
    stored: m.gene_m.gene_bag_num,
  });
  /** How those glow who show him in the world. */
  const glows = (info: typeof EAFCompType.RoleInfoComp) =>
    m.ecsCtrl.figuresOf(7).map((figure) => {
      const hero = figure[info]?.info;
      return hero && 'heroInfo' in hero
        ? hero.heroInfo?.geneUnlockId
        : hero && Reflect.get(hero, 'geneUnlockId');
    });
  await page.waitForFunction(() => m.main_m.curViewState !== undefined && m.gene_m.getRoleGene(7));
  await page.evaluate(() => m.maincity_m.show());
  expect(await page.evaluate(state)).toEqual({ pages: 0, glow: '10000', stored: 1 });
  const order = { mg_name: 'get_gene', id: firstKind + 2, num: 1, start_lv: 1, lv: 1 };
  await page.evaluate((order) => m.netMgr.request(10000001, order), order);
  await player.tap('去注射');
  expect(await page.evaluate(() => m.gene_m.redot_gene_injection())).toBe(true);

  // the server knows better how far he has grown
  await page.evaluate(() => Object.assign(m.role_m.getRoleById(7) ?? {}, { grade: 50 }));
  await player.tap('item0#1');
  await player.tap('30级 巨噬基因');
  await player.tap('注射');
  await player.hear('角色等级还不够');
  await player.tap('item0#1');
  await player.tap('1级 夜行基因');
  await player.tap('注射', 2);
  await page.waitForFunction(() => m.gene_m.slotOf(7, 1)?.gene_item?.base_id === 1003);
  await page.evaluate(() => Object.assign(m.role_m.getRoleById(7) ?? {}, { grade: 12 }));
  expect(await page.evaluate(state)).toEqual({ pages: 0, glow: '10001', stored: 1 });
  expect(new Set(await page.evaluate(glows, EAFCompType.RoleInfoComp))).toEqual(new Set(['10001']));
});
