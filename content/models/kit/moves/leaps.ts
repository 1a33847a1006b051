import type { Clip, Pose } from './Clip';
import { once } from './keys';
import { level, plus } from './poses';

/** A leap is a `jump` up to its highest point, and `down` from there. */
export function leaping(ready: Pose): Record<string, Clip> {
  const crouch = plus(level(ready, 30), {
    'hips.at': [0, -0.2, 0.02],
    hips: [16, 0, 0],
    spine: [10, 0, 0],
    chest: [8, 0, 0],
    skull: [-14, 0, 0],
  });
  const tucked: Pose = {
    ...plus(ready, { hips: [14, 0, 0], chest: [8, 0, 0], skull: [-12, 0, 0] }),
    'foot_L.at': [0.02, 0.46, 0.3],
    'foot_R.at': [0.04, 0.2, -0.34],
    'foot_L.turn': [12, 0, 0],
    'foot_R.turn': [58, 0, 0],
  };
  const reaching: Pose = {
    ...plus(ready, {
      hips: [-4, 0, 0],
      skull: [12, 0, 0],
      'hand_L.at': [0.12, 0.2, 0],
      'hand_R.at': [0.12, 0.2, 0],
    }),
    'foot_L.at': [0.06, 0.08, 0.18],
    'foot_R.at': [0.08, 0.14, -0.12],
    'foot_L.turn': [22, 0, 0],
    'foot_R.turn': [30, 0, 0],
  };
  const dash: Pose = {
    ...plus(level(ready, 44), {
      'hips.at': [0, -0.2, 0.08],
      hips: [26, 0, 0],
      spine: [10, 0, 0],
      chest: [10, 0, 0],
      skull: [-34, 0, 0],
    }),
    'foot_L.at': [0.02, 0.1, 0.42],
    'foot_R.at': [0.04, 0.14, -0.74],
    'foot_L.turn': [-4, 0, 0],
    'foot_R.turn': [64, 0, 0],
  };
  return {
    jump: once(
      { 0: crouch, 0.1: plus(ready, { 'hips.at': [0, 0.03, 0], hips: [8, 0, 0] }), 0.34: tucked },
      { offGround: [0.4, 1] },
    ),
    down: once(
      { 0: tucked, 0.3: reaching, 0.48: crouch, 0.62: crouch, 0.95: ready },
      { offGround: [0, 0.44] },
    ),
    sprint: once({ 0: ready, 0.09: dash, 0.5: plus(dash, { 'hips.at': [0, 0.02, 0] }) }),
  };
}
