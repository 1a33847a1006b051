import type { Sprite3D, Vector3 } from '#d3';
import type { AxisCurves, StoryTrack, TrackKey } from '#src/Its/StoryFile';

/** One axis on its way along its keys. At most one key is passed in a frame. */
export class Curve {
  private index = 0;

  constructor(private readonly keys: readonly TrackKey[]) {}

  /** The value after so many ms; nothing before the first of several keys. */
  at(elapsed: number): number | undefined {
    const from = this.keys[this.index];
    const to = this.keys[this.index + 1];
    if (!from || !to) return from?.value;
    const since = elapsed - from.time * 1000;
    if (since < 0) return undefined;
    const length = to.time - from.time;
    const t = length > 0 ? since / (length * 1000) : 1;
    if (t >= 1) {
      this.index++;
      return to.value;
    }
    const slopes = [from.outTangent, to.inTangent] as const;
    // a step
    if (!slopes.every(Number.isFinite)) return from.value;
    const [begin, end] = slopes;
    return (
      (2 * t ** 3 - 3 * t ** 2 + 1) * from.value +
      (t ** 3 - 2 * t ** 2 + t) * begin * length +
      (t ** 3 - t ** 2) * end * length +
      (3 * t ** 2 - 2 * t ** 3) * to.value
    );
  }
}

type Axes = readonly [x: Curve, y: Curve, z: Curve];

const axesOf = (curves: AxisCurves | false | undefined): Axes | undefined =>
  curves ? [new Curve(curves.xCurve), new Curve(curves.yCurve), new Curve(curves.zCurve)] : undefined;

/** One run along a track. */
export class Tracking {
  private readonly position;
  private readonly rotation;
  private readonly scale;

  /** Cameras look the other way. */
  constructor(
    track: StoryTrack,
    private readonly sprites: readonly Sprite3D[],
    private readonly isCamera = false,
  ) {
    this.position = axesOf(track.posCurve);
    this.rotation = axesOf(track.rotCurve);
    this.scale = isCamera ? undefined : axesOf(track.scaleCurve);
  }

  /** Puts the sprites where the track is after so many ms. */
  show(elapsed: number): void {
    const { position, rotation, scale } = this;
    const place = position && valuesAt(position, elapsed);
    const turn = rotation && valuesAt(rotation, elapsed);
    const size = scale && valuesAt(scale, elapsed);
    for (const sprite of this.sprites) {
      if (sprite.destroyed) continue;
      if (place) sprite.position = write(sprite.position, [minus(place[0]), place[1], place[2]]);
      if (turn) {
        const yaw = turn[1] === undefined ? undefined : (this.isCamera ? 180 : 0) - turn[1];
        sprite.rotation = write(sprite.rotation, [minus(turn[0]), yaw, turn[2]]);
      }
      if (size) sprite.scale = write(sprite.scale, size);
    }
  }
}

type Values = readonly [number | undefined, number | undefined, number | undefined];

const valuesAt = ([x, y, z]: Axes, elapsed: number): Values => [x.at(elapsed), y.at(elapsed), z.at(elapsed)];

const minus = (value: number | undefined): number | undefined => (value === undefined ? undefined : -value);

/** Axes without a value stay as they are. */
const write = (vector: Vector3, [x = vector.x, y = vector.y, z = vector.z]: Values): Vector3 =>
  vector.set(x, y, z);
