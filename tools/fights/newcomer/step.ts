import { growDrones } from './drones';
import { fight, fightQuickly, goOn, hunt, race, spar } from './fights';
import { craft, melt, strengthen, wear } from './gear';
import { growGenes } from './genes';
import { claim, followTasks, openBox, takeGift, visitTrader } from './goals';
import { learnTactics, learnTalents, raise, recruit, refineBlood, takeReagents } from './heroes';
import { craftArmour, feedMachines, refineArmour } from './machines';
import { learnDriving, refitMounts } from './mounts';
import type { Newcomer } from './Newcomer';
import { growStones } from './stones';
import { workOnSuits } from './suits';
import { takes } from './takes';

/** What he tries, in this order, each from a hero level on; they tell whether there was anything to do. */
const deeds: readonly (readonly [level: number, deed: (me: Newcomer) => boolean])[] = [
  [1, followTasks],
  [1, claim],
  [1, openBox],
  [1, recruit],
  [1, raise],
  [1, wear],
  [4, strengthen],
  [13, craft],
  [14, takeGift],
  [6, melt],
  [16, fightQuickly],
  [17, learnTalents],
  [24, learnTactics],
  [26, takeReagents],
  [32, visitTrader],
  [33, learnDriving],
  [36, refineBlood],
  [41, workOnSuits],
  [44, growStones],
  [49, craftArmour],
  [49, refineArmour],
  [53, growDrones],
  [78, feedMachines],
  [57, refitMounts],
  [11, growGenes],
  [12, hunt],
  [18, spar],
  [25, race],
  [1, goOn],
  [1, fight],
];

/** Has him do whatever can be done; when there is nothing, a wave goes by. */
export function step(me: Newcomer): void {
  const did = deeds.map(([level, deed]) => me.level >= level && deed(me));
  if (did.some(Boolean)) return;
  me.spend(takes.wave);
  me.ask(10040005, {});
}
