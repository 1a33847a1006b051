import { afterEach, beforeEach, expect, it } from 'vitest';
import { type Game, openGame } from './openGame';

let game: Game;
beforeEach(async () => {
  game = await openGame({
    as: { nickname: '收藏家', assets: { 1: 77 }, heroes: [{ hero_id: 2, grade: 9 }] },
  });
});
afterEach(() => game?.close());

it('players play as they were written down, each time anew, and several at once', async () => {
  const whoPlays = () => [m.YMain.nickName, m.role_m.getRolesArr()?.map(({ grade }) => grade)];
  const other = await game.openSeat('hour', 2);
  expect(await game.page.evaluate(whoPlays)).toEqual(['收藏家', [9]]);
  expect(await other.evaluate(whoPlays)).toEqual(['老兵2', [21, 20, 18, 15]]);
});
