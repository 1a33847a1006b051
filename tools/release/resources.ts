import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, posix } from 'node:path';
import { gzipSync } from 'node:zlib';
import { loginFiles } from '../../content/loginFiles';
import { Resources } from '../names/Resources';

const source = 'build/res';

/** Screens for developers, and the version files of the development server. */
const notShipped = /^(Dev\/|(res\/atlas\/)?uiRes\/samples\b|version.*\.json$)/;

/** Path of a file to its name in the release. */
export type Versions = ReadonlyMap<string, string>;

/**
 * Copies what the client loads. Each file's name tells its content, so that browsers can keep it for ever; the
 * version files lead to the names, the first of them only to those of the login part, which is the result.
 */
export function copyResources(folder: string, version: string): Versions {
  const all = new Map<string, string>();
  for (const name of readdirSync(source, { recursive: true, encoding: 'utf8' })) {
    const path = name.replaceAll('\\', '/');
    const file = join(source, path);
    if (statSync(file).isDirectory() || notShipped.test(path)) continue;
    all.set(path, writeNamed(folder, path, readFileSync(file)));
  }
  all.set('version.json', writeNamed(folder, 'version.json', toJson(all)));

  const resources = new Resources();
  const wanted = loginFiles.flatMap((pattern) => resources.find(pattern));
  const login = new Map([...all].filter(([path]) => wanted.includes(path)));
  writeFileSync(join(folder, `version_login-${version}.json`), toJson(login));
  return login;
}

/** Packed by themselves, or read by the browser without the client. */
const sentPlain = /\.(png|jpg|mp3|wav|woff2|txt)$/;

/** Writes a file under a name such as "uiRes/outpost-1f2e3d4c.jpg", and returns the name. */
function writeNamed(folder: string, path: string, content: Buffer | string): string {
  const { dir, name, ext } = posix.parse(path);
  const hash = createHash('sha1').update(content).digest('hex').slice(0, 8);
  const named = posix.join(dir, `${name}-${hash}${ext}`);
  mkdirSync(dirname(join(folder, named)), { recursive: true });
  writeFileSync(join(folder, named), sentPlain.test(path) ? content : gzipSync(content));
  return named;
}

function toJson(versions: Versions): string {
  return JSON.stringify(Object.fromEntries(versions));
}
