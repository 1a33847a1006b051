import { runnerImport } from 'vite';
import type { Step } from '../build/Step';
import { checkNamed } from '../models/checkNamed';
import { collectRows } from '../tables/collectRows';
import { lengthOf } from './checkEffect';
import { checkSights, type Findings, type Sources } from './sightsInTables';

const load = async <Module>(path: string): Promise<Module> =>
  (await runnerImport<Module>(path, { configFile: false, logLevel: 'warn' })).module;

/** Compares what fights and views are to show, by the tables, with models and effects. */
export const sightsStep: Step = {
  name: 'sights in tables',
  inputs: [
    'content/tables',
    'content/models',
    'content/effects',
    'content/kit',
    'src/Its',
    'tools/effects',
    'tools/models',
  ],
  outputs: [],
  async run(report) {
    const [tables, { models }, { allEffects }] = await Promise.all([
      load<typeof import('../tables/content')>('./tools/tables/content.ts'),
      load<typeof import('../models/content')>('./tools/models/content.ts'),
      load<typeof import('./content')>('./tools/effects/content.ts'),
    ]);
    const rows = collectRows(tables, { error: () => {}, missing: () => {} });
    const sources: Sources = {
      rowsOf: (table) => rows[table] ?? {},
      modelOf: (name) => {
        const model = models.get(name);
        if (!model) return undefined;
        const nodes = new Set([...model.rig.bones.map((bone) => bone.name), ...Object.keys(model.points)]);
        return { clips: new Set(Object.keys(model.clips)), nodes };
      },
      lengthOf: (name) => {
        const effect = allEffects.get(name.includes('/') ? name : `d3Effects/${name}`);
        return effect && lengthOf(effect) * 1000;
      },
    };
    // each name once, with the first who names it
    const listed = new Set<string>();
    const findings: Findings = {
      error: report.error,
      missing: (kind, name, namedBy) => {
        if (!listed.has(name)) report.missing(kind, name, namedBy);
        listed.add(name);
      },
    };
    checkSights(sources, findings);
    checkNamed(sources, findings);
  },
};
