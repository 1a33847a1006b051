import {
  BORN_P_ID,
  BORN_P_ID2,
  CAMERA_LOOK_AT,
  SELF_TEAM_LOOK_AT,
  STAND_P_ID1,
  STAND_P_ID2,
} from '#src/Bus/MapModule/pointIds';
import type { MapDraft, Place } from './MapDraft';

/** Where the own side comes in for a fight at a place. */
export const entrance = ([x, y]: Place): Place => [x, y - 5];

/** Where two sides come in, where they stand against each other, and where the camera looks; `i` counts the places. */
export function duel(m: MapDraft, at: Place, i = 0): void {
  const [x, y] = at;
  m.point(CAMERA_LOOK_AT + i, at);
  m.point(BORN_P_ID + i, entrance(at));
  m.point(STAND_P_ID1 + i, [x, y - 3]);
  m.point(BORN_P_ID2 + i, [x, y + 5]);
  m.point(STAND_P_ID2 + i, [x, y + 3]);
}

/** A place as it lies in the picture: the camera looks from behind the squad, a little from the side. */
const seenFrom =
  ([x, y]: Place) =>
  (right: number, away: number): Place => [
    Math.round(x + 0.9 * right - 0.4 * away),
    Math.round(y + 0.4 * right + 0.9 * away),
  ];

/**
 * The first place of a map, where two squads meet: both are in the picture from the beginning. They stand straight
 * across, or one would come upon the other's flank and win more often.
 */
export function meeting(m: MapDraft, middle: Place): void {
  const seenAt = seenFrom(middle);
  const [x, y] = middle;
  m.point(CAMERA_LOOK_AT, middle);
  // the camera looks at what lies between these two; fights drift that way
  m.point(BORN_P_ID, seenAt(-1, -6));
  m.point(STAND_P_ID1, [x, y - 3]);
  m.point(BORN_P_ID2, seenAt(-1, 6));
  m.point(STAND_P_ID2, [x, y + 3]);
}

/** Monsters of a horde behind the first one. */
const others = 14;

/**
 * The first place of a map, with room for a horde of 15: it closes in from all sides but the near one, so that the fight
 * stays in the middle of the picture.
 */
export function swarm(m: MapDraft, middle: Place): void {
  const seenAt = seenFrom(middle);
  const [x, y] = middle;
  m.point(CAMERA_LOOK_AT, middle);
  m.point(SELF_TEAM_LOOK_AT, seenAt(0, 3));
  m.point(BORN_P_ID, [x, y - 5]);
  m.point(STAND_P_ID1, seenAt(0, -3));
  m.point(BORN_P_ID2, [x, y + 5]);
  m.point(STAND_P_ID2, seenAt(0, 3));
  for (let i = 0; i < others; i++) {
    // neighbours don't follow each other: smaller hordes come from everywhere too
    const turn = ((((i * 5) % others) / (others - 1)) * 1.5 - 0.25) * Math.PI;
    m.point(STAND_P_ID2, seenAt(3.4 * Math.cos(turn), 1 + 5.5 * Math.sin(turn)));
  }
}
