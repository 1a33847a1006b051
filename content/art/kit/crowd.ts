import { lot } from './light';
import { limb, polygon } from './silhouette';

/** How somebody of a crowd stands: patient, with what he wanted to take along, or on his way with his arms up. */
type Pose = 'waiting' | 'coming';

/** One of the dead as data of a path: 100 units high, his feet on y = 0. */
function passenger(seed: number, pose: Pose): string {
  const r = (n: number) => lot(seed * 13 + n);
  const lean = (r(0) - 0.5) * (pose === 'waiting' ? 7 : 14);
  const head = [lean * 1.4 + (r(1) - 0.5) * 7, -90 - r(2) * 4] as const;
  const step = pose === 'waiting' ? 2 : 2 + r(3) * 4;
  const hip = lean * 0.3;
  const arm = (side: -1 | 1, reach: number): string => {
    const shoulder = [lean + side * 9, -75, 4.2] as const;
    const elbow = [lean + side * (13 + reach * 3), pose === 'waiting' ? -56 : -61, 3.6] as const;
    const hand =
      pose === 'waiting'
        ? ([side * 12, -38, 3] as const)
        : ([lean + side * (9 + reach * 9), -78 - reach * 22, 2.8] as const);
    return limb(shoulder, elbow, hand);
  };
  const body =
    limb([head[0], head[1], 7.4], [head[0] + 1.4, head[1] + 4, 6.4]) +
    limb([lean * 1.2, -82, 4], [lean, -74, 6]) +
    polygon(`${lean - 13},-78 ${hip - 9},-44 ${hip + 9},-44 ${lean + 13},-78`) +
    limb([hip - 4, -48, 6], [-step - 2, -24, 4.6], [-step - 4, -3, 3.8], [-step + 3, -2, 3]) +
    limb([hip + 4, -48, 6], [step + 3, -25, 4.6], [step, -3, 3.8], [step + 7, -2, 3]) +
    arm(-1, r(4)) +
    arm(1, r(5));
  const hasCase = pose === 'waiting' && r(6) < 0.45;
  return hasCase ? `${body}M8,-36v22h17v-22Z` : body;
}

/** Somebody on his back, one knee up; 96 long, on y = 0. */
export const lying =
  limb([0, -9, 8], [3, -8, 7]) +
  limb([16, -9, 9], [44, -8, 9]) +
  limb([18, -6, 4.4], [34, 1, 3.6], [46, 2, 3]) +
  limb([44, -9, 7], [66, -25, 5.4], [78, -3, 4.2], [85, -4, 3.4]) +
  limb([44, -6, 7], [72, -5, 5], [94, -4, 4], [95, -11, 3.2]);

/** People on a line, each as high as `size` gives for his place. */
export function crowd(
  seed: number,
  count: number,
  pose: Pose,
  place: (share: number, random: number) => readonly [x: number, y: number, height: number],
): readonly string[] {
  return Array.from({ length: count }, (_, i) => {
    const [x, y, height] = place(i / Math.max(1, count - 1), lot(seed + i * 3.7));
    const scale = (height / 100).toFixed(3);
    return `<path transform="translate(${x.toFixed(1)},${y.toFixed(1)}) scale(${scale})" d="${passenger(seed + i, pose)}"/>`;
  });
}
