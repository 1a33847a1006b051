import { existsSync, mkdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { bundle, type Code, replace, versionOfPath } from '../load.mjs';
import type { Stamp } from './Job';
import { runOnThreads } from './runOnThreads';
import { Shelf, shelfFolder } from './Shelf';
import type { Step } from './Step';
import { steps } from './steps';
import type { Result } from './Work';

const stampFile = 'build/cache/steps.json';

/** ms after which somebody who waits is told for what. */
const silence = 2000;

export interface BuildResult {
  /** Names of the steps that wrote something new. */
  built: string[];
  /** What is wrong with the content. */
  faults: string[];
}

/** Brings `build/` up to date, and says what was built and what is wrong; steps whose sources did not change are skipped. */
export async function build(): Promise<BuildResult> {
  mkdirSync('build/res', { recursive: true });
  mkdirSync('build/cache', { recursive: true });
  const stamps: Record<string, Stamp> = existsSync(stampFile)
    ? JSON.parse(readFileSync(stampFile, 'utf8'))
    : {};
  for (const name of Object.keys(stamps).filter((name) => steps.every((step) => step.name !== name))) {
    const gone = stamps[name];
    delete stamps[name];
    removeLeftovers(gone);
  }
  const versionOf = rememberVersions();
  const { file: thread } = await bundle('tools/build/thread.ts', versionOf);
  const ran: string[] = [];
  const begun = Date.now();
  const ends = new Map<string, Promise<void>>();
  for (const step of steps) ends.set(step.name, bringUpToDate(step));
  await Promise.all(ends.values());
  if (ran.length > 0) new Shelf(shelfFolder).tidy();

  const results = steps.flatMap(({ name }) => resultsOf(stamps[name]));
  const isNew = (file: string): boolean => existsSync(file) && statSync(file).mtimeMs >= begun;
  const missing = new Set(results.flatMap(({ missing }) => missing));
  const faults = [
    ...[...missing].map((what) => `missing: ${what}`),
    ...results.flatMap(({ errors }) => errors).map((error) => `error: ${error}`),
  ];
  const built = ran.filter((name) => resultsOf(stamps[name]).some(({ files }) => files.some(isNew)));
  if (built.length > 0) console.log(`Built ${built.join(', ')}.`);
  for (const fault of faults) console.error(fault);
  return { built, faults };

  async function bringUpToDate(step: Step): Promise<void> {
    const { name, after = [] } = step;
    await Promise.all(after.map((other) => ends.get(other)));
    const last = stamps[name];
    const notice = setTimeout(() => console.log(`Building ${name} …`), silence);
    try {
      const code = await bundle(step.code, versionOf);
      if (last && isCurrent(last, code)) return;
      ran.push(name);
      const sources = Object.keys(last?.reads ?? {}).filter((path) => !path.startsWith('build/'));
      const versions = Object.fromEntries(sources.map((path) => [path, versionOf(path)]));
      stamps[name] = await runOnThreads(thread, { name, code, last, versions });
    } catch (error) {
      const errors = [error instanceof Error ? error.message : String(error)];
      stamps[name] = { files: [], missing: [], reads: {}, parts: {}, ...last, errors, code: '' };
    } finally {
      clearTimeout(notice);
    }
    removeLeftovers(last);
    replace(stampFile, JSON.stringify(stamps));
  }

  function isCurrent(last: Stamp, code: Code): boolean {
    return (
      last.code === code.version &&
      Object.entries(last.reads).every(([path, version]) => versionOf(path) === version) &&
      resultsOf(last).every(({ files }) => files.every((file) => existsSync(file)))
    );
  }

  /** What a step that came to its end no longer makes. */
  function removeLeftovers(last: Stamp | undefined): void {
    const made = new Set(
      Object.values(stamps)
        .flatMap(resultsOf)
        .flatMap(({ files }) => files),
    );
    for (const { files } of resultsOf(last))
      for (const file of files) if (!made.has(file)) rmSync(file, { force: true });
  }
}

const resultsOf = (stamp: Stamp | undefined): Result[] =>
  stamp ? [stamp, ...Object.values(stamp.parts)] : [];

/** Sources are looked at once in a build. */
function rememberVersions(): (path: string) => string {
  const versions = new Map<string, string>();
  const versionOf = (path: string): string => {
    if (path.startsWith('build/')) return versionOfPath(path);
    const version = versions.get(path) ?? versionOfPath(path, versionOf);
    versions.set(path, version);
    return version;
  };
  return versionOf;
}
