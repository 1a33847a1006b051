import type { Clip, Pose } from './Clip';
import { round } from './keys';
import { plus } from './poses';
import { pumping } from './strides';
import { breathing, type Moves, upright } from './upright';

const stance: Pose = {
  'hips.at': [0.015, -0.015, 0],
  hips: [0, 5, -2],
  spine: [0, -2, 2],
  'foot_L.at': [0.04, 0, 0.04],
  'foot_L.turn': [0, 10, 0],
  'foot_R.at': [0.14, 0, 0.02],
  'foot_R.turn': [0, 26, 0],
};

/** Somebody who waits to be talked to: stands as in `held`, and now and then does what `gesture` changes. */
export const resident =
  (held: Pose, gesture: Pose): Moves =>
  (body, pace) => {
    const still: Pose = { ...stance, ...held };
    const busy = plus(still, gesture);
    const { run, dead } = upright(body, {
      pace,
      ready: still,
      relaxed: still,
      riding: still,
      moving: pumping,
    });
    const clips: Record<string, Clip> = {
      idle: breathing(still, 2.6, 1),
      freeidle: round({
        0: still,
        1.2: plus(still, { chest: [-2, 0, 0], skull: [2, 14, 0] }),
        1.9: still,
        2.4: busy,
        2.75: plus(busy, { 'hand_R.at': [0, 0.05, 0.03], skull: [3, 0, 0] }),
        3.1: busy,
        3.45: plus(busy, { 'hand_R.at': [0, 0.05, 0.03], skull: [3, 0, 0] }),
        3.8: busy,
        4.4: still,
        5.4: still,
      }),
      ...(run && { run }),
      ...(dead && { dead }),
    };
    return clips;
  };

/** Hands on the back; points at what has to be done. */
export const commanding = resident(
  { chest: [-4, 0, 0], 'hand_L.at': [0.12, -0.78, -0.38], 'hand_R.at': [0.12, -0.78, -0.38] },
  { chest: [0, -8, 0], skull: [4, 10, 0], 'hand_R.at': [0.1, 0.56, 1.1] },
);

/** A tool in the right hand, which he beats into the left. */
export const tinkering = resident(
  {
    chest: [6, 0, 0],
    skull: [8, 0, 0],
    'hand_L.at': [-0.1, -0.56, 0.5],
    'hand_R.at': [0.06, -0.62, 0.4],
    'hand_R.turn': [-14, -46, 0],
  },
  { skull: [8, 8, 0], 'hand_R.at': [0, 0.14, 0.06], 'hand_R.turn': [-20, 0, 0] },
);

/** Arms crossed; lifts a hand to explain. */
export const explaining = resident(
  { 'hand_L.at': [-0.34, -0.46, 0.42], 'hand_R.at': [-0.3, -0.52, 0.46] },
  { chest: [2, 6, 0], skull: [-2, -8, 6], 'hand_R.at': [0.52, 0.24, 0.26] },
);

/** Thumbs in the belt; salutes. */
export const waiting = resident(
  { 'hand_L.at': [0.22, -0.78, 0.16], 'hand_R.at': [0.22, -0.78, 0.16] },
  { chest: [-3, 0, 0], skull: [-2, 0, 0], 'hand_R.at': [0.04, 1.06, 0.22] },
);
