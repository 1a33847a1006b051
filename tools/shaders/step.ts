import { mkdirSync, writeFileSync } from 'node:fs';
import type { Step } from '../build/Step';

const variantsPath = 'build/res/gameConfigs/ShaderVariantCollection.json';

/** Writes the list of shaders to compile ahead: none, since a 3D file is compiled before it counts as loaded. */
export const shadersStep: Step = {
  name: 'shaders',
  inputs: ['tools/shaders'],
  outputs: [variantsPath],
  async run() {
    mkdirSync('build/res/gameConfigs', { recursive: true });
    writeFileSync(variantsPath, '{}');
  },
};
