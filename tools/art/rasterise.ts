import { Resvg } from '@resvg/resvg-js';
import type { Bitmap } from './Bitmap';
import { drawingFonts } from './fonts/files';

/** Draws an SVG file; texts in the client's own fonts. */
export function rasterise(svg: string): Bitmap {
  const font = {
    loadSystemFonts: false,
    fontFiles: svg.includes('<text') ? Object.values(drawingFonts) : [],
    defaultFontFamily: 'Noto Sans S Chinese',
  };
  const { width, height, pixels } = new Resvg(svg, { font }).render();
  return { width, height, data: pixels };
}
