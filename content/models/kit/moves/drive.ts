import type { Wheels } from '../rigs/simple';
import type { Clip, Pose } from './Clip';

const wave = (share: number): number => Math.sin(share * Math.PI * 2);

/** The engine shakes the body; on the move the wheels turn as fast as the ground passes by. */
export function driving({ wheel }: Wheels, speed: number): Record<string, Clip> {
  const turns = 3;
  return {
    idle: {
      length: 1.2,
      loop: true,
      pose: (share) => ({
        'body.at': [0, wave(share * 6) * 0.004, 0],
        body: [wave(share) * 0.5, 0, wave(share * 6) * 0.5],
      }),
    },
    run: {
      length: (turns * 2 * Math.PI * wheel) / speed,
      loop: true,
      speed,
      pose: (share): Pose => {
        const wheels: Pose[string] = [share * turns * 360, 0, 0];
        return {
          'body.at': [0, 0.02 + wave(share * 2) * 0.018 + wave(share * 5) * 0.008, 0],
          body: [-2.5 + wave(share * 2 + 0.2) * 2, 0, wave(share) * 2],
          steer: [0, wave(share) * 5, 0],
          front_L: wheels,
          front_R: wheels,
          rear_L: wheels,
          rear_R: wheels,
        };
      },
    },
  };
}
