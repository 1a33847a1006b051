import type { Point } from './solids';

/** A mesh without thickness. Places on its picture run from the upper left, 0, to the lower right, 1. */
export interface Surface {
  readonly corners: readonly Point[];
  readonly places: readonly (readonly [x: number, y: number])[];
  readonly triangles: readonly (readonly [number, number, number])[];
}

/** A grid of corners; `at` gives the place of a corner by its shares across and down the picture. */
function net(columns: number, rows: number, at: (across: number, down: number) => Point): Surface {
  const corners: Point[] = [];
  const places: [number, number][] = [];
  const triangles: [number, number, number][] = [];
  for (let row = 0; row <= rows; row++) {
    for (let column = 0; column <= columns; column++) {
      const place: [number, number] = [column / columns, row / rows];
      places.push(place);
      corners.push(at(...place));
      if (row === rows || column === columns) continue;
      const first = row * (columns + 1) + column;
      const below = first + columns + 1;
      triangles.push([first, below, first + 1], [first + 1, below, below + 1]);
    }
  }
  return { corners, places, triangles };
}

/** Faces +z. */
export const plane = (width: number, height = width): Surface =>
  net(1, 1, (across, down) => [(across - 0.5) * width, (0.5 - down) * height, 0]);

/** Lies flat, its picture's upper edge to the front. */
export const floor = (width: number, depth = width): Surface =>
  net(1, 1, (across, down) => [(0.5 - across) * width, 0, (0.5 - down) * depth]);

/** Faces +z and shows the whole picture again and again. */
export const wall = (width: number, height: number, columns: number, rows: number): Surface =>
  merged(
    Array.from({ length: columns * rows }, (_, i) =>
      net(1, 1, (across, down) => [
        (((i % columns) + across) / columns - 0.5) * width,
        (0.5 - (Math.floor(i / columns) + down) / rows) * height,
        0,
      ]),
    ),
  );

/** Two bands along +z that cross, from the origin on; their pictures run from the far end to the near one. */
export const lance = (width: number, length: number): Surface =>
  merged(
    [0, 1].map((side) =>
      net(1, 1, (across, down) => {
        const off = (across - 0.5) * width;
        return [side ? 0 : off, side ? off : 0, (1 - down) * length];
      }),
    ),
  );

/** Half a ball over the ground, with its picture so often around it. */
export const dome = (radius: number, height = radius, times = 1): Surface =>
  merged(
    Array.from({ length: times }, (_, i) =>
      net(16 / times, 5, (across, down) => {
        const angle = ((i + across) / times) * Math.PI * 2;
        const lift = ((1 - down) * Math.PI) / 2;
        const wide = Math.cos(lift) * radius;
        return [Math.sin(angle) * wide, Math.sin(lift) * height, Math.cos(angle) * wide];
      }),
    ),
  );

/** An open drum on the ground, wider above by some share. */
export const drum = (radius: number, height: number, flare = 0): Surface =>
  net(20, 1, (across, down) => {
    const angle = across * Math.PI * 2;
    const wide = radius * (1 + flare * (1 - down));
    return [Math.sin(angle) * wide, (1 - down) * height, Math.cos(angle) * wide];
  });

function merged(surfaces: readonly Surface[]): Surface {
  let first = 0;
  const triangles = surfaces.flatMap((surface) => {
    const start = first;
    first += surface.corners.length;
    return surface.triangles.map(([a, b, c]) => [a + start, b + start, c + start] as const);
  });
  return {
    corners: surfaces.flatMap(({ corners }) => corners),
    places: surfaces.flatMap(({ places }) => places),
    triangles,
  };
}
