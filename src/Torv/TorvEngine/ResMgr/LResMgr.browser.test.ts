/*
 * Runs the resource manager against served files and hand-driven frames. The tests follow a load's
 * callbacks, the hand-over from loading views to completion, and the delayed release of counted
 * files. Before each test the views are opened and the served files dropped from the loader.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { loader } from '#engine';
import { LoadingUIViewV2 } from '#src/Bus/preloading/LoadingUIViewV2';
import { serve } from '../../../../test/files';
import { frames } from '../../../../test/stage';
import { openViews } from '../../../../test/views';

const files = ['a.json', 'b.json', 'c.json'];

beforeEach(async () => {
  await openViews();
  for (const file of files) serve(file, {});
  for (const file of files) loader.drop(file);
});

test('tells of each file, of the one that is missing, and then of the end', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const heard: unknown[] = [];
  // Left unawaited so that two loads want a.json at once; an error leaking into this one would add
  // a sixth entry to heard.
  const other = m.resMgr.load('a.json', undefined, undefined, (url) => heard.push(`other ${url}`));
  await m.resMgr.load(
    ['a.json', 'missing.json', 'b.json'],
    (progress) => heard.push(`end ${progress}`),
    (progress) => heard.push(progress),
    (url) => heard.push(url),
  );
  await other;
  const progress = heard.filter((one) => typeof one === 'number');
  // Progress is rounded up to thousandths, so 1/3 becomes 0.334; three steps, one error and the
  // end make five entries.
  expect([progress, heard.length, heard.at(-1)]).toEqual([[0.334, 0.667, 1], 5, 'end 1']);
  expect(heard).toContain('missing.json');
});

test('behind a loading view, a load ends with the bar of its own view', async () => {
  await loader.load([
    'Scenes/loading/LoadingView.scene',
    'res/atlas/uiRes/loadingPre.atlas',
    'uiRes/loadingPre/Img_loading_bar.png',
  ]);
  const heard: string[] = [];
  const load = (url: string) => m.resMgr.loadWithShow(url, () => heard.push(url), LoadingUIViewV2);
  // The promise resolves once the file is in, not when the bar ends, so completion still waits for
  // frames.
  await load('a.json');
  frames(25);
  await load('b.json');
  frames(10);
  expect(heard).toEqual(['a.json']);
  frames(30);
  expect(heard).toEqual(['a.json', 'b.json']);
  expect(m.gPoolMgr.getPoolBySign(LoadingUIViewV2._name)).toHaveLength(2);
});

test('a counted file goes 10 to 20 s after its last use, unless it is used again', () => {
  const gone: string[] = [];
  for (const file of ['used', 'left', 'rescued']) {
    m.resMgr.retainRes(file);
    m.resMgr.gcCb(file, (url) => gone.push(url));
  }
  // Collections come every 10 s. At 10 s "left" has waited only 5 s and stays; at 20 s it has
  // waited 15 s and goes. "rescued" is retained at 14 s, which takes it off the waiting list.
  m.resMgr.startGc();
  const pass = (seconds: number) => frames(seconds, 1000);
  pass(5);
  m.resMgr.releaseRes('left');
  m.resMgr.releaseRes('rescued');
  m.resMgr.releaseRes('never counted');
  pass(9);
  m.resMgr.retainRes('rescued');
  pass(1);
  expect(gone).toEqual([]);
  pass(10);
  expect(gone).toEqual(['left']);
});
