import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { runnerImport } from 'vite';
import type { ModelKind } from '../../content/models/kit/Model';
import { encode } from '../art/pictureFiles';
import type { Report, Step } from '../build/Step';
import { lacks } from './demands';
import { modelFile } from './file/modelFile';
import { Shape } from './mesh/Shape';
import { bust, portrait } from './portrait/portrait';

const folder = 'build/res/d3Res/d3Models';
const portraits = 'build/res/hero_pics';
const heads = 'build/res/uiRes/headicon';

/** Most triangles by kind of model, and most bones of any. */
const budgets: Readonly<Record<ModelKind, number>> = {
  hero: 2500,
  monster: 2000,
  boss: 5000,
  npc: 2500,
  mount: 2500,
  companion: 1500,
  item: 1500,
};
const mostBones = 40;
/** Who is shown in full length on cards and pages. */
const shown: readonly ModelKind[] = ['hero', 'monster', 'boss', 'npc'];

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
  outputs: [folder, portraits, heads],
  needsNoOther: true,
  async run(report: Report) {
    const { module } = await runnerImport<typeof import('./content')>('./tools/models/content.ts', {
      configFile: false,
      logLevel: 'warn',
    });
    for (const [file, fault] of module.faults) report.error(file, fault);
    for (const path of [folder, portraits, heads]) mkdirSync(path, { recursive: true });
    const files = new Set<string>();
    for (const model of module.models.values()) {
      const shape = new Shape(model);
      const { bytes, triangles, bones } = await modelFile(model, shape);
      if (triangles > budgets[model.kind])
        report.error(model.name, `has ${triangles} triangles, more than ${budgets[model.kind]}`);
      if (bones > mostBones) report.error(model.name, `has ${bones} bones, more than ${mostBones}`);
      for (const [kind, name] of lacks(model))
        report.missing(kind, `${name} of ${model.name}`, `every ${model.kind}`);
      write(`${folder}/${model.name}.lh`, bytes);
      if (!shown.includes(model.kind)) continue;
      const picture = `${portraits}/${model.name}.png`;
      write(picture, await encode(portrait(model, shape), picture));
      const head = `${heads}/head_${model.name}.png`;
      write(head, await encode(bust(model, shape), head));
    }
    for (const path of [folder, portraits, heads]) {
      for (const name of readdirSync(path)) if (!files.has(`${path}/${name}`)) rmSync(`${path}/${name}`);
    }

    function write(path: string, content: Uint8Array): void {
      writeFileSync(path, content);
      files.add(path);
    }
  },
};
