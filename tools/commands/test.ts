import { spawnSync } from 'node:child_process';
import { startVitest, type TestModule } from 'vitest/node';
import { build } from '../build/run';
import { findChromium, installChromium } from '../chromium';

/** Everything that must hold before a change is taken: content, types, lint, tests. Arguments choose test files. */
export default async function test(files: readonly string[]): Promise<void> {
  if (!findChromium() && !installChromium()) {
    console.error('The tests need Chromium: install it, or name it in the setting CHROMIUM.');
    process.exit(1);
  }
  const { errors, missing } = await build();
  for (const line of missing) console.error(`missing: ${line}`);
  for (const line of errors) console.error(`error: ${line}`);
  const faults = errors.length + missing.length;
  const checks = [run('tsc'), run('biome', 'check', '.')];

  const vitest = await startVitest('test', [...files], { run: true, watch: false });
  const failed = vitest.state.getCountOfFailedTests();
  const modules = vitest.state.getTestModules();
  const all = modules.flatMap((module) => [...module.children.allTests()]);
  const passed = all.filter((one) => one.result().state === 'passed').length;
  // files that broke off outside a test
  const broken = modules.filter((module) => !module.ok() && !hasFailedTest(module)).length;
  const unhandled = vitest.state.getUnhandledErrors().length;
  await vitest.close();

  const lost = faults + checks.filter((ok) => !ok).length + failed + broken + unhandled;
  console.log(`\n${passed} passed, ${lost} failed`);
  process.exit(lost > 0 || passed === 0 ? 1 : 0);
}

function hasFailedTest(module: TestModule): boolean {
  return [...module.children.allTests('failed')].length > 0;
}

/** Runs a package's command; true when it found nothing. */
function run(command: string, ...args: string[]): boolean {
  const { status } = spawnSync(`node_modules/.bin/${command}`, args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  return status === 0;
}
