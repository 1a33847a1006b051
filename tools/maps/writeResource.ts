import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

/** Writes a file that the client loads by this path. */
export function writeResource(path: string, content: Uint8Array | string): void {
  mkdirSync(dirname(`build/res/${path}`), { recursive: true });
  writeFileSync(`build/res/${path}`, content);
}
