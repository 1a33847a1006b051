import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, it, vi } from 'vitest';
import { keepZone } from './settings';

const project = process.cwd();
const folder = mkdtempSync(join(tmpdir(), 'vorlane-'));

afterEach(() => {
  vi.unstubAllEnvs();
  process.chdir(project);
  rmSync(folder, { recursive: true });
});

it("a world's days begin where they did at its first start, whichever command starts it", () => {
  process.chdir(folder);
  const zoneOf = (given: string, first?: string) => {
    vi.stubEnv('TZ', given);
    keepZone(first);
    return process.env.TZ;
  };
  expect(zoneOf('', 'Asia/Shanghai')).toBe('Asia/Shanghai');
  expect(zoneOf('', 'Europe/Rome')).toBe('Asia/Shanghai');
  expect(zoneOf('America/Lima')).toBe('America/Lima');
  expect(zoneOf('')).toBe('Asia/Shanghai');
});
