import { opensAt } from './growth';

/** Hero levels at which the drones come, and with each a slot for one more. */
export const droneLevels = [opensAt('drones'), 61, 72] as const;
/** Levels of a rank; each has the number of the skill level that it brings. */
export const rankLevels = 11;
/** Steps after the one that lies in a drone's kit, and the hero level at which the last one is due. */
export const droneSteps = 3 * rankLevels;
const last = 117;

/** Hero levels from one step to the next, for a drone that comes at a level. */
export const levelsOfStep = (from: number) => (last - from) / (droneSteps - 1);

/** The step that is due at a hero level; 0 for a drone that is still to come. */
export const droneStepAt = (from: number, level: number) =>
  level < from ? 0 : Math.min(droneSteps, 1 + Math.floor((level - from) / levelsOfStep(from)));

/** The rank to which a step belongs. */
export const rankOf = (step: number) => Math.ceil(step / rankLevels);
