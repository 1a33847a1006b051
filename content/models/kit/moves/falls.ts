import type { HumanBody } from '../rigs/human';
import type { Bearing } from './Bearing';
import type { Clip, Pose } from './Clip';
import { once } from './keys';
import { plus } from './poses';

/** The knees give way, then the body falls on its back. */
export function falling({ hips, thigh, shin }: HumanBody, { ready, fallen }: Bearing): Record<string, Clip> {
  const leg = thigh + shin;
  const down = 0.15 - hips;
  const hit = plus(ready, {
    'hips.at': [0, -0.03, -0.08],
    spine: [-12, 0, 0],
    chest: [-20, 10, 0],
    skull: [-26, 0, 0],
    'hand_L.at': [0.25, 0.25, -0.1],
    'hand_R.at': [0.25, 0.2, -0.1],
  });
  const sinking: Pose = {
    ...ready,
    'hips.at': [0.02, down * 0.5, -0.16],
    hips: [-16, 0, 0],
    spine: [14, 0, 0],
    chest: [12, 0, 0],
    skull: [24, 0, 8],
    'hand_L.at': [0.5, -0.6, 0.1],
    'hand_R.at': [0.5, -0.6, 0.1],
    'hand_L.grip': [0, 0, 0],
  };
  const lying: Pose = {
    ...ready,
    'hips.at': [0.03, down, -0.34],
    hips: [-84, 0, 0],
    spine: [-4, 0, 0],
    chest: [-4, 0, 0],
    skull: [-8, 34, 0],
    'foot_L.at': [0.14, 0.02, (leg * 0.7 - 0.34) / leg],
    'foot_R.at': [0.22, 0.01, (leg * 0.95 - 0.34) / leg],
    'foot_L.turn': [-34, 24, 0],
    'foot_R.turn': [-66, 40, 0],
    'hand_L.at': [0.82, -0.3, -0.12],
    'hand_R.at': [0.7, 0.42, -0.12],
    ...(ready['hand_L.turn'] && { 'hand_L.turn': [0, 100, 0] }),
    ...(ready['hand_R.turn'] && { 'hand_R.turn': [0, 70, 0] }),
    'hand_L.grip': [0, 0, 0],
    ...fallen,
  };
  const bounce = plus(lying, { 'hips.at': [0, 0.035, 0], chest: [8, 0, 0], skull: [12, 0, 0] });
  return {
    dead: once({ 0: ready, 0.07: hit, 0.36: sinking, 0.62: lying, 0.72: bounce, 0.84: lying, 1.1: lying }),
  };
}
