import type { AxisCurves, StoryTrack, TrackFile, TrackKey } from '#src/Its/StoryFile';

/** Where a camera is at a time, and what it looks at. */
interface View {
  readonly from: readonly [x: number, height: number, z: number];
  readonly at: readonly [x: number, height: number, z: number];
}

/** The same way by the cells of a map's drawing, which run against the world's x. */
const onMap = (views: Readonly<Record<number, View>>): StoryTrack =>
  shot(
    Object.fromEntries(
      Object.entries(views).map(([time, { from, at }]) => [
        time,
        { from: [-from[0], from[1], from[2]], at: [-at[0], at[1], at[2]] },
      ]),
    ),
  );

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

/** An actor's way by seconds: where he is, and which way he looks. */
function way(spots: Readonly<Record<number, { x: number; z: number; facing: number }>>): StoryTrack {
  const times = Object.keys(spots)
    .map(Number)
    .sort((a, b) => a - b);
  const all = times.flatMap((time) => spots[time] ?? []);
  return {
    time: times.at(-1) ?? 0,
    posCurve: curves(
      times,
      all.map(({ x, z }) => [-x, 0, z]),
    ),
    rotCurve: curves(
      times,
      all.map(({ facing }) => [0, -facing, 0]),
    ),
  };
}

/** Ways of cameras through stories, by the names by which `film` calls them. */
export const cameraTracks: TrackFile = {
  still: shot({ 0: { from: [0, 8, 12], at: [0, 1, 0] }, 1: { from: [0, 8, 12], at: [0, 1, 0] } }),

  /** From behind whoever comes down the road, up to the gate. */
  homeRoad: onMap({
    0: { from: [5, 6, 17], at: [17, 1, 12] },
    3.1: { from: [17, 5, 17.4], at: [27, 1, 12] },
  }),
  homeRunner: onMap({
    0: { from: [30.4, 4.6, 17.6], at: [23.4, 0.6, 8] },
    1.6: { from: [29.8, 4.2, 17], at: [24.6, 0.4, 11] },
  }),
  homeDepot: onMap({
    0: { from: [19.8, 4.4, 6.2], at: [26, 0.8, 16] },
    1.2: { from: [20.4, 4.2, 6.6], at: [25.8, 0.4, 13.4] },
  }),
  homeDoctor: onMap({
    0: { from: [30.4, 4.4, 17.4], at: [24.4, 0.8, 8] },
    1.2: { from: [30, 4.2, 17], at: [25.2, 0.4, 11] },
  }),
  /** Back from the gate, until all who stand before it are in the picture above the lines. */
  homeGate: onMap({
    0: { from: [17, 5, 14.5], at: [30, 2.2, 11.8] },
    2: { from: [13.5, 7, 15.5], at: [29, 0.2, 11.6] },
  }),
};

/** Ways of actors. */
export const objectTracks: TrackFile = {
  'to the doors': way({ 0: { x: 0, z: -1.7, facing: 180 }, 0.45: { x: 0, z: -2.75, facing: 180 } }),
};
