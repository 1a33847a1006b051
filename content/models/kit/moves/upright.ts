import type { HumanBody } from '../rigs/human';
import type { Bearing } from './Bearing';
import type { Clip, Pose } from './Clip';
import { falling } from './falls';
import { once, round } from './keys';
import { leaping } from './leaps';
import { plus } from './poses';
import { inSaddle } from './saddle';
import { running, striding } from './strides';

/** Sets of moves: what everybody can do, and how they fight. */
export type Moves = (body: HumanBody, pace: number) => Readonly<Record<string, Clip>>;

/** Everything that people who walk upright do alike, in their own bearing. */
export function upright(body: HumanBody, bearing: Bearing): Record<string, Clip> {
  const { ready, relaxed, pace } = bearing;
  return {
    idle: breathing(ready, 2.4, 1),
    freeidle: lookingAround(relaxed),
    walk: striding(body, bearing, pace * 0.4),
    run: pace < 3 ? striding(body, bearing, pace) : running(body, bearing),
    ...falling(body, bearing),
    ...inSaddle(body, bearing),
    ...leaping(ready),
    hardHit: once({
      0: ready,
      0.06: plus(ready, {
        'hips.at': [0, -0.02, -0.07],
        spine: [-10, 0, 0],
        chest: [-20, 14, 6],
        skull: [-24, -10, 0],
        'hand_L.at': [0.2, 0.2, -0.15],
        'hand_R.at': [0.2, 0.2, -0.15],
      }),
      0.2: plus(ready, {
        'hips.at': [0, -0.09, -0.05],
        spine: [10, 0, 0],
        chest: [16, 0, 0],
        skull: [14, 0, 0],
      }),
      0.46: ready,
    }),
  };
}

/** Stands, and breathes. */
export function breathing(pose: Pose, seconds: number, depth: number): Clip {
  const full = plus(pose, {
    'hips.at': [0, -0.012 * depth, 0],
    chest: [-2.2 * depth, 0, 0],
    skull: [1.6 * depth, 0, 0],
    'hand_L.at': [0.01, 0.012 * depth, 0.01],
    'hand_R.at': [0.01, 0.018 * depth, 0.01],
  });
  return round({ 0: pose, [seconds * 0.45]: full, [seconds]: pose });
}

function lookingAround(pose: Pose): Clip {
  const left = plus(pose, { 'hips.at': [0.025, -0.006, 0], spine: [0, 4, -1], skull: [2, 26, 0] });
  const right = plus(pose, { 'hips.at': [-0.03, -0.01, 0], spine: [0, -5, 1], skull: [0, -24, 0] });
  return round({ 0: pose, 1: left, 1.9: left, 2.7: pose, 3.4: right, 4.3: right, 5: pose });
}
