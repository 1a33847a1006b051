import { build } from '../build/run';
import { writeRelease } from '../release/writeRelease';

export const releaseFolder = 'build/release';

/** Writes the release. Fails when the content has faults. */
export default async function release(): Promise<void> {
  const { errors, missing } = await build();
  const faults = [...errors, ...missing.map((what) => `missing: ${what}`)];
  if (faults.length > 0) throw new Error(`The content has faults:\n${faults.join('\n')}`);

  process.env.NODE_ENV = 'production';
  const { scripts, files } = await writeRelease(releaseFolder);
  console.log(`The release is in ${releaseFolder}.`);
  console.log(`Its login part takes ${scripts} kB of scripts and ${files} kB of files.`);
}
