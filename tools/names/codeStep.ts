import type { Job } from '../build/Job';
import { namesInSource } from './namesInSource';
import { reportMissing } from './reportMissing';

/** Finds what the client's code names and nobody makes. */
export default function checkCode(job: Job): void {
  job.watch('src');
  reportMissing(namesInSource(), job);
}
