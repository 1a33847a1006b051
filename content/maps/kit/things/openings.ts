import { group, type Point, type Solid } from '../../../kit/solids';
import { box } from '../solids';

/** A lit window in a wall that faces the front. */
export const window = (width: number, place: Point, height = 0.42): Solid =>
  group(
    box('steelDark', [width + 0.14, height + 0.14, 0.08], [place[0], place[1] - 0.07, place[2]]),
    box('glowAmber', [width, height, 0.06], [place[0], place[1], place[2] + 0.03]),
  );

/** A door with a lamp over it. */
export const door = (place: Point, width = 1, height = 1.9): Solid =>
  group(
    box('steelDark', [width + 0.24, height + 0.12, 0.16], place),
    box('rustDark', [width, height, 0.1], [place[0], 0, place[2] + 0.06]),
    box('glowAmber', [width * 0.5, 0.08, 0.1], [place[0], height + 0.2, place[2] + 0.08]),
  );
