import { expect, it } from 'vitest';
import { diamonds } from '../../content/tables/kit/goods';
import { blade, startGame } from '../../test/testGame';
import { lettersOf, post } from '../common/letters';
import { ErrorCode } from '../game/ErrorCode';
import { startingGoods } from '../game/PlayerRecord';
import type { PlayerData } from '../game/Players';

function start(bag: PlayerData['bag'] = []) {
  const client = startGame({ bag });
  const { game, player } = client;
  const ask = (id: number, request: object) => client.ask(id, request);
  const send = (...items: [id: number, count: number][]) =>
    game.change(() => post(game, player.role_id, { title: ['a'], goods: { items } }));
  return { player, ask, send, letters: () => lettersOf(player) };
}

it('pays a letter once, however often its answer gets lost, and throws none away that has something in it', () => {
  const { player, ask, send, letters } = start();
  send([diamonds, 5]);
  const [{ id: mail_id } = { id: 0 }] = letters();
  expect(() => ask(10260003, { mail_id })).toThrow(`${ErrorCode.LETTER_NOT_EMPTY}`);
  for (let i = 0; i < 2; i++) expect(ask(10260004, { mail_id })).toEqual({ mail_id });
  expect(player.assets[diamonds]).toBe(5);
  ask(10260006, { type: 0 });
  // nobody has read it
  expect(letters()).toHaveLength(1);
  ask(10260002, { mail_id });
  ask(10260006, { type: 0 });
  expect(letters()).toHaveLength(0);
});

it('takes all that there is room for, and says why something stays', () => {
  const { player, ask, send, letters } = start(
    Array.from({ length: 200 }, (_, i) => ({ ...startingGoods, id: i + 1, base_id: blade })),
  );
  send([blade, 1]);
  send([diamonds, 5]);
  expect(ask(10260006, { type: 1 })).toEqual({ res: { result: ErrorCode.BAG_FULL } });
  expect([player.assets[diamonds], player.bag.length]).toEqual([5, 200]);
  // what has been emptied isn't new any more
  expect(letters()).toMatchObject([
    { isClaimed: false, isRead: false },
    { isClaimed: true, isRead: true },
  ]);
});
