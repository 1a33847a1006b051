/*
 * Runs the effect manager with its rotating and atlas kinds on a real stage, with a small effect
 * table and pictures served by the test. Showing an effect starts a load, and the tests then step
 * frames by hand to reach its end. They check where an effect stands, when its end is told, and
 * that nodes and atlases are given back. No effect shows before `init`, so the tests call it
 * themselves.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Box, FrameAnimation, loader, type Node, set, stage } from '#engine';
import { UE_Atlas } from '#src/Bus/UE/UE_Atlas';
import { UE_Rotate } from '#src/Bus/UE/UE_Rotate';
import { UE } from '#src/Const/UE';
import { RuntimeMgr } from '#src/Sys/RuntimeMgr';
import { serve, stripes } from '../../../../test/files';
import { smallStore } from '../../../../test/smallStore';
import { frames, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { LUEMgr } from './LUEMgr';

/**
 * The same path serves as the address to load and as the key in the cache counts.
 */
const atlas = (name: string) => `AnimRes/uiAnimRes/ue/${name}.atlas`;
const playSound = vi.fn();
let host: Node;

/** An atlas of three pictures of 61 × 40. */
async function serveAtlas(name: string): Promise<void> {
  // The pictures lie side by side, at 0, 61 and 122, which makes the page 183 wide.
  const places = [0, 1, 2].map((i) => [`${name}/0${i}.png`, [0, i * 61, 0, 61, 40]]);
  serve(atlas(name), { pages: [`${name}.png`], frames: Object.fromEntries(places) });
  serve(atlas(name).replace('.atlas', '.png'), await stripes(['red', 'lime', 'blue'], 183, 40));
}

beforeEach(async () => {
  await openViews();
  const { app } = m.uiMgr;
  // This must be in place before the modules start. Rows 2000 and 2001 share an atlas and differ
  // in the loop, 2004 names an atlas that is not served, and 3000 has a type without a kind.
  Object.assign(app.m, {
    audioMgr: { playSound },
    st: smallStore({
      cfg_uecontrol: {
        1000: { type: 1, loop: 1, interval: 30, ue_path: 'effects', src: 'light' },
        2000: { type: 2, interval: 16, ue_path: 'test1' },
        2001: { type: 2, interval: 16, ue_path: 'test1', loop: 1 },
        2002: { type: 2, interval: 16, ue_path: 'test1', clip: [1, 3], wh: [101, 0] },
        2003: { type: 2, interval: 16, ue_path: 'test2' },
        2004: { type: 2, interval: 16, ue_path: 'missing' },
        3000: { type: 3, interval: 16 },
      },
    }),
  });
  app.loadModule(RuntimeMgr);
  app.loadModule(LUEMgr);
  await app.startUp();
  // The order matters: a row's `type` is the place in this list counted from 1, so 1 rotates and 2
  // plays an atlas.
  for (const kind of [new UE_Rotate(), new UE_Atlas()]) m.ueMgr.addKind(kind);
  await Promise.all([serveAtlas('test1'), serveAtlas('test2')]);
  host = stage.addChild(new Box());
  set(host, { width: 200, height: 100 });
});

/**
 * The further turn after the load lets whatever waits for the same atlas go on.
 */
const loaded = async (name = 'test1') => {
  await loader.load([atlas(name)]);
  await Promise.resolve();
};

test('an effect that plays once stands around its place, tells its end and goes', async () => {
  m.ueMgr.init();
  await loaded();
  const onEnd = vi.fn();
  const node = m.ueMgr.show(2000, host, { x: 100, y: 50 }, onEnd);
  // The place is the effect's middle: 100 − 61 / 2 is 69.5, expected as 70, and 50 − 40 / 2 is 30.
  expect([node?.x, node?.y]).toEqual([70, 30]);
  frames(2);
  expect(node).toMatchObject({ skin: 'test1/02.png', onStage: true });
  frames();
  expect(node?.onStage).toBe(false);
  expect(onEnd).toHaveBeenCalledOnce();
});

test('an effect can stay on its last picture until it is hidden', async () => {
  m.ueMgr.init();
  await loaded();
  const onEnd = vi.fn();
  // The `false` keeps the node after its end, so the caller has to hide it.
  const node = m.ueMgr.show(2002, host, null, onEnd, false);
  // The width comes from `wh`, and its 0 leaves the height to the picture: (200 − 101) / 2 is
  // 49.5, expected as 49, and (100 − 40) / 2 is 30.
  expect([node?.x, node?.y]).toEqual([49, 30]);
  // More frames than the clip has pictures, to show that the end is told once.
  frames(5);
  expect(onEnd).toHaveBeenCalledOnce();
  expect(node).toMatchObject({ skin: 'test1/02.png', onStage: true });
  m.ueMgr.hide(2002, host);
  expect(host.children).toHaveLength(0);
});

