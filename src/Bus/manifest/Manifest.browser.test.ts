import { beforeEach, expect, test, vi } from 'vitest';
import { loader } from '#engine';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { serve } from '../../../test/files';
import { openViews } from '../../../test/views';
import { Manifest, type ManifestFile } from './Manifest';

const content: ManifestFile = {
  groups: [
    { name: 'common', keys: 'b,a' },
    { name: 'bag_390501', keys: 'b,c,lost' },
    { name: 'scene', keys: 'd' },
  ],
  resources: ['a', 'b', 'c', 'd', 'unused'].map((name) => ({ name, url: `${name}.json`, type: null })),
};

let manifest: Manifest;

beforeEach(async () => {
  await openViews();
  manifest = new Manifest(new TorvApp());
  loader.drop('manifest.json');
  serve('manifest.json', content);
  await new Promise<void>((done) => manifest.loadManifest(done));
});

test('the files of a group follow the order of the resources', () => {
  expect(manifest.getGroupUrls('common')).toEqual(['a.json', 'b.json']);
  expect(manifest.getGroupUrls('bag_390501')).toEqual(['b.json', 'c.json']);
  expect(manifest.getGroupUrls('lost')).toEqual([]);
});

test('while nothing else loads, the other groups are fetched one file at a time', async () => {
  const load = vi.spyOn(m.resMgr, 'load').mockResolvedValue();
  manifest.addFreeGroup((names) => names.reverse());
  expect(load).not.toHaveBeenCalled();
  manifest.updateEngineLoadCount(0);
  await vi.waitFor(() => expect(load).toHaveBeenCalledTimes(3));
  expect(load.mock.calls.map(([url]) => url)).toEqual(['d.json', 'b.json', 'c.json']);
});
