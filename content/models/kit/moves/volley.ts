import type { Clip, Pose } from './Clip';
import { once } from './keys';

/** Turns of a rotor in a second. */
const spin = 3;

/** Lets rotors turn through clips that know nothing of them. */
export const spinning = (clips: Record<string, Clip>, rotors: readonly string[]): Record<string, Clip> =>
  Object.fromEntries(
    Object.entries(clips).map(([name, clip]) => {
      const turns = Math.max(1, Math.round(clip.length * spin));
      const pose = (share: number): Pose => ({
        ...clip.pose(share),
        ...Object.fromEntries(rotors.map((rotor) => [rotor, [0, share * turns * 360, 0] as const])),
      });
      return [name, { ...clip, pose }];
    }),
  );

// Whatever a drone fires leaves it 0.3 seconds after the beginning.

/** Two guns, one after the other: it nods to the left and to the right. */
export const twinShots = (): Record<string, Clip> => {
  const aiming: Pose = {
    'body.at': [0, 0.03, 0.05],
    body: [7, 0, 0],
    pod_L: [-12, 0, 0],
    pod_R: [-12, 0, 0],
  };
  return {
    attack: once({
      0: {},
      0.2: aiming,
      0.28: aiming,
      0.33: { ...aiming, 'body.at': [0, 0.05, -0.12], body: [-6, 9, 4] },
      0.42: aiming,
      0.47: { ...aiming, 'body.at': [0, 0.05, -0.12], body: [-6, -9, -4] },
      0.58: aiming,
      0.9: {},
    }),
  };
};

/** It draws back, then drives its lance home. */
export const lunge = (): Record<string, Clip> => {
  const drawn: Pose = { 'body.at': [0, 0.14, -0.3], body: [16, 0, 0], 'barrel.at': [0, 0, -0.26] };
  return {
    attack: once({
      0: {},
      0.2: drawn,
      0.25: drawn,
      0.31: { 'body.at': [0, -0.04, 0.5], body: [4, 0, 0], 'barrel.at': [0, 0, 0.34] },
      0.44: { 'body.at': [0, 0, 0.34], body: [-14, 0, 0], 'barrel.at': [0, 0, 0.1] },
      0.85: {},
    }),
  };
};

/** The neck goes back like that of a bird that fishes, and one heavy shot throws it up. */
export const strike = (): Record<string, Clip> => {
  const bent: Pose = {
    'body.at': [0, 0.05, -0.06],
    body: [-6, 0, 0],
    barrel: [10, 0, 0],
    'barrel.at': [0, 0.08, -0.22],
  };
  return {
    attack: once({
      0: {},
      0.2: bent,
      0.26: bent,
      0.3: { 'body.at': [0, 0, 0.06], body: [4, 0, 0], barrel: [-2, 0, 0], 'barrel.at': [0, 0, 0.16] },
      0.38: {
        'body.at': [0, 0.16, -0.34],
        body: [-24, 0, 5],
        barrel: [12, 0, 0],
        'barrel.at': [0, 0.02, -0.16],
      },
      0.62: { 'body.at': [0, 0.08, -0.2], body: [8, 0, -3] },
      1.1: {},
    }),
  };
};
