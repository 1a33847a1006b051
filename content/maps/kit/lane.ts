import type { Paint } from '../../kit/paint';
import { Dice } from './dice';
import { duel } from './duel';
import type { Ground, MapDraft, Place } from './MapDraft';
import { patrol } from './patrol';
import type { Thing } from './Thing';

/** How a stretch of fighting ground looks. Nothing stands in the way on it; all that is tall lies beside it. */
export interface LaneTheme {
  /** Most of the ground, and what changes it every few steps. */
  readonly ground: Ground;
  readonly patches: readonly Ground[];
  /** Rows at which an old road crosses. */
  readonly roads: readonly number[];
  /** One for each fight, on the far side. */
  readonly landmarks: readonly Thing[];
  /** Tall things between them. */
  readonly far: readonly Thing[];
  /** Low things on the side of the camera. */
  readonly near: readonly Thing[];
  /** What one walks over. */
  readonly small: readonly Thing[];
  readonly lamp: Thing;
}

export const laneSize = [15, 80] as const;
/** Column that fights are about: near the far side, so that it is in view. */
const middle = 5;

/** Rows at which the squad meets its enemies; there is room for a ditch between the second and the third. */
const meetings = [14, 32, 54, 71] as const;
const ditch = 43;

/** Ground for a squad that goes on from wave to wave. */
export function lane(m: MapDraft, theme: LaneTheme): void {
  const [width, length] = laneSize;
  const dice = new Dice(length + theme.far.length);
  m.floor([-14, -14, width + 28, length + 28], theme.ground);
  m.ruts([4, -14, 5, 10, 4, 30, 6.4, 50, 4.6, 70, 5, 94]);
  for (const y of theme.roads) {
    m.road([-14, y - 3, 3, y, 12, y + 0.6, 29, y - 1], 4);
    m.mark('bone', [-13, y - 2.8, 3, y, 12, y + 0.6, 28, y - 0.9]);
  }
  let count = 0;
  for (let y = -9; y < length + 9; y += dice.between(7, 9.5)) {
    const ground = theme.patches[count++ % theme.patches.length] ?? theme.ground;
    const long = Math.floor(dice.between(5, 8));
    m.floor([Math.floor(dice.between(-3, 4)), Math.floor(y), Math.floor(dice.between(8, 14)), long], ground);
  }
  for (const [i, y] of meetings.entries()) {
    const landmark = theme.landmarks[i % theme.landmarks.length];
    if (landmark) beside(m, landmark, [0, y + 1 + reachOf(landmark)], 285);
    m.put(theme.lamp, [-0.7, y - 3.4], 270);
    m.put(theme.lamp, [width + 0.8, y + 5.6], 90);
  }
  for (const [i, line] of [0, -4, -8].entries()) row(m, dice, theme.far, line, -11 + i * 1.7);
  for (const [i, line] of [width, width + 4].entries()) row(m, dice, theme.near, line, -10 + i * 2);
  m.scatter(theme.small, [-10, -12, width + 20, length + 24], 260);
}

/** Half of the widest that it is on the ground. */
const reachOf = ({ foot }: Thing): number => Math.hypot(...(foot ?? [0, 0])) / 2;

/** Puts something next to the lane so that nobody runs into it. */
function beside(m: MapDraft, thing: Thing, [x, y]: Place, yaw: number, size = 1): void {
  const reach = reachOf(thing) * size + 0.5;
  m.put(thing, [x > middle ? x + reach : x - reach, y], yaw, { size });
}

/** Things one after the other along the lane. */
function row(m: MapDraft, dice: Dice, things: readonly Thing[], x: number, from: number): void {
  for (let y = from; y < laneSize[1] + 11; y += dice.between(3.8, 5.6)) {
    const thing = dice.pick(things);
    const place: Place = [x > middle ? x + reachOf(thing) : x - reachOf(thing), y];
    const isTaken = m.things.some(
      ({ at, thing: other }) =>
        Math.hypot(at[0] - place[0], at[1] - place[1]) < (reachOf(thing) + reachOf(other)) * 0.85,
    );
    if (!isTaken) beside(m, thing, [x, y], 270 + dice.between(-30, 30), dice.between(0.9, 1.1));
  }
}

/** Fights there and back. */
export const stretch = (m: MapDraft): void =>
  patrol(
    m,
    meetings.map((y): Place => [middle, y]),
  );

/** Fights there and back, with a ditch in the middle. */
export function waves(m: MapDraft, bottom: Paint): void {
  m.ditch(bottom, [-14, ditch - 1, 2, ditch + 0.7, 9, ditch + 0.3, 16, ditch + 1, 29, ditch - 1], 2.8);
  patrol(
    m,
    meetings.map((y) => [middle, y]),
    [middle, ditch],
  );
}

/** Places for fights between two sides, one at each meeting. */
export function duels(m: MapDraft): void {
  for (const [i, y] of meetings.entries()) duel(m, [middle, y], i);
}
