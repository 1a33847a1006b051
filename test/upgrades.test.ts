import type { Page } from 'playwright';
import { afterEach, expect, it } from 'vitest';
import bloodlines from '../content/tables/bloodlines';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;
afterEach(() => game?.close());

/** Health, attack and defence of the first hero, as the server reckons them. */
const attributes = (page: Page) =>
  page.evaluate(async () => {
    m.role_m.setCurShowRoleId(7, 1);
    const all = await m.role_m.getRoleDetails();
    return [11001, 11009, 11012].map((id) => all?.get(id)?.att_value ?? 0);
  });

it('a bloodline wakes to its next rank with the last serum, and pays once for two taps', async () => {
  const heroes = [{ id: 7, hero_id: 1, hero_name: '铁壁', grade: 40 }];
  const [[serum = 0, last = 0] = []] = bloodlines.cfg_bloodstrengthen[1010]?.cost ?? [];
  const bag = [{ id: 1, base_id: serum, num: last }];
  const tasks = { main: 0, last: 310_001 };
  game = await openGame({ as: { heroes, bag, tasks, customs_id: 200_030, bloodlines: { 1000: 10 } } });
  const { page } = game;
  const player = new Player(page);
  await page.waitForFunction(() => m.blood_m.hasBloodCanUp());
  const before = await attributes(page);
  await page.evaluate(() => m.main_m.openViewById(392004));
  await player.tap('升阶', 2);
  await player.find('2阶1级');
  expect(await page.evaluate(() => m.blood_m.levels.value?.blood_list)).toEqual([1011, 2000, 3000]);
  expect(await page.evaluate(() => m.blood_m.hasBloodCanUp())).toBe(false);
  const [health = 0, attack = 0] = before;
  const gained = (row: number, place: number) =>
    bloodlines.cfg_bloodstrengthen[row]?.attributes[place]?.[1] ?? 0;
  const [more, stronger] = [0, 1].map((place) => gained(1011, place) - gained(1010, place));
  expect((await attributes(page)).slice(0, 2)).toEqual([health + (more ?? 0), attack + (stronger ?? 0)]);
});

it('a gene gets a star for others, its bond grows as long as a finger stays, and the rest is broken down', async () => {
  game = await openGame({ as: 'rich' });
  const { page } = game;
  const player = new Player(page);
  const genes = () => page.evaluate(() => m.gene_m.gene_bag_num);
  await page.waitForFunction(() => m.gene_m.redot_gene_merge());
  const before = await genes();
  await page.evaluate(() => m.gene_m.showGeneMerge());
  await player.tap('btn_fuse');
  await player.tap('1级 巨噬基因#1');
  await player.tap('sure_btn');
  await player.tap('btn_fuse');
  await page.waitForFunction((before) => m.gene_m.gene_bag_num === before - 2, before);

  const fed = () => page.evaluate(() => m.bag_m.getBagNumByItemId(21702));
  await page.evaluate(() => m.gene_m.showGeneAffinity());
  const { x, y } = await player.find('btn_affine');
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchEnd') =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchStart' ? [{ x, y }] : [] });
  await player.find('注 入');
  await touch('touchStart');
  await page.waitForFunction(() => m.bag_m.getBagNumByItemId(21702) < 36);
  // the page goes while the finger stays
  await page.evaluate(() => m.gene_m.showGeneStore());
  await player.find('批量分解');
  const left = await fed();
  await page.waitForTimeout(1500);
  expect(await fed()).toBe(left);
  await touch('touchEnd');

  await player.tap('批量分解');
  await player.tap('分 解');
  await page.waitForFunction(() => m.gene_m.gene_bag_num === 0);
});
