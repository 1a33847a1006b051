import { steeringLean } from '../rigs/steering';
import type { Clip, Pose } from './Clip';
import { round } from './keys';

/** A wheel that somebody seems to hold on a bad road. */
export function steering(): Record<string, Clip> {
  const held = (turn: number, needle: number, swing: number): Pose => ({
    helm: [steeringLean, 0, turn],
    needle_L: [steeringLean, 0, needle],
    needle_R: [steeringLean, 0, needle * 0.5 + 30],
    tag: [swing * 0.4, 0, swing],
  });
  return {
    idle: round({
      0: held(0, 40, 0),
      0.9: held(14, 10, 9),
      1.5: held(11, -20, -6),
      2.6: held(-16, -36, -10),
      3.3: held(-12, 0, 7),
      4.2: held(0, 40, 0),
    }),
  };
}
