import type { Job } from '../../build/Job';
import { exhibitsFile } from './exhibitsFile';

/** Writes what the controls page shows of materials. */
export default async function writeExhibits(job: Job): Promise<void> {
  job.writeResource('Dev/materials.lh', await exhibitsFile());
}
