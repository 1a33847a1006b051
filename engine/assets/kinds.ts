import type { AtlasFile } from './AtlasFile';
import { loadFont } from './fonts';
import { loadPage, type Page } from './page';
import { addAtlas, addPicture, forgetPictures } from './pictures';

/** A file in the cache. */
export interface Asset {
  /** What `get` answers. */
  readonly content: unknown;
  /** Frees graphics memory; the content stays usable. */
  free?(): void;
  /** Frees all that the file holds. */
  drop?(): void;
}

/** What a kind of file needs to be read. */
export interface FileSource {
  readonly path: string;
  fetch(): Promise<Response>;
  /** The source of a file beside this one. */
  beside(name: string): FileSource;
  /** The source of any file, by its path. */
  other(path: string): FileSource;
}

type Read = (file: FileSource) => Promise<Asset>;

const readJson: Read = async (file) => ({ content: await (await file.fetch()).json() });
const readText: Read = async (file) => ({ content: await (await file.fetch()).text() });
const readBytes: Read = async (file) => ({ content: await (await file.fetch()).arrayBuffer() });

const pageOf = (file: FileSource): Promise<Page> => loadPage(async () => (await file.fetch()).blob());

const readPicture: Read = async (file) => {
  const page = await pageOf(file);
  addPicture(file.path, page);
  return {
    content: page.source,
    free: () => page.source.unload(),
    drop: () => {
      forgetPictures([file.path], page);
      page.release();
    },
  };
};

const readAtlas: Read = async (file) => {
  const atlas: AtlasFile = await (await file.fetch()).json();
  const pages = await Promise.all(atlas.pages.map((name) => pageOf(file.beside(name))));
  addAtlas(atlas, pages);
  return {
    content: atlas,
    free: () => {
      for (const page of pages) page.source.unload();
    },
    drop: () => {
      for (const page of pages) {
        forgetPictures(Object.keys(atlas.frames), page);
        page.release();
      }
    },
  };
};

const kinds: Record<string, Read> = {
  '.scene': readJson,
  '.prefab': readJson,
  '.json': readJson,
  '.ani': readJson,
  '.txt': readText,
  '.glsl': readText,
  '.atlas': readAtlas,
  '.png': readPicture,
  '.jpg': readPicture,
  '.fnt': loadFont,
  '.woff2': loadFont,
};

/** Adds a kind of file, or replaces one: the 3D side reads its own. */
export function setFileKind(extension: string, read: Read): void {
  kinds[extension] = read;
}

/** How a file is read, by its extension; unknown kinds give their bytes. */
export function kindOf(path: string): Read {
  return kinds[path.slice(path.lastIndexOf('.')).toLowerCase()] ?? readBytes;
}
