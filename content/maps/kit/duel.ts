import type { MapDraft, Place } from './MapDraft';

/** Where two sides come in, where they stand against each other, and where the camera looks; `i` counts the places. */
export function duel(m: MapDraft, [x, y]: Place, i = 0): void {
  m.point(40001 + i, [x, y]);
  m.point(45150 + i, [x, y - 8]);
  m.point(49001 + i, [x, y - 3]);
  m.point(49011 + i, [x, y + 8]);
  m.point(49031 + i, [x, y + 3]);
}

/** On screen, where the camera stands behind the squad, a unit to the right and one away. */
const [right, away] = [
  [0.9, 0.4],
  [-0.4, 0.9],
] as const;

/** Room for a horde at the first place of a map: what the squad looks at, and where the others rise behind the first. */
export function swarm(m: MapDraft, [x, y]: Place): void {
  m.point(40011, [x, y + 3]);
  for (const row of [0, 1, 2, 3])
    for (const column of [1, -1, 3, -3]) {
      // the first one stands there already
      if (row === 0 && column === 1) continue;
      const [across, ahead] = [0.9 * column, 2.7 + 1.8 * row];
      m.point(49031, [
        Math.round(x + across * right[0] + ahead * away[0]),
        Math.round(y + across * right[1] + ahead * away[1]),
      ]);
    }
}
