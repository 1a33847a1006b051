/*
 * Plays the wishing machine through a test client: prices, room, rewards for luck, moving prizes
 * into the bag, closing and odds. Before each test a new game starts at noon with 3000 diamonds,
 * and the campaign is ordered open by hand, whatever its calendar says. The short helpers ask the
 * server or read the player's live state, so a value that is needed for comparison has to be taken
 * before the next request.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GetStatus } from '#src/Bus/Pray/PrayConst';
import { alloy, diamonds } from '../../../content/tables/kit/goods';
import { wishes } from '../../../content/tables/kit/odds';
import { startGame, type TestClient } from '../../../test/testGame';
import { orderCampaign } from '../../common/campaigns';
import { lettersOf } from '../../common/letters';
import { Place, stacksIn } from '../../common/stacks';
import { readTables } from '../../common/tables';
import { ErrorCode } from '../../game/ErrorCode';
import { startingGoods } from '../../game/PlayerRecord';

const st = readTables();
const { CAN_GET, CAN_NOT_GET, HAS_GET } = GetStatus;
let client: TestClient;

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 1, 12) });
  client = startGame({ heroes: [{ id: 1, hero_id: 1, grade: 31 }], assets: { [diamonds]: 3000 } }, { st });
  order(true);
});
afterEach(() => void vi.useRealTimers());

function order(isOpen: boolean): void {
  client.game.change(() => orderCampaign(client.game, 9, isOpen));
  // The order takes effect with a beat of the game, so tests can go on right after this.
  client.game.beat();
}
const wish = (times: number) => client.ask(10490002, { times });
const look = () => client.ask(10490001);
const store = () => stacksIn(client.player, Place.wishes);
const money = () => client.player.assets[diamonds];

/** Lays so many stacks of the same thing into a place. */
function fill(place: Place, count: number): void {
  // Ids differ within one call, and all stacks are alloy, which lets them join with each other and
  // with alloy that was won.
  const stacks = Array.from({ length: count }, (_, i) => ({ ...startingGoods, id: 1e6 + i, base_id: alloy }));
  client.game.change(() => void stacksIn(client.player, place).push(...stacks));
}

it('grants one wish a day for nothing, and all others for diamonds', () => {
  expect(look()).toMatchObject({ free_draw_times: 1, draw_times: 0, lucky_value: 0 });
  expect(wish(1)?.add_depot).toHaveLength(1);
  expect(money()).toBe(3000);
  wish(1);
  expect(wish(10)?.add_depot).toHaveLength(10);
  // The second single wish and the ten cost 300 together; 1 + 1 + 10 stacks lie in the store, and
  // 12 wishes at 10 each make 120 luck.
  expect([money(), store().length]).toEqual([2700, 12]);
  expect(look()).toMatchObject({ free_draw_times: 0, draw_times: 12, lucky_value: 120 });
  // The next morning the free wish is back, while the wishes of the run still count.
  vi.setSystemTime(new Date(2026, 5, 2, 5));
  expect(look()).toMatchObject({ free_draw_times: 1, draw_times: 12 });
});

it('takes nothing for ten wishes that its store has no room for', () => {
  // With 102 stacks there is room for one more, but not for ten.
  fill(Place.wishes, 102);
  expect(() => wish(10)).toThrow(`${ErrorCode.STORAGE_FULL}`);
  expect([money(), store().length, look()?.draw_times]).toEqual([3000, 102, 0]);
  wish(1);
  expect(store()).toHaveLength(103);
});

it('gives each reward for luck once', () => {
  const claim = () => client.ask(10490003, { luck: 100 });
  const states = () => look()?.lucky_reward?.map(({ status }) => status);
  expect(claim).toThrow(`${ErrorCode.NOT_DUE}`);
  wish(10);
  expect(states()).toEqual([CAN_GET, CAN_NOT_GET, CAN_NOT_GET, CAN_NOT_GET]);
  claim();
  // A second claim raises no error, so the unchanged bag has to prove that it brought nothing.
  const before = JSON.stringify(client.player.bag);
  claim();
  expect(JSON.stringify(client.player.bag)).toBe(before);
  expect(states()?.[0]).toBe(HAS_GET);
});

it('moves into the bag what fits, and joins it with its like', () => {
  fill(Place.wishes, 3);
  // No further stack fits into the bag, so alloy can come in by joining, and everything else stays
  // behind.
  fill(Place.bag, 200);
  wish(10);
  // Counted before the move and with the three stacks laid in: if two of the ten prizes are alloy,
  // 5 go and 8 of 13 stay.
  const alike = store().filter(({ base_id }) => base_id === alloy).length;
  client.ask(10490005);
  expect(store()).toHaveLength(13 - alike);
  expect(client.player.bag).toHaveLength(200);
});

it('tells each stack once that has come into the bag', () => {
  fill(Place.wishes, 3);
  // Forgets what was told earlier, so that find meets the message of this move. Three stacks must
  // arrive there as a single one of 3.
  client.told.length = 0;
  client.ask(10490005);
  expect(client.told.find(({ id }) => id === 10030002)?.message).toMatchObject({
    location: Place.bag,
    goods_msg: [{ base_id: alloy, num: 3 }],
  });
});

it('sends what it holds and what was due when it closes, and begins anew', () => {
  wish(10);
  // Adds up pieces and not stacks, because the letter merges equal items.
  const held = store().reduce((sum, { num }) => sum + num, 0);
  // Ten wishes make 100 luck, so exactly one reward is due and its number is added to the pieces
  // held.
  const [[, luck] = []] = st.table.cfg_wishingwell.rows.get('1')?.luck_award ?? [];
  order(false);
  const [letter] = lettersOf(client.player);
  const sent = letter?.goods.items?.reduce((sum, [, num]) => sum + num, 0);
  expect([sent, store().length]).toEqual([held + (luck ?? 0), 0]);
  const gone = client.told.flatMap(({ id, message }) => (id === 10030002 ? [message] : [])).at(-1);
  expect(gone).toMatchObject({ location: 3, goods_msg: Array(10).fill({ num: 0 }) });
  expect(() => wish(1)).toThrow(`${ErrorCode.CAMPAIGN_OVER}`);
  order(true);
  expect(look()).toMatchObject({ draw_times: 0, log: [], depot: [] });
  // A run without a wish leaves nothing to send, so the letter of the first run stays the sole
  // one.
  order(false);
  expect(lettersOf(client.player)).toHaveLength(1);
});

it('keeps to its odds over ten thousand wishes', () => {
  const all = [...wishes.best, ...wishes.others];
  // The count expected below holds only if the percentages add up to 100.
  expect(all.reduce((sum, [, percent]) => sum + percent, 0)).toBeCloseTo(100);
  const won = new Map<number, number>();
  client.game.change(() => {
    for (let i = 0; i < 1000; i++) {
      // Diamonds are refilled and the store is emptied in each round; otherwise wishes would soon
      // be refused.
      client.player.assets[diamonds] = 300;
      for (const { base_id } of wish(10)?.add_depot ?? [])
        won.set(Number(base_id), (won.get(Number(base_id)) ?? 0) + 1);
      store().length = 0;
    }
  });
  for (const [[item], percent] of all) {
    // Of 10,000 wishes, a prize of 4 percent should come 400 times; the square root is 20, so it
    // may be off by less than 100.
    const expected = 100 * percent;
    // five times the usual deviation
    expect(Math.abs((won.get(item) ?? 0) - expected)).toBeLessThan(5 * Math.sqrt(expected));
  }
});
