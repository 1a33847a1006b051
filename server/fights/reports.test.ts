import { expect, onTestFinished, test, vi } from 'vitest';
import { FightLogUtil } from '#src/Bus/Battle/ECS/Systems/AutoFightSys/FightLogUtil';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { LOG_LEVEL } from '#src/Torv/TorvCore/utils/ELog';
import { SeededRandom } from '#src/Torv/TorvCore/utils/MathUtil';
import { smallStore } from '../../test/smallStore';
import { compare } from '../../tools/fights/compare';
import { randomFight } from '../../tools/fights/randomFight';
import { Dice, randomTables } from '../../tools/fights/randomTables';
import { readTables } from '../common/tables';
import { type Fight, writeReport } from './writeReport';

const game = readTables();

function draw(seed: number): { st: Lookups; fight: Fight; dice: Dice } {
  const random = new SeededRandom();
  random.seed = seed;
  const dice = new Dice(random);
  const st = seed % 2 ? game : smallStore(randomTables(dice));
  return { st, fight: randomFight(st, dice), dice };
}

test.each(Array.from({ length: 30 }, (_, i) => i + 1))(
  'a client that replays a report comes to the same numbers, wherever its figures walk (%i)',
  (seed) => {
    const { st, fight, dice } = draw(seed);
    expect(compare(st, fight, dice).difference).toBeUndefined();
  },
);

test('a seed gives the same report again after other fights', () => {
  const { st, fight } = draw(5);
  const first = writeReport(st, fight);
  for (let seed = 6; seed < 12; seed++) {
    const other = draw(seed);
    writeReport(other.st, other.fight);
  }
  expect(writeReport(st, fight)).toEqual(first);
  expect(writeReport(st, { ...fight, seed: 1 })).not.toEqual(first);
});

test('the log check finds nothing where client and server agree', () => {
  const log = vi.spyOn(ELog, 'log').mockReturnValue();
  onTestFinished(() => {
    FightLogUtil.openLog = false;
    log.mockRestore();
  });
  FightLogUtil.openLog = true;
  for (let seed = 2; seed < 8; seed++) {
    const { st, fight, dice } = draw(seed);
    compare(st, { ...fight, rounds: 50, withLog: true }, dice);
  }
  const red = log.mock.calls.filter(([, , , color, level]) => color === 'red' && level === LOG_LEVEL.INFO);
  expect(red).toEqual([]);
  expect(log.mock.calls.length).toBeGreaterThan(1000);
});
