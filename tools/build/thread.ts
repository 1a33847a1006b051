import { pathToFileURL } from 'node:url';
import { parentPort, workerData } from 'node:worker_threads';
import type { Code } from '../load.mjs';
import { Job, type Stamp } from './Job';
import { Shelf, shelfFolder } from './Shelf';

/** What a thread is told. */
export interface Task {
  /** Name of the step. */
  readonly name: string;
  readonly code: Code;
  readonly last: Stamp | undefined;
  /** Of sources that the step read the last time. */
  readonly versions: Readonly<Record<string, string>>;
  /** Counts the parts that threads have taken. */
  readonly taken: Int32Array;
}

/** What it answers: how many parts there are to make, then what came of them. */
export type Answer = number | Stamp;

const { name, code, last, versions, taken }: Task = workerData;
const answer = (what: Answer): void => parentPort?.postMessage(what);

const job = new Job(name, code, last, new Shelf(shelfFolder), versions);
const load = async () => (await import(/* @vite-ignore */ pathToFileURL(code.file).href)).default;
answer(await job.run(load, () => Atomics.add(taken, 0, 1), answer));
