import { mkdirSync, writeFileSync } from 'node:fs';
import { runnerImport } from 'vite';
import type { Step } from '../build/Step';
import { checkTexts } from './checkTexts';
import { collectRows } from './collectRows';
import { dataFile } from './dataFile';
import { typesFile } from './typesFile';

const dataPath = 'build/res/cfgs/jsonData.json';
const typesPath = 'build/types/tables.ts';

/** Checks the configuration tables and writes the client's data file with the key map that reads it. */
export const tablesStep: Step = {
  name: 'tables',
  inputs: [
    'content/effects/kit',
    'content/kit',
    'content/maps',
    'content/tables',
    'src/Const',
    'src/Its',
    'tools/tables',
  ],
  outputs: [dataPath, typesPath],
  async run(report) {
    const { module } = await runnerImport<typeof import('./content')>('./tools/tables/content.ts', {
      configFile: false,
      logLevel: 'warn',
    });
    const rows = collectRows(module, report);
    checkTexts(rows.cfg_language ?? {}, module, report);
    mkdirSync('build/res/cfgs', { recursive: true });
    mkdirSync('build/types', { recursive: true });
    writeFileSync(typesPath, typesFile(module.tables));
    writeFileSync(dataPath, JSON.stringify(dataFile(module.tables, rows)));
  },
};
