import { crystals, gears, samples, serum } from './goods';

/** Whom a boss is made for: so many squads of his level for so many seconds. */
export const crews = {
  world: { seats: 4, seconds: 180 },
  jungle: { seats: 3, seconds: 150 },
  neutral: { seats: 6, seconds: 150 },
  guild: { seats: 10, seconds: 300 },
} as const;

/** Materials that a victory brings … */
export const victoryMaterials = {
  world: [gears, crystals],
  jungle: [serum],
  personal: [samples],
} as const;

/** … and the share of what a keen day brings of each. */
export const victoryShare = { shared: 0.125, personal: 0.05 } as const;
