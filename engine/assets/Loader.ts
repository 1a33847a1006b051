import { call } from '../events/call';
import { Emitter } from '../events/Emitter';
import { fetchFile, takeAllConnections } from './fetchFile';
import { type Asset, type FileSource, kindOf } from './kinds';
import { logNotLoaded } from './notLoaded';
import { getPicture } from './pictures';

const hasExtension = /\.[a-z0-9]+$/i;

/** Loads files of every kind into one cache; the key is the path as written. */
export class Loader extends Emitter {
  /** Put before every path; may change while running. */
  basePath = '';
  /** Path to file name with its version. */
  versions: Readonly<Record<string, string>> = {};
  /** Picture to the atlas that holds it. */
  atlasMap: Readonly<Record<string, string>> = {};

  private readonly assets = new Map<string, Asset>();
  private readonly loading = new Map<string, Promise<boolean>>();

  /**
   * Never rejects. `progress` is told the share that is done, 0 to 1, after each file, failed ones too; before it,
   * `onFailed` hears of these.
   */
  async load(
    paths: readonly string[],
    progress?: (done: number, path: string) => void,
    onFailed?: (path: string) => void,
  ): Promise<{ failed: string[] }> {
    const failed: string[] = [];
    let done = 0;
    await Promise.all(
      paths.map(async (path) => {
        if (!(await this.loadFile(path))) {
          failed.push(path);
          if (onFailed) call(this, onFailed, [path]);
        }
        done++;
        if (progress) call(this, progress, [done / paths.length, path]);
      }),
    );
    return { failed };
  }

  /** Loads more files at a time: to be called once no player waits for requests to the same server. */
  hurry(): void {
    takeAllConnections();
  }

  /** What is loaded, at once; never loads. A picture gives its `Texture2D`. */
  get<T>(path: string): T | null {
    return ((getPicture(path) ?? this.assets.get(withExtension(path))?.content) as T | undefined) ?? null;
  }

  /** Frees graphics memory; the picture comes back when it is drawn again. */
  freeTexture(path: string): void {
    this.assets.get(withExtension(path))?.free?.();
  }

  /** Forgets the file; the next load reads it again. */
  drop(path: string): void {
    const key = withExtension(path);
    this.assets.get(key)?.drop?.();
    this.assets.delete(key);
  }

  /** True when the file is there in the end. A failed file is tried again at the next call. */
  private loadFile(path: string): Promise<boolean> {
    const key = this.atlasMap[path] ?? withExtension(path);
    if (this.assets.has(key)) return Promise.resolve(true);
    let loading = this.loading.get(key);
    if (!loading) {
      loading = this.read(key).finally(() => this.loading.delete(key));
      this.loading.set(key, loading);
    }
    return loading;
  }

  private async read(path: string): Promise<boolean> {
    try {
      this.assets.set(path, await kindOf(path)(this.source(path)));
      return true;
    } catch (error) {
      logNotLoaded(path, error);
      this.emit('error', path);
      return false;
    }
  }

  private source(path: string): FileSource {
    return {
      path,
      fetch: () => fetchFile(this.address(path)),
      beside: (name) => this.source(path.slice(0, path.lastIndexOf('/') + 1) + name),
      other: (name) => this.source(name),
    };
  }

  private address(path: string): string {
    const file = this.versions[path] ?? path;
    if (/^(https?:|blob:|data:)/.test(file)) return file;
    return this.basePath + file.split('/').map(encodeURIComponent).join('/');
  }
}

/** A layout may be named without its extension. */
function withExtension(path: string): string {
  return hasExtension.test(path) ? path : `${path}.scene`;
}

export const loader = new Loader();
