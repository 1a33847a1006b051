// Runs the project's TypeScript outside the browser: a module is bundled with all that it imports, and again when
// one of these files changed.
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { isBuiltin } from 'node:module';
import { basename, dirname, isAbsolute, posix, relative, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';

const folder = 'build/cache/code';

/**
 * A module that is ready to run.
 * @typedef {object} Code
 * @property {string} file The bundle.
 * @property {string} version Changes with any of the files.
 * @property {Readonly<Record<string, string>>} files Versions of all files and listed folders in it.
 * @property {Readonly<Record<string, readonly string[]>>} imports What each file imports or lists itself.
 */

/**
 * Runs a module as its files are now.
 * @template Module
 * @param {string} path from the project's folder
 * @returns {Promise<Module>}
 */
export async function load(path) {
  const { file, version } = await bundle(path);
  return import(/* @vite-ignore */ `${pathToFileURL(file)}?${version}`);
}

/**
 * @param {string} path
 * @param {(path: string) => string} versionOf
 * @returns {Promise<Code>}
 */
export async function bundle(path, versionOf = versionOfPath) {
  const file = resolve(folder, path.replaceAll('/', '.').replace(/ts$/, 'mjs'));
  const notes = `${file}.json`;
  if (existsSync(notes) && existsSync(file)) {
    /** @type {Code} */
    const last = { ...JSON.parse(readFileSync(notes, 'utf8')), file };
    if (Object.entries(last.files).every(([name, version]) => versionOf(name) === version)) return last;
  }
  const { chunk, imports } = await rollUp(path, basename(file));
  const names = new Set(['tools/load.mjs', ...Object.keys(imports), ...Object.values(imports).flat()]);
  const files = Object.fromEntries([...names].sort().map((name) => [name, versionOf(name)]));
  const version = hash(JSON.stringify(files));
  mkdirSync(folder, { recursive: true });
  replace(`${file}.map`, `${chunk.map}`);
  replace(file, chunk.code);
  replace(notes, JSON.stringify({ version, files, imports }));
  return { file, version, files, imports };
}

/**
 * Changes with a file's content, or with the files in a folder; only with their names when the path ends with "/".
 * @param {string} path
 * @param {(path: string) => string} versionOf for what is in a folder
 * @returns {string}
 */
export function versionOfPath(path, versionOf = versionOfPath) {
  if (!existsSync(path)) return '';
  if (!statSync(path).isDirectory()) return hash(readFileSync(path));
  if (path.endsWith('/')) return hash(readdirSync(path, { recursive: true }).sort().join());
  const names = readdirSync(path).sort();
  return hash(names.map((name) => name + versionOf(posix.join(path, name))).join());
}

/**
 * @param {string} path
 * @param {string} name of the bundle
 */
async function rollUp(path, name) {
  const { build } = await import('vite');
  /** @type {Record<string, string[]>} */
  const imports = {};
  /** @type {Record<string, string[]>} */
  const listed = {};
  const result = await build({
    configFile: false,
    envDir: false,
    publicDir: false,
    logLevel: 'silent',
    plugins: [
      {
        name: 'files',
        enforce: 'pre',
        transform: {
          filter: { code: 'import.meta.glob' },
          handler(source, id) {
            listed[nameOf(id)] = foldersIn(source, dirname(id));
          },
        },
        generateBundle() {
          for (const id of this.getModuleIds()) {
            const info = this.getModuleInfo(id);
            if (!info || !isAbsolute(id)) continue;
            const names = [...info.importedIds, ...info.dynamicallyImportedIds].map(nameOf).filter(Boolean);
            imports[nameOf(id)] = [...names, ...(listed[nameOf(id)] ?? [])];
          }
        },
      },
    ],
    build: {
      ssr: path,
      outDir: folder,
      write: false,
      minify: false,
      target: 'node20',
      sourcemap: true,
      rolldownOptions: {
        // a package that no used code needs isn't loaded
        treeshake: { moduleSideEffects: 'no-external' },
        output: { entryFileNames: name, codeSplitting: false, keepNames: true },
      },
    },
  });
  const [output] = [result].flat();
  if (!output || !('output' in output)) throw new Error(`${path} could not be bundled`);
  return { chunk: output.output[0], imports };
}

/**
 * A file by its path in the project; a package by the file that tells its version.
 * @param {string} id
 */
function nameOf(id) {
  if (isAbsolute(id)) return relative('.', id.replace(/\?.*/, '')).replaceAll('\\', '/');
  return isBuiltin(id) ? '' : `node_modules/${/^(@[^/]+\/)?[^/]+/.exec(id)?.[0]}/package.json`;
}

/**
 * Folders whose files a source takes in by `import.meta.glob`.
 * @param {string} source
 * @param {string} from
 */
function foldersIn(source, from) {
  const calls = [...source.matchAll(/import\.meta\.glob[^(]*\(([^)]*)/g)];
  const patterns = calls.flatMap(([, given = '']) => [...given.matchAll(/'([./][^'*]*)\*/g)]);
  return patterns.map(([, start = '']) => {
    const place = start.startsWith('/') ? start.slice(1) : relative('.', resolve(from, start));
    return `${posix.join(place.replaceAll('\\', '/'), '.')}/`;
  });
}

/**
 * So that nobody reads half a file.
 * @param {string} file
 * @param {string} content
 */
export function replace(file, content) {
  const draft = `${file}.${process.pid}`;
  writeFileSync(draft, content);
  renameSync(draft, file);
}

/** @param {string | Buffer} content */
const hash = (content) => createHash('sha1').update(content).digest('base64url');