test('a loop runs once on a node; hiding it hides its kind alone', async () => {
  m.ueMgr.init();
  const light = m.ueMgr.show(1000, host, { x: 5, y: 0 });
  expect(m.ueMgr.show(2001, host)).toBeInstanceOf(FrameAnimation);
  // A second loop of the same effect on the same node is refused, while effects that play once may
  // pile up: the light, one loop and two single ones make 4.
  expect(m.ueMgr.show(2001, host)).toBeUndefined();
  m.ueMgr.show(2000, host);
  m.ueMgr.show(2000, host);
  expect(host.children).toHaveLength(4);
  frames(4);
  expect(light).toMatchObject({ rotation: 16, x: 105, y: 50 });
  // Row 2001 goes as well, since it is of the same kind as 2000. The light is of another kind and
  // stays.
  m.ueMgr.hide(2000, host);
  expect(host.children.map((child) => child === light)).toEqual([true]);
});

test('what is hidden while it loads never starts, also when its node has a new use', async () => {
  m.ueMgr.init();
  const onEnd = vi.fn();
  const first = m.ueMgr.show(2000, host, null, onEnd);
  m.ueMgr.hide(2000, host);
  const second = m.ueMgr.show(2003, host);
  // The hidden effect's node is used again at once. When the load of `test1` ends, it must not
  // fill the node that now belongs to `test2`.
  expect(second === first).toBe(true);
  await loaded();
  await loaded('test2');
  expect(second).toMatchObject({ skin: 'test2/00.png' });
  frames(6);
  // Hiding is not an end, so the callback stays silent.
  expect(onEnd).not.toHaveBeenCalled();
});

test('an effect without its pictures ends at once', async () => {
  m.ueMgr.init();
  const onEnd = vi.fn();
  m.ueMgr.show(2004, host, null, onEnd);
  // The failure is known only after the load has been tried, hence the wait.
  await vi.waitFor(() => expect(onEnd).toHaveBeenCalledOnce());
  expect(host.children).toHaveLength(0);
});

test('an effect whose parent is destroyed lets go of its atlas', async () => {
  m.ueMgr.init();
  m.ueMgr.show(2001, host);
  // The map counts the users of an atlas; 0 means that nobody holds it.
  expect(m.resMgr.getCacheMap().get(atlas('test1'))).toBe(1);
  host.destroy();
  // Nobody calls `hide` here, so the count is looked at after a frame has run.
  frames();
  expect(m.resMgr.getCacheMap().get(atlas('test1'))).toBe(0);
});

test('what can not show ends at once: before the start, without a parent, or of an unknown kind', () => {
  const onEnd = vi.fn();
  const error = vi.spyOn(ELog, 'e').mockImplementation(() => {});
  expect(m.ueMgr.show(9999, host, null, onEnd)).toBeUndefined();
  m.ueMgr.init();
  expect(m.ueMgr.show(2000, null, null, onEnd)).toBeUndefined();
  // Neither call gets as far as the table: before `init` no row is looked up, and without a parent
  // no kind is.
  expect(error).not.toHaveBeenCalled();
  m.ueMgr.show(9999, host, null, onEnd);
  m.ueMgr.show(3000, host, null, onEnd);
  expect(onEnd).toHaveBeenCalledTimes(4);
  expect(error.mock.calls).toEqual([
    ['UEConfig找不到UEID', 9999],
    ['找不到UEType', 3],
  ]);
});

test('each tap shows its effect and sounds, and reaches what lies under the last one', async () => {
  m.ueMgr.init();
  // The second call must do nothing. A second listener would double the sounds counted below.
  m.ueMgr.init();
  await loaded();
  const onClick = vi.fn();
  host.on('click', onClick, host);
  // The mock is shared by the tests of this file, so earlier calls are dropped.
  playSound.mockClear();
  frames();
  for (let taps = 1; taps <= 3; taps++) await tap(60, 50);
  expect(onClick).toHaveBeenCalledTimes(3);
  expect(playSound.mock.calls).toEqual(Array(3).fill(['effect_ui_click']));
  const shown = stage.getChildByName('UIEffect')?.children ?? [];
  const places = shown.map(({ _ueid, x, y }) => [_ueid, Math.round(x), Math.round(y)]);
  // Half a picture is taken from the tap at 60, 50, as in the first test. The effects lie above
  // the host, yet its clicks arrive because their root takes no touches.
  expect(places).toEqual(Array(3).fill([UE.UE_ANI_CLICK, 30, 30]));
});
