import { regions } from '../../tables/kit/road/regions';
import { mapSize } from '../../tables/kit/road/route';
import { pictures } from '../kit/Drawing';
import { drawing } from '../kit/shapes';
import { grounds } from './grounds';
import { regionMap } from './regionMap';
import { worldMap, worldSize } from './worldMap';

const maps = grounds.map((ground, i) => regionMap(i + 1, ground, regions[i]?.places ?? []));
const numbered = <T>(name: string, drawings: readonly T[]): Record<string, T> =>
  Object.fromEntries(drawings.map((each, i) => [`${name}_${i + 1}.jpg`, each]));

/** Each region on the map of its chapter. */
pictures(
  'uiRes/imgs/map',
  {
    ...numbered(
      'region',
      maps.map((map) => drawing(mapSize.width, mapSize.height, map)),
    ),
    'world.jpg': drawing(worldSize.width, worldSize.height, worldMap()),
  },
  { atlas: null },
);

/** The way through each, for the window that tells about it. */
const [width, height, scale] = [580, 300, 0.34];
pictures(
  'uiRes/battle',
  numbered(
    'view',
    maps.map((map) => {
      const [x, y] = [(width - mapSize.width * scale) / 2, (height - mapSize.height * scale) / 2];
      return drawing(width, height, `<g transform="translate(${x},${y}) scale(${scale})">${map}</g>`);
    }),
  ),
  { atlas: null },
);
