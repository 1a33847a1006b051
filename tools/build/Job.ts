import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { type Code, versionOfPath } from '../load.mjs';
import type { Shelf } from './Shelf';
import type { Run } from './Step';
import { type Result, Work } from './Work';

/** A part of a step that was made, and from what. */
interface Part extends Result {
  readonly source: string;
}

/** What is remembered of a step's last run. */
export interface Stamp extends Result {
  /** Version of its code; empty when it broke off, so that it runs again. */
  readonly code: string;
  /** Versions of the files and folders that it read. */
  readonly reads: Readonly<Record<string, string>>;
  readonly parts: Readonly<Record<string, Part>>;
}

interface Order {
  readonly name: string;
  readonly source: string;
  readonly make: (part: Work) => void | Promise<void>;
}

/** One run of a step. */
export class Job extends Work {
  private readonly reads: Record<string, string> = {};
  private readonly folders = new Set<string>();
  private readonly parts: Record<string, Part> = {};
  private readonly orders: Order[] = [];
  private broke = false;

  constructor(
    private readonly name: string,
    private readonly code: Code,
    private readonly last: Stamp | undefined,
    private readonly shelf: Shelf,
    /** Those that are known already. */
    private readonly versions: Readonly<Record<string, string>> = {},
  ) {
    super();
  }

  /** The step runs again when one of these files changes, or any file in these folders. */
  watch(...paths: readonly string[]): void {
    for (const path of paths) this.reads[path] = this.versions[path] ?? versionOfPath(path);
  }

  /** The step runs again when this folder gets or loses files. */
  watchNames(folder: string): void {
    this.folders.add(`${folder}/`);
  }

  /** Whether another step writes a file. */
  has(path: string): boolean {
    this.watch(path);
    return this.reads[path] !== '';
  }

  /** A file that another step writes; null when there is none. */
  read(path: string): string | null {
    return this.has(path) ? readFileSync(path, 'utf8') : null;
  }

  /** Something that is made by itself, and again only when `source` changed: it tells all that it is made from. */
  part(name: string, source: string, make: Order['make']): void {
    const key = createHash('sha1').update(`${this.name} ${name} ${source}`).digest('base64url');
    this.orders.push({ name, source: key, make });
  }

  /** Changes when one of these modules changes, or one that they import, however far. */
  versionOf(...modules: readonly string[]): string {
    const found = new Set(modules);
    for (const module of found) for (const name of this.code.imports[module] ?? []) found.add(name);
    return [...found].map((name) => this.code.files[name] ?? '').join();
  }

  /**
   * Does the work. Several threads may run the same step: each takes the part whose place `next` gives it, among
   * as many as `announce` is told.
   */
  async run(load: () => Promise<Run>, next: () => number, announce: (parts: number) => void): Promise<Stamp> {
    await this.attempt(this.name, async () => (await load())(this));
    announce(this.orders.length);
    for (let order = this.orders[next()]; order; order = this.orders[next()]) {
      if (!this.keep(order)) await this.attempt(order.name, () => this.make(order));
    }
    for (const folder of this.folders) this.watch(folder);
    const { reads, parts, result } = this;
    if (!this.broke) return { ...result, code: this.code.version, reads, parts };
    const { files = [], parts: before } = this.last ?? {};
    return { ...result, files: [...result.files, ...files], code: '', reads, parts: { ...before, ...parts } };
  }

  /** Whether a part is as it has to be. */
  private keep({ name, source }: Order): boolean {
    const last = this.last?.parts[name];
    if (last?.source !== source || !last.files.every((file) => existsSync(file))) return false;
    this.parts[name] = last;
    return true;
  }

  private async make({ name, source, make }: Order): Promise<void> {
    const part = new Work();
    const before = this.shelf.take(source);
    if (before) part.take(before);
    else {
      await make(part);
      this.shelf.put(source, part.goods);
    }
    this.parts[name] = { source, ...part.result };
  }

  private async attempt(what: string, task: () => void | Promise<void>): Promise<void> {
    try {
      await task();
    } catch (error) {
      const place = placeOf(error);
      this.error(place ? `${what}, ${place}` : what, error instanceof Error ? error.message : String(error));
      this.broke = true;
    }
  }
}

/** The line of the content that an error comes from; one of a kit only if there is no other. */
function placeOf(error: unknown): string | undefined {
  const places = (error instanceof Error && error.stack?.match(/content\/[^\s:]+:\d+/g)) || [];
  return places.find((place) => !place.includes('/kit/')) ?? places[0];
}
