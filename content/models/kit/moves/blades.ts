import type { Pose } from './Clip';
import { once } from './keys';
import { plus } from './poses';
import { type Moves, upright } from './upright';

const ready: Pose = {
  'hips.at': [0, -0.14, 0],
  hips: [10, -28, 0],
  spine: [6, 6, 0],
  chest: [8, 12, 0],
  skull: [-20, 12, 0],
  'foot_L.at': [0.16, 0, 0.32],
  'foot_R.at': [0.2, 0, -0.28],
  'foot_R.turn': [0, 48, 0],
  'hand_L.at': [0.22, -0.42, 0.5],
  'hand_L.turn': [-22, 12, 0],
  'hand_R.at': [0.46, -0.56, -0.16],
  'hand_R.turn': [24, 96, 0],
};

/** Coiled, the right blade behind the shoulder. */
const coiled: Pose = {
  ...ready,
  'hips.at': [0, -0.18, -0.08],
  hips: [6, -52, 0],
  spine: [2, -14, 0],
  chest: [0, -26, 0],
  skull: [-8, 74, 0],
  'hand_L.at': [-0.1, -0.2, 0.6],
  'hand_L.turn': [0, -30, 0],
  'hand_R.at': [0.5, 0.42, -0.3],
  'hand_R.turn': [-70, 100, 0],
};

/** Half-way round: the arm is stretched out at the side. */
const sweeping: Pose = {
  ...coiled,
  'hips.at': [0, -0.2, 0.08],
  hips: [10, -18, 0],
  spine: [6, 2, 0],
  chest: [6, 2, 0],
  skull: [-16, 14, 0],
  'hand_L.at': [0.3, -0.1, 0.5],
  'hand_R.at': [0.78, 0.02, 0.5],
  'hand_R.turn': [-10, 24, 0],
};

/** The right blade has passed before the body. */
const slashed: Pose = {
  ...ready,
  'hips.at': [0, -0.22, 0.2],
  hips: [14, 16, 0],
  spine: [10, 16, 0],
  chest: [12, 26, 0],
  skull: [-26, -40, 0],
  'foot_R.at': [0.16, 0, -0.5],
  'foot_L.at': [0.14, 0, 0.52],
  'hand_L.at': [0.6, 0.1, 0.1],
  'hand_L.turn': [-40, 70, 0],
  'hand_R.at': [-0.44, -0.52, 0.56],
  'hand_R.turn': [26, -62, 0],
};

/** And then the left one. */
const crossed: Pose = {
  ...slashed,
  hips: [14, -40, 0],
  spine: [10, -12, 0],
  chest: [10, -22, 0],
  skull: [-24, 58, 0],
  'hand_L.at': [-0.36, -0.5, 0.6],
  'hand_L.turn': [24, -56, 0],
  'hand_R.at': [0.5, -0.5, -0.24],
  'hand_R.turn': [20, 110, 0],
};

const thrust = (side: 1 | -1): Pose => ({
  ...slashed,
  hips: [16, side * -30, 0],
  spine: [10, side * -10, 0],
  chest: [10, side * -16, 0],
  skull: [-28, side * 50, 0],
  'hand_L.at': side === 1 ? [-0.04, -0.14, 0.96] : [0.4, -0.4, -0.3],
  'hand_L.turn': side === 1 ? [-20, 30, 0] : [-10, 10, 0],
  'hand_R.at': side === -1 ? [-0.04, -0.14, 0.96] : [0.4, -0.4, -0.3],
  'hand_R.turn': side === -1 ? [-20, 30, 0] : [-10, 10, 0],
});

/** Two blades, low on the ground and fast. */
export const blades: Moves = (body, pace) => ({
  ...upright(body, {
    pace,
    ready,
    relaxed: {
      'hips.at': [0.03, -0.02, 0],
      hips: [0, 10, -3],
      spine: [0, 0, 3],
      chest: [0, -6, 0],
      'foot_L.at': [0.06, 0, 0],
      'foot_L.turn': [0, 8, 0],
      'foot_R.at': [0.2, 0, 0.1],
      'foot_R.turn': [0, 26, 0],
      'hand_L.at': [0.3, -0.82, 0.06],
      'hand_L.turn': [66, 14, 0],
      'hand_R.at': [0.26, -0.56, 0.44],
      'hand_R.turn': [-78, 30, 0],
    },
    moving: (swing) => ({
      hips: [8, 0, 0],
      chest: [6, 0, 0],
      skull: [-10, 0, 0],
      'hand_L.at': [0.42, -0.42 + swing * 0.04, -0.5],
      'hand_L.turn': [30, 164, 0],
      'hand_R.at': [0.42, -0.42 - swing * 0.04, -0.5],
      'hand_R.turn': [30, 164, 0],
    }),
    riding: {
      'hand_L.at': [0.12, -0.58, 0.46],
      'hand_L.turn': [0, 60, 0],
      'hand_R.at': [0.4, -0.5, -0.2],
      'hand_R.turn': [10, 150, 0],
    },
  }),
  attack: once({
    0: ready,
    0.15: coiled,
    0.23: sweeping,
    0.29: slashed,
    0.33: slashed,
    0.44: crossed,
    0.5: crossed,
    0.8: ready,
  }),
  attack2: once({
    0: ready,
    0.14: plus(ready, { 'hips.at': [0, -0.06, -0.08], 'hand_R.at': [0, 0.14, -0.3] }),
    0.26: thrust(-1),
    0.32: thrust(-1),
    0.42: thrust(1),
    0.5: thrust(1),
    0.8: ready,
  }),
  skill: once({
    0: ready,
    0.2: plus(ready, { 'hips.at': [0, -0.12, -0.1], chest: [10, 0, 0], 'hand_L.at': [0, 0.1, -0.5] }),
    0.38: thrust(1),
    0.46: thrust(1),
    0.6: thrust(-1),
    0.72: thrust(-1),
    1.05: ready,
  }),
  skill1: once({
    0: ready,
    0.2: coiled,
    0.29: sweeping,
    0.36: slashed,
    0.5: crossed,
    0.74: coiled,
    0.84: sweeping,
    0.92: slashed,
    1.15: slashed,
    1.5: ready,
  }),
});
