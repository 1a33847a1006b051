/*
 * Reports the faults gathered with the effects at once and leaves the writing to a single part of
 * the job, which does the sheet first and then one file for each effect.
 */
import type { Job } from '../build/Job';
import type { Work } from '../build/Work';
import { faultsOf } from './checkEffect';
import { allEffects, faults } from './content';
import { effectFile } from './effectFile';
import { writeSheet } from './sheet';

/** Builds the effects and the sheet with their pictures. */
export default function buildEffects(job: Job): void {
  for (const [file, fault] of faults) job.error(file, fault);
  job.part('all', job.versionOf('tools/effects/step.ts'), writeEffects);
}

async function writeEffects(part: Work): Promise<void> {
  await writeSheet(part);
  for (const [path, effect] of allEffects) {
    for (const fault of faultsOf(effect)) part.error(path, fault);
    // Cuts off the first folder only: "a/b/c" gives "b/c". Without a slash indexOf gives -1, and
    // the whole path stays.
    const name = path.slice(path.indexOf('/') + 1);
    part.writeResource(`d3Res/${path}.lh`, await effectFile(name, effect));
  }
}
