import { afterEach, expect, it, vi } from 'vitest';
import { firstStage } from '#src/Const/firstStage';
import { diamonds, gold } from '../../content/tables/kit/goods';
import { gearItem } from '../../content/tables/kit/growth';
import { startGame } from '../../test/testGame';
import { Deed, progress } from '../common/deeds';
import { readTables } from '../common/tables';
import { now } from '../game/clock';
import { ErrorCode } from '../game/ErrorCode';
import { startingGoods } from '../game/PlayerRecord';
import type { PlayerData } from '../game/Players';

const st = readTables();
const { drop_gold = 0, drop_exp = 0 } = st.getBattleItem(firstStage) ?? {};
const full = 720 * drop_gold;

afterEach(() => void vi.useRealTimers());

/** A player who has been away for a day. */
function start(data: PlayerData = {}) {
  const then = now() - 86_400;
  const heroes = [{ id: 7, hero_id: 1, hero_name: '阿灰', grade: 10 }];
  const client = startGame({ heroes, idle: { taken_at: then, filled_at: then }, ...data }, { st });
  const ask = (id: number) => client.ask(id, { id: 0 });
  return { client, player: client.player, look: () => ask(10040012), take: () => ask(10040009) };
}

it('the box pays for half a day, once, and then stays closed for a while', () => {
  const { player, look, take } = start();
  expect(look()).toMatchObject({ arward_list: { award_asset: [{ asset_num: full }] } });
  take();
  expect([player.assets[gold], player.bag.length > 0]).toEqual([full, true]);
  expect(take).toThrow(`${ErrorCode.TOO_MANY_REQUESTS}`);
  expect(look()).toMatchObject({ arward_exp: 0, arward_list: { award_goods: [] } });
  expect(player.assets[gold]).toBe(full);
});

it('a full bag leaves all of it in the box', () => {
  const bag = Array.from({ length: 200 }, (_, i) => ({ ...startingGoods, id: i + 1, base_id: 22006 }));
  const { player, look, take } = start({ bag });
  const { arward_exp, arward_list } = look() as { arward_exp: number; arward_list: object };
  expect(take).toThrow(`${ErrorCode.BAG_FULL}`);
  expect([player.assets[gold], player.exper_pool]).toEqual([0, 0]);
  expect(look()).toMatchObject({ arward_exp, arward_list });
});

it('the pool takes what fits, and the rest waits in the box', () => {
  const { player, look, take } = start({ exper_pool: (st.GetRoleRankLimit(10) ?? 0) - 1000 });
  const { arward_exp: found } = look() as { arward_exp: number };
  take();
  expect(player.exper_pool).toBe(st.GetRoleRankLimit(10));
  expect(look()).toMatchObject({ arward_exp: found - 1000 });
});

const hound = gearItem(1, 3, 1);

it.for([
  ['a card', 10030010, { id: 1, hero_id: 0 }],
  ['a pet', 10060001, { id: 2, hid: 7, eid: 2 }],
  ['a guild', 10200002, { faction_name: '北风' }],
] as const)('%s counts from then on, not for the hours before', ([, id, request]) => {
  const bag = [30101, hound].map((base_id, i) => ({ id: i + 1, base_id }));
  const { client, look } = start({ bag, assets: { [diamonds]: 10_000 } });
  vi.spyOn(client, 'mayUse').mockReturnValue(true);
  client.ask(id, request);
  expect(look()).toMatchObject({ arward_exp: 720 * drop_exp });
  expect(client.heard(10040007)).toMatchObject({ exp_income: expect.any(Number) });
});

it('a pet that has run out counts for the time that it lasted', () => {
  const valid_time = now() - 86_400 + 6 * 3600;
  const { look } = start({ worn: [{ hid: 7, pos: 1, base_id: hound, valid_time }] });
  expect(look()).toMatchObject({ arward_exp: Math.floor(720 * drop_exp * 1.1) });
});

it('the income that shows falls once a card has run out', () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 10, 12) });
  const { client } = start({ bag: [{ id: 1, base_id: 30101 }] });
  client.ask(10030010, { id: 1, hero_id: 0 });
  const income = () => Reflect.get(client.heard(10040007) ?? {}, 'exp_income');
  const more = income();
  vi.setSystemTime(new Date(2026, 5, 11, 13));
  client.game.beat();
  expect(income()).toBeLessThan(more);
});

it('a clock that was ahead keeps the box closed for no longer than usual', () => {
  const ahead = now() + 86_400;
  const { take } = start({ idle: { taken_at: ahead, filled_at: ahead } });
  expect(take).toThrow(`${ErrorCode.TOO_MANY_REQUESTS}`);
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 3_600_000 });
  expect(take()).toEqual({});
});

it('newcomers find the box open, with the first coins in it', () => {
  const { player, take } = start({ idle: {} });
  take();
  expect(player.assets[gold]).toBeGreaterThan(0);
  expect(take).toThrow(`${ErrorCode.TOO_MANY_REQUESTS}`);
});

it('counts no more waves than a squad can beat, and sends the next one after each', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const { client } = start();
  for (let wave = 0; wave < 200; wave++) expect(client.ask(10040005, {})).toMatchObject({ hb: { num: 3 } });
  expect(progress(client, { deed: Deed.kill })).toBe(50 * 3);
  vi.setSystemTime(Date.now() + 60_000);
  client.ask(10040005, {});
  expect(progress(client, { deed: Deed.kill })).toBe(51 * 3);
});
