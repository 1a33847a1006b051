import type { Job } from '../build/Job';
import type { AllRows } from './collectRows';

/** Where the checked rows of a table lie for the other steps. */
export const rowsFile = (table: string): string => `build/cache/rows/${table}.json`;

/** Rows of a table by their ids; the step runs again when one of them changes. */
export const readRows = (job: Job, table: string): AllRows[string] =>
  JSON.parse(job.read(rowsFile(table)) ?? '{}');
