import { beforeEach, expect, test, vi } from 'vitest';
import { stats3D } from '#d3';
import { Box, loader, type Node, Panel, Shape, set, stage } from '#engine';
import { RuntimeMgr } from '#src/Sys/RuntimeMgr';
import { LUEMgr } from '#src/Torv/TorvEngine/EngineUI/LUEMgr';
import { load3D } from '../../../test/files3D';
import { smallStore } from '../../../test/smallStore';
import { frames, pixelAt } from '../../../test/stage';
import { openViews } from '../../../test/views';
import { addKinds } from './addKinds';

const [glow, burst, absent] = [3000, 3001, 3002];
const on = '255,255,255';
const off = '0,0,0';
let host: Node;

/** A white square of 40 stage units, which a clip lifts by 200. */
async function loadSquare(): Promise<void> {
  const path = 'd3Res/ue/square.lh';
  loader.drop(path);
  await load3D(path, {
    nodes: [
      {
        name: 'square',
        size: 20 / 1334,
        extras: { components: [{ type: 'Animator', playOnWake: false }] },
        children: [{ name: 'level', cube: 40 }],
      },
    ],
    clips: [{ name: 'rise', lift: { level: [0, 200] } }],
  });
}

beforeEach(async () => {
  await openViews();
  const { app } = m.uiMgr;
  Object.assign(app.m, {
    audioMgr: { playSound: () => {} },
    st: smallStore({
      cfg_uecontrol: {
        [glow]: { type: 3, loop: 1, interval: 0, src: 'square' },
        [burst]: { type: 3, interval: 1500, src: 'square' },
        [absent]: { type: 3, loop: 1, interval: 0, src: 'nowhere' },
      },
    }),
  });
  app.loadModule(RuntimeMgr);
  app.loadModule(LUEMgr);
  await app.startUp();
  addKinds();
  m.ueMgr.init();
  await loadSquare();
  host = stage.addChild(new Box());
});

test('an effect stands at its place on the parent, as large as the parent and its options say', () => {
  set(host, { x: 100, y: 200 });
  m.ueMgr.show(glow, host, { x: 50, y: 0 }, null, { scale: [2, 1] });
  expect([pixelAt(150, 200), pixelAt(188, 200), pixelAt(150, 222)]).toEqual([on, on, off]);
  host.scaleX = host.scaleY = 0.5;
  expect([pixelAt(125, 200), pixelAt(143, 200), pixelAt(147, 200)]).toEqual([on, on, off]);
  expect(m.ueMgr.show(glow, host)).toBeUndefined();
  m.ueMgr.hide(glow, host);
  expect([pixelAt(125, 200), host.children.length, stats3D.passes]).toEqual([off, 0, 0]);
});

test('it moves with a list and ends at its edge', () => {
  const list = stage.addChild(set(new Panel(), { scroll: 'vertical', width: 200, height: 200 }));
  list.addChild(set(new Shape(), { width: 10, height: 600 }));
  m.ueMgr.show(glow, list.addChild(new Box()), { x: 100, y: 195 });
  expect([pixelAt(100, 190), pixelAt(100, 205)]).toEqual([on, off]);
  list.scrollBar.value = 60;
  expect([pixelAt(100, 135), pixelAt(100, 190)]).toEqual([on, off]);
});

test('one that plays once goes after its interval and tells it once', () => {
  const onEnd = vi.fn();
  m.ueMgr.show(burst, host, { x: 375, y: 667 }, onEnd);
  frames(93);
  expect([pixelAt(375, 667), onEnd.mock.calls.length]).toEqual([on, 0]);
  frames(2);
  expect([pixelAt(375, 667), onEnd.mock.calls.length]).toEqual([off, 1]);
});

test('a clip can stand still anywhere, and be moved before the effect has loaded', async () => {
  loader.drop('d3Res/ue/square.lh');
  const shown = m.ueMgr.show(glow, host, { x: 375, y: 667 }, null, { clip: { start: 0, end: 0 } });
  shown?.play?.({ clip: { start: 0.5, end: 0.5 } });
  await vi.waitFor(() => expect(pixelAt(375, 567)).toBe(on));
  frames(60);
  expect(pixelAt(375, 567)).toBe(on);
  shown?.play?.({ clip: { start: 1, end: 1 } });
  expect([pixelAt(375, 567), pixelAt(375, 467)]).toEqual([off, on]);
});

test('what is hidden while it loads never shows, and a missing file is told', async () => {
  const errors = vi.spyOn(ELog, 'e').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const onHide = vi.fn();
  m.ueMgr.show(absent, host);
  await vi.waitFor(() => expect(errors).toHaveBeenCalledWith(absent, '未找到资源!'));
  loader.drop('d3Res/ue/square.lh');
  m.ueMgr.show(glow, host, { x: 375, y: 667 }, onHide);
  m.ueMgr.hide(glow, host);
  expect(onHide).toHaveBeenCalledOnce();
  await loadSquare();
  frames(2);
  expect(pixelAt(375, 667)).toBe(off);
});
