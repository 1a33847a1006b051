import { expect, onTestFinished, test, vi } from 'vitest';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import { FightLogUtil } from '#src/Bus/Battle/ECS/Systems/AutoFightSys/FightLogUtil';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { LOG_LEVEL } from '#src/Torv/TorvCore/utils/ELog';
import { SeededRandom } from '#src/Torv/TorvCore/utils/MathUtil';
import { smallStore } from '../../test/smallStore';
import { compare } from '../../tools/fights/compare';
import { randomFight } from '../../tools/fights/randomFight';
import { Dice, randomTables } from '../../tools/fights/randomTables';
import type { Member } from '../common/squad';
import { readTables } from '../common/tables';
import { features } from '../features';
import { heroesOf } from './anyFight';
import { type Fight, writeReport } from './writeReport';

const { Fighter } = EAFCompType;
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

test('health and energy keep their bounds; a fighter whose buffs have ended is what he was without them', () => {
  for (let seed = 2; seed < 30; seed += 2) {
    const { st, fight } = draw(seed);
    const before = new Map<number, object>();
    const watch: Fight['watch'] = (fighters) => {
      for (const [number, { [Fighter]: fighter }] of fighters) {
        if (!fighter) continue;
        const { now_hp, hp, now_power, power, shield } = fighter.baseData;
        expect([now_hp <= hp, now_power >= 0, now_power <= power, shield >= 0]).not.toContain(false);
        if (fighter.isDead || fighter.buffState.buffMap.size > 0) continue;
        const now = { ...fighter.baseData, now_hp: 0, now_power: 0, shield: 0 };
        expect(now).toEqual(before.get(number) ?? now);
        before.set(number, now);
      }
    };
    writeReport(st, { ...fight, watch });
  }
});

/** Guard and shooter, as strong as they are at a level. */
const pair = (level: number) => heroesOf({ st: game, features }, { classes: [1, 5], level });
const field = { mapId: 403105, seed: 7 };

test('the winner is who stands at the end', () => {
  for (const level of [1, 30]) {
    let standing: (number | undefined)[] = [];
    const watch: Fight['watch'] = (fighters) => {
      standing = [...fighters.values()].flatMap(({ [Fighter]: fighter }) =>
        fighter?.isDead ? [] : fighter?.campType,
      );
    };
    const { war_res, bs } = writeReport(game, {
      ...field,
      heroes: pair(level),
      enemies: [602004],
      watch,
    });
    expect(bs?.length).toBeLessThan(550);
    expect([war_res, new Set(standing)]).toEqual(level === 30 ? [1, new Set([1])] : [2, new Set([2])]);
  }
});

test.each([[[1, 5]], [[3, 1, 2]], [[1, 2, 3, 4, 5]]])(
  'of two equal squads of %j neither has the better end',
  (classes) => {
    const [heroes = [], enemies = []] = [1, 11].map((id) =>
      heroesOf({ st: game, features }, { classes, level: 40 }, id),
    );
    const ends = Array.from({ length: 100 }, (_, seed) =>
      writeReport(game, { ...field, heroes, enemies, seed }),
    );
    const decided = ends.filter(({ bs = [] }) => bs.length < 550);
    const won = decided.filter(({ war_res }) => war_res === 1);
    expect(Math.abs(won.length / decided.length - 0.5)).toBeLessThan(0.1);
  },
);

test('heroes go on with the health they have left, and the fallen take no part', () => {
  const [guard, shooter] = pair(30);
  if (!guard || !shooter) return expect.fail();
  const worn = (member: Member, health: number) => ({
    ...member,
    attributes: new Map([...member.attributes, [11004, health]]),
  });
  const first: (number | undefined)[][] = [];
  const heroes = [worn(guard, 0), worn(shooter, 77)];
  const watch: Fight['watch'] = (fighters) =>
    first.push(Array.from(fighters.values(), ({ [Fighter]: fighter }) => fighter?.baseData.now_hp));
  writeReport(game, { ...field, heroes, enemies: [600803], rounds: 1, watch });
  expect(first).toEqual([[77, expect.any(Number)]]);
});

test('waves come one after the other; a fight that takes too long is lost', () => {
  const fight = { ...field, heroes: pair(60), enemies: [600803], waves: [[600804, 600803], [600803]] };
  const { war_res, bs = [] } = writeReport(game, fight);
  const joined = bs.flatMap(({ pch = [] }) => pch.map(({ cc }) => [cc?.wid, cc?.mid]));
  expect(joined).toEqual([
    [4, 600804],
    [5, 600803],
    [6, 600803],
  ]);
  expect(war_res).toBe(1);
  expect(writeReport(game, { ...fight, rounds: bs.length - 1 }).war_res).toBe(2);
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
