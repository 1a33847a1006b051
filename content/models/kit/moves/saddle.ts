import type { HumanBody } from '../rigs/human';
import type { Bearing } from './Bearing';
import type { Clip, Pose } from './Clip';
import { round } from './keys';
import { level, plus } from './poses';

/** Legs astride, and the figure's foot point in the saddle. */
export function inSaddle({ hips, height }: HumanBody, { riding }: Bearing): Record<string, Clip> {
  const seat: Pose = {
    ...riding,
    'root.at': [0, 0.1 - hips, 0],
    'foot_L.at': [0.2, -0.56, 0.38],
    'foot_R.at': [0.2, -0.56, 0.38],
    'foot_L.turn': [-4, 12, 0],
    'foot_R.turn': [-4, 12, 0],
    'foot_L.bends': [0.9, 0, 0],
    'foot_R.bends': [0.9, 0, 0],
  };
  const low = plus(seat, { spine: [2, 0, 0], chest: [2, 0, 0], skull: [-3, 0, 0] });
  const crouched = plus(level(seat, 26), {
    hips: [14, 0, 0],
    spine: [8, 0, 0],
    chest: [8, 0, 0],
    skull: [-26, 0, 0],
  });
  const bump = plus(crouched, { 'hips.at': [0, height * 0.014, 0], spine: [3, 0, 0], skull: [-2, 0, 0] });
  return {
    rideidle: round({ 0: seat, 1.1: low, 2.4: seat }, { offGround: [0, 1] }),
    riderun: round(
      { 0: crouched, 0.12: bump, 0.3: crouched, 0.4: bump, 0.6: crouched },
      { offGround: [0, 1], speed: 6 },
    ),
  };
}
