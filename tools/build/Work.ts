import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { Goods } from './Shelf';
import type { Report } from './Step';

/** What is remembered of some work. */
export interface Result {
  /** The files that it wrote. */
  readonly files: readonly string[];
  readonly errors: readonly string[];
  readonly missing: readonly string[];
}

/** Takes the files that are made, and what is wrong with the content. */
export class Work implements Report {
  private readonly files = new Map<string, Uint8Array>();
  private readonly errors: string[] = [];
  private readonly lacks = new Set<string>();

  get result(): Result {
    return { ...this.goods, files: [...this.files.keys()] };
  }

  get goods(): Goods {
    return { files: this.files, errors: this.errors, missing: [...this.lacks] };
  }

  /** Takes what the same work has brought forth before. */
  take({ files, errors, missing }: Goods): void {
    for (const [path, content] of files) this.write(path, content);
    this.errors.push(...errors);
    for (const what of missing) this.lacks.add(what);
  }

  /** A file that stays the same is not touched, so that nothing else counts as changed. */
  write(path: string, content: string | Uint8Array): void {
    const bytes = Buffer.from(content);
    this.files.set(path, bytes);
    if (existsSync(path) && readFileSync(path).equals(bytes)) return;
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, bytes);
  }

  /** Writes a file that the client loads by this path. */
  writeResource(path: string, content: string | Uint8Array): void {
    this.write(`build/res/${path}`, content);
  }

  error(where: string, what: string): void {
    this.errors.push(`${where}: ${what}`);
  }

  missing(kind: string, name: string, namedBy: string): void {
    this.lacks.add(`${kind} "${name}", named by ${namedBy}`);
  }
}
