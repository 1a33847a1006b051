import type { AxisCurves, StoryTrack, TrackFile, TrackKey } from '#src/Its/StoryFile';

/** Where a camera is at a time, and what it looks at. */
interface View {
  readonly from: readonly [x: number, height: number, z: number];
  readonly at: readonly [x: number, height: number, z: number];
}

/** A camera's way, by seconds; it starts and arrives gently at each place. */
function shot(views: Readonly<Record<number, View>>): StoryTrack {
  const times = Object.keys(views)
    .map(Number)
    .sort((a, b) => a - b);
  const all = times.map((time) => views[time]).filter((view) => view !== undefined);
  const turns = all.map(anglesOf);
  return {
    time: times.at(-1) ?? 0,
    posCurve: curves(
      times,
      all.map(({ from: [x, y, z] }) => [-x, y, z]),
    ),
    rotCurve: curves(times, turns),
  };
}

const degrees = 180 / Math.PI;

/** As the tracks have it: turned half around, and mirrored. */
function anglesOf({ from, at }: View): [number, number, number] {
  const [x, y, z] = [at[0] - from[0], at[1] - from[1], at[2] - from[2]];
  const yaw = Math.atan2(-x, -z) * degrees;
  const pitch = Math.atan2(y, Math.hypot(x, z)) * degrees;
  return [-pitch, 180 - yaw, 0];
}

function curves(
  times: readonly number[],
  points: readonly (readonly [number, number, number])[],
): AxisCurves {
  const axis = (i: 0 | 1 | 2): TrackKey[] =>
    times.map((time, k) => ({ time, value: points[k]?.[i] ?? 0, inTangent: 0, outTangent: 0 }));
  return { xCurve: axis(0), yCurve: axis(1), zCurve: axis(2) };
}

/** Ways of cameras through stories, by the names by which `film` calls them. */
export const cameraTracks: TrackFile = {
  still: shot({ 0: { from: [0, 8, 12], at: [0, 1, 0] }, 1: { from: [0, 8, 12], at: [0, 1, 0] } }),

  /** From behind whoever comes down the road, up to the gate. */
  homeRoad: shot({
    0: { from: [6, 5, 16], at: [16, 1, 12] },
    3.6: { from: [19, 3.4, 15.6], at: [27, 1.4, 11.8] },
  }),
  homeRunner: shot({
    0: { from: [28.6, 3, 15], at: [23.6, 1, 8] },
    1.2: { from: [28, 2.8, 14.6], at: [24.8, 1.1, 11] },
  }),
  homeDepot: shot({
    0: { from: [21.4, 3, 9.6], at: [26, 1.2, 16] },
    1.2: { from: [22, 2.8, 10], at: [25.8, 1.2, 13.4] },
  }),
  homeDoctor: shot({
    0: { from: [29, 3, 14.6], at: [24.6, 1.1, 8] },
    1.2: { from: [28.4, 2.8, 14.4], at: [25.2, 1.2, 11] },
  }),
  /** The gate, with the outpost behind it. */
  homeGate: shot({
    0: { from: [21.5, 2.6, 13.4], at: [32, 2.6, 12] },
    2: { from: [18.5, 4.4, 14], at: [32, 3.4, 12] },
  }),
};

/** Ways of actors. */
export const objectTracks: TrackFile = {};
