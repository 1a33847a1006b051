import type { Rows } from '#src/Its/tables';
import { type BodyName, bodies, borrowed } from './kit/bodies';
import { join, series } from './kit/series';

/** Somebody on a map who waits for squads; it says what it said at work. */
type Waiting = readonly [name: string, says: string, body: BodyName];

const apron: readonly Waiting[] = [
  ['门卫', '登记一下。', 'keeper'],
  ['交警', '靠边停车。', 'driver'],
  ['裁判', '时间到。', 'teacher'],
  ['厨师长', '趁热。', 'purser'],
];
const garden: readonly Waiting[] = [
  ['花匠', '埋深一点。', 'forester'],
  ['救生员', '不许下水。', 'pilot'],
  ['摄影师', '看这里，笑一个。', 'surveyor'],
];

/** Targets of the nine exams: an ordinary enemy, the first of a horde, a boss. */
const exams: readonly (readonly BodyName[])[] = [
  ['security', 'walker', 'keeper'],
  ['loader', 'porter', 'driver'],
  ['patrol', 'stinger', 'meterReader'],
  ['carrier', 'rat', 'surveyor'],
  ['sentry', 'sweeper', 'marshaller'],
  ['lightsOut', 'hound', 'pilot'],
  ['welder', 'crab', 'forester'],
  ['brute', 'walker', 'purser'],
  ['patrol', 'hound', 'teacher'],
];

/** They take turns. */
const inTurn = (all: readonly Waiting[]) => (n: number) => {
  const [monstername, says, body] = all[(n - 1) % all.length] ?? ['', '', 'walker'];
  return { monstername, monstertype: 3, desc: `「${says}」`, ...borrowed(body) };
};

export default {
  /** Bosses by the points at which they stand; their strength comes with their fights. */
  cfg_monster: {
    ...series(710002, 710012, (id) => inTurn(apron)(id - 710000)),
    ...series(740001, 740012, (id) => inTurn(garden)(id - 740000)),
    ...join(
      exams.map((targets, exam) =>
        Object.fromEntries(
          targets.map((body, i) => [
            750011 + exam * 10 + i,
            { monstername: bodies[body].name, monstertype: 3, ...borrowed(body) },
          ]),
        ),
      ),
    ),
  },
} satisfies Rows;
