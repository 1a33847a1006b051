import type { MapDraft, Place } from './MapDraft';

/** Where two sides come in, where they stand against each other, and where the camera looks; `i` counts the places. */
export function duel(m: MapDraft, [x, y]: Place, i = 0): void {
  m.point(40001 + i, [x, y]);
  m.point(45150 + i, [x, y - 8]);
  m.point(49001 + i, [x, y - 3]);
  m.point(49011 + i, [x, y + 8]);
  m.point(49031 + i, [x, y + 3]);
}

/**
 * The first place of a map, with room for a horde of 15: it comes from the far side of the picture, and the squad stands
 * in the middle of the near one.
 */
export function swarm(m: MapDraft, [x, y]: Place): void {
  /** The camera looks from behind the squad, a little from the side. */
  const seenAt = (right: number, away: number): Place => [
    Math.round(x + 0.9 * right - 0.4 * away),
    Math.round(y + 0.4 * right + 0.9 * away),
  ];
  m.point(40001, [x, y]);
  m.point(40011, seenAt(0, 3));
  m.point(45150, seenAt(0, -8));
  m.point(49001, seenAt(0, -3));
  m.point(49011, seenAt(0, 8));
  for (const right of [0, -2, 2]) m.point(49031, seenAt(right, 3));
  for (const away of [5, 7, 9]) for (const right of [-1, 1, -3, 3]) m.point(49031, seenAt(right, away));
}
