import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';
import { deserialize, serialize } from 'node:v8';

/** What some work has brought forth: files by their paths, and findings. */
export interface Goods {
  readonly files: ReadonlyMap<string, Uint8Array>;
  readonly errors: readonly string[];
  readonly missing: readonly string[];
}

/** For all copies of the project on this machine: on another branch nothing is made a second time. */
export const shelfFolder = join(process.env.XDG_CACHE_HOME ?? join(homedir(), '.cache'), 'vorlane');

/** ms after which goods that nobody took are thrown away. */
const shelfLife = 7 * 24 * 60 * 60 * 1000;

/** Keeps what was made, by the version of all that it was made from. */
export class Shelf {
  constructor(private readonly folder: string) {}

  take(version: string): Goods | null {
    const file = join(this.folder, version);
    try {
      const goods: Goods = deserialize(readFileSync(file));
      utimesSync(file, new Date(), new Date());
      return goods;
    } catch {
      // not there, or not whole
      return null;
    }
  }

  put(version: string, goods: Goods): void {
    mkdirSync(this.folder, { recursive: true });
    const draft = join(this.folder, `${version}.${process.pid}`);
    writeFileSync(draft, serialize(goods));
    renameSync(draft, join(this.folder, version));
  }

  tidy(): void {
    if (!existsSync(this.folder)) return;
    for (const name of readdirSync(this.folder)) {
      const file = join(this.folder, name);
      // another copy of the project may have taken it away meanwhile
      const kept = statSync(file, { throwIfNoEntry: false });
      if (kept && Date.now() - kept.mtimeMs > shelfLife) rmSync(file, { force: true });
    }
  }
}
