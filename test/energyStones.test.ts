/*
 * Follows one hole of a hero's energy stones through the browser: a stone goes in, the hole is
 * strengthened twice, and a better stone takes over. After the main steps the test compares the
 * list of holes that the client holds, so that what the screen shows and what is stored are both
 * checked.
 */
import { afterEach, expect, it } from 'vitest';
import { stoneItem } from '../content/tables/kit/energyStones';
import { drills, shards } from '../content/tables/kit/goods';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;
afterEach(() => game?.close());

it('a stone is absorbed, strengthened and exchanged for a better one, which finds the level of its hole', async () => {
  const [fuse, better] = [stoneItem(1, 1, 3), stoneItem(1, 3, 4)];
  game = await openGame({
    as: {
      heroes: [{ id: 7, hero_id: 1, hero_name: '铁壁', grade: 50 }],
      bag: [
        { id: 1, base_id: shards, num: 500 },
        { id: 2, base_id: drills, num: 1 },
      ],
      stones: {
        bag: [
          { id: 21, item_id: fuse },
          { id: 22, item_id: better },
        ],
      },
      tasks: { main: 0, last: 310_001 },
      customs_id: 200_060,
    },
  });
  const { page } = game;
  const player = new Player(page);
  // Hole, stone and stored level of each hole the hero has; the stone is 0 where the hole is
  // empty.
  const holes = () =>
    page.evaluate(() =>
      m.energystone_m
        .getEnergyEquipDataByHid(7)
        ?.stone_list.map(({ hole_id, id, strong_lv }) => [hole_id, id, strong_lv]),
    );
  await page.waitForFunction(() => m.energystone_m.redDotInsert());
  await page.evaluate(() => m.main_m.openViewById(392011));
  await player.tap('box1');
  await player.tap('攻击+8');
  await player.tap('吸 收', 2);
  await player.find('+1');
  expect(await holes()).toEqual([
    [2, 21, 0],
    [3, 0, 0],
  ]);

  await player.tap('能量石强化');
  // Two quick taps raise the level once, from +1 to +2. The screen shows one more than the stored
  // level, so +3 below stands for 2.
  await player.tap('强  化', 2);
  await player.find('+2');
  // the server strengthens, but nobody hears of it
  await page.evaluate(() => {
    // Replaces request for a single call: the message goes out, but its answer is turned into the
    // time-out callback. The client must still arrive at +3, the level the server has reached.
    const { netMgr } = m;
    const request = netMgr.request.bind(netMgr);
    netMgr.request = (id, payload, _, onTimeOut) => {
      request(id, payload, () => onTimeOut?.());
      netMgr.request = request;
    };
  });
  await player.tap('强  化');
  await player.find('+3');
  expect(await holes()).toContainEqual([2, 21, 2]);

  await player.tap('能量石解锁');
  await player.tap('解  锁', 2);
  await page.waitForFunction(() => m.bag_m.getBagNumByItemId(22701) === 0);

  await player.tap('能量石吸收');
  await player.tap('box1');
  await player.tap('卸 下');
  // Two stones in the bag again mean that the first has come back.
  await page.waitForFunction(() => m.energystone_m.bagData?.stone_list.length === 2);
  await player.tap('box1');
  await player.tap('生命+165');
  await player.tap('吸 收');
  await player.find('+3');
  // Stone 22 was not strengthened itself; it has level 2 because the level belongs to hole 2. Hole
  // 1 is the newly unlocked one.
  expect(await holes()).toEqual([
    [2, 22, 2],
    [3, 0, 0],
    [1, 0, 0],
  ]);
});
