import { color } from '../art/palette';
import { effects } from './kit/Effect';
import { plane } from './kit/surfaces';

const channel = (at: number): number => Number.parseInt(color.ink.slice(at, at + 2), 16) / 255;

effects({
  /** Hangs before the camera and leaves only the caster bright. */
  black_ground: {
    parts: [
      {
        surface: plane(8),
        material: {
          type: 'd3.Alpha Blended_TestOff',
          queue: 3000,
          values: { _TintColor: [channel(1), channel(3), channel(5), 0.88], _MainTex_ST: [1, 1, 0, 0] },
        },
      },
    ],
  },
});
