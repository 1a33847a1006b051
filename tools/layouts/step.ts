/*
 * Loads all authored layouts first, then checks each one and writes it twice: as JSON for the
 * client and as a TypeScript class for the views. The lookups in `known` are shared by the check
 * and the class writer, so both resolve layouts and registered classes alike.
 */
import type { LayoutNode, LayoutPath } from '../../engine/layout/LayoutFile';
import type { Job } from '../build/Job';
import { ClassTypes } from './ClassTypes';
import { classesFile } from './classesFile';
import { KnownFiles } from './KnownFiles';
import { LayoutCheck } from './LayoutCheck';
import { LayoutFiles } from './LayoutFiles';
import { loadLayouts } from './loadLayouts';
import { registeredClasses, registryFiles } from './registeredClasses';
import { rootClass } from './rootClass';

/** Turns the authored layouts into the files that the client loads and the typed roots that views import. */
export default async function writeLayouts(job: Job): Promise<void> {
  job.watch(...registryFiles());
  // The list watched above holds only the registries that exist now; a new `feature.ts` shows up
  // as a new name.
  job.watchNames('src/Bus');
  const authored = [...(await loadLayouts(job))];
  // Filled before the loop because a layout may place another that comes later in the order.
  const layouts = new Map<string, LayoutNode>(authored.map(([name, root]) => [pathOf(name), root]));
  const layout = (path: string) => layouts.get(path);
  const files = new KnownFiles(job);
  const layoutFiles = new LayoutFiles(layout, files);
  const types = new ClassTypes(JSON.parse(job.read(classesFile) ?? '{}'));
  const classes = registeredClasses();
  const known = {
    types,
    classes,
    layout,
    filesOf: (path: string) => layoutFiles.of(path),
    isLayout: (path: string) => layouts.has(path),
    classOf: (path: string) => classes.get(path)?.name,
    isFile: (path: string) => files.has(path),
  };
  for (const [name, root] of authored) {
    const path = pathOf(name);
    new LayoutCheck(known, job, name).check(root);
    job.writeResource(path, JSON.stringify(root));
    job.write(`build/types/layouts/${name}.ts`, rootClass(path, root, known));
  }
}

/** The parts that views place are prefabs, all else are scenes. */
function pathOf(name: string): LayoutPath {
  // "prefab/Item" gives "prefab/Item.prefab", and "Scenes/login/Notice" gives
  // "Scenes/login/Notice.scene".
  return name.startsWith('prefab/') ? `${name}.prefab` : `${name}.scene`;
}
