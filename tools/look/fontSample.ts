import { readFileSync } from 'node:fs';
import { type Bitmap, blend, copy, emptyBitmap } from '../art/Bitmap';

/** All letters of a bitmap font in one line, set as the client sets them. */
export function fontSample(file: string, page: Bitmap): Bitmap {
  const lines = readFileSync(file, 'utf8').split('\n');
  const value = (line: string, key: string) => Number(new RegExp(`${key}=(-?\\d+)`).exec(line)?.[1] ?? 0);
  const letters = lines.filter((line) => line.startsWith('char '));
  const height = value(lines.find((line) => line.startsWith('common ')) ?? '', 'lineHeight');
  const margin = 20;
  const width = letters.reduce((sum, letter) => sum + value(letter, 'xadvance'), margin * 2);
  const sample = emptyBitmap(width, height);
  let x = margin;
  for (const letter of letters) {
    const size = { width: value(letter, 'width'), height: value(letter, 'height') };
    const bitmap = emptyBitmap(size.width, size.height);
    copy(page, { x: value(letter, 'x'), y: value(letter, 'y'), ...size }, bitmap, 0, 0);
    blend(bitmap, sample, x + value(letter, 'xoffset'), value(letter, 'yoffset'));
    x += value(letter, 'xadvance');
  }
  return sample;
}
