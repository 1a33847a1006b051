import { afterEach, expect, it } from 'vitest';
import bloodlines from '../content/tables/bloodlines';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;
afterEach(() => game?.close());

it('a bloodline wakes to its next rank with the last serum, and pays once for two taps', async () => {
  const heroes = [{ id: 7, hero_id: 1, hero_name: '铁壁', grade: 40 }];
  const [[serum = 0, last = 0] = []] = bloodlines.cfg_bloodstrengthen[1010]?.cost ?? [];
  const bag = [{ id: 1, base_id: serum, num: last }];
  game = await openGame({ as: { heroes, bag, bloodlines: { 1000: 10 }, customs_id: 200030 } });
  const { page } = game;
  const player = new Player(page);
  const level = () => m.blood_m.levels.value?.blood_list[0];
  const power = () => m.role_m.getRoleById(7)?.h_power ?? 0;
  await page.waitForFunction(() => m.blood_m.hasBloodCanUp() && m.role_m.getRoleById(7)?.h_power);
  const before = await page.evaluate(power);
  await page.evaluate(() => m.main_m.openViewById(392004));
  await player.tap('升阶');
  const { x, y } = await player.find('upBtn');
  await page.touchscreen.tap(x, y);
  await player.find('2阶1级');
  await page.waitForFunction((before) => (m.role_m.getRoleById(7)?.h_power ?? 0) > before, before);
  expect(await page.evaluate(level)).toBe(1011);
  expect(await page.evaluate(() => m.blood_m.hasBloodCanUp())).toBe(false);
});
