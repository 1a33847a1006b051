import { Rectangle, Texture } from 'pixi.js';
import type { AtlasFile, AtlasFrame } from './AtlasFile';
import type { Page } from './page';
import { Texture2D } from './Texture2D';

interface Entry {
  readonly page: Page;
  /** Null for a picture that is a file of its own. */
  readonly frame: AtlasFrame | null;
  picture: Texture2D | null;
}

/** Every loaded picture by its path. */
const entries = new Map<string, Entry>();

export function addPicture(path: string, page: Page): void {
  entries.set(path, { page, frame: null, picture: null });
}

export function addAtlas(atlas: AtlasFile, pages: readonly Page[]): void {
  for (const [path, frame] of Object.entries(atlas.frames)) {
    const page = pages[frame[0]];
    if (page) entries.set(path, { page, frame, picture: null });
  }
}

/** Forgets the pictures that lie on a page. Images that show one keep it. */
export function forgetPictures(paths: Iterable<string>, page: Page): void {
  for (const path of paths) if (entries.get(path)?.page === page) entries.delete(path);
}

/** A loaded picture, or null; never loads. */
export function getPicture(path: string): Texture2D | null {
  const entry = entries.get(path);
  if (!entry) return null;
  entry.picture ??= new Texture2D(cutOut(entry));
  return entry.picture;
}

function cutOut({ page: { source }, frame }: Entry): Texture {
  if (!frame) return new Texture({ source });
  const [, x, y, width, height, offsetX, offsetY, fullWidth, fullHeight] = frame;
  const place = new Rectangle(x, y, width, height);
  if (fullWidth === undefined || fullHeight === undefined) return new Texture({ source, frame: place });
  return new Texture({
    source,
    frame: place,
    orig: new Rectangle(0, 0, fullWidth, fullHeight),
    trim: new Rectangle(offsetX ?? 0, offsetY ?? 0, width, height),
  });
}
