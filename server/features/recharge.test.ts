import { afterEach, expect, it, vi } from 'vitest';
import { alloy, diamonds } from '../../content/tables/kit/goods';
import { letters as kinds } from '../../content/tables/kit/letters';
import { signature } from '../../content/tables/kit/vip';
import { startGame } from '../../test/testGame';
import { lettersOf } from '../common/letters';
import { readTables } from '../common/tables';
import { ErrorCode } from '../game/ErrorCode';
import type { PlayerData } from '../game/Players';

afterEach(() => void vi.useRealTimers());

const st = readTables();
const noon = new Date(2026, 5, 1, 12);
const aDay = 86_400_000;

const { purchase: leftOver, parcel } = kinds;

/** A player whom the cashier knows, at noon. */
function start(data: PlayerData = {}) {
  vi.useFakeTimers({ toFake: ['Date'], now: noon });
  const heroes = [{ id: 1, hero_id: 1, grade: 30 }];
  const client = startGame({ heroes, ...data }, { st });
  const { player, game } = client;
  return {
    client,
    player,
    game,
    order: (product_id: number) => client.ask(10420001, { product_id }),
    pushes: (id: number) => client.told.filter((push) => push.id === id).map(({ message }) => message),
    letters: (row: number) =>
      lettersOf(player)
        .filter(({ config_id }) => config_id === row)
        .map(({ title, content, goods }) => [...title, ...content, goods.items]),
    leave: () => game.clients.delete(client),
    arrive: () => {
      game.clients.add(client);
      game.change(() => {
        for (const { arrived } of game.features) arrived?.(client);
      });
    },
  };
}

it('an order brings diamonds, grades and a card, and each morning at five a parcel, also after days away', () => {
  const { player, game, order, pushes, letters, leave, arrive } = start();
  order(2);
  expect([player.vip_grade, player.vip_exp, player.assets[diamonds]]).toEqual([2, 0, 300 + 60]);
  expect(pushes(10440001)).toEqual([{ level: 2, exp: 0, gift_list: [] }]);
  expect(pushes(10540001)).toMatchObject([{ card_info: [{ type: 2, leave_days: 30, goods: [{}, {}] }] }]);

  vi.setSystemTime(new Date(2026, 5, 2, 4, 59, 59));
  game.beat();
  expect(letters(parcel)).toEqual([]);
  vi.setSystemTime(new Date(2026, 5, 2, 5));
  game.beat();
  game.beat();
  // what lies in a letter hasn't been won yet
  expect(pushes(10540001).at(-1)).toMatchObject({ card_info: [{ type: 2, leave_days: 29, goods: [] }] });
  const [, alloyADay = 0] = st.getAllYueKa().get('2')?.daily_reward_prop[0] ?? [];
  expect(letters(parcel)).toEqual([
    [
      '月补给',
      '1',
      [
        [alloy, alloyADay],
        [diamonds, 20],
      ],
    ],
  ]);

  leave();
  vi.setSystemTime(noon.getTime() + 40 * aDay);
  arrive();
  arrive();
  expect(letters(parcel).slice(1)).toEqual([
    [
      '月补给',
      '29',
      [
        [alloy, 29 * alloyADay],
        [diamonds, 29 * 20],
      ],
    ],
  ]);
  expect(pushes(10540001)).toHaveLength(2);
});

it('days of a card add up, and regulars get what is marked for them', () => {
  const { game, order, letters, pushes } = start({ vip_grade: 4 });
  order(2);
  order(2);
  expect(pushes(10540001).at(-1)).toMatchObject({ card_info: [{ leave_days: 60 }] });
  vi.setSystemTime(noon.getTime() + aDay);
  game.beat();
  const { daily_reward_prop = [], daily_reward_currency = [] } = st.getAllYueKa().get('2') ?? {};
  const rewards = [...daily_reward_prop, ...daily_reward_currency].map(([id, count]) => [id, count]);
  expect(letters(parcel)).toEqual([['月补给', '1', rewards]]);
});

it('what came along waits in a letter when the bag is full; an order is refused only where nobody pays', () => {
  const bag = Array.from({ length: 200 }, (_, id) => ({ id: id + 1, base_id: signature, num: 1 }));
  const { player, game, order, letters } = start({ bag });
  order(6);
  expect([player.assets[diamonds], player.bag.length, letters(leftOver).length]).toEqual([6000, 200, 1]);
  expect(() => order(7)).toThrow(`${ErrorCode.BAD_REQUEST}`);
  Object.assign(game.rules, { testPayments: false });
  expect(() => order(1)).toThrow(`${ErrorCode.NO_PAYMENTS}`);
});

it('items raise the grade without a window, its gift is sold once', () => {
  const bag = [{ id: 1, base_id: signature, num: 8 }];
  const { client, player, pushes } = start({ vip_exp: 500, bag, assets: { [diamonds]: 150 } });
  expect(client.ask(10440003, { type: 0, goods_id: signature })).toEqual({ level: 1, exp: 0 });
  expect(pushes(10440001)).toEqual([]);
  expect(() => client.ask(10440003, { type: 1, goods_id: signature })).toThrow(`${ErrorCode.VIP_TOO_LOW}`);
  expect(() => client.ask(10440002, { level: 2 })).toThrow(`${ErrorCode.VIP_TOO_LOW}`);
  expect(client.ask(10440002, { level: 1 })).toEqual({ gift_list: [1] });
  expect(() => client.ask(10440002, { level: 1 })).toThrow(`${ErrorCode.NO_PURCHASE_LEFT}`);
  expect(player.assets[diamonds]).toBe(50);
});
