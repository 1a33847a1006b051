import { heroBodies } from './heroBodies';
import type { Drawing } from './kit/Drawing';
import { pictures } from './kit/Drawing';
import { keyPicture } from './kit/scenery';
import { monsterBodies } from './monsterBodies';

/** Figures on the ground, the farthest first. */
function group(...figures: readonly [body: Drawing, x: number, y: number, scale: number][]): string {
  return figures
    .map(([{ svg }, x, y, scale]) => `<g transform="translate(${x},${y}) scale(${scale})">${svg}</g>`)
    .join('');
}

const squad = group(
  [heroBodies.kongzhizhe, 20, 880, 0.66],
  [heroBodies.nvqiangshou, 455, 880, 0.66],
  [heroBodies.cike, 96, 920, 0.78],
  [heroBodies.leiting, 330, 916, 0.78],
  [heroBodies.tanke, 190, 950, 0.92],
);
const horde = group(
  [monsterBodies.walker, 40, 1000, 0.5],
  [monsterBodies.walker, 520, 985, 0.5],
  [monsterBodies.brute, 170, 900, 0.95],
  [monsterBodies.walker, 440, 1010, 0.68],
  [monsterBodies.hound, 60, 1090, 0.66],
);
const watch = group([heroBodies.nvqiangshou, 110, 900, 0.8], [heroBodies.kongzhizhe, 340, 880, 0.74]);

const dusk = { seed: 3, sky: ['#3c5361', '#8d7f6c', '#d39a5c'], ground: '#2c261f', horizon: 0.56 } as const;
const night = { seed: 11, sky: ['#1b2a3d', '#4a4f66', '#a8685a'], ground: '#1a1c22', horizon: 0.6 } as const;
const dust = { seed: 23, sky: ['#5c7a86', '#a3a08c', '#d8bf94'], ground: '#3a3529', horizon: 0.52 } as const;

/** Behind the login; as high as the longest screen. */
pictures(
  'uiRes',
  {
    'loginBg1.jpg': keyPicture(750, 1667, dusk, squad),
    'loginBg2.jpg': keyPicture(750, 1667, night, horde),
    'loginBg3.jpg': keyPicture(750, 1667, dust, watch),
  },
  { atlas: null },
);
