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

/** The picture over a rectangle, with borders that keep their shape. */
export function sliceMesh(texture: Texture, grid: Grid, width: number, height: number): PictureMesh {
  const { orig, trim, frame, source } = texture;
  const columns = spansOf(grid.left, grid.right, orig.width, width, grid.repeat);
  const rows = spansOf(grid.top, grid.bottom, orig.height, height, grid.repeat);
  const positions = new Float32Array(columns.length * rows.length * 8);
  const uvs = new Float32Array(positions.length);
  const indices = new Uint16Array(columns.length * rows.length * 6);
  const offsetX = frame.x - (trim?.x ?? 0);
  const offsetY = frame.y - (trim?.y ?? 0);
  let corner = 0;
  let index = 0;
  for (const row of rows) {
    for (const column of columns) {
      indices.set([corner, corner + 1, corner + 2, corner, corner + 2, corner + 3], index);
      index += 6;
      for (let i = 0; i < 4; i++) {
        const right = i === 1 || i === 2;
        const low = i > 1;
        positions[corner * 2] = right ? column.to : column.from;
        positions[corner * 2 + 1] = low ? row.to : row.from;
        uvs[corner * 2] = (offsetX + (right ? column.pictureTo : column.pictureFrom)) / source.width;
        uvs[corner * 2 + 1] = (offsetY + (low ? row.pictureTo : row.pictureFrom)) / source.height;
        corner++;
      }
    }
  }
  return { positions, uvs, indices };
}
