import type { Job } from '../build/Job';
import { ClassTypes } from './ClassTypes';
import { LayoutCheck } from './LayoutCheck';
import { loadLayouts } from './loadLayouts';
import { registeredClasses, registryFiles } from './registeredClasses';
import { rootClass } from './rootClass';

/** Classes whose properties layouts set: controls, and scripts on them. */
const classFolders = ['engine', 'src/Bus/Common'];

/** Turns the authored layouts into the files that the client loads and the typed roots that views import. */
export default async function writeLayouts(job: Job): Promise<void> {
  job.watch(...classFolders, ...registryFiles());
  job.watchNames('src/Bus');
  const layouts = new Map(
    [...(await loadLayouts(job))].map(([name, root]) => [pathOf(name), { name, root }]),
  );
  const types = new ClassTypes(...classFolders);
  const classes = registeredClasses();
  const atlasMap: Readonly<Record<string, string>> = JSON.parse(
    job.read('build/res/fileconfig.json') ?? '{}',
  );
  const known = {
    types,
    classes,
    layout: (path: string) => layouts.get(path)?.root,
    isLayout: (path: string) => layouts.has(path),
    classOf: (path: string) => classes.get(path)?.name,
    isFile: (path: string) => path in atlasMap || job.has(`build/res/${path}`),
  };
  for (const [path, { name, root }] of layouts) {
    new LayoutCheck(known, job, name).check(root);
    job.writeResource(path, JSON.stringify(root));
    job.write(`build/types/layouts/${name}.ts`, rootClass(path, root, known));
  }
}

/** The parts that views place are prefabs, all else are scenes. */
function pathOf(name: string): string {
  return `${name}.${name.startsWith('prefab/') ? 'prefab' : 'scene'}`;
}
