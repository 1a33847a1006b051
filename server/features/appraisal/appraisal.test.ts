import { afterEach, expect, it, vi } from 'vitest';
import { chestKinds } from '../../../content/tables/kit/chests';
import { gold } from '../../../content/tables/kit/goods';
import { chests } from '../../../content/tables/kit/odds';
import { smallStore } from '../../../test/smallStore';
import { startGame } from '../../../test/testGame';
import { orderCampaign } from '../../common/campaigns';
import { lettersOf } from '../../common/letters';
import { pay } from '../../common/purse';
import { ErrorCode } from '../../game/ErrorCode';
import campaigns from '../campaigns';
import appraisal from '.';
import { dealChests } from './chests';

afterEach(() => void vi.useRealTimers());

const things = new Set(chestKinds.flatMap(({ holds }) => holds.map(([item]) => item)));

function start(room = 200) {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 1, 12) });
  const st = smallStore({
    cfg_item: Object.fromEntries([gold, ...things].map((id) => [id, {}])),
    cfg_general: { 1: { value: room }, 8: { value: 100 }, 50: { value2: [[gold, 500]] } },
  });
  const heroes = [{ id: 1, hero_id: 1, grade: 31 }];
  const client = startGame({ heroes, assets: { [gold]: 1e9 } }, { features: [campaigns, appraisal], st });
  const { game, player } = client;
  const order = (isOpen: boolean): void => {
    game.change(() => orderCampaign(game, 8, isOpen));
    game.beat();
  };
  order(true);
  return {
    player,
    order,
    beat: () => game.beat(),
    spend: (amount: number) => game.change(() => pay(client, [[gold, amount]])),
    deal: () => client.ask(10480002)?.info_list ?? [],
    open: (stall_id = 0) => client.ask(10480003, { stall_id })?.base_goods_list,
    times: () => client.ask(10480001)?.times,
    pushed: (of: number) => client.told.splice(0).flatMap(({ id, message }) => (id === of ? [message] : [])),
  };
}

it('gives a chance for each sum that is spent meanwhile, and one chest of a deal, whatever answer gets lost', () => {
  const { player, spend, deal, open, times, pushed, order } = start();
  expect(deal).toThrow(`${ErrorCode.NO_APPRAISAL}`);
  spend(1499);
  expect(pushed(10480001).at(-1)).toMatchObject({ times: 2 });
  const dealt = deal();
  expect(dealt).toHaveLength(16);
  expect([deal(), times()]).toEqual([dealt, 2]);
  expect(() => open(99)).toThrow(`${ErrorCode.BAD_REQUEST}`);

  const won = open(dealt[3]);
  expect(player.bag).toMatchObject(won ?? [{}]);
  expect([open(dealt[4]), player.bag.length]).toEqual([won, 1]);
  expect(pushed(10480001).at(-1)).toMatchObject({ times: 1 });

  order(false);
  expect(lettersOf(player)).toMatchObject([{ goods: { items: [[expect.any(Number), expect.any(Number)]] } }]);
  order(true);
  expect(times()).toBe(0);
});

it('keeps the chests of whoever has no room, and opens one for him after the end', () => {
  const { player, spend, deal, open, order, beat, pushed } = start(0);
  spend(500);
  const [chest] = deal();
  expect(() => open(chest)).toThrow(`${ErrorCode.BAG_FULL}`);
  order(false);
  expect(() => open(chest)).toThrow(`${ErrorCode.BAG_FULL}`);
  expect(pushed(10480003)).toEqual([]);
  vi.setSystemTime(Date.now() + 60_000);
  beat();
  beat();
  expect(pushed(10480003)).toEqual([{ base_goods_list: [], base_gene_list: [] }]);
  expect(lettersOf(player)).toMatchObject([{ goods: { items: [[expect.any(Number), expect.any(Number)]] } }]);
});

it('deals chests as often as the help says', () => {
  const draws = dealChests(10_000);
  for (const { effect, shake, percent } of chests) {
    const alike = chestKinds.filter((kind) => kind.effect === effect && kind.shake === shake);
    const share = draws.filter((chest) => alike.some(({ id }) => id === chest)).length / draws.length;
    // five times what chance alone makes of it
    const play = 5 * Math.sqrt((percent / 100) * (1 - percent / 100) * (1 / draws.length));
    expect(Math.abs(share - percent / 100)).toBeLessThan(play);
  }
});
