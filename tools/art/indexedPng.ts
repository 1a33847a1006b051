import { crc32, deflateSync } from 'node:zlib';
import type { Bitmap } from './Bitmap';
import { reduceColors } from './reduceColors';

const signature = [137, 80, 78, 71, 13, 10, 26, 10];

/** A PNG file of 256 colours: a quarter of the size, for many pictures that share their colours. */
export function indexedPng(bitmap: Bitmap): Buffer {
  const { width, height } = bitmap;
  const { palette, indices } = reduceColors(bitmap);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3], 8);
  // each row begins with its filter, of which there is none
  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++) {
    rows.set(indices.subarray(y * width, (y + 1) * width), y * (width + 1) + 1);
  }
  // files hold colours that are not multiplied by alpha
  const colors = palette.flatMap(([r = 0, g = 0, b = 0, alpha = 0]) =>
    [r, g, b].map((value) => (alpha ? Math.min(255, Math.round((value * 255) / alpha)) : 0)),
  );
  return Buffer.concat([
    Buffer.from(signature),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(colors)),
    chunk('tRNS', Buffer.from(palette.map(([, , , alpha = 0]) => Math.round(alpha)))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function chunk(type: string, content: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type), content]);
  const size = Buffer.alloc(4);
  size.writeUInt32BE(content.length);
  const check = Buffer.alloc(4);
  check.writeUInt32BE(crc32(body));
  return Buffer.concat([size, body, check]);
}
