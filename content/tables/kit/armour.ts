/** Shapes of mecha armour from the oldest on, and its colours by quality from 1 on. */
export const shapes = ['wings', 'arms', 'ring'] as const;
export const coats = ['steel', 'blue', 'violet', 'orange', 'red', 'gold'] as const;

/** Row of the model of armour; the first shape is 0. */
export const armourModel = (shape: number, quality: number): number => 4000 + 10 * shape + quality;
/** What its refining teaches, by shape. */
export const armourSkills = [1901, 1903, 1904] as const;
