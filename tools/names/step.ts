import type { Step } from '../build/Step';
import { namesInSource } from './namesInSource';
import { namesInTables } from './namesInTables';
import { Resources } from './Resources';

/** What a file is, by its extension. */
const kinds: Readonly<Record<string, string>> = {
  atlas: 'atlas',
  fnt: 'bitmap font',
  jpg: 'picture',
  png: 'picture',
  prefab: 'layout',
  scene: 'layout',
};

/** Finds what code and tables name and nobody makes. Runs last: it looks for what the other steps wrote. */
export const namesStep: Step = {
  name: 'names',
  inputs: ['src', 'content/tables', 'tools/names', 'build/res'],
  outputs: [],
  async run(report) {
    const resources = new Resources();
    for (const [name, namedBy] of [...(await namesInSource()), ...(await namesInTables())]) {
      const kind = kinds[name.slice(name.lastIndexOf('.') + 1)] ?? 'file';
      if (!resources.has(name)) report.missing(kind, name, namedBy);
    }
  },
};
