/*
 * Takes drones through waking, refitting and placing in the browser. The account begins with five
 * kits, five refit boxes and empty slots; after each step the test compares what is left in the
 * bag or which drone stands in which slot.
 */
import { afterEach, expect, it } from 'vitest';
import { droneKits, largeRefitBoxes } from '../content/tables/kit/goods';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;
afterEach(() => game?.close());

it('a drone wakes, takes a step with one box, and changes places with another on the rails', async () => {
  const heroes = [{ id: 7, hero_id: 1, hero_name: '铁壁', grade: 61 }];
  const bag = [droneKits[0], largeRefitBoxes].map((base_id, i) => ({ id: i + 1, base_id, num: 5 }));
  const tasks = { main: 0, last: 310_001 };
  const drones = { steps: { 2: 201 }, slots: [] };
  game = await openGame({ as: { heroes, bag, tasks, customs_id: 200_030, drones } });
  const { page } = game;
  const player = new Player(page);
  const left = (item: number) => page.evaluate((item) => m.bag_m.getBagNumByItemId(item), item);
  // Names of the drones in slots 1 and 2, in this order; undefined for an empty slot.
  const places = () => page.evaluate(() => [1, 2].map((slot) => m.assassin_m.droneIn(slot)?.row.name));
  await page.waitForFunction(() => m.assassin_m.hasItemAssassin());

  await page.evaluate(() => m.main_m.openViewById(392501));
  await player.tap('itemIcon#2');
  await player.tap('激 活', 2);
  await player.find('已激活');
  expect(await left(droneKits[0])).toBe(4);

  await player.tap('无人机改装');
  // With no box laid in, the button has to refuse and say so.
  await player.tap('syntheticBtn');
  await player.hear('先放一个改装箱');
  await player.tap('add_img#1');
  await player.tap('x5');
  await player.tap('确 定');
  await player.tap('syntheticBtn', 2);
  await player.find('1阶改装2级');
  // One of the five boxes is spent although the button was tapped twice.
  expect(await left(largeRefitBoxes)).toBe(4);

  await player.tap('无人机装备');
  await player.tap('btn#1');
  await player.tap('selected#1');
  await player.find('更换');
  await player.tap('btn#2');
  await player.tap('selected#2');
  await page.waitForFunction(() => m.assassin_m.droneIn(2));
  // Both slots are filled by now. Choosing for slot 1 the drone that stands in slot 2 must swap
  // the two, so the names come out reversed and neither slot runs empty.
  const before = await places();
  await player.tap('btn#1');
  await player.tap('selected#2');
  await page.waitForFunction((first) => m.assassin_m.droneIn(2)?.row.name === first, before[0]);
  expect(await places()).toEqual(before.toReversed());
});
