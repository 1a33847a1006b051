import { expect, it } from 'vitest';
import { alloy, diamonds, gold } from '../../content/tables/kit/goods';
import { list } from '../../content/tables/kit/list';
import { blade, gene, startGame } from '../../test/testGame';
import { ErrorCode } from '../game/ErrorCode';
import { give, pay } from './purse';

const rich = () => startGame({ assets: { 1: 50, 2: 1000, 3: 0, 4: 0 } });

it.each([-5, 0, 0.5, Number.NaN, 2 ** 53])('moves no %d of anything', (amount) => {
  const client = rich();
  const refused = expect.objectContaining({ code: ErrorCode.BAD_REQUEST });
  const attempts = [
    () => pay(client, [[diamonds, 10]], amount),
    () => pay(client, [[diamonds, amount]]),
    () => give(client, { items: [[diamonds, amount]] }),
    () => give(client, { genes: [[gene, 1, 1, amount]] }),
  ];
  for (const attempt of attempts) expect(() => client.game.change(attempt)).toThrow(refused);
  expect([client.player.assets[diamonds], client.told]).toEqual([50, []]);
});

it('moves nothing that has no row', () => {
  const client = rich();
  const refused = expect.objectContaining({ code: ErrorCode.BAD_REQUEST });
  expect(() => client.game.change(() => give(client, { items: [[19_999, 1]] }))).toThrow(refused);
  expect(() => client.game.change(() => give(client, { genes: [[19_999, 1, 1, 1]] }))).toThrow(refused);
});

it('takes all of a price or nothing, and tells what is left', () => {
  const client = rich();
  const { game, player, told } = client;
  game.change(() => give(client, { items: [[alloy, 30]] }));
  game.change(() => pay(client, list([alloy, 5], [gold, 100]), 3));
  expect(told.slice(1)).toEqual([
    { id: 10010005, message: { asset: [{ asset_type: 2, asset_num: 700 }] } },
    {
      id: 10030002,
      message: expect.objectContaining({ goods_msg: [expect.objectContaining({ base_id: alloy, num: 15 })] }),
    },
  ]);
  expect(() => game.change(() => pay(client, list([gold, 100], [alloy, 5]), 4))).toThrow(
    expect.objectContaining({ code: ErrorCode.NO_MATERIAL }),
  );
  expect([player.assets[gold], player.bag]).toEqual([700, [expect.objectContaining({ num: 15 })]]);
});

it('fills the bag and not more; what is there already still joins its stack', () => {
  const client = rich();
  const { game, player } = client;
  game.change(() =>
    give(client, {
      items: list([alloy, 1], [blade, 199]),
    }),
  );
  expect(new Set(player.bag.map(({ id }) => id)).size).toBe(200);
  expect(() =>
    game.change(() =>
      give(client, {
        items: list([diamonds, 5], [blade, 1]),
      }),
    ),
  ).toThrow(expect.objectContaining({ code: ErrorCode.BAG_FULL }));
  game.change(() => give(client, { items: [[alloy, 5]] }));
  expect([player.assets[diamonds], player.bag.length, player.bag[0]?.num]).toEqual([50, 200, 6]);
});
