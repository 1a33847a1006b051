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
/** Lets a player fight a neutral boss once more. */
export const trainingTicket = 20064;
export const resetBook = 20093;
/** What goes into talents, page by page. */
export const talentGems = [20101, 20102, 20103] as const;
/** Health, attack, defence. */
export const reagents = [20901, 20902, 20903] as const;
export const pheromone = 21701;
export const strongPheromone = 21702;
export const serum = 21703;
export const drills = 22701;
export const shards = 22702;
export const rods = 22703;
export const tapes = 22704;
export const masterTape = 22705;
export const fuel = 22801;
export const refitParts = 22802;
/** Boxes for drones, from small to large. A medium one is worth 5 small ones, a large one 20. */
export const refitBoxes = 22803;
export const mediumRefitBoxes = 22804;
export const largeRefitBoxes = 22805;
/** A kit wakes its drone, and opens each of the next ranks. */
export const droneKits = [22811, 22812, 22813] as const;

/** Pays what idle fights bring in half an hour at the player's level, as soon as it comes. */
export const wages = 31901;
export const minutesOfWages = 30;

/** Passes to the personal bosses, by class from 1 on, and the ticket to the jungle. */
export const passes = [22001, 22002, 22003, 22004, 22005];
export const jungleTicket = 22006;
/** Opens a hatch of the hunt's board. */
export const huntTicket = 550001;

/** Boxes of supplies: of an elite one the player chooses one thing. */
export const eliteBox = 30002;
export const patrolBox = 30003;
export const experienceCard = 30101;

/** Has the wandering trader bring other goods. */
export const orderSlip = 22101;
