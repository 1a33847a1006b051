/** Size of the picture of a region. */
export const mapSize = { width: 1720, height: 1667 } as const;
/** Nodes stand that much further right on it than the tables say. */
export const mapEdge = 100;

/** Stages of a chapter. */
const count = 10;
/** The way keeps clear of the head and the foot of the screen. */
const middle = 860;

/** Where the stages of a chapter lie on its map; the way winds in waves of its own. */
export function routeOf(chapter: number): readonly (readonly [x: number, y: number])[] {
  const swing = 0.78 + 0.22 * Math.sin(chapter * 5);
  const rise = 270 + 50 * Math.cos(chapter * 3);
  return Array.from({ length: count }, (_, i) => {
    const isEnd = i === 0 || i === count - 1;
    const aside = isEnd ? 0 : Math.sin(chapter * 11 + i * 4) * 20;
    const y = middle + Math.sin(chapter * 2.4 + i * swing) * rise + Math.cos(chapter + i * 2.1) * 44;
    return [Math.round(80 + 150 * i + aside), Math.round(y)];
  });
}
