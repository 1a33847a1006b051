import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { Job } from '../build/Job';

const root = 'build/res';
/** Tells which pictures lie in which atlas. */
const atlasMap = `${root}/fileconfig.json`;

/** What the client can load: files, and pictures that are packed in atlases. */
export class Resources {
  private readonly paths = new Set<string>();

  /** A step that looks at them runs again when there are others. */
  constructor(job?: Job) {
    job?.watchNames(root);
    job?.watch(atlasMap);
    for (const file of readdirSync(root, { recursive: true, encoding: 'utf8' })) {
      this.paths.add(file.replaceAll('\\', '/'));
    }
    if (!existsSync(atlasMap)) return;
    for (const picture of Object.keys(JSON.parse(readFileSync(atlasMap, 'utf8')))) this.paths.add(picture);
  }

  /** One file is enough for a name in which `*` stands for anything. */
  has(name: string): boolean {
    return name.includes('*') ? this.find(name).length > 0 : this.paths.has(name);
  }

  /** All paths that fit a pattern, in alphabetical order. */
  find(pattern: string): string[] {
    const parts = pattern.split('*').map((part) => part.replaceAll(/[.()$+[\]?^{}|]/g, '\\$&'));
    const expression = new RegExp(`^${parts.join('.*')}$`);
    return [...this.paths].filter((path) => expression.test(path)).sort();
  }
}
