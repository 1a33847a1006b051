/*
 * Drops faces that can't be seen from any of many directions around their own bone's parts. Bones
 * are judged one by one, because what another bone covers in one pose may show in the next.
 */
import type { Face } from './Face';
import { normalOf } from './facesOf';
import { middleOf, SkyView, spread } from './openness';

/**
 * Down to −1, so the whole ball is covered, from below too.
 */
const directions = spread(90, -1);

/** Leaves out what lies inside other parts of the same bone: nothing can ever show it. */
export function seen(faces: readonly Face[]): Face[] {
  const bones = new Set(faces.map(({ bone }) => bone));
  const hidden = new Set(
    [...bones].flatMap((name) => hiddenAmong(faces.filter(({ bone }) => bone === name))),
  );
  return faces.filter((face) => !hidden.has(face));
}

function hiddenAmong(faces: readonly Face[]): Face[] {
  const centre = middleOf(faces.flatMap(({ corners }) => corners));
  // `SkyView` measures its grid from the origin, so the faces are centred to fill its cells well.
  const near = faces.map((face) => ({
    ...face,
    corners: face.corners.map((corner) => corner.clone().sub(centre)),
  }));
  const open = new Set<number>();
  const samples = near.map(({ corners }) => {
    const normal = normalOf(corners).normalize();
    const middle = middleOf(corners);
    const points = [middle, ...corners.map((corner) => corner.clone().lerp(middle, 0.12))];
    return { normal, points: points.map((point) => point.addScaledVector(normal, 0.002)) };
  });
  for (const way of directions) {
    const view = new SkyView(way, near, 64);
    for (const [i, { normal, points }] of samples.entries()) {
      // One visible point from one direction is enough to keep a face; directions that see it
      // nearly edge-on don't count.
      if (!open.has(i) && normal.dot(way) > 0.05 && points.some((point) => view.sees(point))) open.add(i);
    }
  }
  return faces.filter((_, i) => !open.has(i));
}
