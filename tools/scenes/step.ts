import { mkdirSync, writeFileSync } from 'node:fs';
import { runnerImport } from 'vite';
import type { Step } from '../build/Step';
import { stageFile } from './stageFile';

const folder = 'build/res/d3Res/d3Scenes';
/** Where the interface shows models. */
const preview = 'character_gene';

/** Builds the scenes that are no maps. */
export const scenesStep: Step = {
  name: 'scenes',
  inputs: ['content/scenes', 'content/tables', 'tools/models/file', 'tools/scenes'],
  outputs: [`${folder}/${preview}.ls`],
  async run(report) {
    const { module } = await runnerImport<typeof import('./content')>('./tools/scenes/content.ts', {
      configFile: false,
      logLevel: 'warn',
    });
    mkdirSync(folder, { recursive: true });
    for (const stage of module.stages) writeFileSync(`${folder}/${stage.scene}.ls`, await stageFile(stage));
    const flights = module.stages.find(({ scene }) => scene === preview)?.flights ?? {};
    for (const { name, row } of module.askedFlights)
      if (!flights[name]) report.missing('flight of the preview camera', name, row);
  },
};
