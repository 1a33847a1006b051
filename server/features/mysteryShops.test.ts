/*
 * Looks at the trader's shops through requests: what lies on a shelf, how buying, a new day or an
 * order slip changes it, and when shops open. start sets the clock to noon and gives a hero of
 * grade 32, for whom shops 1 and 4 are open and shop 2 is not. Goods are picked by chance, so the
 * cases compare shelves with each other and not with fixed ids.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { diamonds, honour, orderSlip } from '../../content/tables/kit/goods';
import { startGame } from '../../test/testGame';
import { readTables } from '../common/tables';
import { ErrorCode } from '../game/ErrorCode';
import type { PlayerData } from '../game/Players';

const st = readTables();
const [market, arena] = [1, 4];

afterEach(() => void vi.useRealTimers());

function start(data: PlayerData = {}) {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 1, 12) });
  const heroes = [{ id: 7, hero_id: 1, grade: 32 }];
  const client = startGame({ heroes, assets: { [diamonds]: 5000, [honour]: 5000 }, ...data }, { st });
  const look = (shop_id: number) => client.ask(10050001, { shop_id })?.item_list ?? [];
  return {
    client,
    player: client.player,
    look,
    ids: (shop_id: number) => look(shop_id).map(({ id = 0 }) => id),
    buy: (shop_id: number, id: number) => client.ask(10050002, { shop_id, id }),
    refresh: (shop_id: number) => client.ask(10050003, { shop_id }),
  };
}

it('offers nine goods a day, two of them rare, and one of each', () => {
  const { player, look, ids, buy } = start();
  const goods = ids(arena);
  // Looking again must not fill the shelf anew.
  expect(ids(arena)).toEqual(goods);
  const rows = goods.map((id) => st.getMallGoodsItem(id));
  // Things are compared by what they contain, since one thing may have several rows at different
  // prices.
  expect([new Set(rows.map((row) => row?.counts[0])).size, rows.filter((row) => row?.rare).length]).toEqual([
    9, 2,
  ]);
  const [id = 0] = goods;
  const [money = 0, price = 0] = st.getMallGoodsItem(id)?.price ?? [];
  expect(buy(arena, id)).toMatchObject({ item_info: { id, item_bought: 1 } });
  expect([money, player.assets[honour]]).toEqual([honour, 5000 - price]);
  expect(() => buy(arena, id)).toThrow(`${ErrorCode.NO_PURCHASE_LEFT}`);
  // At five the next day begins: the shelf is filled without yesterday's goods, and its higher run
  // makes purchases count from 0 again.
  vi.setSystemTime(new Date(2026, 5, 2, 5));
  expect(look(arena).some(({ item_bought }) => item_bought)).toBe(false);
  expect(ids(arena)).not.toContain(id);
  expect(() => buy(arena, id)).toThrow(`${ErrorCode.GOODS_GONE}`);
});

it('brings other goods for an order slip, into that shop alone', () => {
  // The single slip pays for one refresh; the second one is refused.
  const { player, ids, buy, refresh } = start({ bag: [{ id: 9, base_id: orderSlip, num: 1 }] });
  const [here, there] = [ids(market), ids(arena)];
  const other = refresh(market)?.item_list?.map(({ id = 0 }) => id) ?? [];
  expect(other.filter((id) => here.includes(id))).toEqual([]);
  expect([ids(market), ids(arena), player.bag]).toEqual([other, there, []]);
  expect(() => refresh(market)).toThrow(`${ErrorCode.NO_MATERIAL}`);
  // Goods of the arena can't be bought by naming the market.
  expect(() => buy(market, there[0] ?? 0)).toThrow(`${ErrorCode.GOODS_GONE}`);
  // Neither refusal may have changed the shelf.
  expect(ids(market)).toEqual(other);
});

it('opens its shops one after the other', () => {
  const { client, player, look } = start();
  expect(() => look(2)).toThrow(`${ErrorCode.BAD_REQUEST}`);
  // Raising the grade within change lets the server notice that more shops are open and push the
  // list unasked.
  client.game.change(() => {
    for (const hero of player.heroes) hero.grade = 50;
  });
  const shops = [1, 2, 4, 5].map((shop_id) => ({ shop_id }));
  expect(client.told.find(({ id }) => id === 10050004)?.message).toMatchObject({ shop_info: shops });
  expect(look(2)).toHaveLength(9);
});
