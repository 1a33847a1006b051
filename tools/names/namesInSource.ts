import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { catalogueEntries, catalogueFile } from './catalogue';
import { namesInCode } from './namesInCode';

/** Files that the client's code names, with the first source file that names them. */
export function namesInSource(): ReadonlyMap<string, string> {
  const catalogue = catalogueEntries();
  const names = new Map<string, string>();
  for (const name of readdirSync('src', { recursive: true, encoding: 'utf8' })) {
    const file = join('src', name).replaceAll('\\', '/');
    if (!file.endsWith('.ts') || file.includes('.test.') || dirname(file) === dirname(catalogueFile))
      continue;
    const source = readFileSync(file, 'utf8');
    const read = source.includes('ResConfig') ? source.matchAll(/\b(?=(\w+\.\w+))/g) : [];
    const listed = [...read].flatMap(([, entry = '']) => catalogue.get(entry) ?? []);
    for (const path of [...namesInCode(file, source), ...listed]) {
      if (!names.has(path)) names.set(path, file);
    }
  }
  return names;
}
