/*
 * Fights random squads against the monster waves of each row in `cfg_instanceBrushMonster` and
 * prints a table of kills. A row gives two lines, one for its opening level and one for nine
 * levels higher, with a column for each share of strength. `killsIn` works out a cell: it fights
 * ten times, counts the dead of both sides and sums them up as text.
 */
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import type { Lookups } from '#src/Bus/Store/Lookups';
import type { IT_instanceBrushMonster } from '#tables';
import { features } from '../../server/features';
import { heroesOf, type Squad } from '../../server/fights/anyFight';
import { writeReport } from '../../server/fights/writeReport';
import { squadOf } from './balance';
import type { Dice } from './randomTables';

const repeats = 10;
const shares = [1, 0.9, 0.8, 0.7];

/** Prints how many monsters squads kill in the layers of the experience dungeon, and how many of them fall. */
export function printHordes(st: Lookups, dice: Dice): void {
  console.log('\nKills (fallen heroes)');
  console.log(' '.repeat(10), ...shares.map((share) => `${100 * share} % strong`.padEnd(14)));
  for (const [, layer] of st.table.cfg_instanceBrushMonster.rows) {
    for (const level of [layer.open_lv[1], layer.open_lv[1] + 9]) {
      // Hands over a function, not a squad, so that each of the ten runs draws its own.
      const kills = shares.map((share) =>
        killsIn(st, layer, () => ({ classes: squadOf(dice, level < 33 ? 4 : 5), level, share })),
      );
      console.log(`level ${level}`.padEnd(10), ...kills);
    }
  }
}

function killsIn(st: Lookups, layer: IT_instanceBrushMonster, squad: () => Squad): string {
  const { map_afk: mapId, afk_monster, challenge_time } = layer;
  // The first entry stands on the field from the start, the others follow as waves. Id 7 with
  // count 3 becomes [7, 7, 7].
  const [enemies = [], ...waves] = afk_monster.map(([, id, count]) =>
    Array.from({ length: count }, () => id),
  );
  const runs = Array.from({ length: repeats }, () => {
    const dead = { 1: 0, 2: 0 };
    writeReport(st, {
      mapId,
      heroes: heroesOf({ st, features }, squad()),
      enemies,
      waves,
      rounds: 10 * challenge_time,
      // Sets the counts anew instead of adding to them, so `dead` holds what the last call saw,
      // however often it is called.
      watch(fighters) {
        const all = [...fighters.values()].flatMap((entity) => entity[EAFCompType.Fighter] ?? []);
        for (const side of [1, 2] as const) {
          dead[side] = all.filter(({ campType, isDead }) => campType === side && isDead).length;
        }
      },
    });
    return dead;
  });
  const kills = runs.map((dead) => dead[2]).sort((a, b) => a - b);
  const fallen = runs.reduce((sum, dead) => sum + dead[1], 0) / repeats;
  // With ten sorted runs, 0.1 gives index 0 and 0.9 index 8: the lowest and the second highest, so
  // one lucky run does not widen the range.
  const at = (part: number) => kills[Math.floor(part * (repeats - 1))];
  return `${at(0.1)}–${at(0.9)} (${fallen.toFixed(1)})`.padEnd(14);
}
