import type { Clip, Pose } from './Clip';
import { round } from './keys';
import { plus } from './poses';

/** How somebody who can ride sits at a steering wheel: on a bench, with his feet in front. */
export function seated({ pose }: Clip): Record<string, Clip> {
  const sitting: Pose = {
    ...pose(0),
    hips: [-8, 0, 0],
    'foot_L.at': [0.05, -0.3, 0.66],
    'foot_R.at': [0.05, -0.3, 0.6],
    'foot_L.turn': [-26, 4, 0],
    'foot_R.turn': [-26, 4, 0],
    'foot_L.bends': [0.1, 0.6, 0],
    'foot_R.bends': [0.1, 0.6, 0],
  };
  const low = plus(sitting, { spine: [2, 0, 0], chest: [2, 0, 0], skull: [-3, 0, 0] });
  const ahead = plus(sitting, { spine: [5, 0, 0], chest: [4, 0, 0], skull: [-4, 0, 0] });
  const bump = plus(ahead, { 'hips.at': [0, 0.018, 0], spine: [3, 0, 0], skull: [-3, 0, 0] });
  return {
    sitidle: round({ 0: sitting, 1.1: low, 2.4: sitting }, { offGround: [0, 1] }),
    sitrun: round(
      { 0: ahead, 0.15: bump, 0.35: ahead, 0.5: bump, 0.7: ahead },
      { offGround: [0, 1], speed: 6 },
    ),
  };
}
