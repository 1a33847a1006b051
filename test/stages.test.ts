/*
 * Wins one stage by tapping through the screen, from the field into the fight and back. The battle
 * id and the diamonds are read from the running page before and after, so the two readings show
 * what the victory changed.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';
import { fightLimit } from './patience';

let game: Game;

beforeEach(async () => {
  const squad = [
    { hero_id: 1, hero_name: '阿灰', grade: 45 },
    { hero_id: 2, hero_name: '小刀', grade: 45 },
  ];
  game = await openGame({ as: { heroes: squad, customs_id: 200003 } });
});
afterEach(() => game?.close());

const progress = () => [m.battle_m.getCurBattleId(), m.YMain.Diamond] as const;

it('a player beats a stage, sees what it brings, and is back in the field with the next one open', async () => {
  const { page } = game;
  const player = new Player(page, fightLimit);
  await player.tap('攻占领地');
  const [stage, diamonds] = await page.evaluate(progress);
  await player.tap('进入战斗');
  await player.find('恭喜您占领');
  await player.tap('确 定');
  await player.tap('攻占领地');
  await player.find('进入战斗');
  // The button for the next fight has been found by now, so the second reading belongs to the
  // field after the victory.
  const [next, more] = await page.evaluate(progress);
  expect(next).toBe(stage + 1);
  expect(more).toBeGreaterThan(diamonds);
});
