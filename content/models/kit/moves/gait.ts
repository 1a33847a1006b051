import type { Point } from '../../../kit/solids';
import type { Clip, Pose } from './Clip';

/** Lengths of a leg. */
export interface Leg {
  /** From the hip to the ankle. */
  readonly length: number;
  /** Height of the ankle. */
  readonly ankle: number;
  /** From the ankle to the ball of the foot. */
  readonly ball: number;
}

export interface Step {
  /** Units a second. */
  readonly speed: number;
  /** Seconds of one round. */
  readonly length: number;
  /** Share of the round in which a foot is on the ground; below a half there are moments in the air. */
  readonly ground: number;
  /** How far a foot is lifted, in lengths of the leg. */
  readonly lift: number;
  /** Where feet are set down, counted from the middle of the way that they stay; in units. */
  readonly ahead?: number;
  /** How far the heel rises as the foot leaves the ground: degrees. */
  readonly roll?: number;
}

/**
 * Where a foot is and how it is turned at a share of the round. On the ground it goes back exactly as fast as the
 * ground does, over its heel first and over its ball at the end.
 */
function footAt(leg: Leg, step: Step, share: number): { readonly at: Point; readonly turn: Point } {
  const { speed, length, ground, lift, ahead = 0, roll = 50 } = step;
  const p = share - Math.floor(share);
  const way = speed * length * ground;
  const heel = roll > 0 ? -14 : 0;
  if (p <= ground) {
    const t = p / ground;
    const pitch = t < 0.15 ? heel * (1 - t / 0.15) : t > 0.5 ? roll * ((t - 0.5) / 0.5) ** 1.6 : 0;
    return place(leg, ahead + way / 2 - way * t, 0, pitch);
  }
  const t = (p - ground) / (1 - ground);
  const swing = speed * length * (1 - ground);
  const z = hermite(-way / 2, way / 2, -swing, -swing, t);
  const high = Math.sin(Math.PI * t ** 0.8) ** 1.3 * lift * leg.length;
  const pitch = hermite(roll, heel, roll * 1.2, 0, t);
  return place(leg, ahead + z, high, pitch);
}

/** A leg among others, and how far its round has got when the clip begins. */
export interface Walker {
  /** Name of its end without the side, "foot". */
  readonly end: string;
  readonly leg: Leg;
  readonly left: number;
  readonly right: number;
  /** Where the foot is put, outwards and to the front; in units. */
  readonly beside?: number;
  readonly front?: number;
}

/** Legs that carry a figure forwards, with `body` for all the rest. */
export function walking(legs: readonly Walker[], step: Step, body: (share: number) => Pose): Clip {
  return {
    length: step.length,
    loop: true,
    speed: step.speed,
    pose: (share) => {
      const pose: Record<string, Point> = { ...body(share) };
      for (const { end, leg, left, right, beside = 0, front = 0 } of legs) {
        for (const [side, phase] of [['L', left] as const, ['R', right] as const]) {
          const { at, turn } = footAt(leg, step, share + phase);
          pose[`${end}_${side}.at`] = [beside / leg.length, at[1], at[2] + front / leg.length];
          pose[`${end}_${side}.turn`] = turn;
        }
      }
      return pose;
    },
  };
}

/** Seconds of a round in which the feet reach as far as the legs allow; `reach` is in lengths of the leg. */
export const roundOf = (leg: Leg, speed: number, ground: number, reach: number): number =>
  (leg.length * reach) / (speed * ground);

/** The sole touches the ground at `z` when `high` is 0, whatever the pitch. */
function place(
  { length, ankle, ball }: Leg,
  z: number,
  high: number,
  pitch: number,
): { at: Point; turn: Point } {
  const angle = (pitch * Math.PI) / 180;
  const pivot = pitch > 0 ? ball : -ball * 0.6;
  const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
  const y = ankle * cos + pivot * sin - ankle + high;
  const front = z + pivot + ankle * sin - pivot * cos;
  return { at: [0, y / length, front / length], turn: [pitch, 0, 0] };
}

function hermite(a: number, b: number, m: number, n: number, t: number): number {
  const back = 1 - t;
  return a * (1 + 2 * t) * back * back + m * t * back * back + b * t * t * (3 - 2 * t) - n * t * t * back;
}
