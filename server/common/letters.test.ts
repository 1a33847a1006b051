import { expect, it } from 'vitest';
import { gold } from '../../content/tables/kit/goods';
import { blade, startGame } from '../../test/testGame';
import { deliver, lettersOf, post } from './letters';

it('bring what finds no room in the bag, all of it', () => {
  const client = startGame({});
  const { game, player, told } = client;
  const reward = (count: number) => ({
    title: ['奖励'],
    goods: {
      items: [
        [gold, 10],
        [blade, count],
      ] as const,
    },
  });
  game.change(() => deliver(client, reward(150)));
  expect([player.assets[gold], player.bag.length, lettersOf(player)]).toEqual([10, 150, []]);
  game.change(() => deliver(client, reward(51)));
  expect([player.assets[gold], player.bag.length]).toEqual([10, 150]);
  expect(lettersOf(player)).toEqual([
    expect.objectContaining({ ...reward(51), isRead: false, isClaimed: false }),
  ]);
  expect(told.at(-1)).toEqual({ id: 10260005, message: { total_count: 1 } });
});

it('push out only those that are done with', () => {
  const { game, player } = startGame({});
  const letters = () => lettersOf(player).map(({ title }) => title[0]);
  game.change(() => {
    for (let i = 0; i < 100; i++) post(game, player.role_id, { title: [`${i}`] });
    const [, second] = lettersOf(player);
    if (second) second.isRead = true;
    post(game, player.role_id, { title: ['new'] });
    post(game, player.role_id, { title: ['newer'] });
  });
  expect(letters().slice(0, 2)).toEqual(['0', '2']);
  expect(letters().slice(-2)).toEqual(['new', 'newer']);
  expect(letters()).toHaveLength(101);
});
