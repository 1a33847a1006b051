import { afterEach, beforeEach, it } from 'vitest';
import { alloy } from '../content/tables/kit/goods';
import { gearItem } from '../content/tables/kit/growth';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;

const [boots, weapon] = [gearItem(1, 1, 4), gearItem(1, 1, 6)];

beforeEach(async () => {
  const heroes = [{ id: 7, hero_id: 1, hero_name: '铁壁', grade: 4 }];
  const bag = [boots, weapon, alloy].map((base_id, i) => ({
    id: i + 1,
    base_id,
    num: base_id === alloy ? 500 : 1,
    score: 10,
  }));
  // the fight for the first stage would begin by itself
  game = await openGame({ as: { nickname: '老枭', heroes, bag, customs_id: 200_005 } });
});
afterEach(() => game?.close());

it('what is put on and taken off shows everywhere at once; a refused strengthening leaves the button free', async () => {
  const { page } = game;
  const player = new Player(page);
  const power = () => m.role_m.getRoleById(7)?.h_power ?? 0;
  await page.waitForFunction(() => m.equip_m.getIfDot(7) && m.role_m.getRoleById(7)?.h_power);
  const before = await page.evaluate(power);
  // the page of his gear has never been open
  await page.evaluate(() => m.equip_m.model.wearAllEquipsProto(7));
  await page.waitForFunction(
    (before) => !m.equip_m.displayRedDot() && (m.role_m.getRoleById(7)?.h_power ?? 0) > before,
    before,
  );
  await page.evaluate(() => m.equip_m.unWear(6, 7));
  await page.waitForFunction(() => m.equip_m.displayRedDot());
  await page.evaluate(() => m.equip_m.wear(2, 7));
  await page.waitForFunction(() => !m.equip_m.displayRedDot());

  // he seems to have grown, but the server knows better
  await page.evaluate(() => Object.assign(m.role_m.getRoleById(7) ?? {}, { grade: 50 }));
  let sendHeads = () => {};
  const headsMayCome = new Promise<void>((settle) => {
    sendHeads = settle;
  });
  await page.route('**/RoleHeadListView-*', async (route) => {
    await headsMayCome;
    await route.continue();
  });
  await player.tap('锻造');
  await player.tap('btn_strong');
  await page.waitForFunction(() => m.forge.getStrongId(7, 6) % 1000 === 1);
  await player.tap('btn_strong');
  await player.hear('角色等级还不够');
  await player.tap('equips_l');
  // the squad's heads come late, and leave the player's choice alone
  sendHeads();
  await player.find('role_list');
  await player.tap('btn_strong');
  await page.waitForFunction(() => m.forge.getStrongId(7, 4) % 1000 === 1);
});
