import { readdirSync, readFileSync } from 'node:fs';
import type { Job } from '../build/Job';

const source = 'content/shaders';

/** Taken in by the programs of the others. */
const shared = 'UnityCG.glsl';

/** Writes the shader files, and the list of those to compile ahead: none, since a 3D file brings its programs. */
export default function writeShaders(job: Job): void {
  job.watch(source);
  for (const name of readdirSync(source)) {
    if (!name.endsWith('.glsl')) continue;
    const text = withVertexProgram(readFileSync(`${source}/${name}`, 'utf8'));
    const programs = text.split('&').length;
    if (name === shared ? programs !== 1 : programs !== 2)
      job.error(`${source}/${name}`, 'one "&" parts the two programs, and none stands anywhere else');
    job.writeResource(`shader/${name}`, text);
  }
  job.writeResource('gameConfigs/ShaderVariantCollection.json', '{}');
}

/** `#vertex "figure"` stands for a vertex program that several shaders have. */
function withVertexProgram(text: string): string {
  return text.replace(/^#vertex "(\w+)"\n/, (_, name) =>
    readFileSync(`${source}/vertex/${name}.glsl`, 'utf8'),
  );
}
