import { existsSync, readFileSync } from 'node:fs';
import type { Report, Step } from '../build/Step';
import { writeFiles } from '../build/writeFiles';
import { ClassTypes } from './ClassTypes';
import { LayoutCheck } from './LayoutCheck';
import { layoutFolder, loadLayouts } from './loadLayouts';
import { registeredClasses, registryFiles } from './registeredClasses';
import { rootClass } from './rootClass';

/** Classes whose properties layouts set: controls, and scripts on them. */
const classFolders = ['engine', 'src/Bus/Common'];
const atlasMapFile = 'build/res/fileconfig.json';

/** Turns the authored layouts into the files that the client loads and the typed roots that views import. */
export const layoutsStep: Step = {
  name: 'layouts',
  get inputs() {
    return [layoutFolder, 'content/art', ...classFolders, ...registryFiles(), atlasMapFile, 'tools/layouts'];
  },
  outputs: ['build/types/layouts'],
  run,
};

async function run(report: Report): Promise<void> {
  const layouts = new Map(
    [...(await loadLayouts(report))].map(([name, root]) => [pathOf(name), { name, root }]),
  );
  const types = new ClassTypes(...classFolders);
  const classes = registeredClasses();
  const atlasMap: Readonly<Record<string, string>> = existsSync(atlasMapFile)
    ? JSON.parse(readFileSync(atlasMapFile, 'utf8'))
    : {};
  const known = {
    types,
    classes,
    layout: (path: string) => layouts.get(path)?.root,
    isLayout: (path: string) => layouts.has(path),
    classOf: (path: string) => classes.get(path)?.name,
    isFile: (path: string) => path in atlasMap || existsSync(`build/res/${path}`),
  };
  const files = new Map<string, string>();
  const roots = new Map<string, string>();
  for (const [path, { name, root }] of layouts) {
    new LayoutCheck(known, report, name).check(root);
    files.set(path, JSON.stringify(root));
    roots.set(`${name}.ts`, rootClass(path, root, known));
  }
  writeFiles('build/res', /\.(scene|prefab)$/, files);
  writeFiles('build/types/layouts', /\.ts$/, roots);
}

/** The parts that views place are prefabs, all else are scenes. */
function pathOf(name: string): string {
  return `${name}.${name.startsWith('prefab/') ? 'prefab' : 'scene'}`;
}
