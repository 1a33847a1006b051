import { firstStage } from '#src/Const/firstStage';
import { droneLevels } from './drones';
import { enemy, type Weight } from './enemies';
import {
  alloy,
  crystals,
  drills,
  droneKits,
  fuel,
  gears,
  manuals,
  pheromone,
  reagents,
  refitBoxes,
  refitParts,
  rods,
  samples,
  serum,
  shards,
  talentGems,
  tapes,
} from './goods';
import { aDay, cost, opensAt, type Way } from './growth';
import { list } from './list';

/** Number of the stages on the whole road. */
export const stageCount = 130;

/** Id of a stage by its number on the road, and back. */
export const stageId = (n: number) => firstStage - 1 + n;
export const stageNumber = (id: number) => id - stageId(0);

const numbers: Readonly<Record<Weight, number>> = { walker: 1, hound: 2, elite: 3, boss: 4 };
/** Id of those of a weight who wait in the fight for a stage. */
export const monsterId = (weight: Weight, n: number) => 600000 + 100 * n + numbers[weight];

/** Level for which a stage is made, with all the strength that belongs to it … */
export const stageLevel = (n: number) => 0.2 + 0.8 * n;
/** … and that with which leaders come there, about: they are ahead of the stage, and short of gear. */
export const leaderLevel = (n: number) => Math.min(n, 0.75 * n + 5);
/** The last chapter that leaders of a level have behind them, by its last stage. */
export const lastStageAt = (level: number) => Math.min(stageCount, 10 * Math.floor((level - 5) / 7.5));
/** Stages that open the next place of the squad. */
export const doors = [2, 8, 20, 40];
/** So many heroes come. */
export const squadAt = (n: number) => 1 + doors.filter((door) => n > door).length;

/** Who waits in the fight for a stage, in the order of the list. */
export function waiting(n: number): readonly (readonly [Weight, count: number])[] {
  if (n === 1) return [['elite', 1]];
  if (n === 2) return list(['hound', 2], ['elite', 1]);
  if (n === 3 || n % 10 === 0) return [['boss', 1]];
  return n % 2 ? list(['elite', 2], ['hound', 2], ['walker', 2]) : list(['boss', 1], ['elite', 2]);
}

/** Whether a boss falls there who leaves a gene. */
export const leavesGene = (n: number) =>
  leaderLevel(n) >= opensAt('genes') && waiting(n).some(([weight]) => weight === 'boss');

/** What comes with the gene, as a share of what a keen player finds on the way from one boss to the next. */
const withGene = 0.25;
export const geneFood = (n: number): [item: number, amount: number][] =>
  leavesGene(n)
    ? [samples, pheromone].map((item) => [
        item,
        cost(withGene * (aDay[item] ?? 0), leaderLevel(n - 2), leaderLevel(n)),
      ])
    : [];

/** The last stages of the chapters are walls. */
const wall = (n: number) => (n % 10 ? 1 : n === stageCount ? 1.1 : n % 20 ? 1.04 : 1.08);

/** Squads of three and four have less than their share of the skills that work together; so have their enemies. */
const lighter = [1, 1, 0.95, 0.96, 1];

/** An enemy in the fight for a stage. The first three stages teach, so nothing has grown there. */
export function stageEnemy(weight: Weight, n: number): [number, number][] {
  if (n <= 3) return enemy(weight, 1);
  const heroes = squadAt(n);
  const k = n % 10 === 0 ? 0.54 * heroes - 0.15 : n % 2 ? 0.3 + 0.44 * heroes : 0.1 + 0.28 * heroes;
  const more = n <= 10 ? 0.92 : n % 10 && n % 2 === 0 ? 1.22 : 1.1;
  return enemy(
    weight,
    stageLevel(n),
    k,
    Math.sqrt(k),
    more * wall(n) * (n > 10 ? (lighter[heroes - 1] ?? 1) : 1),
  );
}

/** How much longer idle enemies stand, by the size of the squad. */
const longer = [1, 1.9, 2.4, 2.9, 3.5];

/** An enemy in the stage's idle field. */
export function idleEnemy(weight: Weight, n: number): [number, number][] {
  const health = longer[squadAt(n) - 1] ?? 1;
  return enemy(weight, stageLevel(n), health * (weight === 'elite' ? 1.5 : weight === 'boss' ? 1 / 3 : 1));
}

/** What pays for the ways to grow, and the level from which it does where that isn't the way's own. */
const materials: readonly (readonly [Way, item: number, from?: number])[] = [
  ['strengthen', alloy],
  ['genes', samples],
  ['genes', pheromone],
  ['tactics', manuals],
  ...talentGems.map((gem): [Way, number] => ['talents', gem]),
  ...reagents.map((reagent): [Way, number] => ['reagents', reagent]),
  ['mounts', fuel],
  ['blood', serum],
  ['suits', gears],
  ['stones', shards],
  ['stones', drills],
  ['mecha', rods],
  ['drones', refitBoxes],
  ...droneKits.map((kit, i): [Way, number, number | undefined] => ['drones', kit, droneLevels[i]]),
  ['refit', refitParts],
  ['elite', crystals],
  ['souls', tapes],
];

/** Materials that the idle field brings at a level: those of the ways that are open. */
export const materialsAt = (level: number): number[] =>
  materials.filter(([way, , from = opensAt(way)]) => level >= from).map(([, item]) => item);
