import { readTables } from '../../server/common/tables';
import { LOG_LEVEL } from '../../src/Torv/TorvCore/utils/ELog';
import { SeededRandom } from '../../src/Torv/TorvCore/utils/MathUtil';
import { smallStore } from '../../test/smallStore';
import { compare } from '../fights/compare';
import { randomFight } from '../fights/randomFight';
import { Dice, randomTables } from '../fights/randomTables';

/** Has server and client play so many random fights, and prints where they differ. */
export default function fights([count = '1000']: string[]): void {
  const game = readTables();
  ELog.logLv = LOG_LEVEL.ERROR;
  let [different, rounds] = [0, 0];
  for (let seed = 1; seed <= Number(count); seed++) {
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
