import { enemy } from './enemies';
import { fuel, refitParts } from './goods';
import { aDay, minute } from './growth';

/** Hero levels from which the tiers are open; each closes where the next one opens. */
export const tiers = [20, 40, 60, 80, 100];
/** Experience that a floor pays, in minutes of the idle field. */
const paid = 5;
/** Who waits on a floor: every sixth has two who once worked there. */
export const isLift = (floor: number): boolean => floor % 6 === 0;

/**
 * What a fight is made of at a floor, of what a whole squad of the tier could bear. Late tiers are stricter, since their
 * levels lie closer together: "fights climbs" tells how high squads come.
 */
const share = (level: number, floor: number) => (0.2 + 0.05 * floor) * (1 + (level - 20) / 800);

/** Somebody on a floor of a tier that opens at a level. */
export function towerEnemy(
  level: number,
  floor: number,
): { mon_attribute: [number, number][]; count: number } {
  const count = isLift(floor) ? 2 : 4;
  const weight = isLift(floor) ? 'elite' : 'walker';
  return { mon_attribute: enemy(weight, level + 20, 2.4, 1.5, share(level, floor)), count };
}

/** What each enemy of a floor brings, so that all together pay it. */
export const floorExperience = (level: number, count: number): number =>
  Math.round((paid * minute(level + 10)) / count);

/** What a climb to the top brings: a quarter of a keen day's material. */
export const topReward = [fuel, refitParts].map((item): [number, number] => [
  item,
  Math.round((aDay[item] ?? 0) / 4),
]);
