import { expect, it } from 'vitest';
import { startGame } from '../../test/testGame';
import { times } from '../common/counts';
import { readTables } from '../common/tables';
import { ErrorCode } from '../game/ErrorCode';

/** The scout hound: five a week for 60 diamonds each. */
const hound = 10001;

it('sells as often as the goods allow, and all that is asked for or nothing', () => {
  const client = startGame({ assets: { 1: 500 } }, { st: readTables() });
  const { player } = client;
  const buy = (value: number) => client.ask(10340001, { id: hound, value });
  buy(4);
  expect([player.assets[1], player.bag.length]).toEqual([260, 4]);
  expect(() => buy(2)).toThrow(`${ErrorCode.NO_PURCHASE_LEFT}`);
  expect(() => buy(0)).toThrow(`${ErrorCode.BAD_REQUEST}`);
  buy(1);
  expect([player.assets[1], times(client, `goods ${hound}`, 'week')]).toEqual([200, 5]);
});
