import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished, vi } from 'vitest';
import { findChromium } from './chromium';

it.runIf(process.platform === 'linux')('takes nothing for a browser that only says how to get one', () => {
  const folder = mkdtempSync(join(tmpdir(), 'vorlane-'));
  onTestFinished(() => {
    vi.unstubAllEnvs();
    rmSync(folder, { recursive: true });
  });
  const add = (name: string, text: string): void =>
    writeFileSync(join(folder, name), `#!/bin/sh\necho "${text}"\n`, { mode: 0o755 });
  add('chromium-browser', 'This needs another package: snap install chromium');
  add('google-chrome', 'Google Chrome 149.0.7827.2');
  vi.stubEnv('CHROMIUM', '');
  vi.stubEnv('PATH', folder);
  expect(findChromium()).toBe(join(folder, 'google-chrome'));
});
