import type { Report, Step } from '../build/Step';
import { namesInSource } from './namesInSource';
import { namesInTables } from './namesInTables';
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

/** Finds what the client's code names and nobody makes. Runs after all steps that write files. */
export const codeNamesStep: Step = {
  name: 'names in code',
  inputs: ['src', 'build/res', 'tools/names'],
  outputs: [],
  run: async (report) => reportMissing(await namesInSource(), report),
};

/** The same for what the configuration tables name. */
export const tableNamesStep: Step = {
  name: 'names in tables',
  inputs: [
    'content/tables',
    'content/art',
    'content/sounds',
    'content/models',
    'content/effects',
    'src/Its',
    'tools/names',
    'tools/art',
  ],
  outputs: [],
  run: async (report) => reportMissing(await namesInTables(), report),
};

/** `names` leads from each file to the place that names it. */
function reportMissing(names: ReadonlyMap<string, string>, report: Report): void {
  const resources = new Resources();
  for (const [name, namedBy] of names) {
    const kind = kinds[name.slice(name.lastIndexOf('.') + 1)] ?? 'file';
    if (!resources.has(name)) report.missing(kind, name, namedBy);
  }
}
