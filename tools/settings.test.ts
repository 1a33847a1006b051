import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, expect, it, vi } from 'vitest';
import { keepZone, readGamePort } from './settings';

const project = process.cwd();
const folder = mkdtempSync(join(tmpdir(), 'vorlane-'));

afterEach(() => {
  vi.unstubAllEnvs();
  process.chdir(project);
});

afterAll(() => rmSync(folder, { recursive: true }));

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

it('the game has the port that is named, which nothing else is taken for', () => {
  const portOf = (given: string) => {
    vi.stubEnv('VORLANE_GAME_PORT', given);
    return readGamePort();
  };
  expect(['', '5199'].map(portOf)).toEqual([0, 5199]);
  for (const given of ['game', '-1', '5199.5', '65536']) expect(() => portOf(given)).toThrow(`"${given}"`);
});
