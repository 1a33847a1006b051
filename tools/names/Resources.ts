import { existsSync, readdirSync, readFileSync } from 'node:fs';

const root = 'build/res';

/** What the client can load: files, and pictures that are packed in atlases. */
export class Resources {
  private readonly paths = new Set<string>();

  constructor() {
    for (const file of readdirSync(root, { recursive: true, encoding: 'utf8' })) {
      this.paths.add(file.replaceAll('\\', '/'));
    }
    const atlasMap = `${root}/fileconfig.json`;
    if (!existsSync(atlasMap)) return;
    for (const picture of Object.keys(JSON.parse(readFileSync(atlasMap, 'utf8')))) this.paths.add(picture);
  }

  /** A `*` in the name stands for anything; one such file is enough. */
  has(name: string): boolean {
    if (!name.includes('*')) return this.paths.has(name);
    const parts = name.split('*').map((part) => part.replaceAll(/[.()$+[\]?^{}|]/g, '\\$&'));
    const pattern = new RegExp(`^${parts.join('.*')}$`);
    return [...this.paths].some((path) => pattern.test(path));
  }
}
