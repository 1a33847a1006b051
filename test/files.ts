import { loader } from '#engine';

/** Makes a file that the loader finds under a path. */
export function serve(path: string, content: string | Blob | object): void {
  const blob =
    content instanceof Blob
      ? content
      : new Blob([typeof content === 'string' ? content : JSON.stringify(content)]);
  loader.versions = { ...loader.versions, [path]: URL.createObjectURL(blob) };
}

/** A PNG of vertical stripes of equal width. */
export async function stripes(colors: readonly string[], width: number, height: number): Promise<Blob> {
  const canvas = new OffscreenCanvas(width, height);
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('no canvas');
  for (const [i, color] of colors.entries()) {
    pen.fillStyle = color;
    pen.fillRect((i * width) / colors.length, 0, width / colors.length, height);
  }
  return canvas.convertToBlob();
}
