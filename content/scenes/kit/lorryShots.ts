import type { Point } from '../../kit/solids';
import type { Pose } from '../../models/kit/moves/Clip';
import type { Keys } from '../../models/kit/moves/keys';

/** Where each class stands in the hold: nobody before the feet of another, where his name is. */
export const places = {
  tanke: [-0.95, 2.3],
  cike: [-1.12, -2.5],
  kongzhizhe: [1.02, -2.5],
  leiting: [0, -2.5],
  nvqiangshou: [0.85, 2.3],
} as const;

const recruits = ['tanke', 'cike', 'kongzhizhe', 'leiting', 'nvqiangshou'] as const;

const shut: Pose = { door_L: [0, 0, 0], door_R: [0, 0, 0] };
/** All of them, on a phone held upright. */
const wide: Pose = { from: [0, 5.2, 8.6], at: [0, 0.6, -0.2], ...shut };

/** How far beside each the camera stands, so that nobody else is in the way. */
const asides = { tanke: 0.45, cike: 0.45, kongzhizhe: 0.35, leiting: 0.45, nvqiangshou: -0.45 } as const;

/** Before one of them, a little below his eyes. */
function close(name: keyof typeof places): Pose {
  const [[x, z], aside] = [places[name], asides[name]];
  return { from: [x + aside, 1.5, z + 2.7], at: [x, 1.02, z], ...shut };
}

const behind: Pose = { from: [0.55, 1.5, 0.5], at: [0, 1.2, -3], ...shut };
/** Both leaves of the doors, outwards by some degrees. */
const open = (angle: number): Pose => ({ door_L: [0, angle, 0], door_R: [0, 8 - angle, 0] });
const horizon: { from: Point; at: Point } = { from: [0.66, 1.7, -0.35], at: [0.3, 2.1, -6] };

/** Whoever answers turns round and kicks the doors open; then the camera looks over his shoulder. */
const kick: Keys = {
  0: behind,
  0.8: behind,
  0.98: { ...behind, ...open(70) },
  1.2: { ...behind, ...open(114) },
  1.5: { ...behind, ...open(98) },
  1.8: { ...behind, ...open(104) },
  4.2: { ...horizon, ...open(104) },
  5.2: { ...horizon, ...open(104) },
};

/** The camera in the lorry: all recruits, the way to each and back, and out of the doors. */
export const shots: Readonly<Record<string, Keys>> = {
  idle: { 0: wide, 1: wide },
  ...Object.fromEntries(
    recruits.flatMap((name) => [
      [`createshowcam_${name}`, { 0: wide, 1.5: close(name) }],
      [`createshowbackcam_${name}`, { 0: close(name), 1.2: wide }],
      [`createkickdoorcam_${name}`, kick],
    ]),
  ),
};
