import type { MapDraft, Place } from './MapDraft';

/** Where two sides come in, where they stand against each other, and where the camera looks; `i` counts the places. */
export function duel(m: MapDraft, [x, y]: Place, i = 0): void {
  m.point(40001 + i, [x, y]);
  m.point(45150 + i, [x, y - 8]);
  m.point(49001 + i, [x, y - 3]);
  m.point(49011 + i, [x, y + 8]);
  m.point(49031 + i, [x, y + 3]);
}

/** Room for waves at the first place of a map: what the squad looks at, and where the others of a wave rise. */
export function swarm(m: MapDraft, [x, y]: Place): void {
  m.point(40011, [x, y + 3]);
  for (const row of [0, 1, 2])
    for (const column of [0, -1, 1, -2, 2]) {
      // the first one stands there already
      if (row > 0 || column !== 0) m.point(49031, [x - column * 2 + row, y + 3 + column * 2 + row * 2]);
    }
}
