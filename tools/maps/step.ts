import type { Job } from '../build/Job';
import { maps } from './content';
import { writeScene } from './writeScene';

/** Builds the scenes of maps. */
export default function buildMaps(job: Job): void {
  for (const [file, source] of maps) {
    const version = job.versionOf(file, 'tools/maps/writeScene.ts');
    job.part(file, version, (part) => writeScene(file, source, part));
  }
}
