import { readFileSync, writeFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { build } from '../build/run';
import { bundle } from '../release/bundle';
import { copyResources, type Versions } from '../release/resources';
import { readSettings } from '../settings';

const folder = 'build/release';

/** Writes the release: the page, its scripts, and what they load. Fails when the content has faults. */
export default async function release(): Promise<void> {
  const { errors, missing } = await build();
  const faults = [...errors, ...missing.map((what) => `missing: ${what}`)];
  if (faults.length > 0) throw new Error(`The content has faults:\n${faults.join('\n')}`);

  process.env.NODE_ENV = 'production';
  const settings = readSettings();
  const time = settings.VORLANE_PUB_TIME || writeTime(new Date());
  const scripts = await bundle(folder, { ...settings, VORLANE_PUB_TIME: time });
  const loginFiles = copyResources(folder, `${settings.VORLANE_PUB_VER}-${time}`);
  nameFonts(loginFiles);

  const code = scripts.filter(({ isLogin }) => isLogin).map((script) => Buffer.from(script.code));
  const files = [...loginFiles.values()].map((file) => readFileSync(`${folder}/${file}`));
  console.log(`The release is in ${folder}.`);
  console.log(`Its login part takes ${sent(code)} kB of scripts and ${sent(files)} kB of files.`);
}

/** "2020.06.28_13.38.06" */
function writeTime(date: Date): string {
  return date.toISOString().slice(0, 19).replaceAll(/[-:]/g, '.').replace('T', '_');
}

/** The page shows a text before any script runs, so it names the fonts itself. */
function nameFonts(versions: Versions): void {
  const page = `${folder}/index.html`;
  const html = readFileSync(page, 'utf8');
  writeFileSync(
    page,
    html.replaceAll(/fonts\/[\w-]+\.woff2/g, (font) => versions.get(font) ?? font),
  );
}

/** Size in kB as servers send it. */
function sent(files: readonly Buffer[]): number {
  const bytes = files.reduce((sum, file) => sum + Math.min(file.length, gzipSync(file).length), 0);
  return Math.round(bytes / 1000);
}
