import type { Rows } from '#src/Its/tables';
import { type BodyName, bodies, borrowed } from './kit/bodies';
import { join } from './kit/series';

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

export default {
  /** Those who wait for exams; their strength comes with them. */
  cfg_monster: join(
    exams.map((targets, exam) =>
      Object.fromEntries(
        targets.map((body, i) => [
          750011 + exam * 10 + i,
          { monstername: bodies[body].name, monstertype: 3, ...borrowed(body) },
        ]),
      ),
    ),
  ),
} satisfies Rows;
