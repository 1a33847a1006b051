// Entry of every package script: installs what is missing, then runs a command written in TypeScript.
import { execFileSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
process.chdir(root);

const installed = 'node_modules/.package-lock.json';
if (!existsSync(installed) || statSync(installed).mtimeMs < statSync('package-lock.json').mtimeMs) {
  console.log('Installing packages …');
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  execFileSync(npm, ['ci', '--no-audit', '--no-fund'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
}

const [name = '', ...args] = process.argv.slice(2);
const { runnerImport } = await import('vite');
const { module } = await runnerImport(`./tools/commands/${name}.ts`, { configFile: false, logLevel: 'warn' });
await module.default(args);
