import type { Step } from './Step';
import { steps } from './steps';

/** What a run of a step found; `broke` when it didn't come to its end. */
export interface Findings {
  readonly errors: readonly string[];
  readonly missing: readonly string[];
  readonly broke: boolean;
}

export async function runStep(step: Step): Promise<Findings> {
  const errors: string[] = [];
  const missing = new Set<string>();
  let broke = false;
  try {
    await step.run({
      error: (where, what) => errors.push(`${where}: ${what}`),
      missing: (kind, name, namedBy) => missing.add(`${kind} "${name}", named by ${namedBy}`),
    });
  } catch (error) {
    errors.push(`${step.name}: ${error instanceof Error ? error.message : error}`);
    broke = true;
  }
  return { errors, missing: [...missing], broke };
}

/** For threads, which get no more than a step's name. */
export async function runStepNamed(name: string): Promise<Findings> {
  const step = steps.find((one) => one.name === name);
  if (!step) throw new Error(`there is no step "${name}"`);
  return runStep(step);
}
