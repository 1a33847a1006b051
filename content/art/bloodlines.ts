import { gradient } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { each, lit } from './kit/icons';
import { drawing } from './kit/shapes';
import { color } from './palette';

const drop = 'M100,6C126,58 172,86 172,128A72,68 0 0 1 28,128C28,86 74,58 100,6Z';

/** What a bloodline is known by, in a drop of blood. */
const emblem = (sign: string) =>
  drawing(
    200,
    200,
    gradient('blood', [
      [0, '#8f2230'],
      [1, '#2c0b12'],
    ]) +
      `<path d="${drop}" fill="url(#blood)" stroke="${color.loss}" stroke-opacity="0.7" stroke-width="4"/>` +
      lit(sign, 48, 74, 104, 'bone'),
  );

pictures(
  'uiRes/bloodLine',
  each({ night_watch: 'old-lantern', iron_bones: 'ribcage', headwind: 'windsock' }, emblem),
);
