/*
 * Follows the suit gears from the bag into the pieces and back again. An order puts three gears
 * into the bag, taps turn them into three pieces of the first hero, and a piece taken apart
 * returns one gear. After each stage, state() compares the pieces and the dots with what the
 * remaining gears allow.
 */
import { afterEach, expect, it } from 'vitest';
import { gears } from '../content/tables/kit/goods';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;
afterEach(() => game?.close());

it('three gears light the way to the suits, make three pieces, and leave no dot behind', async () => {
  const heroes = [1, 2].map((id) => ({ id, hero_id: id, hero_name: '铁壁', grade: 41 }));
  const tasks = { main: 0, last: 310_001 };
  game = await openGame({ as: { heroes, tasks, customs_id: 200_054 }, allowsOrders: true });
  const { page } = game;
  const player = new Player(page);
  const give = (num: number) => {
    const order = { mg_name: 'get_item', id: gears, num, start_lv: 0, lv: 0 };
    return page.evaluate((order) => m.netMgr.request(10000001, order), order);
  };
  /** Pieces that are made, hero by hero; and whether the main screen, the heads and a piece have dots. */
  const state = () =>
    page.evaluate(() => ({
      made: m.equipbuild_m.suits.value?.list.map(({ parts }) => parts.filter((id) => id % 100).length),
      dots: [
        m.equipbuild_m.ShowMainCitySuitDot(),
        ...[1, 2].map((hid) => m.equipbuild_m.getRoleDotByUid(hid)),
      ],
    }));
  const raise = async (piece: string, times = 1) => {
    await player.tap(piece);
    await player.tap('前往升阶', times);
    await player.tap('升 级', times);
  };
  await page.waitForFunction(() => m.equipbuild_m.suits.value);
  expect(await state()).toEqual({ made: [0, 0], dots: [false, false, false] });
  await give(3);
  await page.waitForFunction(() => m.equipbuild_m.ShowMainCitySuitDot());
  expect((await state()).dots).toEqual([true, true, true]);

  await player.tap('更多');
  await player.tap('套装');
  for (const [i, piece] of ['equip_main', 'equip_next', 'equip_10'].entries()) {
    // Each button is tapped twice. Three gears still have to yield three pieces, so a doubled tap
    // must not use up a second gear.
    await raise(piece, 2);
    const made = i + 1;
    // The next piece waits until this one has a level, so that every step starts from a settled
    // count.
    await page.waitForFunction(
      (made) => m.equipbuild_m.piecesOf(1, 'general').filter(({ level }) => level).length === made,
      made,
    );
  }
  await page.waitForFunction(() => !m.equipbuild_m.ShowMainCitySuitDot());
  expect(await state()).toEqual({ made: [3, 0], dots: [false, false, false] });
  await raise('equip_11');
  await player.find('材料不足');
  await player.tap('btn_close');

  // somebody has taken the piece apart elsewhere
  await player.tap('equip_main');
  await player.tap('拆 解');
  // The module is called directly while the question is still open, so the confirmation below asks
  // for a piece that is already apart.
  await page.evaluate(() => m.equipbuild_m.split(1, 'general', 601));
  await player.tap('确 认');
  await player.hear('请求有误');
  // Exactly one gear is back, although the splitting was asked for twice.
  await page.waitForFunction((gears) => m.bag_m.getBagNumByItemId(gears) === 1, gears);
  expect(await state()).toEqual({ made: [2, 0], dots: [true, true, true] });
});
