import type { Pose } from './Clip';
import { once } from './keys';
import { plus } from './poses';
import { pumping } from './strides';
import { type Moves, upright } from './upright';
import { remembered } from './wild';

const ready: Pose = {
  'hips.at': [0, -0.07, 0],
  hips: [4, -12, 0],
  spine: [6, 2, 0],
  chest: [8, 4, 0],
  skull: [-14, 6, 6],
  'foot_L.at': [0.12, 0, 0.18],
  'foot_L.turn': [0, 12, 0],
  'foot_R.at': [0.18, 0, -0.14],
  'foot_R.turn': [0, 32, 0],
  'hand_L.at': [0.36, -0.66, 0.44],
  'hand_L.turn': [-14, 14, 0],
  'hand_R.at': [0.66, -0.4, 0.32],
  'hand_R.turn': [-16, 6, -12],
};

/** The thing is far behind the shoulder. */
const drawn: Pose = {
  ...ready,
  'hips.at': [0, -0.02, -0.08],
  hips: [-2, -30, 0],
  spine: [-6, -10, 0],
  chest: [-10, -20, 0],
  skull: [0, 44, 0],
  'hand_L.at': [0.1, -0.4, 0.7],
  'hand_R.at': [0.34, 0.7, 0],
  'hand_R.turn': [-64, 10, 0],
};

const struck: Pose = {
  ...ready,
  'hips.at': [0, -0.2, 0.18],
  hips: [16, 16, 0],
  spine: [12, 10, 0],
  chest: [14, 16, 0],
  skull: [-34, -26, 0],
  'foot_L.at': [0.16, 0, 0.46],
  'hand_L.at': [0.4, -0.5, -0.1],
  'hand_R.at': [-0.16, -0.24, 0.9],
  'hand_R.turn': [46, -10, 0],
};

/** As high as it goes, so that everybody sees it. */
const shown: Pose = {
  ...ready,
  'hips.at': [0, 0.02, -0.04],
  hips: [-4, -6, 0],
  spine: [-8, 0, 0],
  chest: [-12, 0, 0],
  skull: [-4, 4, 0],
  'hand_L.at': [0.5, 0.1, 0.3],
  'hand_R.at': [0.16, 0.92, 0.14],
  'hand_R.turn': [14, 0, 0],
};

const slammed: Pose = {
  ...struck,
  'hips.at': [0, -0.32, 0.14],
  hips: [24, 0, 0],
  spine: [18, 0, 0],
  chest: [16, 4, 0],
  skull: [-42, -4, 0],
  'hand_L.at': [0.3, -0.6, 0.5],
  'hand_R.at': [0.04, -0.4, 0.84],
  'hand_R.turn': [34, 0, 0],
};

/** The thing of an old job in the right hand: it is shown to everybody, and comes down. */
export const wield: Moves = remembered((body, pace) => ({
  ...upright(body, {
    pace,
    ready,
    relaxed: ready,
    riding: ready,
    moving: (swing) => ({
      ...pumping(swing * 0.8),
      spine: [6, 0, swing * 2],
      chest: [6, 0, swing * -3],
      skull: [-10, 0, 4],
      'hand_L.at': [0.34, -0.66 - swing * 0.04, 0.36 - swing * 0.12],
      'hand_L.turn': [-14, 14, 0],
      'hand_R.at': [0.62, -0.4 + swing * 0.05, 0.3 + swing * 0.08],
      'hand_R.turn': [-18 + swing * 5, 6, -12],
    }),
    fallen: { 'hand_L.at': [0.9, -0.3, -0.12], 'hand_L.turn': [90, 0, 0], 'hand_R.at': [0.86, -0.2, -0.12] },
  }),
  attack: once({ 0: ready, 0.18: drawn, 0.24: drawn, 0.36: struck, 0.48: struck, 0.95: ready }),
  skill: once({
    0: ready,
    0.22: shown,
    0.3: plus(shown, { 'hips.at': [0, 0.01, 0], chest: [-3, 0, 0] }),
    0.42: slammed,
    0.72: slammed,
    1.3: ready,
  }),
}));
