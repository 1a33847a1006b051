import type { Job } from '../build/Job';
import { namesInTables } from './namesInTables';
import { reportMissing } from './reportMissing';

/** Finds what the configuration tables name and nobody makes. */
export default function checkTables(job: Job): void {
  reportMissing(namesInTables(job), job);
}
