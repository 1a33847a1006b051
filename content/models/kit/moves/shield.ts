import type { Pose } from './Clip';
import { once } from './keys';
import { plus } from './poses';
import { type Moves, upright } from './upright';

const ready: Pose = {
  'hips.at': [0, -0.08, 0],
  hips: [4, -24, 0],
  spine: [4, 4, 0],
  chest: [4, 10, 0],
  skull: [-6, 10, 0],
  'foot_L.at': [0.12, 0, 0.24],
  'foot_R.at': [0.18, 0, -0.22],
  'foot_R.turn': [0, 40, 0],
  'hand_L.at': [-0.06, -0.52, 0.62],
  'hand_L.turn': [0, 0, 0],
  'hand_R.at': [0.38, -0.7, 0.12],
  'hand_R.turn': [6, 12, -6],
};

/** Behind the shield, about to push. */
const gathered: Pose = {
  ...ready,
  'hips.at': [0, -0.16, -0.08],
  hips: [8, -4, 0],
  spine: [6, 8, 0],
  chest: [8, 22, 0],
  skull: [-12, -24, 0],
  'hand_L.at': [-0.02, -0.42, 0.42],
  'hand_L.turn': [-6, -24, 0],
};

const pushed: Pose = {
  ...ready,
  'hips.at': [0, -0.15, 0.22],
  hips: [10, -38, 0],
  spine: [8, -8, 0],
  chest: [6, -16, 0],
  skull: [-16, 50, 0],
  'foot_L.at': [0.1, 0, 0.56],
  'hand_L.at': [0.02, -0.2, 0.94],
  'hand_L.turn': [-14, 44, 0],
  'hand_R.at': [0.42, -0.66, -0.4],
};

const raised: Pose = {
  ...ready,
  'hips.at': [0, 0.01, -0.02],
  hips: [-6, -30, 0],
  spine: [-8, -8, 0],
  chest: [-12, -18, 4],
  skull: [8, 30, 0],
  'hand_L.at': [0.3, -0.5, 0.55],
  'hand_L.turn': [0, 24, 0],
  'hand_R.at': [0.24, 0.72, 0.1],
  'hand_R.turn': [-46, 0, 0],
};

const slammed: Pose = {
  ...ready,
  'hips.at': [0, -0.34, 0.12],
  hips: [22, 8, 0],
  spine: [18, 8, 0],
  chest: [18, 12, 0],
  skull: [-34, -18, 0],
  'foot_L.at': [0.2, 0, 0.42],
  'hand_L.at': [0.5, -0.5, 0.3],
  'hand_L.turn': [10, 40, 0],
  'hand_R.at': [-0.06, -0.56, 0.74],
  'hand_R.turn': [56, -6, 0],
};

/** The hammer behind the shoulder, and then past the shield. */
const wound: Pose = plus(gathered, {
  hips: [-4, -22, 0],
  chest: [-12, -40, 0],
  skull: [0, 50, 0],
  'hand_R.at': [0.08, 0.86, -0.34],
  'hand_R.turn': [-60, 20, 0],
});
const swung: Pose = plus(pushed, {
  hips: [4, 52, 0],
  chest: [8, 30, 0],
  skull: [-2, -76, 0],
  'hand_L.at': [0.2, -0.2, -0.34],
  'hand_R.at': [-0.6, 0.34, 1.1],
  'hand_R.turn': [50, -40, 0],
});

/** A large shield on the left arm, something heavy in the right hand. */
export const shield: Moves = (body, pace) => ({
  ...upright(body, {
    pace,
    ready,
    relaxed: {
      'hips.at': [-0.02, -0.02, 0],
      hips: [0, -6, 2],
      chest: [-2, 4, 0],
      'foot_L.at': [0.16, 0, 0.1],
      'foot_L.turn': [0, 18, 0],
      'foot_R.at': [0.14, 0, -0.06],
      'foot_R.turn': [0, 16, 0],
      'hand_L.at': [0.24, -0.78, 0.34],
      'hand_L.turn': [0, 14, 0],
      'hand_R.at': [0.3, -0.84, 0.2],
      'hand_R.turn': [96, 10, 0],
    },
    moving: (swing) => ({
      'hand_L.at': [0.14, -0.56, 0.46 - swing * 0.06],
      'hand_L.turn': [4, 18 - swing * 6, 0],
      'hand_R.at': [0.3, -0.68 + swing * 0.08, -0.06 + swing * 0.34],
      'hand_R.turn': [24 - swing * 14, 10, 0],
    }),
    riding: {
      'hand_L.at': [0.34, -0.6, 0.3],
      'hand_L.turn': [0, 50, 0],
      'hand_R.at': [0.16, -0.62, 0.42],
      'hand_R.turn': [10, 0, 0],
    },
    // the shield lies flat beside its bearer
    fallen: { 'hand_L.at': [0.9, -0.2, -0.14], 'hand_L.turn': [0, 6, 0] },
  }),
  attack: once({ 0: ready, 0.16: gathered, 0.28: pushed, 0.36: pushed, 0.72: ready }),
  attack2: once({
    0: ready,
    0.16: wound,
    0.28: swung,
    0.36: swung,
    0.72: ready,
  }),
  skill: once({
    0: ready,
    0.22: raised,
    0.28: raised,
    0.4: slammed,
    0.44: plus(slammed, { 'hips.at': [0, 0.03, 0], chest: [-4, 0, 0] }),
    0.68: slammed,
    1.1: ready,
  }),
  skill1: once({
    0: ready,
    0.24: plus(ready, { chest: [-6, -16, 0], 'hand_R.at': [0.1, 0.36, 0.04], 'hand_R.turn': [-30, 0, 0] }),
    0.36: plus(ready, { chest: [6, 14, 0], 'hand_R.at': [-0.5, 0.42, 0.46], 'hand_R.turn': [20, -40, 0] }),
    0.54: plus(ready, { chest: [-6, -16, 0], 'hand_R.at': [0.1, 0.4, 0.04], 'hand_R.turn': [-30, 0, 0] }),
    0.66: plus(ready, { chest: [6, 14, 0], 'hand_R.at': [-0.5, 0.42, 0.46], 'hand_R.turn': [20, -40, 0] }),
    0.9: { ...raised, 'hand_R.turn': [0, 0, 0] },
    1.3: { ...raised, 'hand_R.turn': [0, 0, 0] },
    1.7: ready,
  }),
});
