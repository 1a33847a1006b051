import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { alloy, diamonds } from '../../../content/tables/kit/goods';
import { gearItem } from '../../../content/tables/kit/growth';
import { startGame, type TestClient } from '../../../test/testGame';
import { Deed, progress } from '../../common/deeds';
import { give } from '../../common/purse';
import { readTables } from '../../common/tables';
import { ErrorCode } from '../../game/ErrorCode';
import { startingGoods } from '../../game/PlayerRecord';
import equipment from '.';

const st = readTables();
const [weapon, better] = [gearItem(1, 1, 6), gearItem(1, 3, 6)];
const late = gearItem(9, 1, 6);
const hid = 7;

let client: TestClient;
const ask = (id: number, request: object) => client.ask(id, request);

beforeEach(() => {
  const heroes = [{ id: hid, hero_id: 1, hero_name: '阿灰', grade: 10 }];
  const bag = [weapon, better, late, alloy].map((base_id, i) => ({
    id: i + 1,
    base_id,
    num: i < 3 ? 1 : 50,
    score: i + 1,
  }));
  client = startGame({ heroes, bag }, { st });
});

afterEach(() => void vi.useRealTimers());

it('what a hero wears makes him stronger, and what he wore lies in the bag again', () => {
  const before = client.player.fighting;
  ask(10060001, { hid, eid: 1 });
  const withWeapon = client.player.fighting;
  ask(10060003, { hid });
  expect(withWeapon).toBeGreaterThan(before);
  expect(client.player.fighting).toBeGreaterThan(withWeapon);
  expect(client.player.bag.map(({ id }) => id).sort()).toEqual([1, 3, 4]);
  expect(() => ask(10060001, { hid, eid: 3 })).toThrow(`${ErrorCode.LEVEL_TOO_LOW}`);
  ask(10060002, { hid, pos: 6 });
  expect(client.player.fighting).toBe(before);
});

it('a piece counts as put on once, whoever wears it', () => {
  const worn = () => progress(client, { deed: Deed.wear });
  const before = worn();
  for (let again = 0; again < 3; again++) {
    ask(10060001, { hid, eid: 1 });
    ask(10060002, { hid, pos: 6 });
  }
  expect(worn()).toBe(before + 1);
});

it('a place is strengthened for alloy, as far as the hero has grown, and passes it on to the next piece', () => {
  ask(10060001, { hid, eid: 1 });
  expect(ask(10060008, { hid, pos: 6 })).toMatchObject({ hid, pos: 6, strong_id: 1001 });
  ask(10060001, { hid, eid: 2 });
  expect(ask(10020002, { hid })).toMatchObject({ equip_list: [{ id: 2, pos: 6, strg_num: 1001 }] });
  expect(client.player.bag.find(({ base_id }) => base_id === alloy)?.num).toBeLessThan(50);
  expect(() => {
    for (;;) ask(10060008, { hid, pos: 6 });
  }).toThrow(/^refused/);
});

it('an empty place takes a pet, though that makes nobody stronger', () => {
  const hound = gearItem(1, 3, 1);
  client.game.change(() => give(client, { items: [[hound, 1]] }));
  ask(10060003, { hid });
  expect(ask(10020002, { hid })).toMatchObject({
    equip_list: expect.arrayContaining([expect.objectContaining({ item_id: hound, pos: 1 })]),
  });
});

it('the furnace takes gear alone', () => {
  expect(() => ask(10060005, { item_list: [{ id: 4 }] })).toThrow(`${ErrorCode.NOT_TO_USE}`);
  const { melting_exp } = ask(10060005, { item_list: [{ id: 1 }, { id: 2 }] }) as { melting_exp: number };
  expect(melting_exp).toBeGreaterThan(0);
  expect(client.player.bag.map(({ id }) => id)).toEqual([3, 4]);
});

it('a pet that has run out is renewed for the price of a new one, wherever it is', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const hound = gearItem(1, 3, 1);
  client.game.change(() => {
    client.player.bag.push({ ...startingGoods, id: 9, base_id: hound, num: 1, valid_time: 1 });
    client.player.assets[diamonds] = 100;
  });
  const renew = (item_id: number) => ask(10060012, { only_id: 9, item_id, num: 1 });
  expect(ask(10060011, { id: 9 })).toEqual({ is_activity: 1, time: 0 });
  expect(() => renew(10002)).toThrow(`${ErrorCode.BAD_REQUEST}`);
  renew(10001);
  expect(ask(10060011, { id: 9 })).toEqual({ is_activity: 1, time: 7 * 86_400 });
  ask(10060001, { hid, eid: 9 });
  expect(() => renew(10001)).toThrow(`${ErrorCode.NO_DIAMONDS}`);
});

it('what is strengthened stays as it is from one login to the next, also beside a pet', () => {
  client.game.change(() =>
    client.player.bag.push({ ...startingGoods, id: 9, base_id: gearItem(1, 3, 1), num: 1 }),
  );
  ask(10060001, { hid, eid: 9 });
  ask(10060008, { hid, pos: 6 });
  const before = ask(10060007, { hid });
  client.game.change(() => equipment.welcome(client));
  expect(ask(10060007, { hid })).toEqual(before);
});
