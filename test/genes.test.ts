import { afterEach, expect, it } from 'vitest';
import { gold, samples } from '../content/tables/kit/goods';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;
afterEach(() => game?.close());

const gene = (id: number, base_id: number) => ({
  id,
  base_id,
  star_rank: 1,
  strg_rank: 1,
  limit_id: 0,
  num: 1,
});

it('a double tap opens one slot, which takes a gene, and that grows by as much as the page has said', async () => {
  game = await openGame({
    as: {
      heroes: [{ id: 7, hero_id: 1, hero_name: '铁壁', grade: 30 }],
      bag: [{ id: 1, base_id: samples, num: 500 }],
      assets: { [gold]: 1_000_000 },
      genes: [gene(21, 1002)],
      heroGenes: [{ hid: 7, slots: [{ gene: null, lv: 0, exp: 0 }] }],
      customs_id: 200030,
    },
  });
  const { page } = game;
  const player = new Player(page);
  await page.waitForFunction(() => m.gene_m?.getRoleGene(7) && m.role_m.getRoleById(7)?.attrlist);
  await page.evaluate(() => m.main_m.openViewById(390302));
  await player.tap('unlock_btn', 2);
  await player.tap('前往解锁');
  await player.find('talent');
  // the tabs have names like those of the slots
  await player.tap('item1#1');
  await player.tap('1级 猎手基因');
  await player.tap('注射');
  await player.tap('确 定');
  await page.waitForFunction(() => m.gene_m.slotOf(7, 2)?.gene_item?.id === 21);
  expect(await page.evaluate(() => m.gene_m.getRoleGene(7)?.talent_lv)).toBe(2);
  await page.evaluate(() => m.gene_m.showGeneStrong());

  /** Health, attack and defence as the player reads them. */
  const panel = () =>
    page.evaluate(async () => {
      await m.equip_m.loadPanel(7);
      const all = new Map(
        m.role_m.getRoleById(7)?.attrlist?.map(({ att_id, att_value }) => [att_id, att_value]),
      );
      return [11003, 11011, 11014].map((id) => all.get(id) ?? 0);
    });
  const before = await panel();
  await player.tap('开启快速强化');
  await player.find('进化10级');
  const promised = await page.evaluate(
    () => Reflect.get(Object(m.uiMgr.sigUICache.get('GeneStrongUIView')?.ui), 'in_panel').text,
  );
  await player.tap('进化10级');
  await page.waitForFunction(() => m.gene_m.slotOf(7, 2)?.gene_item?.strg_rank === 11);
  const [health, attack, defence] = (await panel()).map((value, i) => value - (before[i] ?? 0));
  expect(promised).toBe(`铁卫实际提升：生命+${health}  攻击+${attack}  防御+${defence}`);
});
