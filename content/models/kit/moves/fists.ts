import type { Pose } from './Clip';
import { once } from './keys';
import { mirrored, plus } from './poses';
import { pumping } from './strides';
import { type Moves, upright } from './upright';

const ready: Pose = {
  'hips.at': [0, -0.1, 0],
  hips: [6, -24, 0],
  spine: [4, 4, 0],
  chest: [8, 8, 0],
  skull: [-14, 12, 0],
  'foot_L.at': [0.18, 0, 0.22],
  'foot_R.at': [0.22, 0, -0.2],
  'foot_R.turn': [0, 42, 0],
  'hand_L.at': [0.26, -0.36, 0.56],
  'hand_R.at': [0.3, -0.44, 0.34],
};

const drawn: Pose = {
  ...ready,
  'hips.at': [0, -0.16, -0.08],
  hips: [4, -46, 0],
  spine: [0, -12, 0],
  chest: [2, -26, 0],
  skull: [-10, 64, 0],
  'hand_L.at': [0.1, -0.24, 0.68],
  'hand_R.at': [0.34, -0.34, -0.4],
};

const punched: Pose = {
  ...ready,
  'hips.at': [0, -0.17, 0.2],
  hips: [12, 18, 0],
  spine: [8, 14, 0],
  chest: [10, 26, 0],
  skull: [-24, -42, 0],
  'foot_L.at': [0.16, 0, 0.52],
  'foot_R.turn': [26, 30, 0],
  'hand_L.at': [0.34, -0.5, 0.1],
  'hand_R.at': [-0.2, -0.04, 0.98],
};

/** The fist passes the ribs. */
const swinging: Pose = {
  ...punched,
  'hips.at': [0, -0.17, 0.08],
  hips: [8, -14, 0],
  spine: [4, 0, 0],
  chest: [6, 0, 0],
  skull: [-18, 12, 0],
  'foot_L.at': [0.17, 0.08, 0.38],
  'hand_L.at': [0.24, -0.38, 0.4],
  'hand_R.at': [0.24, -0.46, 0.3],
};

/** The same with the left fist; the feet stay as they are. */
const hook = (pose: Pose): Pose => {
  const feet = Object.entries(pose).filter(([name]) => name.startsWith('foot'));
  return { ...mirrored(pose), ...Object.fromEntries(feet) };
};

/** Arms wide, so that sparks can jump between the coils and the fists. */
const charged: Pose = {
  ...ready,
  'hips.at': [0, 0, -0.04],
  hips: [-6, 0, 0],
  spine: [-8, 0, 0],
  chest: [-14, 0, 0],
  skull: [-10, 0, 0],
  'foot_R.turn': [0, 30, 0],
  'hand_L.at': [0.74, 0.46, 0],
  'hand_R.at': [0.74, 0.46, 0],
};

const thrown: Pose = {
  ...ready,
  'hips.at': [0, -0.2, 0.16],
  hips: [14, 0, 0],
  spine: [10, 0, 0],
  chest: [12, 0, 0],
  skull: [-28, 0, 0],
  'foot_L.at': [0.2, 0, 0.46],
  'hand_L.at': [-0.16, -0.06, 0.96],
  'hand_R.at': [-0.16, -0.06, 0.96],
};

/** Bare fists, with a lot behind them. */
export const fists: Moves = (body, pace) => ({
  ...upright(body, {
    pace,
    ready,
    relaxed: {
      'hips.at': [0, -0.02, 0],
      chest: [4, 0, 0],
      skull: [-4, 0, 0],
      'foot_L.at': [0.16, 0, 0.06],
      'foot_L.turn': [0, 16, 0],
      'foot_R.at': [0.16, 0, -0.04],
      'foot_R.turn': [0, 20, 0],
      'hand_L.at': [0.36, -0.84, 0.16],
      'hand_R.at': [0.36, -0.84, 0.16],
    },
    moving: (swing) => plus(pumping(swing), { 'hand_L.at': [0.2, 0.06, 0], 'hand_R.at': [0.2, 0.06, 0] }),
    riding: { 'hand_L.at': [0.16, -0.56, 0.54], 'hand_R.at': [0.16, -0.56, 0.54] },
  }),
  attack: once({ 0: ready, 0.16: drawn, 0.23: swinging, 0.29: punched, 0.38: punched, 0.74: ready }),
  attack2: once({
    0: ready,
    0.16: hook(drawn),
    0.23: hook(swinging),
    0.29: hook(punched),
    0.38: hook(punched),
    0.74: ready,
  }),
  skill: once({
    0: ready,
    0.2: charged,
    0.3: charged,
    0.4: thrown,
    0.7: plus(thrown, { chest: [3, 0, 0] }),
    1.1: ready,
  }),
  skill1: once({
    0: ready,
    0.3: plus(ready, {
      'hips.at': [0, -0.1, 0],
      chest: [16, 0, 0],
      'hand_L.at': [-0.3, 0.1, 0.1],
      'hand_R.at': [-0.3, 0.1, 0.2],
    }),
    0.55: charged,
    1.2: plus(charged, { chest: [-4, 0, 0], 'hand_L.at': [0.04, 0.1, 0], 'hand_R.at': [0.04, 0.1, 0] }),
    1.6: ready,
  }),
});
