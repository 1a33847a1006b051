/** Pixels as red, green, blue, alpha; colours are multiplied by alpha. */
export interface Bitmap {
  readonly width: number;
  readonly height: number;
  readonly data: Uint8Array;
}

export interface Area {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

export function emptyBitmap(width: number, height: number): Bitmap {
  return { width, height, data: new Uint8Array(width * height * 4) };
}

/** Copies an area of one bitmap to a place in another. */
export function copy(from: Bitmap, area: Area, to: Bitmap, x: number, y: number): void {
  for (let row = 0; row < area.height; row++) {
    const start = ((area.y + row) * from.width + area.x) * 4;
    to.data.set(from.data.subarray(start, start + area.width * 4), ((y + row) * to.width + x) * 4);
  }
}

/** The smallest area that holds all that can be seen; one pixel when there is nothing. */
export function visibleArea({ width, height, data }: Bitmap): Area {
  let left = width;
  let right = -1;
  let top = height;
  let bottom = -1;
  for (let y = 0, i = 3; y < height; y++) {
    for (let x = 0; x < width; x++, i += 4) {
      if (data[i] === 0) continue;
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      bottom = y;
    }
  }
  if (bottom < 0) return { x: 0, y: 0, width: 1, height: 1 };
  return { x: left, y: top, width: right - left + 1, height: bottom - top + 1 };
}

/** Draws a bitmap over another, each pixel as a square of `zoom`. */
export function blend(from: Bitmap, to: Bitmap, x: number, y: number, zoom = 1): void {
  for (let row = 0; row < from.height * zoom; row++) {
    for (let column = 0; column < from.width * zoom; column++) {
      const i = (Math.floor(row / zoom) * from.width + Math.floor(column / zoom)) * 4;
      const k = ((y + row) * to.width + x + column) * 4;
      const rest = 1 - (from.data[i + 3] ?? 0) / 255;
      for (let c = 0; c < 4; c++) to.data[k + c] = (from.data[i + c] ?? 0) + (to.data[k + c] ?? 0) * rest;
    }
  }
}
