import type { Job } from '../build/Job';
import { faults, files, models } from './content';
import { writeModel } from './writeModel';

/** Builds the models. */
export default function buildModels(job: Job): void {
  for (const [file, fault] of faults) job.error(file, fault);
  for (const [file, names] of files) {
    const version = job.versionOf(file, 'tools/models/writeModel.ts');
    for (const name of names) {
      const model = models.get(name);
      if (model) job.part(name, version, (part) => writeModel(model, part));
    }
  }
}
