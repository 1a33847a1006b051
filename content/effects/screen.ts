import { color } from '../art/palette';
import { sharesOf } from '../kit/paint';
import { plane } from '../kit/surfaces';
import { effects } from './kit/Effect';

effects({
  /** Hangs before the camera and leaves only the caster bright. */
  black_ground: {
    parts: [
      {
        surface: plane(8),
        material: {
          type: 'd3.Alpha Blended_TestOff',
          queue: 3000,
          values: { _TintColor: [...sharesOf(color.ink), 0.88], _MainTex_ST: [1, 1, 0, 0] },
        },
      },
      // skills blur the view with it, and this file is loaded before each fight
      { off: true, surface: plane(1), material: { type: 'd3.MotionBlur', values: {} } },
    ],
  },
});
