import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestProject } from 'vitest/node';
import { writeRelease } from '../tools/release/writeRelease';

declare module 'vitest' {
  interface ProvidedContext {
    /** Folder of the release that is played. */
    release: string;
  }
}

/** Writes the release once for all play-throughs. */
export default async function setup({ provide }: TestProject): Promise<() => void> {
  const folder = mkdtempSync(join(tmpdir(), 'vorlane-release-'));
  const { NODE_ENV = 'test' } = process.env;
  process.env.NODE_ENV = 'production';
  await writeRelease(folder);
  process.env.NODE_ENV = NODE_ENV;
  provide('release', folder);
  return () => rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
}
