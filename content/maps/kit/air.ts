import type { Air } from './MapSource';

type Fog = Pick<Air, 'fogFrom' | 'fogOver'>;

/** The sun stands low on the left of who looks at a map. */
const direction = [-0.43, -0.62, 0.66] as const;

/** The last hour of light: rust and dust. */
export const dusk = (fog: Fog): Air => ({
  ambient: '#6a7290',
  sun: '#ffc283',
  direction,
  horizon: '#a5805c',
  ...fog,
});
