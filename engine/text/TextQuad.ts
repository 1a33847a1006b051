import type { PictureMesh } from '../render/Picture';
import type { Raster } from './drawFlow';
import type { Place } from './Sheet';

/** Keeps corners off the middle between two pixels, where each might be rounded to another side. */
const nudge = 1 / 64;

/** The rectangle that shows a drawn text, or the part of it that lies in its box. */
export class TextQuad implements PictureMesh {
  readonly positions = new Float32Array(8);
  readonly uvs = new Float32Array(8);
  readonly indices = corners;

  /** Puts the text's beginning at a place of its node. */
  set(x: number, y: number, raster: Raster, place: Place, box: CutBox): void {
    this.setAxis(0, x, raster.width, raster, place.x, place.sheet.source.width, box.width);
    this.setAxis(1, y, raster.height, raster, place.y, place.sheet.source.height, box.height);
  }

  private setAxis(
    axis: 0 | 1,
    start: number,
    length: number,
    { scale, margin }: Raster,
    place: number,
    sheetLength: number,
    boxLength: number | null,
  ): void {
    // the outermost pixels are blank and stay unseen: neighbours on the sheet would shine through them
    let from = 1;
    let to = length - 1;
    if (boxLength !== null) {
      const boxStart = margin - start * scale;
      from = Math.max(from, Math.round(boxStart));
      to = Math.max(from, Math.min(to, Math.round(boxStart + boxLength * scale)));
    }
    const first = start + (from - margin + nudge) / scale;
    const last = first + (to - from) / scale;
    for (let corner = 0; corner < 4; corner++) {
      const far = axis === 0 ? corner === 1 || corner === 2 : corner > 1;
      this.positions[corner * 2 + axis] = far ? last : first;
      this.uvs[corner * 2 + axis] = (place + (far ? to : from)) / sheetLength;
    }
  }
}

/** Lengths at which a text is cut off; null where it is not. */
export interface CutBox {
  readonly width: number | null;
  readonly height: number | null;
}

export const uncut: CutBox = { width: null, height: null };

const corners = new Uint16Array([0, 1, 2, 0, 2, 3]);
