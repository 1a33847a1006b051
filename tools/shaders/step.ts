import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import type { Step } from '../build/Step';

const source = 'content/shaders';
const folder = 'build/res/shader';
const variantsPath = 'build/res/gameConfigs/ShaderVariantCollection.json';

/** Taken in by the programs of the others. */
const shared = 'UnityCG.glsl';

/** Writes the shader files, and the list of those to compile ahead: none, since a 3D file brings its programs. */
export const shadersStep: Step = {
  name: 'shaders',
  inputs: [source, 'tools/shaders'],
  outputs: [folder, variantsPath],
  async run(report) {
    mkdirSync(folder, { recursive: true });
    for (const name of readdirSync(source)) {
      if (!name.endsWith('.glsl')) continue;
      const text = withVertexProgram(readFileSync(`${source}/${name}`, 'utf8'));
      const programs = text.split('&').length;
      if (name === shared ? programs !== 1 : programs !== 2)
        report.error(`${source}/${name}`, 'one "&" parts the two programs, and none stands anywhere else');
      writeFileSync(`${folder}/${name}`, text);
    }
    mkdirSync('build/res/gameConfigs', { recursive: true });
    writeFileSync(variantsPath, '{}');
  },
};

/** `#vertex "figure"` stands for a vertex program that several shaders have. */
function withVertexProgram(text: string): string {
  return text.replace(/^#vertex "(\w+)"\n/, (_, name) =>
    readFileSync(`${source}/vertex/${name}.glsl`, 'utf8'),
  );
}
