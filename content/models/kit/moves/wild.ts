import type { Clip, Pose } from './Clip';
import { once } from './keys';
import { plus } from './poses';
import { pumping } from './strides';
import { type Moves, upright } from './upright';

/** What those do who only fight. */
const fighting = ['idle', 'freeidle', 'walk', 'run', 'attack', 'skill', 'hardHit', 'dead'];
const onlyFighting = (clips: Readonly<Record<string, Clip>>): Record<string, Clip> =>
  Object.fromEntries(Object.entries(clips).filter(([name]) => fighting.includes(name)));

const hunched: Pose = {
  'hips.at': [0, -0.08, 0],
  hips: [10, -14, 3],
  spine: [14, 4, 0],
  chest: [14, 6, -4],
  skull: [-22, 6, 14],
  'foot_L.at': [0.08, 0, 0.2],
  'foot_R.at': [0.1, 0, -0.16],
  'foot_R.turn': [0, 34, 0],
  'hand_L.at': [0.04, -0.62, 0.58],
  'hand_R.at': [0.12, -0.86, 0.3],
};

const grabbing: Pose = {
  ...hunched,
  'hips.at': [0, -0.1, 0.2],
  hips: [16, 10, 0],
  chest: [14, 14, 0],
  skull: [-30, -16, 0],
  'foot_L.at': [0.08, 0, 0.52],
  'hand_L.at': [-0.16, -0.2, 0.94],
  'hand_R.at': [-0.14, -0.24, 0.92],
};

/** Staggers, grabs and bites. */
export const claws: Moves = (body, pace) =>
  onlyFighting({
    ...upright(body, {
      pace,
      ready: hunched,
      relaxed: hunched,
      riding: hunched,
      moving: (swing) => ({
        hips: [4, 0, 4],
        spine: [10, 0, swing * 4],
        chest: [10, 0, swing * -5],
        skull: [-12, 0, 12 + swing * 6],
        'hand_L.at': [0, -0.32 + swing * 0.05, 0.82],
        'hand_R.at': [0.1, -0.66 - swing * 0.08, 0.56],
      }),
    }),
    attack: once({
      0: hunched,
      0.17: plus(hunched, {
        'hips.at': [0, 0.02, -0.06],
        spine: [-12, 0, 0],
        chest: [-20, -10, 0],
        'hand_L.at': [0.2, 0.7, -0.1],
        'hand_R.at': [0.3, 1.0, 0.1],
      }),
      0.29: grabbing,
      0.42: plus(grabbing, {
        skull: [26, 0, 0],
        'hand_L.at': [0, -0.16, -0.3],
        'hand_R.at': [0, -0.16, -0.3],
      }),
      0.85: hunched,
    }),
    skill: once({
      0: hunched,
      0.26: plus(hunched, { chest: [16, 0, 0], skull: [10, 0, 0], 'hand_L.at': [0, -0.1, -0.4] }),
      0.4: plus(hunched, {
        spine: [-22, 0, 0],
        chest: [-26, 0, 0],
        skull: [-16, 0, -14],
        'hand_L.at': [0.6, 0.3, -0.5],
        'hand_R.at': [0.6, 0.4, -0.3],
      }),
      0.8: plus(hunched, {
        spine: [-20, 0, 0],
        chest: [-24, 0, 0],
        skull: [-12, 8, -14],
        'hand_L.at': [0.6, 0.3, -0.5],
        'hand_R.at': [0.6, 0.4, -0.3],
      }),
      1.2: hunched,
    }),
  });

const looming: Pose = {
  'hips.at': [0, -0.12, -0.04],
  hips: [10, -8, 0],
  spine: [12, 2, 0],
  chest: [12, 4, 0],
  skull: [-26, 4, 0],
  'foot_L.at': [0.2, 0, 0.16],
  'foot_R.at': [0.24, 0, -0.14],
  'foot_L.turn': [0, 14, 0],
  'foot_R.turn': [0, 30, 0],
  'hand_L.at': [0.3, -0.84, 0.3],
  'hand_R.at': [0.3, -0.88, 0.24],
};

const overhead: Pose = {
  ...looming,
  'hips.at': [0, 0.02, -0.08],
  hips: [-4, -10, 0],
  spine: [-12, -4, 0],
  chest: [-16, -6, 0],
  skull: [4, 8, 0],
  'hand_L.at': [0.1, 0.76, 0.3],
  'hand_R.at': [0.1, 0.8, 0.2],
};

const crushed: Pose = {
  ...looming,
  'hips.at': [0, -0.34, 0.16],
  hips: [26, 0, 0],
  spine: [20, 0, 0],
  chest: [18, 0, 0],
  skull: [-44, 0, 0],
  'foot_L.at': [0.24, 0, 0.4],
  'hand_L.at': [-0.06, -0.5, 0.84],
  'hand_R.at': [-0.06, -0.5, 0.84],
};

/** Heavy and slow; the ground shakes when it strikes. */
export const smash: Moves = (body, pace) =>
  onlyFighting({
    ...upright(body, {
      pace,
      ready: looming,
      relaxed: looming,
      riding: looming,
      moving: (swing) =>
        plus(pumping(swing * 0.8), {
          spine: [8, 0, swing * 3],
          chest: [8, 0, swing * -4],
          skull: [-14, 0, 0],
          'hand_L.at': [0.24, -0.1, 0.06],
          'hand_R.at': [0.24, -0.1, 0.06],
        }),
    }),
    attack: once({
      0: looming,
      0.18: plus(looming, {
        chest: [-10, -26, 0],
        spine: [-8, -14, 0],
        'hand_R.at': [0.2, 0.9, -0.5],
        skull: [8, 30, 0],
      }),
      0.3: plus(looming, {
        'hips.at': [0, -0.12, 0.16],
        chest: [12, 28, 0],
        spine: [10, 14, 0],
        skull: [-14, -30, 0],
        'hand_R.at': [-0.5, 0.36, 0.62],
        'hand_L.at': [0.2, 0.1, -0.4],
      }),
      0.44: plus(looming, {
        'hips.at': [0, -0.13, 0.16],
        chest: [14, 32, 0],
        spine: [10, 16, 0],
        skull: [-14, -34, 0],
        'hand_R.at': [-0.6, 0.2, 0.5],
        'hand_L.at': [0.2, 0.1, -0.4],
      }),
      0.95: looming,
    }),
    skill: once({ 0: looming, 0.26: overhead, 0.32: overhead, 0.42: crushed, 0.75: crushed, 1.3: looming }),
  });

/** Moves that were learnt in a better time. */
export const remembered =
  (moves: Moves): Moves =>
  (body, pace) =>
    onlyFighting(moves(body, pace));
