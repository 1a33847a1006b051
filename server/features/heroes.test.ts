import { expect, it } from 'vitest';
import { startGame } from '../../test/testGame';
import { give } from '../common/purse';
import { readTables } from '../common/tables';

it('tells attributes and fight power once after a change that moved them, whatever moved them', () => {
  const client = startGame(
    { heroes: [{ id: 1, hero_id: 1, hero_name: '阿灰', grade: 1 }] },
    { st: readTables() },
  );
  const { game, player, told } = client;
  const before = player.fighting;
  game.change(() => {
    for (const hero of player.heroes) {
      hero.grade += 1;
      hero.grade += 1;
    }
  });
  expect(told.map(({ id }) => id)).toEqual([10020008, 10010006]);
  expect(player.fighting).toBeGreaterThan(before);
  expect(told[1]?.message).toEqual({ fighting: player.fighting });

  game.change(() => give(client, { items: [[2, 5]] }));
  expect(told.map(({ id }) => id)).toEqual([10020008, 10010006, 10010005]);
});
