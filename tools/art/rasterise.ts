import { Resvg } from '@resvg/resvg-js';
import type { Bitmap } from './Bitmap';
import { drawingFont } from './fonts/files';

/** Draws an SVG file; texts in the client's own font, always bold. */
export function rasterise(svg: string): Bitmap {
  const font = {
    loadSystemFonts: false,
    fontFiles: svg.includes('<text') ? [drawingFont] : [],
    defaultFontFamily: 'Noto Sans S Chinese',
  };
  const { width, height, pixels } = new Resvg(svg, { font }).render();
  return { width, height, data: pixels };
}
