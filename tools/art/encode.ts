import { Readable } from 'node:stream';
import { buffer } from 'node:stream/consumers';
import jpeg from 'jpeg-js';
import { PNG } from 'pngjs';
import type { Bitmap } from './Bitmap';

/** The picture as a PNG file, or a JPEG one when its path says so. */
export async function encode(bitmap: Bitmap, path: string): Promise<Buffer> {
  const { width, height } = bitmap;
  const data = plainColors(bitmap);
  if (path.endsWith('.jpg')) return jpeg.encode({ width, height, data }, 88).data;
  const png = new PNG({ width, height, deflateStrategy: 0 });
  png.data = data;
  return buffer(new Readable().wrap(png.pack()));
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
