import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright';

/**
 * A Chromium for tests and pictures: from the setting `CHROMIUM`, else the system's from PATH, else the one that
 * Playwright has installed; undefined when there is none.
 */
export function findChromium(): string | undefined {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of names) {
      const path = join(folder, name);
      try {
        accessSync(path, constants.X_OK);
        return path;
      } catch {
        // not here
      }
    }
  }
  const own = chromium.executablePath();
  return existsSync(own) ? own : undefined;
}

/** Installs the system's package on Debian as root, elsewhere Playwright's own browser. */
export function installChromium(): boolean {
  console.log('Installing Chromium …');
  if (!installPackage()) {
    const command = ['node_modules/playwright/cli.js', 'install', 'chromium', '--no-shell'];
    spawnSync(process.execPath, command, { stdio: 'inherit' });
  }
  return findChromium() !== undefined;
}

function installPackage(): boolean {
  if (!existsSync('/etc/debian_version') || process.getuid?.() !== 0) return false;
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  return [['update'], ['install', '-y', '--no-install-recommends', 'chromium']].every(
    (args) =>
      spawnSync('apt-get', ['-qq', ...args], { stdio: ['ignore', 'ignore', 'inherit'], env }).status === 0,
  );
}
