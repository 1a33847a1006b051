import { afterEach, expect, it, vi } from 'vitest';
import { diamonds } from '../../content/tables/kit/goods';
import { startGame } from '../../test/testGame';
import { lettersOf } from '../common/letters';
import { cardsOf } from '../common/supplyCards';
import { readTables } from '../common/tables';
import { ErrorCode } from '../game/ErrorCode';
import type { PlayerData } from '../game/Players';

afterEach(() => void vi.useRealTimers());

const day = 86_400_000;
const monday = new Date(2026, 5, 1, 12);

function start(data: PlayerData = {}) {
  vi.useFakeTimers({ toFake: ['Date'], now: monday });
  const heroes = [{ id: 1, hero_id: 1, grade: 8 }];
  const client = startGame({ heroes, assets: { [diamonds]: 100 }, ...data }, { st: readTables() });
  const ask = (id: number, request: object) => client.ask(id, request);
  return {
    client,
    look: () => ask(10090001, {}),
    sign: () => ask(10090002, {}),
    total: (reward: number) => ask(10090003, { reward }),
    code: (redeem_code: string) => ask(10020010, { redeem_code }),
  };
}

it('signs a day for nothing, and sells only days that were missed', () => {
  const { client, look, sign } = start();
  expect(look()).toMatchObject({ flag: 0, sign_num: 0, repair_num: 0 });
  expect(sign()).toMatchObject({ flag: 1, sign_num: 1, repair_num: 0 });
  expect(sign).toThrow(`${ErrorCode.NO_DAY_MISSED}`);
  vi.setSystemTime(monday.getTime() + 2 * day);
  expect(look()).toMatchObject({ flag: 0, sign_num: 1, repair_num: 1 });
  expect(sign()).toMatchObject({ flag: 1, sign_num: 2, repair_num: 1 });
  expect(client.player.assets[diamonds]).toBe(100);
  // the third day gives back what a missed one costs
  expect(sign()).toMatchObject({ flag: 1, sign_num: 3, repair_num: 0 });
  expect(client.player.assets[diamonds]).toBe(100);
  expect(sign).toThrow(`${ErrorCode.NO_DAY_MISSED}`);
});

it('a total pays once; what is left when the next cycle begins comes by mail', () => {
  const since = monday.setHours(5, 0, 0, 0) / 1000 - 29 * 86_400;
  const { client, look, sign, total } = start({ signIn: { since, signed: 29 } });
  expect(() => total(5)).toThrow(`${ErrorCode.NOT_DUE}`);
  sign();
  // the last day brings a card for a week of parcels
  expect(cardsOf(client.player)).toMatchObject({ 1: { days: 7 } });
  const before = client.player.assets[diamonds] ?? 0;
  expect(total(5)).toMatchObject({ reward_num: [5] });
  expect(total(5)).toMatchObject({ reward_num: [5] });
  expect(client.player.assets[diamonds]).toBe(before + 100);
  vi.setSystemTime(monday.getTime() + 3 * day);
  expect(look()).toMatchObject({ flag: 0, sign_num: 0, repair_num: 2, reward_num: [] });
  expect(lettersOf(client.player).at(-1)?.goods.items).toHaveLength(4);
});

it('takes a code once, however it is written, and lets nobody guess on', () => {
  const { client, code } = start();
  Object.assign(client.game.rules, { giftCodes: new Map([['SOUP', 30002]]) });
  expect(code(' so up ')).toEqual({});
  expect(client.player.bag).toMatchObject([{ base_id: 30002, num: 1 }]);
  expect(() => code('SOUP')).toThrow(`${ErrorCode.CODE_USED}`);
  for (let i = 0; i < 10; i++) expect(code('SOAP')).toEqual({ res: { result: ErrorCode.WRONG_CODE } });
  expect(() => code('SOAP')).toThrow(`${ErrorCode.TOO_MANY_CODES}`);
});
