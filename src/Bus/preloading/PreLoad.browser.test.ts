import { beforeEach, expect, test, vi } from 'vitest';
import { loader } from '#engine';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { frames } from '../../../test/stage';
import { openViews } from '../../../test/views';
import { LoadingUIViewV2 } from './LoadingUIViewV2';
import { PreLoad, type PreLoadStep } from './PreLoad';

let preLoad: PreLoad;
/** Ends each step that has begun. */
let ends: Record<string, () => void>;

beforeEach(async () => {
  await openViews();
  await loader.load(LoadingUIViewV2.layout.files);
  vi.spyOn(ELog, 'd').mockImplementation(() => {});
  preLoad = new PreLoad(new TorvApp());
  ends = {};
});

const begin = (label: string) => (done: () => void) => {
  ends[label] = done;
};
const step = (label: string, rest: Partial<PreLoadStep> = {}): PreLoadStep => ({
  label,
  load: begin(label),
  ...rest,
});

test('a blocked step holds the next one, the others do not; work may be handed in before and after its turn', () => {
  preLoad.load([
    step('a'),
    step('b', { blocked: true }),
    { label: 'c', type: 'c', blocked: true },
    { label: 'd', type: 'd' },
  ]);
  expect(Object.keys(ends)).toEqual(['a', 'b']);
  preLoad.setLoad('d', begin('d'));
  ends.b?.();
  expect(ends.c).toBeUndefined();
  preLoad.setLoad('c', begin('c'));
  expect(ends.d).toBeUndefined();
  ends.c?.();
  expect(Object.keys(ends)).toEqual(['a', 'b', 'c', 'd']);
});

test('the bar shows the share of steps that are done, goes back only when told to, and never ends by itself', () => {
  const shown = (): string => {
    frames(100);
    return m.uiMgr.getUI(LoadingUIViewV2)?.ui.loading_tip.text ?? '';
  };
  preLoad.load(['a', 'b', 'c', 'd'].map((label) => step(label)));
  ends.a?.();
  ends.b?.();
  preLoad.showLoading();
  expect(shown()).toBe('loading... 50%');
  preLoad.updateLoading(0.4);
  expect(shown()).toBe('loading... 50%');
  ends.c?.();
  ends.d?.();
  expect(shown()).toBe('loading... 99%');
  preLoad.resetProcess();
  expect(shown()).toBe('loading... 10%');
  expect(preLoad.isShowLoading()).toBe(true);
});

test('a step that breaks ends the start with a message', async () => {
  const told = new Promise<void>((showFailure) => Object.assign(m, { env: { showFailure } }));
  vi.spyOn(globalThis, 'reportError').mockImplementation(() => {});
  preLoad.load([step('a', { load: () => Promise.reject(new Error('broken')), blocked: true }), step('b')]);
  await told;
  expect(ends.b).toBeUndefined();
});
