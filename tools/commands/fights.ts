import { readTables } from '../../server/common/tables';
import type { Lookups } from '../../src/Bus/Store/Lookups';
import { LOG_LEVEL } from '../../src/Torv/TorvCore/utils/ELog';
import { SeededRandom } from '../../src/Torv/TorvCore/utils/MathUtil';
import { smallStore } from '../../test/smallStore';
import { printBalance } from '../fights/balance';
import { printBosses } from '../fights/bosses';
import { printCaves, printClimbs, printLair } from '../fights/climbs';
import { compare } from '../fights/compare';
import { printHordes } from '../fights/hordes';
import { printMirrors } from '../fights/mirrors';
import { printHour } from '../fights/printHour';
import { randomFight } from '../fights/randomFight';
import { Dice, randomTables } from '../fights/randomTables';

/**
 * What fights come to, by computing them: "fights 1000" has server and client play so many random ones, "fights balance"
 * tells who wins the game's own, "fights mirrors" how the arena treats both sides, "fights bosses" how often a player
 * owns a shared boss in the end, "fights climbs" how far squads come in tower, lair and hunt, "fights hordes" how many monsters
 * fall in the experience dungeon, and "fights hour 7" how a newcomer gets on, on his first evening and so many days
 * after it.
 */
export default async function fights([what = '1000', days = '0']: string[]): Promise<void> {
  const game = readTables();
  ELog.logLv = LOG_LEVEL.ERROR;
  const dice = new Dice(new SeededRandom());
  if (what === 'balance') printBalance(game, dice);
  else if (what === 'mirrors') printMirrors(game);
  else if (what === 'bosses') await printBosses(game, Number(days) || 1000);
  else if (what === 'climbs') {
    printClimbs(game, dice);
    printLair(game, dice);
    printCaves(game, dice);
  } else if (what === 'hordes') printHordes(game, dice);
  else if (what === 'hour') await printHour(game, Number(days));
  else compareFights(game, Number(what));
}

/** Prints where client and server differ. */
function compareFights(game: Lookups, count: number): void {
  let [different, rounds] = [0, 0];
  for (let seed = 1; seed <= count; seed++) {
    const random = new SeededRandom();
    random.seed = seed;
    const dice = new Dice(random);
    const st = seed % 2 ? game : smallStore(randomTables(dice));
    const { report, difference } = compare(st, randomFight(st, dice), dice);
    rounds += report.bs?.length ?? 0;
    if (!difference) continue;
    different++;
    console.log(`${seed}: ${difference.slice(0, 600)}`);
  }
  console.log(`${count} fights, ${rounds} rounds: ${different} differ`);
}
