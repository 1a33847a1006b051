/*
 * Spends materials on three kinds of growth: bloodlines, genes and soul machines. Each test
 * prepares a bag, acts by taps or a held finger, and then compares the counts and levels in the
 * page's modules with what should have been paid and gained. The held finger is sent through a CDP
 * session, because touching and lifting must be separate steps with other actions between them.
 */
import type { Page } from 'playwright';
import { afterEach, expect, it } from 'vitest';
import bloodlines from '../content/tables/bloodlines';
import { rods, tapes } from '../content/tables/kit/goods';
import { gearItem } from '../content/tables/kit/growth';
import { Player } from '../tools/play/Player';
import { framesPass } from './framesPass';
import { type Game, openGame } from './openGame';

let game: Game;
afterEach(() => game?.close());

/** Health, attack and defence of the first hero, as the server reckons them. */
const attributes = (page: Page) =>
  page.evaluate(async () => {
    m.role_m.setCurShowRoleId(7, 1);
    const all = await m.role_m.getRoleDetails();
    // The values come in the order of these ids, and a missing one counts as 0.
    return [11001, 11009, 11012].map((id) => all?.get(id)?.att_value ?? 0);
  });

it('a bloodline wakes to its next rank with the last serum, and pays once for two taps', async () => {
  const heroes = [{ id: 7, hero_id: 1, hero_name: '铁壁', grade: 40 }];
  // Takes item and amount from the first cost of row 1010. The defaults turn a missing row into
  // zeros instead of an exception here.
  const [[serum = 0, last = 0] = []] = bloodlines.cfg_bloodstrengthen[1010]?.cost ?? [];
  // The bag holds just enough for one step, so nothing is left for a second.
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
  // The new row replaces the old one, so the hero gains only the difference. If row 1010 gave 100
  // and row 1011 gave 130, 30 would be added.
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
  // The fusion has to leave exactly two genes fewer in the bag.
  await page.waitForFunction((before) => m.gene_m.gene_bag_num === before - 2, before);

  const fed = () => page.evaluate(() => m.bag_m.getBagNumByItemId(21702));
  await page.evaluate(() => m.gene_m.showGeneAffinity());
  const { x, y } = await player.reach('btn_affine');
  const finger = await page.context().newCDPSession(page);
  // The end of a touch is sent with an empty list, as no finger remains on the screen.
  const touch = (type: 'touchStart' | 'touchEnd') =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchStart' ? [{ x, y }] : [] });
  await player.reach('注 入');
  await touch('touchStart');
  // Feeding must be under way before the page changes, or the check below would prove nothing.
  await page.waitForFunction(() => m.bag_m.getBagNumByItemId(21702) < 36);
  // the page goes while the finger stays
  await page.evaluate(() => m.gene_m.showGeneStore());
  await player.find('批量分解');
  const left = await fed();
  // The finger is still down during these frames. An unchanged count shows that feeding ended with
  // its page and not with the touch.
  await framesPass(page, 10);
  expect(await fed()).toBe(left);
  await touch('touchEnd');

  await player.tap('批量分解');
  await player.tap('分 解');
  await page.waitForFunction(() => m.gene_m.gene_bag_num === 0);
});

it('a soul machine takes tapes as long as a finger stays, and what is refined stays with its hero', async () => {
  const heroes = [7, 8].map((id, i) => ({ id, hero_id: i + 1, hero_name: '', grade: 78 }));
  const bag = [tapes, rods].map((base_id, i) => ({ id: i + 1, base_id, num: 8 }));
  // Both heroes wear the same kind of gear in slot 7, under the ids 17 and 18, so a result given
  // to the wrong hero would show.
  const worn = [7, 8].map((hid) => ({ id: 10 + hid, hid, pos: 7, base_id: gearItem(7, 1, 7) }));
  const tasks = { main: 0, last: 310_001 };
  game = await openGame({ as: { heroes, bag, worn, tasks, customs_id: 200_090 } });
  const { page } = game;
  const player = new Player(page);
  const finger = await page.context().newCDPSession(page);
  // Puts the finger down and leaves it there until lift() is called.
  const press = async (thing: string) => {
    const touchPoints = [await player.reach(thing)];
    await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  };
  const lift = () => finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  // Several tapes may go between two looks at the bag, so an exact count could be missed.
  const fedTo = (left: number) =>
    page.waitForFunction(([item, left]) => m.bag_m.getBagNumByItemId(item) <= left, [tapes, left] as const);

  await page.waitForFunction(() => m.soulEquip.showSoulEquipViewRed());
  await page.evaluate(() => m.soulEquip.showSoulEquipView());
  await player.find('……');
  await press('btn_sure');
  await player.find('「穹环即将坠落。」');
  await fedTo(6);
  // the page goes while the finger stays
  await page.evaluate(() => m.common_tab.hideETabView());
  // The view opens again with the first finger still down; only after it is lifted does a new
  // press use up the remaining tapes.
  await page.evaluate(() => m.soulEquip.showSoulEquipView());
  await lift();
  await press('btn_sure');
  await fedTo(0);
  await player.find('材料不足');
  await lift();
  await player.find('+1');
  expect(await page.evaluate(() => m.soulEquip.getSoulEquipCurExpById(1))).toBe(7);

  await page.evaluate(() => m.mecha.showMechaMainView(7));
  await player.tap('btn_purify', 2);
  // The other hero is chosen without waiting for the answer, which must still go to hero 7.
  await page.evaluate(() => m.common_tab.selectRoleByHid(8));
  // One of the eight rods is gone, although the button was tapped twice.
  await page.waitForFunction((item) => m.bag_m.getBagNumByItemId(item) === 7, rods);
  const refined = () =>
    page.evaluate(() => [7, 8].map((hid) => m.role_m.getRoleEquipBySlot(hid, 7)?.refine_attr.length));
  // The rods and the gear are waited for separately, so the comparison doesn't depend on which of
  // them changes first.
  await page.waitForFunction(() => m.role_m.getRoleEquipBySlot(7, 7)?.refine_attr.length === 1);
  expect(await refined()).toEqual([1, 0]);
  await player.find('0%');
});
