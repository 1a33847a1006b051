const smooth = (x: number): number => x * x * (3 - 2 * x);

/** A number from 0 to 1 that belongs to a place. */
export function grain(x: number, y: number, seed = 0): number {
  let hash =
    Math.imul(Math.round(x * 128), 0x27d4eb2d) ^
    Math.imul(Math.round(y * 128), 0x165667b1) ^
    (seed * 0x9e3779b9);
  hash = Math.imul(hash ^ (hash >>> 15), 0x85ebca6b);
  hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

/** Hills and hollows from 0 to 1, about one unit wide. */
export function waves(x: number, y: number, seed = 0): number {
  const [left, top] = [Math.floor(x), Math.floor(y)];
  const [right, down] = [smooth(x - left), smooth(y - top)];
  const at = (dx: number, dy: number): number => grain(left + dx, top + dy, seed);
  const upper = at(0, 0) + (at(1, 0) - at(0, 0)) * right;
  const lower = at(0, 1) + (at(1, 1) - at(0, 1)) * right;
  return upper + (lower - upper) * down;
}
