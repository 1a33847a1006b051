import type { Texture } from 'pixi.js';
import type { PictureMesh } from './Picture';

/** Borders of a picture that keep their shape when it is stretched. */
export interface Grid {
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
  readonly left: number;
  /** Repeats the parts between the borders in place of stretching them. */
  readonly repeat: boolean;
}

/** "top,right,bottom,left" or with ",1" to repeat; "" is none. */
export function parseGrid(text: string): Grid | null {
  if (!text) return null;
  const [top = 0, right = 0, bottom = 0, left = 0, repeat = 0] = text.split(',').map(Number);
  return { top, right, bottom, left, repeat: repeat === 1 };
}

/** A stretch of an axis: where it stands and which part of the picture it shows. */
interface Span {
  readonly from: number;
  readonly to: number;
  readonly pictureFrom: number;
  readonly pictureTo: number;
}

/** Cuts one axis into border, middle parts and border; borders that don't fit shrink evenly. */
function spansOf(start: number, end: number, picture: number, length: number, repeat: boolean): Span[] {
  const shrink = Math.min(1, length / (start + end || 1));
  const first = start * shrink;
  const last = length - end * shrink;
  const middle = picture - start - end;
  const spans: Span[] = [{ from: 0, to: first, pictureFrom: 0, pictureTo: start }];
  const step = repeat && middle > 0 ? middle : last - first;
  for (let from = first; from < last - 0.001; from += step) {
    const to = Math.min(last, from + step);
    const shown = repeat ? to - from : middle;
    spans.push({ from, to, pictureFrom: start, pictureTo: start + shown });
  }
  spans.push({ from: last, to: length, pictureFrom: picture - end, pictureTo: picture });
  return spans.filter((span) => span.to > span.from);
}

/** A line through the picture where one part ends and the next may begin. */
interface Edge {
  readonly at: number;
  readonly picture: number;
}

/** The edges of an axis, and the first of each span; neighbours that show what lies side by side share one. */
function edgesOf(spans: readonly Span[]) {
  const edges: Edge[] = [];
  const starts = spans.map(({ from, to, pictureFrom, pictureTo }) => {
    const last = edges.at(-1);
    if (last?.picture !== pictureFrom) edges.push({ at: from, picture: pictureFrom });
    edges.push({ at: to, picture: pictureTo });
    return edges.length - 2;
  });
  return { edges, starts };
}

/** The picture over a rectangle, with borders that keep their shape. */
export function sliceMesh(texture: Texture, grid: Grid, width: number, height: number): PictureMesh {
  const { orig, trim, frame, source } = texture;
  const columns = edgesOf(spansOf(grid.left, grid.right, orig.width, width, grid.repeat));
  const rows = edgesOf(spansOf(grid.top, grid.bottom, orig.height, height, grid.repeat));
  const offsetX = frame.x - (trim?.x ?? 0);
  const offsetY = frame.y - (trim?.y ?? 0);
  const below = columns.edges.length;
  const positions = new Float32Array(rows.edges.length * below * 2);
  const uvs = new Float32Array(positions.length);
  const indices = new Uint16Array(rows.starts.length * columns.starts.length * 6);
  let value = 0;
  for (const row of rows.edges) {
    for (const column of columns.edges) {
      positions[value] = column.at;
      uvs[value++] = (offsetX + column.picture) / source.width;
      positions[value] = row.at;
      uvs[value++] = (offsetY + row.picture) / source.height;
    }
  }
  let index = 0;
  for (const row of rows.starts) {
    for (const column of columns.starts) {
      const corner = row * below + column;
      const opposite = corner + below + 1;
      indices.set([corner, corner + 1, opposite, corner, opposite, opposite - 1], index);
      index += 6;
    }
  }
  return { positions, uvs, indices };
}
