import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Step } from './Step';
import { steps } from './steps';

const stampFile = 'build/stamps.json';

/** What is remembered of a step's last run. */
interface Stamp {
  inputs: string;
  errors: string[];
  missing: string[];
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
  for (const step of steps) {
    const inputs = fingerprint(step.inputs);
    let stamp = stamps[step.name];
    if (stamp?.inputs !== inputs || !step.outputs.every((path) => existsSync(path))) {
      stamp = await runStep(step, inputs);
      stamps[step.name] = stamp;
      writeFileSync(stampFile, JSON.stringify(stamps, null, 1));
      result.ran.push(step.name);
    }
    result.errors.push(...stamp.errors);
    result.missing.push(...stamp.missing);
  }
  return result;
}

/** A step that broke off leaves no mark of its inputs: it runs again next time. */
async function runStep(step: Step, inputs: string): Promise<Stamp> {
  const errors: string[] = [];
  const missing = new Set<string>();
  try {
    await step.run({
      error: (where, what) => errors.push(`${where}: ${what}`),
      missing: (kind, name, namedBy) => missing.add(`${kind} "${name}", named by ${namedBy}`),
    });
  } catch (error) {
    errors.push(`${step.name}: ${error instanceof Error ? error.message : error}`);
    return { inputs: '', errors, missing: [...missing] };
  }
  return { inputs, errors, missing: [...missing] };
}

/** Changes when any of the files changes. */
function fingerprint(paths: readonly string[]): string {
  const hash = createHash('sha1');
  for (const path of paths) addToHash(path);
  return hash.digest('hex');

  function addToHash(path: string): void {
    if (!existsSync(path)) return;
    const info = statSync(path);
    if (info.isDirectory()) {
      for (const name of readdirSync(path).sort()) addToHash(join(path, name));
    } else {
      hash.update(`${path}:${info.size}:${info.mtimeMs};`);
    }
  }
}
