import { copyFileSync, readFileSync, statSync } from 'node:fs';
import { resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import { readSettings } from '../settings';
import { bundle } from './bundle';
import { completePage } from './completePage';
import { copyResources } from './resources';

/** Sizes of the login part in kB, as servers send it. */
interface LoginSize {
  readonly scripts: number;
  readonly files: number;
}

/** Each start shows one of these, drawn by lot. */
const background = /loginBg\d/;

/** Writes the page, its scripts, what they load, and whom to thank for it. */
export async function writeRelease(folder: string): Promise<LoginSize> {
  const settings = readSettings();
  const time = settings.VORLANE_PUB_TIME || writeTime(new Date());
  const version = `${settings.VORLANE_PUB_VER}-${time}`;
  const scripts = await bundle(resolve(folder), { ...settings, VORLANE_PUB_TIME: time });
  const names = copyResources(folder, version);
  copyFileSync('CREDITS.md', `${folder}/CREDITS.md`);
  // small ones first: many steps wait for these
  const files = [...names.values()]
    .filter((file) => !background.test(file))
    .sort((a, b) => statSync(`${folder}/${a}`).size - statSync(`${folder}/${b}`).size);
  completePage(`${folder}/index.html`, names, scripts, [`version_login-${version}.json`, ...files]);

  const [oneBackground = ''] = [...names.values()].filter((file) => background.test(file));
  const sizeOf = (list: readonly string[]): number => {
    const contents = list.map((file) => readFileSync(`${folder}/${file}`));
    return Math.round(contents.reduce((sum, content) => sum + sentSize(content), 0) / 1000);
  };
  return { scripts: sizeOf(scripts.login), files: sizeOf([...files, oneBackground]) };
}

/** "2020.06.28_13.38.06" */
function writeTime(date: Date): string {
  return date.toISOString().slice(0, 19).replaceAll(/[-:]/g, '.').replace('T', '_');
}

/** Bytes of a file on the line; pictures and fonts are packed already. */
function sentSize(content: Buffer): number {
  return Math.min(content.length, gzipSync(content).length);
}
