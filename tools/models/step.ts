import { mkdirSync, writeFileSync } from 'node:fs';
import { runnerImport } from 'vite';
import type { Report, Step } from '../build/Step';
import { lacks } from './demands';
import { modelFile } from './file/modelFile';

const folder = 'build/res/d3Res/d3Models';

/** Most triangles by kind of model, and most bones of any. */
const budgets = {
  hero: 2500,
  monster: 2000,
  boss: 5000,
  npc: 2500,
  mount: 2500,
  companion: 1500,
  item: 1500,
};
const mostBones = 40;

/** Builds the models. */
export const modelsStep: Step = {
  name: 'models',
  inputs: [
    'content/models',
    'content/kit',
    'content/tables/heroes.ts',
    'content/tables/monsters.ts',
    'tools/models',
  ],
  outputs: [folder],
  async run(report: Report) {
    const { module } = await runnerImport<typeof import('./content')>('./tools/models/content.ts', {
      configFile: false,
      logLevel: 'warn',
    });
    for (const [file, fault] of module.faults) report.error(file, fault);
    mkdirSync(folder, { recursive: true });
    for (const model of module.models.values()) {
      const { bytes, triangles, bones } = await modelFile(model);
      if (triangles > budgets[model.kind])
        report.error(model.name, `has ${triangles} triangles, more than ${budgets[model.kind]}`);
      if (bones > mostBones) report.error(model.name, `has ${bones} bones, more than ${mostBones}`);
      for (const [kind, name] of lacks(model))
        report.missing(kind, `${name} of ${model.name}`, `every ${model.kind}`);
      writeFileSync(`${folder}/${model.name}.lh`, bytes);
    }
  },
};
