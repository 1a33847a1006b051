import { Readable } from 'node:stream';
import { buffer } from 'node:stream/consumers';
import jpeg from 'jpeg-js';
import { PNG } from 'pngjs';
import type { Bitmap } from './Bitmap';

/** The picture as a PNG file, or a JPEG one when its path says so. */
export async function encode(bitmap: Bitmap, path: string): Promise<Buffer> {
  const { width, height } = bitmap;
  const data = plainColors(bitmap);
  if (path.endsWith('.jpg')) return jpeg.encode({ width, height, data }, 76).data;
  const png = new PNG({ width, height, deflateStrategy: 0 });
  png.data = data;
  return buffer(new Readable().wrap(png.pack()));
}

/** Reads a picture file of either kind. */
export function decode(file: Buffer, path: string): Bitmap {
  const { width, height, data } = path.endsWith('.jpg') ? jpeg.decode(file) : PNG.sync.read(file);
  for (let i = 0; i < data.length; i += 4) {
    const alpha = (data[i + 3] ?? 0) / 255;
    for (let c = i; c < i + 3; c++) data[c] = (data[c] ?? 0) * alpha;
  }
  return { width, height, data };
}

/** Colours as files hold them: not multiplied by alpha. */
function plainColors({ data }: Bitmap): Buffer {
  const plain = Buffer.from(data);
  for (let i = 0; i < plain.length; i += 4) {
    const alpha = plain[i + 3] ?? 0;
    if (alpha === 0 || alpha === 255) continue;
    for (let c = i; c < i + 3; c++) plain[c] = Math.min(255, Math.round(((plain[c] ?? 0) * 255) / alpha));
  }
  return plain;
}
