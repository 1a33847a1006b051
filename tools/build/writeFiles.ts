import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/**
 * Makes the files of one kind in a folder these ones: writes what is new or different, so that nothing else
 * counts as changed, and removes those that are no longer made.
 */
export function writeFiles(folder: string, kind: RegExp, files: ReadonlyMap<string, string>): void {
  mkdirSync(folder, { recursive: true });
  const present = new Set(
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .map((file) => file.replaceAll('\\', '/'))
      .filter((file) => kind.test(file)),
  );
  for (const [file, content] of files) {
    const path = join(folder, file);
    if (present.delete(file) && readFileSync(path, 'utf8') === content) continue;
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, content);
  }
  for (const file of present) rmSync(join(folder, file));
}
