import type { Point } from '../../../kit/solids';
import type { Clip, Pose } from './Clip';

/** Poses by the second at which they are reached. */
export type Keys = Readonly<Record<number, Pose>>;

const rest: Point = [0, 0, 0];
const isFoot = /^foot.*\.at$/;
const isHand = /^hand.*\.at$/;

/** Up, down and back in one turn, by its share: what a movement swings by. */
export const wave = (share: number): number => Math.sin(share * Math.PI * 2);

/** Goes through key poses once. What a pose leaves out is as in the first one. */
export const once = (keys: Keys, more: Partial<Clip> = {}): Clip => through(keys, false, more);

/** Goes round through key poses, of which the last is the first again. */
export const round = (keys: Keys, more: Partial<Clip> = {}): Clip => through(keys, true, more);

function through(keys: Keys, loop: boolean, more: Partial<Clip>): Clip {
  const times = Object.keys(keys)
    .map(Number)
    .sort((a, b) => a - b);
  const first = keys[times[0] ?? 0] ?? {};
  const poses = times.map((time) => ({ ...first, ...keys[time] }));
  const names = [...new Set(poses.flatMap((pose) => Object.keys(pose)))];
  const length = times.at(-1) ?? 1;
  const lines = names.map((name) => {
    const points = poses.map((pose) => pose[name] ?? rest);
    const axes = ([0, 1, 2] as const).map((axis) =>
      curve(
        times,
        points.map((point) => point[axis]),
        loop,
      ),
    );
    const reach = curve(
      times,
      points.map((point) => Math.hypot(...point)),
      loop,
    );
    return [name, axes, reach] as const;
  });
  const pose = (share: number): Pose => {
    const time = share * length;
    return Object.fromEntries(
      lines.map(([name, axes, reach]) => {
        const [x = 0, y = 0, z = 0] = axes.map((axis) => axis(time));
        if (isFoot.test(name)) return [name, [x, y + hopAt(name, time), z]];
        // hands swing around the shoulder in place of passing through it
        const wider = isHand.test(name) ? reach(time) / Math.max(0.05, Math.hypot(x, y, z)) : 1;
        return [name, [x * wider, y * wider, z * wider]];
      }),
    );
  };
  return { length, loop, pose, ...more };

  /** Feet are lifted to where they stand next, they don't slide. */
  function hopAt(name: string, time: number): number {
    const i = Math.max(
      0,
      times.findLastIndex((one) => one <= time),
    );
    const [from, to] = [poses[i]?.[name] ?? rest, poses[i + 1]?.[name] ?? poses[i]?.[name] ?? rest];
    const start = times[i] ?? 0;
    const share = (time - start) / ((times[i + 1] ?? start + 1) - start);
    return Math.sin(Math.PI * share) * Math.min(0.16, Math.hypot(to[0] - from[0], to[2] - from[2]) * 0.4);
  }
}

/** A smooth line through values that never goes beyond them: a pose that is held stays still. */
function curve(times: readonly number[], values: readonly number[], loop: boolean): (time: number) => number {
  const last = times.length - 1;
  const slope = (i: number): number =>
    ((values[i + 1] ?? 0) - (values[i] ?? 0)) / ((times[i + 1] ?? 1) - (times[i] ?? 0));
  const tangents = values.map((_, i) => {
    if (!loop && (i === 0 || i === last)) return 0;
    const before = slope(i === 0 ? last - 1 : i - 1);
    const after = slope(i === last ? 0 : i);
    return before * after <= 0 ? 0 : (2 * before * after) / (before + after);
  });
  return (time) => {
    let i = 0;
    while (i < last - 1 && time >= (times[i + 1] ?? 0)) i++;
    const from = times[i] ?? 0;
    const span = (times[i + 1] ?? from + 1) - from;
    const t = Math.max(0, Math.min(1, (time - from) / span));
    const [a, b] = [values[i] ?? 0, values[i + 1] ?? values[i] ?? 0];
    const [m, n] = [(tangents[i] ?? 0) * span, (tangents[i + 1] ?? 0) * span];
    const back = 1 - t;
    return a * (1 + 2 * t) * back * back + m * t * back * back + b * t * t * (3 - 2 * t) - n * t * t * back;
  };
}
