import type { HumanBody } from '../rigs/human';
import type { Bearing } from './Bearing';
import type { Clip, Pose } from './Clip';
import { type Leg, roundOf, type Step, walking } from './gait';
import { wave } from './keys';
import { level, plus } from './poses';

/** Arms that swing against the legs. */
export const pumping = (swing: number): Pose => ({
  'hand_L.at': [0.06, -0.6 + swing * -0.14, 0.12 - swing * 0.46],
  'hand_R.at': [0.06, -0.6 + swing * 0.14, 0.12 + swing * 0.46],
});

const legOf = ({ height, build, thigh, shin, ankle }: HumanBody): Leg => ({
  length: thigh + shin,
  ankle,
  ball: 0.11 * build * (height / 1.72),
});

export function striding(body: HumanBody, { moving }: Bearing, speed: number): Clip {
  const leg = legOf(body);
  const step: Step = { speed, length: roundOf(leg, speed, 0.6, 0.82), ground: 0.6, lift: 0.12, roll: 42 };
  return walking([{ end: 'foot', leg, left: 0, right: 0.5 }], step, (share) => {
    // the left leg is foremost when its foot comes down
    const swing = Math.cos((share - 0.02) * Math.PI * 2);
    const high = Math.cos((share - step.ground / 2) * Math.PI * 4);
    return plus(moving(swing * 0.45), {
      'hips.at': [wave(share - 0.05) * 0.012, -0.045 + high * 0.014, 0],
      hips: [2, swing * -7, wave(share) * 2.5],
      spine: [0, swing * 4, 0],
      chest: [0, swing * 6, 0],
      skull: [0, swing * -3, 0],
    });
  });
}

export function running(body: HumanBody, { moving, pace }: Bearing): Clip {
  const leg = legOf(body);
  const length = roundOf(leg, pace, 0.36, 1);
  const step: Step = { speed: pace, length, ground: 0.36, lift: 0.34, ahead: -0.1, roll: 62 };
  return walking([{ end: 'foot', leg, left: 0, right: 0.5, beside: -0.025 }], step, (share) => {
    const swing = Math.cos((share - 0.02) * Math.PI * 2);
    const high = -Math.cos((share - step.ground / 2) * Math.PI * 4);
    return plus(level(moving(swing), 18), {
      'hips.at': [0, -0.075 + high * 0.032, 0],
      hips: [8, swing * -12, wave(share) * 4],
      spine: [4, swing * 8, 0],
      chest: [6, swing * 12, 0],
      skull: [-12, swing * -8, 0],
    });
  });
}
