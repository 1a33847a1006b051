import { afterEach, expect, it, vi } from 'vitest';
import { diamonds, honour } from '../../content/tables/kit/goods';
import { startGame } from '../../test/testGame';
import { genesOf } from '../common/genes';
import { readTables } from '../common/tables';
import { ErrorCode } from '../game/ErrorCode';
import type { PlayerData } from '../game/Players';

const st = readTables();

/** The scout hound: five a week for 60 diamonds each. */
const hound = 10001;
/** A patrol box every eight hours, for 20 diamonds. */
const patrolBox = 10023;
/** A gene for the first class: one a day for 60 honour. */
const gene = 20001;

afterEach(() => void vi.useRealTimers());

function start(data: PlayerData = {}) {
  const client = startGame({ assets: { [diamonds]: 500, [honour]: 100 }, ...data }, { st });
  return {
    ...client,
    player: client.player,
    buy: (id: number, value = 1) => client.ask(10340001, { id, value }),
    bought: () => client.ask(10340002, { id: 0 })?.buy_list,
  };
}

it('sells as often as the goods allow, and all that is asked for or nothing', () => {
  const { player, buy, bought } = start();
  buy(hound, 4);
  expect([player.assets[diamonds], player.bag.length]).toEqual([260, 4]);
  expect(() => buy(hound, 2)).toThrow(`${ErrorCode.NO_PURCHASE_LEFT}`);
  expect(() => buy(hound, 0)).toThrow(`${ErrorCode.BAD_REQUEST}`);
  buy(hound);
  expect(player.assets[diamonds]).toBe(200);
  expect(bought()).toMatchObject([{ goods_id: hound, goods_value: 5 }]);
});

it('forgets a purchase once its time has passed', () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 1, 12) });
  const { buy, bought } = start();
  buy(patrolBox);
  expect(bought()).toEqual([{ goods_id: patrolBox, goods_value: 1, timestamp: Date.now() / 1000 }]);
  expect(() => buy(patrolBox)).toThrow(`${ErrorCode.NO_PURCHASE_LEFT}`);
  vi.setSystemTime(new Date(2026, 5, 1, 20));
  expect(bought()).toEqual([]);
  buy(patrolBox);
});

it('sells a chain of gifts one by one, gives the extra one, and begins anew at five', () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 1, 12) });
  const { player, buy, bought } = start();
  expect(() => buy(2)).toThrow(`${ErrorCode.NO_PURCHASE_LEFT}`);
  for (const gift of [1, 2, 3, 4]) buy(gift);
  expect(player.assets[diamonds]).toBe(500 - 60);
  expect(() => buy(4)).toThrow(`${ErrorCode.NO_PURCHASE_LEFT}`);
  expect(bought()?.every(({ timestamp = 0 }) => timestamp > 0)).toBe(true);
  vi.setSystemTime(new Date(2026, 5, 2, 5));
  expect(bought()).toEqual([]);
  buy(1);
});

it('sells genes for honour, to who has a hero of their class and room for them', () => {
  const heroes = [{ id: 7, hero_id: 2, grade: 20 }];
  expect(() => start({ heroes }).buy(gene)).toThrow(`${ErrorCode.GENE_UNFIT}`);
  const { player, buy } = start({ heroes: [{ id: 7, hero_id: 1, grade: 20 }] });
  buy(gene);
  expect([player.assets[honour], genesOf(player).length]).toEqual([40, 1]);
});
