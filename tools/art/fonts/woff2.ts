import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';
import type { Sfnt } from './Sfnt';

const compress = promisify(brotliCompress);

/**
 * Packs a font for the web. The tables go in as they are; outlines in the form of ".otf" files have no other
 * way. Node's own compressor is five times as fast as that of the packages for this format.
 */
export async function woff2(font: Sfnt): Promise<Buffer> {
  const tables = [...font.tables];
  const data = Buffer.concat(tables.map(([, table]) => table));
  const packed = await compress(data, {
    params: { [constants.BROTLI_PARAM_QUALITY]: 10, [constants.BROTLI_PARAM_SIZE_HINT]: data.length },
  });
  const directory = Buffer.concat(tables.map(([tag, table]) => entry(tag, table.length)));
  const header = Buffer.alloc(48);
  const length = header.length + directory.length + packed.length;
  const padding = Buffer.alloc(-length & 3);
  header.write('wOF2', 'latin1');
  font.file.copy(header, 4, 0, 4);
  header.writeUInt32BE(length + padding.length, 8);
  header.writeUInt16BE(tables.length, 12);
  header.writeUInt32BE(font.file.length, 16);
  header.writeUInt32BE(packed.length, 20);
  header.writeUInt16BE(1, 24);
  return Buffer.concat([header, directory, packed, padding]);
}

/** A table with its tag written out and its length in groups of seven bits. */
function entry(tag: string, length: number): Buffer {
  const groups = [length & 127];
  for (let rest = length >>> 7; rest > 0; rest >>>= 7) groups.unshift((rest & 127) | 128);
  return Buffer.concat([Buffer.of(63), Buffer.from(tag, 'latin1'), Buffer.from(groups)]);
}
