import { mkdirSync, writeFileSync } from 'node:fs';
import { runnerImport } from 'vite';
import type { Step } from '../../build/Step';

const file = 'build/res/Dev/materials.lh';

/** Writes what the controls page shows of materials. */
export const exhibitsStep: Step = {
  name: 'materials on show',
  inputs: ['tools/controls/materials', 'tools/models/file', 'tools/models/mesh', 'content/kit'],
  outputs: [file],
  async run() {
    const { module } = await runnerImport<typeof import('./exhibitsFile')>(
      './tools/controls/materials/exhibitsFile.ts',
      { configFile: false, logLevel: 'warn' },
    );
    mkdirSync('build/res/Dev', { recursive: true });
    writeFileSync(file, await module.exhibitsFile());
  },
};
