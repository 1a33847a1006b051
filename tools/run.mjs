// Entry of every package script: installs what is missing, then runs a command written in TypeScript.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));

const { engines } = JSON.parse(readFileSync('package.json', 'utf8'));
const needed = engines.node.replace('>=', '');
if (process.versions.node.localeCompare(needed, 'en', { numeric: true }) < 0) {
  console.error(`Vorlane needs Node ${needed} or later; this is ${process.versions.node}.`);
  process.exit(1);
}

const installed = 'node_modules/.package-lock.json';
if (
  !existsSync(installed) ||
  statSync(installed).mtimeMs < statSync('package-lock.json').mtimeMs ||
  // installed for production, which leaves out most of them
  !existsSync('node_modules/vite')
) {
  console.log('Installing packages …');
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  // all of them, also where NODE_ENV is "production"
  execFileSync(npm, ['ci', '--include=dev', '--no-audit', '--no-fund'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
}

const [name = '', ...args] = process.argv.slice(2);
process.env.NODE_ENV ??= name === 'test' ? 'test' : 'development';
process.setSourceMapsEnabled(true);
const { load } = await import('./load.mjs');
// first, since commands import what is made from the content
const { build } = await load('tools/build/run.ts');
const content = await build();
const { default: command } = await load(`tools/commands/${name}.ts`);
await command(args, content);
