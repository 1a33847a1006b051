import type { Clip, Pose } from './Clip';
import { once } from './keys';
import { plus } from './poses';
import { pumping } from './strides';
import { type Moves, upright } from './upright';

const ready: Pose = {
  'hips.at': [0, -0.04, 0],
  hips: [0, -18, 0],
  spine: [2, 4, 0],
  chest: [2, 8, 0],
  skull: [2, 6, 0],
  'foot_L.at': [0.08, 0, 0.16],
  'foot_R.at': [0.12, 0, -0.14],
  'foot_R.turn': [0, 34, 0],
  'hand_L.at': [0.1, -0.34, 0.6],
  'hand_R.at': [0.24, -0.82, 0.16],
};

/** The drone flies where the hand points. */
const called: Pose = {
  ...ready,
  'hips.at': [0, -0.06, -0.05],
  hips: [0, -6, 0],
  chest: [-4, 22, 0],
  skull: [0, -14, 0],
  'hand_L.at': [0.34, 0.1, 0.3],
  'drone.at': [0.1, 0.16, -0.3],
  drone: [-16, 0, 0],
};

const sent: Pose = {
  ...ready,
  'hips.at': [0, -0.12, 0.12],
  hips: [6, -34, 0],
  spine: [6, -8, 0],
  chest: [8, -12, 0],
  skull: [-12, 48, 0],
  'foot_L.at': [0.08, 0, 0.4],
  'hand_L.at': [0.02, -0.06, 0.98],
  'drone.at': [-0.42, -0.6, 1.25],
  drone: [26, 0, 0],
};

const lifted: Pose = {
  ...ready,
  'hips.at': [0, 0, -0.02],
  hips: [0, 0, 0],
  spine: [-6, 0, 0],
  chest: [-10, 0, 0],
  skull: [-16, 0, 0],
  'hand_L.at': [0.3, 0.72, 0.42],
  'hand_R.at': [0.3, 0.6, 0.42],
  'drone.at': [-0.45, 0.42, 0.1],
  drone: [0, 180, 0],
};

/** Bare hands, and a drone at the left shoulder. */
export const command: Moves = (body, pace) => {
  const clips = {
    ...upright(body, {
      pace,
      ready,
      relaxed: {
        'hips.at': [0.02, -0.01, 0],
        hips: [0, 6, -2],
        spine: [0, 0, 2],
        'foot_L.at': [0.06, 0, 0.02],
        'foot_R.at': [0.16, 0, 0.08],
        'foot_R.turn': [0, 24, 0],
        'hand_L.at': [-0.16, -0.52, 0.46],
        'hand_R.at': [0.1, -0.6, 0.42],
      },
      moving: (swing) => pumping(swing * 0.9),
      riding: { 'hand_L.at': [0.1, -0.5, 0.58], 'hand_R.at': [0.1, -0.5, 0.58] },
    }),
    attack: once({ 0: ready, 0.16: called, 0.3: sent, 0.38: sent, 0.78: ready }),
    attack2: once({
      0: ready,
      0.16: plus(called, { 'drone.at': [0.7, 0.1, 0] }),
      0.3: plus(sent, { 'drone.at': [0.7, 0.1, 0], drone: [0, 0, 180] }),
      0.4: plus(sent, { 'drone.at': [0.7, 0.1, 0.1], drone: [0, 0, 360] }),
      0.78: { ...ready, drone: [0, 0, 360] },
    }),
    skill: once({
      0: ready,
      0.24: plus(ready, { 'hips.at': [0, -0.08, 0], chest: [12, 0, 0], 'drone.at': [0, -0.2, 0.1] }),
      0.42: lifted,
      0.85: plus(lifted, { drone: [0, 180, 0], 'drone.at': [0, 0.06, 0] }),
      1.25: { ...ready, drone: [0, 360, 0] },
    }),
    skill1: once({
      0: ready,
      0.2: called,
      0.36: sent,
      0.56: plus(sent, { 'drone.at': [0.8, 0.3, 0.1], drone: [0, 120, 0] }),
      0.8: plus(called, { drone: [0, 300, 0] }),
      1.2: { ...ready, drone: [0, 360, 0] },
    }),
  };
  return Object.fromEntries(Object.entries(clips).map(([name, clip]) => [name, hovering(name, clip)]));
};

/** The drone never hangs still, until its master falls. */
function hovering(name: string, clip: Clip): Clip {
  const { length, pose, speed = 0 } = clip;
  const beats = Math.max(1, Math.round(length / 1.2));
  return {
    ...clip,
    pose: (share) => {
      const now = pose(share);
      if (name === 'dead') {
        const fall = Math.min(1, Math.max(0, share * length - 0.3) / 0.45) ** 2;
        return {
          ...now,
          'drone.at': [0.1 * fall, -1.66 * fall, -0.1 * fall],
          drone: [30 * fall, 50 * fall, 24 * fall],
        };
      }
      const turn = share * beats * Math.PI * 2;
      return plus(now, {
        'drone.at': [0, Math.sin(turn) * 0.03, speed * -0.03],
        drone: [speed * 4 + Math.cos(turn) * 3, 0, 0],
      });
    },
  };
}
