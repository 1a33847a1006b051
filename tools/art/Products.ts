import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** What one product was made from, and its files. */
interface Stamp {
  readonly key: string;
  readonly files: readonly string[];
}

/** Files by path, relative to the project. */
export type Files = ReadonlyMap<string, string | Buffer>;

/** Groups of files that are made again only when what they are made from has changed. */
export class Products {
  private readonly before: Readonly<Record<string, Stamp>>;
  private readonly now: Record<string, Stamp> = {};
  private readonly tools: string;

  /** `stampFile` remembers the last run; `toolFolder` holds the code that makes the files. */
  constructor(
    private readonly stampFile: string,
    toolFolder: string,
  ) {
    this.before = existsSync(stampFile) ? JSON.parse(readFileSync(stampFile, 'utf8')) : {};
    const sources = readdirSync(toolFolder, { recursive: true, encoding: 'utf8' }).filter((name) =>
      name.endsWith('.ts'),
    );
    this.tools = sources.map((name) => readFileSync(join(toolFolder, name), 'utf8')).join();
  }

  /** `source` is all that the files depend on, as text. */
  async make(name: string, source: string, run: () => Files | Promise<Files>): Promise<void> {
    const key = createHash('sha1').update(this.tools).update(source).digest('hex');
    const last = this.before[name];
    if (last?.key === key && last.files.every((file) => existsSync(file))) {
      this.now[name] = last;
      return;
    }
    const files = await run();
    for (const [path, content] of files) {
      mkdirSync(dirname(path), { recursive: true });
      writeFileSync(path, content);
    }
    this.now[name] = { key, files: [...files.keys()] };
  }

  /** Removes what is no longer made. */
  finish(): void {
    const kept = new Set(Object.values(this.now).flatMap(({ files }) => files));
    for (const { files } of Object.values(this.before)) {
      for (const file of files) if (!kept.has(file)) rmSync(file, { force: true });
    }
    mkdirSync(dirname(this.stampFile), { recursive: true });
    writeFileSync(this.stampFile, JSON.stringify(this.now));
  }
}
