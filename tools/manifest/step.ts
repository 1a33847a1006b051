import type { ManifestFile } from '#src/Bus/manifest/Manifest';
import type { LayoutNode } from '../../engine/layout/LayoutFile';
import type { Job } from '../build/Job';
import { KnownFiles } from '../layouts/KnownFiles';
import { LayoutFiles } from '../layouts/LayoutFiles';
import { Resources } from '../names/Resources';
import { groups } from './groups';

const isLayout = /\.(scene|prefab)$/;

/** Says which files belong together. While developing, files go by their own names: the version files are empty. */
export default function writeManifest(job: Job): void {
  const resources = new Resources(job);
  const layout = (path: string): LayoutNode | undefined =>
    isLayout.test(path) ? JSON.parse(job.read(`build/res/${path}`) ?? 'null') : undefined;
  const layoutFiles = new LayoutFiles(layout, new KnownFiles(job));
  const urls = new Set<string>();
  const members = [...groups].map(([name, patterns]) => {
    const keys = patterns.flatMap((pattern) => {
      const found = resources.find(pattern);
      if (found.length === 0 && !pattern.includes('*')) job.missing('file', pattern, `the group "${name}"`);
      return found.flatMap((path) => (isLayout.test(path) ? layoutFiles.of(path) : path));
    });
    for (const key of keys) urls.add(key);
    return { name, keys: keys.join() };
  });
  const manifest: ManifestFile = {
    groups: members,
    resources: [...urls].map((url) => ({ name: url, url, type: null })),
  };
  job.writeResource('manifest.json', JSON.stringify(manifest));
  job.writeResource('version_login.json', '{}');
  job.writeResource('version.json', '{}');
}
