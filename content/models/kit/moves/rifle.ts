import type { Pose } from './Clip';
import { once } from './keys';
import { plus } from './poses';
import { type Moves, upright } from './upright';

const ready: Pose = {
  'hips.at': [0, -0.05, 0],
  hips: [2, -28, 0],
  spine: [2, -4, 0],
  chest: [4, -4, 0],
  skull: [0, 30, 0],
  'foot_L.at': [0.08, 0, 0.2],
  'foot_R.at': [0.12, 0, -0.18],
  'foot_L.turn': [0, -4, 0],
  'foot_R.turn': [0, 42, 0],
  'hand_R.at': [-0.06, -0.52, 0.2],
  'hand_R.turn': [10, -70, 0],
  'hand_L.grip': [1, 0, 0],
};

/** Butt at the shoulder, eye at the sight. */
const aiming: Pose = {
  ...ready,
  hips: [2, -34, 0],
  spine: [2, -6, 0],
  chest: [4, -6, 0],
  skull: [6, 40, -10],
  'hand_R.at': [-0.12, -0.1, 0.34],
  'hand_R.turn': [-8, -46, 0],
};

const kneeling: Pose = {
  ...aiming,
  'hips.at': [0, -0.42, -0.02],
  'foot_L.at': [0.06, 0, 0.36],
  'foot_R.at': [0.06, 0.1, -0.42],
  'foot_R.turn': [62, 10, 0],
};

const kick = (pose: Pose, strength: number): Pose =>
  plus(pose, {
    'hips.at': [0, 0, -0.03 * strength],
    spine: [-5 * strength, 0, 0],
    chest: [-7 * strength, -4 * strength, 0],
    'hand_R.at': [0, 0.03 * strength, -0.07 * strength],
    'hand_R.turn': [-12 * strength, 0, 0],
    skull: [-5 * strength, 0, 0],
  });

/** A long weapon for two hands. */
export const rifle: Moves = (body, pace) => ({
  ...upright(body, {
    pace,
    ready,
    relaxed: {
      ...ready,
      'hips.at': [-0.03, -0.02, 0],
      hips: [0, -8, 3],
      spine: [0, 0, -3],
      chest: [-2, 4, 0],
      skull: [0, 6, 0],
      'foot_L.at': [0.16, 0, 0.14],
      'foot_R.at': [0.02, 0, -0.06],
      'foot_L.turn': [0, 22, 0],
      'foot_R.turn': [0, 8, 0],
      'hand_R.at': [0.05, -0.62, 0.24],
      'hand_R.turn': [-58, -40, 0],
    },
    moving: (swing) => ({
      'hand_R.at': [-0.02, -0.58 + swing * 0.03, 0.3 + swing * 0.05],
      'hand_R.turn': [-22 + swing * 4, -58, 0],
      'hand_L.grip': [1, 0, 0],
    }),
    riding: { 'hand_R.at': [0.05, -0.55, 0.3], 'hand_R.turn': [-46, -20, 0], 'hand_L.grip': [1, 0, 0] },
  }),
  attack: once({ 0: ready, 0.14: aiming, 0.24: aiming, 0.28: kick(aiming, 1), 0.44: aiming, 0.72: ready }),
  attack2: once({
    0: ready,
    0.14: aiming,
    0.18: aiming,
    0.21: kick(aiming, 0.8),
    0.28: aiming,
    0.3: aiming,
    0.33: kick(aiming, 1),
    0.48: aiming,
    0.74: ready,
  }),
  skill: once({
    0: ready,
    0.26: kneeling,
    0.62: plus(kneeling, { skull: [2, 0, -2] }),
    0.67: kick(kneeling, 2),
    0.95: kneeling,
    1.3: ready,
  }),
  skill1: once({
    0: ready,
    0.16: aiming,
    0.2: kick(aiming, 0.8),
    0.34: aiming,
    0.38: kick(plus(aiming, { hips: [0, 14, 0] }), 0.8),
    0.52: plus(aiming, { hips: [0, 14, 0] }),
    0.56: kick(plus(aiming, { hips: [0, -14, 0] }), 0.8),
    0.72: plus(aiming, { hips: [0, -14, 0] }),
    1: ready,
  }),
});
