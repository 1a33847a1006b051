/*
 * Makes better gear out of several equal pieces in the browser, once from the bag and once from
 * what heroes wear. Each test opens its own game through start with just the goods it needs,
 * drives the screens with a Player, and then compares the client's item counts.
 */
import { afterEach, expect, it } from 'vitest';
import { alloy, gold } from '../content/tables/kit/goods';
import { gearItem } from '../content/tables/kit/growth';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;
afterEach(() => game?.close());

const [helmet, better] = [gearItem(1, 3, 2), gearItem(1, 4, 2)];
const [blade, betterBlade] = [gearItem(1, 4, 6), gearItem(1, 5, 6)];

/**
 * The score equals the id, so pieces of the same item still differ from each other.
 */
const piece = (id: number, base_id: number, num = 1) => ({ id, base_id, num, score: id });
const heroes = [7, 8].map((id, i) => ({
  id,
  hero_id: i + 1,
  hero_name: ['铁壁', '赤刃'][i] ?? '',
  grade: 14,
}));
/**
 * What rest holds is spread last and so adds to the account or replaces a default; the forge test
 * adds the worn gear this way.
 */
const start = (bag: readonly ReturnType<typeof piece>[], rest = {}) =>
  openGame({
    as: {
      heroes,
      bag: [...bag],
      assets: { [gold]: 1_000_000 },
      tasks: { main: 0, last: 311_136 },
      customs_id: 200_015,
      ...rest,
    },
  });
/** How many of each item the client knows of. */
const counts = (...items: readonly number[]) =>
  game.page.evaluate((items) => items.map((item) => m.bag_m.getBagNumByItemId(item)), items);

it('three helmets, one chosen by hand, make a better one; two taps pay once, and the dots go out', async () => {
  game = await start([1, 2, 3, 4, 5].map((id) => piece(id, helmet)));
  const { page } = game;
  const player = new Player(page);
  await page.waitForFunction(() => m.compose_m.hasItemCompose());
  // the way from the bag ends on the recipe
  await page.evaluate(() => m.bag_m.showBag());
  await page.evaluate((helmet) => m.bag_m.showDetail(1, helmet, 0), helmet);
  await player.tap('合成');
  await player.tap('黎明头盔');
  // One helmet short of a choice: the recipe is refused until the pieces are laid in.
  await player.tap('合 成');
  await player.hear('材料不足');
  await player.tap('紫色');
  await player.tap('选择#2');
  await player.tap('自动选择');
  await player.tap('合 成', 2);
  await player.find('合成成功');
  // Five helmets less the three used leave two, and one better one has come. Two are too few for
  // another, so the dot has to go out as well.
  expect(await counts(helmet, better)).toEqual([2, 1]);
  await page.waitForFunction(() => !m.compose_m.hasItemCompose());
});

it('of two heroes who wear the same the chosen one gives his weapon, and two taps forge once', async () => {
  // Hero 7 wears blade 1 and hero 8 blade 2, both at place 6; the bag itself holds no blade.
  const worn = heroes.map(({ id: hid }, i) => ({ ...piece(i + 1, blade), hid, pos: 6 }));
  game = await start([piece(9, alloy, 900)], { worn });
  const { page } = game;
  const player = new Player(page);
  await page.waitForFunction(() => m.forge_m.getActiveNum() === 1);
  await page.evaluate(() => m.composeForge_m.showComposeForgeEquipUIView());
  await player.tap('橙色');
  await player.find('穿戴中 铁壁');
  await player.tap('选择#2');
  await player.tap('打 造', 2);
  await player.find('打造成功');
  // Hero 8 still wears his blade, yet the count is 0, because worn pieces are not part of it. The
  // new blade lies in the bag, and hero 7 is left without one.
  expect(await counts(blade, betterBlade)).toEqual([0, 1]);
  await page.waitForFunction(() => m.role_m.getRoleEquipBySlot(8, 6) && !m.role_m.getRoleEquipBySlot(7, 6));
});
