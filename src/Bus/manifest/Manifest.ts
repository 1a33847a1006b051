import { Module } from '#src/Torv/TorvCore/Module';
import { loadNeeded } from '../preloading/loadNeeded';
import { FreeLoader } from './FreeLoader';

/** Groups that the start-up loads. */
export enum EGroup {
  common = 'common',
  shader = 'shader',
  fnt = 'fnt',
  config = 'config',
}

/** What "manifest.json" holds. */
export interface ManifestFile {
  /** `keys` are names of resources, joined by ",". */
  readonly groups: readonly { readonly name: string; readonly keys: string }[];
  readonly resources: readonly {
    readonly name: string;
    readonly url: string;
    readonly type: string | null;
  }[];
}

const file = 'manifest.json';

/** Which files belong together. */
export class Manifest extends Module {
  static readonly _name = 'manifest';
  /** Urls of each group, in the order of the file's resources. */
  private groupMap: ReadonlyMap<string, readonly string[]> = new Map();
  private _freeLoader = new FreeLoader();

  loadManifest(done: () => void): void {
    loadNeeded([file], () => {
      const manifest = m.resMgr.getRes<ManifestFile>(file);
      if (manifest) this.groupMap = readGroups(manifest);
      done();
    });
  }

  getGroupUrls(name: string): readonly string[] {
    return this.groupMap.get(name) ?? [];
  }

  loadGroup(name: string, done: () => void): void {
    void m.resMgr.load(this.getGroupUrls(name), done);
  }

  /** Queues all groups but those of the start-up; `sort` puts their names in order. */
  addFreeGroup(sort?: (names: string[]) => void): void {
    const names = [...this.groupMap.keys()];
    sort?.(names);
    for (const name of names) if (!(name in EGroup)) this.addFreeLoadUrls(this.getGroupUrls(name));
  }

  addFreeLoadUrl(url: string): void {
    this._freeLoader.addUrl(url);
  }

  addFreeLoadUrls(urls: readonly string[]): void {
    this._freeLoader.addUrls(urls);
  }

  /**
   * For callers outside, who count the files on their way: when none is, the queue goes on. Until somebody calls, nothing
   * is fetched ahead.
   */
  updateEngineLoadCount(count: number): void {
    this._freeLoader.updateState(count === 0);
  }
}

function readGroups({ groups, resources }: ManifestFile): ReadonlyMap<string, readonly string[]> {
  return new Map(
    groups.map(({ name, keys }) => {
      const members = new Set(keys.split(','));
      return [name, resources.filter((resource) => members.has(resource.name)).map(({ url }) => url)];
    }),
  );
}

declare global {
  interface Registry {
    manifest: Manifest;
  }
}
