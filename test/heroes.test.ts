import { afterEach, beforeEach, expect, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;
beforeEach(async () => {
  // experience for one level, and the two stages that bring another hero
  game = await openGame({
    as: { heroes: [{ hero_id: 1, hero_name: '阿灰', grade: 9 }], exper_pool: 2000, customs_id: 200003 },
  });
});
afterEach(() => game?.close());

const squad = () => m.role_m.getRolesArr()?.map(({ role_id, grade }) => [role_id, grade]);

it('a hero rises as far as his rank lets him, and is joined by another', async () => {
  const { page } = game;
  const player = new Player(page);
  await player.tap('exp_pool');
  await player.tap('升 级');
  await player.find('前往进阶');
  await player.tap('返回');

  // the free place stands behind the two plus signs of the money
  await player.tap('add#3');
  await player.tap('创 建');
  await page.waitForFunction(() => m.role_m.getRolesNum() === 2);
  expect(await page.evaluate(squad)).toEqual([
    [1, 10],
    [expect.any(Number), 7],
  ]);
});
