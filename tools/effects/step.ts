import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { runnerImport } from 'vite';
import { sheetPath, sheetPlacesPath } from '../../content/effects/kit/tiles';
import type { Report, Step } from '../build/Step';
import { faultsOf } from './checkEffect';
import { effectFile } from './effectFile';
import { writeSheet } from './sheet';

const folders = ['build/res/d3Res/d3Effects', 'build/res/d3Res/ue'];

/** Builds the effects and the sheet with their pictures. */
export const effectsStep: Step = {
  name: 'effects',
  inputs: ['content/effects', 'content/kit', 'content/art/palette.ts', 'tools/effects'],
  outputs: [...folders, `build/res/${sheetPath}`, `build/res/${sheetPlacesPath}`],
  async run(report: Report) {
    const { module } = await runnerImport<typeof import('./content')>('./tools/effects/content.ts', {
      configFile: false,
      logLevel: 'warn',
    });
    for (const [file, fault] of module.faults) report.error(file, fault);
    for (const folder of folders) mkdirSync(folder, { recursive: true });
    await writeSheet();
    for (const [path, effect] of module.allEffects) {
      for (const fault of faultsOf(effect)) report.error(path, fault);
      const name = path.slice(path.indexOf('/') + 1);
      writeFileSync(`build/res/d3Res/${path}.lh`, await effectFile(name, effect));
    }
    // a page may be loading the others, so nothing is removed before it is written again
    for (const folder of folders) {
      for (const file of readdirSync(folder)) {
        const path = `${basename(folder)}/${file.replace('.lh', '')}`;
        if (!module.allEffects.has(path)) rmSync(join(folder, file));
      }
    }
  },
};
