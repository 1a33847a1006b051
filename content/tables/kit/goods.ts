/** Ids of the currencies, which are items too. */
export const diamonds = 1;
export const gold = 2;
export const honour = 3;
export const contribution = 4;

/** Ids of the materials that make heroes stronger. */
export const alloy = 20001;
export const gears = 20002;
export const crystals = 20003;
export const samples = 20010;
export const manuals = 20050;
export const pheromone = 21701;
export const serum = 21703;
export const shards = 22702;
export const rods = 22703;
export const tapes = 22704;
export const fuel = 22801;
export const refitParts = 22802;
export const refitBoxes = 22803;

/** What a keen day of play brings of each. */
export const aDay = {
  [contribution]: 2000,
  [alloy]: 2400,
  [gears]: 200,
  [crystals]: 100,
  [samples]: 2100,
  [manuals]: 40,
  [pheromone]: 350,
  [serum]: 120,
  [shards]: 800,
  [rods]: 50,
  [tapes]: 200,
  [fuel]: 60,
  [refitParts]: 1200,
  [refitBoxes]: 60,
};

/** Levels of gear; the n-th one drops in the n-th chapter. */
export const tiers = 13;
/** Hero level from which a tier can be worn. */
export const tierLevel = (tier: number) => 8 * tier - 7;
/** Tier of what a hero of a level wears. */
export const tierAt = (level: number) => Math.min(tiers, Math.floor((level + 7) / 8));
/** Id of a piece of gear: quality 1 to 6, position 2 to 12. */
export const gearId = (tier: number, rare: number, position: number) =>
  400000 + 1000 * tier + 100 * rare + position;
