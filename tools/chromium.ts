import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright';

/**
 * A Chromium for tests and pictures: from the setting `CHROMIUM`, else the system's from PATH, else the one that
 * Playwright has installed; undefined when there is none that starts.
 */
export function findChromium(): string | undefined {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  const folders = (process.env.PATH ?? '').split(delimiter);
  const known = folders.flatMap((folder) => names.map((name) => join(folder, name)));
  return [...known, chromium.executablePath()].find(starts);
}

/** Installs Debian's package there as root, elsewhere Playwright's own browser and what the system lacks for it. */
export function installChromium(): boolean {
  console.log('Installing Chromium …');
  if (!installPackage()) {
    runPlaywright('install', 'chromium', '--no-shell');
    const own = chromium.executablePath();
    // this asks for a password where it has to
    if (existsSync(own) && !starts(own)) runPlaywright('install-deps', 'chromium');
  }
  return findChromium() !== undefined;
}

/** Not so where the system lacks libraries for it, or where a script in its place only says how to get one. */
function starts(browser: string): boolean {
  if (!existsSync(browser)) return false;
  // elsewhere nothing is lacking, and Windows would open a window
  if (process.platform !== 'linux') return true;
  const { stdout } = spawnSync(browser, ['--version'], { encoding: 'utf8' });
  return /\d\.\d/.test(stdout);
}

/** Has packages ask nothing while they are installed. */
const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };

function installPackage(): boolean {
  const system = '/etc/os-release';
  // Ubuntu's package holds no browser, only a pointer to its store
  const isDebian = existsSync(system) && /^ID=debian$/m.test(readFileSync(system, 'utf8'));
  if (!isDebian || process.getuid?.() !== 0) return false;
  return [['update'], ['install', '-y', '--no-install-recommends', 'chromium']].every(
    (args) =>
      spawnSync('apt-get', ['-qq', ...args], { stdio: ['ignore', 'ignore', 'inherit'], env }).status === 0,
  );
}

function runPlaywright(...args: string[]): void {
  spawnSync(process.execPath, ['node_modules/playwright/cli.js', ...args], { stdio: 'inherit', env });
}
