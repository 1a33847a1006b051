import {
  BORN_P_ID,
  BORN_P_ID2,
  CAMERA_LOOK_AT,
  M_BORN_P_ID,
  STAND_P_ID1,
  STAND_P_ID2,
} from '#src/Bus/MapModule/pointIds';
import type { MapDraft, Place } from './MapDraft';

/** From where such fights are seen. */
export const camera = { position: [-9.3, 9.1, -8.4] } as const;

/** Where one's own squad stands before a boss, leader first, and behind it those who came along: right, away. */
const squad: readonly Place[] = [
  [0, -4.2],
  [-2.4, -4.9],
  [2.2, -5],
  [-3.9, -3.4],
  [3.8, -3.6],
];
const others: readonly Place[] = [
  [0, -7.6],
  [2.5, -7.2],
  [-2.5, -7.2],
  [4.4, -5.8],
  [-4.4, -5.8],
];

/** Answers which cell lies so far to the right and so far away in the picture, seen from a place. */
export function seenBy([column, row]: Place) {
  const [x, , z] = camera.position;
  const far = Math.hypot(x, z);
  const [across, along] = [x / far, -z / far];
  return (right: number, away: number): Place => [
    Math.round(column + along * right + across * away),
    Math.round(row - across * right + along * away),
  ];
}

/** A fight of several squads against a boss who waits at a place: all of them are in the picture. */
export function bossGround(m: MapDraft, at: Place): void {
  const seenAt = seenBy(at);
  const [x, , z] = camera.position;
  m.point(M_BORN_P_ID, at, Math.round((Math.atan2(x, z) * 180) / Math.PI + 360) % 360);
  m.point(CAMERA_LOOK_AT, seenAt(0, -4));
  m.point(BORN_P_ID, seenAt(0, -8.5));
  for (const [i, [right, away]] of squad.entries()) m.point(STAND_P_ID1 + i, seenAt(right, away));
  for (const [right, away] of others) m.point(BORN_P_ID2, seenAt(right, away - 3));
  for (const [i, [right, away]] of others.entries()) m.point(STAND_P_ID2 + i, seenAt(right, away));
}
