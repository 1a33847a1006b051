import type { Rows, Written } from '#src/Its/tables';
import { armourModel, coats, shapes } from './kit/armour';

const worn = (model: string): Written<'cfg_mode'> => ({
  url: `${model}.lh`,
  xyz: [0, 0.05, -0.08],
  bindNodeType: 1,
  bindeNodeName: 'back',
});

export default {
  cfg_mode: {
    /** Mounts. Riders of 2003, 2004 and 2006 have a bench, their clips are `sitidle` and `sitrun`. */
    2001: { url: 'buggy.lh' },
    2002: { url: 'fox_bike.lh' },
    2003: { url: 'rhino_lorry.lh' },
    2004: { url: 'fog_roadster.lh' },
    2005: { url: 'falcon_bike.lh' },
    2006: { url: 'elephant_lorry.lh' },
    /** Shown where driving is learnt. */
    6401: { url: 'steering_wheel.lh' },
    /** Follows at its master's right hand. */
    3001: { url: 'scout_hound.lh', xyz: [-0.9, 0, -0.5] },
    /** Worn on the back. */
    ...Object.fromEntries(
      shapes.flatMap((shape, i) =>
        coats.map((coat, j) => [armourModel(i, j + 1), worn(`${shape}_${coat}`)] as const),
      ),
    ),
  },
} satisfies Rows;
