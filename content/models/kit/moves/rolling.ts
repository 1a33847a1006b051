import type { Chassis } from '../rigs/vehicle';
import type { Clip, Pose } from './Clip';
import { wave } from './keys';

/** Degrees that a bike leans to its stand, and that the stand folds. */
const leaning = -7;
const folded = 82;

/** The engine shakes it; on the move the wheels turn as fast as the ground passes by. Heavy ones sway slowly. */
export function rolling(
  { axles, stand, helm }: Chassis,
  speed: number,
  heavy: number,
): Record<'idle' | 'run', Clip> {
  const [{ wheel } = { wheel: 1 }] = axles;
  const turns = heavy > 1 ? 2 : 3;
  const turning = (share: number): Pose =>
    Object.fromEntries(
      axles.flatMap(({ wheel: own, track }, i) => {
        // every wheel comes round with the end of the clip
        const angle = share * Math.max(1, Math.round((turns * wheel) / own)) * 360;
        const names = track ? [`wheel${i}_L`, `wheel${i}_R`] : [`wheel${i}`];
        return names.map((name) => [name, [angle, 0, 0] as const]);
      }),
    );
  return {
    idle: {
      length: 1.2,
      loop: true,
      pose: (share) => ({
        ...(stand && { root: [0, 0, leaning] }),
        'body.at': [0, wave(share * 6) * 0.004, 0],
        body: [wave(share) * 0.4, 0, wave(share * 6) * (stand ? 0.2 : 0.4)],
      }),
    },
    run: {
      length: (turns * 2 * Math.PI * wheel) / speed,
      loop: true,
      speed,
      pose: (share) => ({
        ...turning(share),
        ...(stand && { root: [0, 0, wave(share) * 3], stand: [folded, 0, 0] }),
        ...(helm && { helm: [0, 0, wave(share) * 8] }),
        'body.at': [0, 0.015 + wave(share * 2) * 0.015 + wave(share * 5) * 0.006, 0],
        body: [-1.5 + wave(share * 2 + 0.2) * (stand ? 1 : 1.6), 0, stand ? 0 : wave(share) * 1.5 * heavy],
      }),
    },
  };
}
