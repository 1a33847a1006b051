import type { Point } from '../../../kit/solids';
import type { Pose } from './Clip';

/** A pose, changed by some angles and places. */
export function plus(pose: Pose, changes: Pose): Pose {
  const sum: Record<string, Point> = { ...pose };
  for (const [name, [x, y, z]] of Object.entries(changes)) {
    const [a, b, c] = pose[name] ?? [0, 0, 0];
    sum[name] = [a + x, b + y, c + z];
  }
  return sum;
}

/** Keeps what the hands hold as it was while the trunk bends forwards by some degrees. */
export const level = (pose: Pose, degrees: number): Pose => {
  const turns = Object.keys(pose).filter((name) => /^hand.*turn$/.test(name));
  return plus(pose, Object.fromEntries(turns.map((name) => [name, [-degrees, 0, 0] as const])));
};

const exchanged: Readonly<Record<string, string>> = { L: 'R', R: 'L' };

/** A pose with left and right exchanged. Places and turns of limbs count outwards, so they only change sides. */
export const mirrored = (pose: Pose): Pose =>
  Object.fromEntries(
    Object.entries(pose).map(([name, [x, y, z]]) => {
      const other = name.replace(/_([LR])/, (_, side) => `_${exchanged[side]}`);
      if (other !== name) return [other, [x, y, z]];
      return [name, name.endsWith('.at') ? [-x, y, z] : [x, -y, -z]];
    }),
  );
