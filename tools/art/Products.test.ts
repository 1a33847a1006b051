/*
 * Runs the same making of files several times in a temporary folder. Each run has a new Products,
 * so what it knows of earlier runs comes from the stamps and files on disk.
 */
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { Products } from './Products';

test('only what changed is made again, and what is no longer made is removed', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'products-'));
  const made: string[] = [];
  const run = async (sources: Readonly<Record<string, string>>) => {
    // Emptied so that the list names only what this run makes.
    made.length = 0;
    const products = new Products(join(folder, 'stamps.json'), 'tools/art/fonts');
    for (const [name, source] of Object.entries(sources)) {
      await products.make(name, source, () => {
        made.push(name);
        return new Map([[join(folder, name), source]]);
      });
    }
    products.finish();
  };
  await run({ a: '1', b: '1', c: '1' });
  await run({ a: '1', b: '2' });
  expect(made).toEqual(['b']);
  expect(readFileSync(join(folder, 'b'), 'utf8')).toBe('2');
  expect(existsSync(join(folder, 'c'))).toBe(false);
  // The source of a stays the same, so only the missing file can cause it to be made again.
  rmSync(join(folder, 'a'));
  await run({ a: '1', b: '2' });
  expect(made).toEqual(['a']);
  rmSync(folder, { recursive: true });
});
