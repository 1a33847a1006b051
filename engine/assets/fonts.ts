import { Texture } from 'pixi.js';
import { Emitter } from '../events/Emitter';
import type { Asset, FileSource } from './kinds';
import { loadPage } from './page';

/** A letter of a bitmap font: its place on the page and how it is set. */
export interface Glyph {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly offsetX: number;
  readonly offsetY: number;
  /** From this letter's beginning to the next one's. */
  readonly advance: number;
}

export interface BitmapFont {
  readonly lineHeight: number;
  /** The page that all letters are on. */
  readonly texture: Texture;
  readonly glyphs: ReadonlyMap<string, Glyph>;
}

/** Sends 'change' when a font came: texts are measured and drawn anew. */
export const fontChanges = new Emitter();

const bitmapFonts = new Map<string, BitmapFont>();

/** A loaded bitmap font by its name, "red_bmf"; null for every other font. */
export function getBitmapFont(name: string): BitmapFont | null {
  return bitmapFonts.get(name) ?? null;
}

/** The shipped sans; everything that is no bitmap font is set in it. */
export const fontFamily = 'Vorlane';

/** Reads a bitmap font (".fnt") or a weight of the shipped sans (".woff2"). */
export function loadFont(file: FileSource): Promise<Asset> {
  return file.path.endsWith('.fnt') ? loadBitmapFont(file) : loadFontFace(file);
}

async function loadFontFace(file: FileSource): Promise<Asset> {
  const bytes = await (await file.fetch()).arrayBuffer();
  const weight = file.path.includes('bold') ? '700' : '400';
  const face = new FontFace(fontFamily, bytes, { weight });
  await face.load();
  document.fonts.add(face);
  fontChanges.emit('change');
  return { content: face, drop: () => document.fonts.delete(face) };
}

async function loadBitmapFont(file: FileSource): Promise<Asset> {
  const lines = (await (await file.fetch()).text()).split('\n').map(readLine);
  const pageFile = lines.find((line) => line.kind === 'page')?.text('file');
  if (!pageFile) throw new Error('a bitmap font without a page');
  const page = await loadPage(async () => (await file.beside(pageFile).fetch()).blob());
  const glyphs = new Map<string, Glyph>();
  for (const { kind, number } of lines) {
    if (kind !== 'char') continue;
    glyphs.set(String.fromCodePoint(number('id')), {
      x: number('x'),
      y: number('y'),
      width: number('width'),
      height: number('height'),
      offsetX: number('xoffset'),
      offsetY: number('yoffset'),
      advance: number('xadvance'),
    });
  }
  const name = file.path.slice(file.path.lastIndexOf('/') + 1, -'.fnt'.length);
  const common = lines.find((line) => line.kind === 'common');
  const font: BitmapFont = {
    lineHeight: common?.number('lineHeight') ?? 0,
    texture: new Texture({ source: page.source }),
    glyphs,
  };
  bitmapFonts.set(name, font);
  fontChanges.emit('change');
  return {
    content: font,
    free: () => page.source.unload(),
    drop: () => {
      bitmapFonts.delete(name);
      page.release();
    },
  };
}

interface Line {
  readonly kind: string;
  text(key: string): string;
  number(key: string): number;
}

/** One line of the file: a kind and `key=value` pairs, texts in quotes. */
function readLine(line: string): Line {
  const values = new Map<string, string>();
  for (const [, key = '', value = ''] of line.matchAll(/(\w+)=("[^"]*"|\S+)/g)) {
    values.set(key, value.replaceAll('"', ''));
  }
  return {
    kind: line.slice(0, line.search(/\s|$/)),
    text: (key) => values.get(key) ?? '',
    number: (key) => Number(values.get(key) ?? 0),
  };
}
