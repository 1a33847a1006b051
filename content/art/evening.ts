import { afterglow } from './daylight';
import { fog, height, width } from './kit/atmosphere';
import { svgFile } from './kit/Drawing';
import { drawing } from './kit/shapes';
import { city, giant, heaven, type Land } from './land';
import { ring } from './landmarks';

/** What one sees in the evening from the road to the outpost: the Ring, where it came down. */
export const eveningPath = 'd3Res/tex/evening.jpg';
/** Where its ground begins, as a share of its height. */
export const eveningHorizon = 1000 / height;

export function eveningSvg(): string {
  const land: Land = { seed: 31, light: afterglow, sun: [262, 870] };
  const parts = [
    heaven(land),
    city(land, 'far', 1000, 90),
    fog(880, 130, afterglow.far[1], 32, 0.6),
    giant(land, ring, [372, 985, 0.56]),
    fog(900, 150, afterglow.fog, 33, 0.8),
    city({ ...land, seed: 35 }, 'middle', 1010, 90, (x) => 0.3 + Math.abs(x - 0.5)),
    fog(940, 130, afterglow.fog, 34, 0.9),
  ];
  return svgFile(drawing(width, height, parts.join('')));
}
