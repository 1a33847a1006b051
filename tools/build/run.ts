import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { Worker } from 'node:worker_threads';
import { type Findings, runStep } from './runStep';
import type { Step } from './Step';
import { steps } from './steps';

const stampFile = 'build/stamps.json';

/** What is remembered of a step's last run. */
interface Stamp {
  readonly inputs: string;
  readonly errors: readonly string[];
  readonly missing: readonly string[];
}

export interface BuildResult {
  /** Names of the steps that ran. */
  ran: string[];
  errors: string[];
  missing: string[];
}

/** Brings `build/` up to date; steps whose inputs did not change are skipped. */
export async function build(): Promise<BuildResult> {
  mkdirSync('build/res', { recursive: true });
  mkdirSync('build/types', { recursive: true });
  const stamps: Record<string, Stamp> = existsSync(stampFile)
    ? JSON.parse(readFileSync(stampFile, 'utf8'))
    : {};
  const result: BuildResult = { ran: [], errors: [], missing: [] };
  const isStale = ({ name, outputs }: Step, inputs: string) =>
    stamps[name]?.inputs !== inputs || !outputs.every((path) => existsSync(path));
  const begun = new Map<Step, { inputs: string; findings: Promise<Findings> }>();
  for (const step of steps) {
    if (!step.needsNoOther) continue;
    const inputs = fingerprint(step);
    if (isStale(step, inputs)) begun.set(step, { inputs, findings: runOnThread(step) });
  }
  for (const step of steps) {
    const early = begun.get(step);
    const inputs = early?.inputs ?? fingerprint(step);
    if (early || isStale(step, inputs)) {
      const { errors, missing, broke } = await (early?.findings ?? runStep(step));
      // a step that broke off leaves no mark of its inputs: it runs again next time
      stamps[step.name] = { inputs: broke ? '' : inputs, errors, missing };
      writeFileSync(stampFile, JSON.stringify(stamps, null, 1));
      result.ran.push(step.name);
    }
    result.errors.push(...(stamps[step.name]?.errors ?? []));
    result.missing.push(...(stamps[step.name]?.missing ?? []));
  }
  return result;
}

function runOnThread({ name }: Step): Promise<Findings> {
  return new Promise((done) => {
    const fail = (why: string) => done({ errors: [`${name}: ${why}`], missing: [], broke: true });
    new Worker(resolve('tools/build/thread.mjs'), { workerData: name })
      .once('message', done)
      .once('error', (error) => fail(error instanceof Error ? error.message : String(error)))
      .once('exit', () => fail('its thread ended early'));
  });
}

/** Changes when any of the files changes that the step reads; what it writes beside them doesn't count. */
function fingerprint({ inputs, outputs }: Step): string {
  const hash = createHash('sha1');
  for (const path of inputs) addToHash(path);
  return hash.digest('hex');

  function addToHash(path: string): void {
    if (outputs.includes(path) || !existsSync(path)) return;
    const info = statSync(path);
    if (info.isDirectory()) {
      for (const name of readdirSync(path).sort()) addToHash(join(path, name));
    } else {
      hash.update(`${path}:${info.size}:${info.mtimeMs};`);
    }
  }
}
