import { washAcross } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { drawing, plate, sliced } from './kit/shapes';
import { color } from './palette';

/** What floats over the heads of figures. */

/** A band that comes out of the dark on both sides. */
const glimmer = (width: number, height: number, tint: string, most: number) =>
  sliced(
    width,
    height,
    `0,${width / 3},0,${width / 3}`,
    washAcross(width, height, [
      [0, tint, 0],
      [0.33, tint, most],
      [0.67, tint, most],
      [1, tint, 0],
    ]),
  );

export const talk = pictures(
  'uiRes/common1',
  {
    dh_a01: plate(12, { fill: '#0f1721f0', line: color.edgeBright }),
    dh_a02: glimmer(96, 34, color.amber, 0.55),
    /** Leads from the bubble down to who speaks. */
    dh_a03: drawing(
      26,
      16,
      `<path d="M1,0L13,14L25,0" fill="#0f1721" stroke="${color.edgeBright}" stroke-width="2"/>`,
    ),
  },
  { atlas: 'res/atlas/uiRes/common2.atlas' },
);

pictures('uiRes/common2', { lad_combat_skill_frame: glimmer(96, 39, color.ink, 0.8) });
