import type { Point } from '../../kit/solids';
import type { Pose } from '../../models/kit/moves/Clip';
import type { Keys } from '../../models/kit/moves/keys';

/** Where each class stands in the hold. */
export const places = {
  tanke: [-0.92, 1.35],
  cike: [-0.8, -1.9],
  kongzhizhe: [0, -0.35],
  leiting: [0.8, -1.9],
  nvqiangshou: [0.92, 1.35],
} as const;

const shut: Pose = { door_L: [0, 0, 0], door_R: [0, 0, 0] };
/** All of them, on a phone held upright. */
const wide: Pose = { from: [0, 4.1, 7.2], at: [0, 0.95, -0.6], ...shut };

/** Before one of them, a little below his eyes, from the aisle. */
function close([x, z]: readonly [number, number]): Pose {
  const aside = x === 0 ? 0.35 : -Math.sign(x) * 0.45;
  return { from: [x + aside, 1.5, z + 2.7], at: [x, 1.02, z], ...shut };
}

const behind: Pose = { from: [0.5, 1.55, 0.4], at: [0, 1.25, -3], ...shut };
const open = (left: number, right: number): Pose => ({ door_L: [0, left, 0], door_R: [0, right, 0] });
const horizon: { from: Point; at: Point } = { from: [0.55, 1.75, -2.3], at: [0.2, 4, -20] };

/** Whoever answers turns round and kicks the doors open; then the camera looks over his shoulder. */
const kick: Keys = {
  0: behind,
  0.75: behind,
  0.95: { ...behind, ...open(-70, 62) },
  1.2: { ...behind, ...open(-112, 106) },
  1.45: { ...behind, ...open(-100, 96) },
  1.7: { ...behind, ...open(-104, 100) },
  4.2: { ...horizon, ...open(-104, 100) },
  5.4: { ...horizon, ...open(-104, 100) },
};

/** The camera in the lorry: all recruits, the way to each and back, and out of the doors. */
export const shots: Readonly<Record<string, Keys>> = {
  idle: { 0: wide, 1: wide },
  ...Object.fromEntries(
    Object.entries(places).flatMap(([name, place]) => [
      [`createshowcam_${name}`, { 0: wide, 1.5: close(place) }],
      [`createshowbackcam_${name}`, { 0: close(place), 1.2: wide }],
      [`createkickdoorcam_${name}`, kick],
    ]),
  ),
};
