import type { IT_instanceBrushMonster } from '#tables';

/** Ratings of a layer: [from so many kills, up to so many, experience for reaching the next one]. */
type Bands = IT_instanceBrushMonster['layer_timeexp'];

/** The ratings from the lowest on. */
export const letters = ['F', 'E', 'D', 'C', 'B', 'A', 'S', 'SS', 'SSS'] as const;

/** Kills from which each rating above the lowest counts, and what reaching it brings. */
const steps = (bands: Bands): readonly (readonly [kills: number, experience: number])[] => [
  ...bands.map(([from], i) => [from, bands[Math.max(0, i - 1)]?.[2] ?? 0] as const),
  ...bands.slice(-1).map(([, end, experience]) => [end, experience] as const),
];

/** Place of the rating in `letters`. */
export const ratingOf = (bands: Bands, kills: number): number =>
  steps(bands).filter(([from]) => kills >= from).length;

/** What is missing to the next rating, and what that brings; nothing for the best. */
export function nextRating(bands: Bands, kills: number) {
  const next = steps(bands).find(([from]) => kills < from);
  return next && { missing: next[0] - kills, experience: next[1] };
}

/** What all ratings together bring that so many kills reach. */
export const ratingExperience = (bands: Bands, kills: number): number =>
  steps(bands).reduce((sum, [from, experience]) => sum + (kills >= from ? experience : 0), 0);
