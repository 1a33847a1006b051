import type { BuildResult } from '../build/run';
import { writeRelease } from '../release/writeRelease';

export const releaseFolder = 'build/release';

/** Writes the release. Fails when the content has faults. */
export default async function release(_args: readonly string[], { faults }: BuildResult): Promise<void> {
  if (faults.length > 0) throw new Error('The content has faults.');

  process.env.NODE_ENV = 'production';
  const { scripts, files } = await writeRelease(releaseFolder);
  console.log(`The release is in ${releaseFolder}.`);
  console.log(`Its login part takes ${scripts} kB of scripts and ${files} kB of files.`);
}
