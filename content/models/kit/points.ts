import type { HelpPoint } from './Model';

/**
 * Where effects and the interface meet a figure: its height, that of its middle, and how far its front is from
 * there. What floats over a figure rises with a rider, but does not nod.
 */
export const pointsOf = (height: number, middle: number, front: number): Record<string, HelpPoint> => ({
  head: { at: [0, height + 0.25, 0], bone: 'root' },
  top: { at: [0, height + 0.1, 0] },
  mid: { at: [0, middle, 0] },
  front: { at: [0, middle, front + 0.35] },
  origin: { at: [0, 0, 0] },
  effecthit: { at: [0, middle + 0.1, front] },
});
