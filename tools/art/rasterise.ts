import { Resvg, type ResvgRenderOptions, renderAsync } from '@resvg/resvg-js';
import type { Bitmap } from './Bitmap';
import { drawingFont } from './fonts/files';

/** Draws an SVG file; texts in the client's own font, always bold. */
export const rasterise = (svg: string): Bitmap => bitmapOf(new Resvg(svg, optionsFor(svg)).render());

/** The same on another thread, for many pictures side by side. */
export const rasteriseAside = async (svg: string): Promise<Bitmap> =>
  bitmapOf(await renderAsync(svg, optionsFor(svg)));

const optionsFor = (svg: string): ResvgRenderOptions => ({
  font: {
    loadSystemFonts: false,
    fontFiles: svg.includes('<text') ? [drawingFont] : [],
    defaultFontFamily: 'Noto Sans S Chinese',
  },
});

const bitmapOf = ({ width, height, pixels }: ReturnType<Resvg['render']>): Bitmap => ({
  width,
  height,
  data: pixels,
});
