import type { Job } from '../build/Job';
import { faultsOf } from './checkEffect';
import { allEffects, faults } from './content';
import { effectFile } from './effectFile';
import { writeSheet } from './sheet';

/** Builds the effects and the sheet with their pictures. */
export default async function buildEffects(job: Job): Promise<void> {
  for (const [file, fault] of faults) job.error(file, fault);
  await writeSheet(job);
  for (const [path, effect] of allEffects) {
    for (const fault of faultsOf(effect)) job.error(path, fault);
    const name = path.slice(path.indexOf('/') + 1);
    job.writeResource(`d3Res/${path}.lh`, await effectFile(name, effect));
  }
}
