import type { Job } from '../build/Job';
import { files } from './content';
import { writeSound } from './writeSound';

/** Records every sound. */
export default function recordSounds(job: Job): void {
  for (const [path, recordings] of files) {
    const version = job.versionOf(path.slice(1), 'tools/sounds/writeSound.ts');
    for (const [name, record] of Object.entries(recordings))
      job.part(name, version, (part) => writeSound(name, record(), part));
  }
}
