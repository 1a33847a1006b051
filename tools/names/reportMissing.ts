import type { Job } from '../build/Job';
import { Resources } from './Resources';

/** What a file is, by its extension. */
const kinds: Readonly<Record<string, string>> = {
  atlas: 'atlas',
  fnt: 'bitmap font',
  jpg: 'picture',
  lh: 'model or effect',
  ls: '3D scene',
  mp3: 'sound',
  png: 'picture',
  prefab: 'layout',
  scene: 'layout',
};

/** Reports the names of files that nobody makes. `names` leads from each file to the place that names it. */
export function reportMissing(names: ReadonlyMap<string, string>, job: Job): void {
  const resources = new Resources(job);
  for (const [name, namedBy] of names) {
    const kind = kinds[name.slice(name.lastIndexOf('.') + 1)] ?? 'file';
    if (!resources.has(name)) job.missing(kind, name, namedBy);
  }
}
