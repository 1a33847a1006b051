import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { runnerImport } from 'vite';
import type { ManifestFile } from '#src/Bus/manifest/Manifest';
import type { Report, Step } from '../build/Step';
import { Resources } from '../names/Resources';

const root = 'build/res';
const source = 'content/manifest.ts';

/** Says which files belong together. While developing, files go by their own names: the version files are empty. */
export const manifestStep: Step = {
  name: 'manifest',
  inputs: [source, root, 'tools/manifest'],
  outputs: ['manifest.json', 'version_login.json', 'version.json'].map((name) => `${root}/${name}`),
  async run(report) {
    const { module } = await runnerImport<typeof import('../../content/manifest')>(`./${source}`, {
      configFile: false,
      logLevel: 'warn',
    });
    write('manifest.json', manifestOf(module.groups, report));
    write('version_login.json', {});
    write('version.json', {});
  },
};

function manifestOf(groups: Readonly<Record<string, readonly string[]>>, report: Report): ManifestFile {
  const resources = new Resources();
  const urls = new Set<string>();
  const members = Object.entries(groups).map(([name, patterns]) => {
    const keys = patterns.flatMap((pattern) => {
      const found = resources.find(pattern);
      if (found.length === 0 && !pattern.includes('*')) report.missing('file', pattern, `${source} ${name}`);
      return found;
    });
    for (const key of keys) urls.add(key);
    return { name, keys: keys.join() };
  });
  return { groups: members, resources: [...urls].map((url) => ({ name: url, url, type: null })) };
}

/** A file that stays the same is not touched, so that nothing else counts as changed. */
function write(name: string, content: object): void {
  const path = `${root}/${name}`;
  const text = JSON.stringify(content);
  if (!existsSync(path) || readFileSync(path, 'utf8') !== text) writeFileSync(path, text);
}
