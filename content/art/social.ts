import { pictures } from './kit/Drawing';
import { circle, drawing } from './kit/shapes';
import { color } from './palette';

/** Lamps beside a name: somebody plays, or is away. */
const lamp = (fill: string, glow: number) =>
  drawing(
    20,
    20,
    `<circle cx="10" cy="10" r="10" fill="${fill}" fill-opacity="${glow}"/>${circle(10, 10, 6, { fill, line: color.ink })}`,
  );

pictures('uiRes/social', {
  ty_hslid_round_02: lamp(color.gain, 0.35),
  ty_hslid_round_03: lamp(color.caption, 0),
});
