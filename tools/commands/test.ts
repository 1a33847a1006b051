import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { text } from 'node:stream/consumers';
import { startVitest, type TestCase, type TestModule } from 'vitest/node';
import type { BuildResult } from '../build/run';
import { findChromium, installChromium } from '../chromium';

/** Everything that must hold before a change is taken: content, types, lint, tests. Arguments choose test files. */
export default async function test(files: readonly string[], { faults }: BuildResult): Promise<void> {
  if (!findChromium() && !installChromium()) {
    console.error('The tests need Chromium: install it, or name it in the setting CHROMIUM.');
    process.exit(1);
  }
  // beside the tests, since all of them take their time
  const checks = [run('typescript/bin/tsc'), run('@biomejs/biome/bin/biome', 'check', '.')];

  const vitest = await startVitest('test', [...files], { run: true, watch: false });
  const modules = vitest.state.getTestModules();
  const all = modules.flatMap((module) => [...module.children.allTests()]);
  const count = (state: 'passed' | 'failed'): number =>
    all.filter((one) => one.result().state === state).length;
  const passed = count('passed');
  // files that broke off outside a test
  const broken = modules.filter((module) => !module.ok() && !hasFailedTest(module)).length;
  for (const test of all) tellOfFirstTry(test);
  const unhandled = vitest.state.getUnhandledErrors().length;
  await vitest.close();

  const refused = (await Promise.all(checks)).filter((found) => found !== '');
  for (const found of refused) console.error(found);
  const lost = faults.length + refused.length + count('failed') + broken + unhandled;
  console.log(`\n${passed} passed, ${lost} failed`);
  process.exit(lost > 0 || passed === 0 ? 1 : 0);
}

function hasFailedTest(module: TestModule): boolean {
  return [...module.children.allTests('failed')].length > 0;
}

/** Why a test needed another try would be lost with its success. */
function tellOfFirstTry(test: TestCase): void {
  if (test.result().state !== 'passed') return;
  for (const { message, stacks } of test.result().errors ?? []) {
    const { file = '', line = 0 } = stacks?.at(-1) ?? {};
    console.log(`Passed only on another try: ${test.fullName}\n  ${message}\n  ${file}:${line}`);
  }
}

/** Runs a package's script; the text is what it found. */
async function run(script: string, ...args: string[]): Promise<string> {
  const command = [`node_modules/${script}`, ...args];
  const child = spawn(process.execPath, command, { stdio: ['ignore', 'pipe', 'pipe'] });
  const [said, complained] = [text(child.stdout), text(child.stderr)];
  const [status] = await once(child, 'close');
  return status === 0 ? '' : `${await said}${await complained}` || `${script} failed`;
}
