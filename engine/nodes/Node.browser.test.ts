/*
 * Checks the ground rules of nodes: size and placement, drawing order, scripts, listeners and the
 * end of a node. The trees are made in code, without layout files. Layout tests read numbers
 * straight after a change, mostly off the stage, while drawing and touch are checked by pixels and
 * taps on a stage opened before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Box, Script, Shape, set, stage, VBox } from '#engine';
import { openStage, pixelAt, tap } from '../../test/stage';

beforeEach(openStage);

function shape(color: string, x: number, y: number, width: number, height: number): Shape {
  const node = new Shape();
  node.color = color;
  set(node, { x, y, width, height });
  return node;
}

test('sizes are right in the statement after a change, off the stage too', () => {
  const box = new Box();
  const child = box.addChild(shape('red', 10, 5, 20, 30));
  // The box reaches to the child's far edges: 10 + 20 = 30 and 5 + 30 = 35. A hidden child doesn't
  // count, hence the 0 further down.
  expect([box.width, box.height]).toEqual([30, 35]);
  child.width = 50;
  expect(box.width).toBe(60);
  child.visible = false;
  expect(box.width).toBe(0);
});

test('an error in one node leaves the layout of all others alive', () => {
  // Errors in a node's own method end up here; the stub counts them and keeps them from the page
  // as uncaught errors.
  const reported = vi.spyOn(globalThis, 'reportError').mockImplementation(() => {});
  class Broken extends Box {
    protected override sizeChanged(): void {
      throw new Error('broken');
    }
  }
  const broken = new Broken();
  const parent = new Box();
  const mark = parent.addChild(set(new Shape(), { width: 10, height: 10, right: 0 }));
  for (const width of [100, 300]) {
    broken.width = width;
    parent.width = width;
    expect(mark.x).toBe(width - 10);
  }
  // One report for each of the two widths: the node that threw is laid out again in the next
  // round.
  expect(reported).toHaveBeenCalledTimes(2);
  reported.mockRestore();
});

test('relative layout places the unscaled rectangle and follows the parent', () => {
  const parent = new Box();
  parent.width = 200;
  parent.height = 100;
  const middle = parent.addChild(shape('red', 0, 0, 40, 20));
  middle.centerX = 0;
  middle.pivotX = 20;
  middle.centerX = 0;
  // The left edge is at (200 - 40) / 2 = 80, and x is that of the pivot, 20 further right.
  expect(middle.x).toBe(100);
  const mark = parent.addChild(shape('red', 0, 0, 10, 10));
  mark.top = -5;
  mark.right = -5;
  const wide = parent.addChild(shape('red', 0, 0, 10, 10));
  wide.left = 10;
  wide.right = 30;
  parent.width = 300;
  // With 300: middle 130 + 20 = 150, mark 300 - 10 + 5 = 295, and wide is stretched to 300 - 10 -
  // 30 = 260.
  expect([middle.x, mark.x, mark.y, wide.width]).toEqual([150, 295, -5, 260]);
  middle.x = 7;
  expect(middle.x).toBe(7);
  // Writing x ended the centring, so `centerX` has to take effect again even though its value is
  // the same 0.
  middle.centerX = 0;
  expect(middle.x).toBe(150);
  // Back to a measured width: 40 is the width of `middle`, not the 170 where its right edge stood.
  parent.width = null;
  expect(parent.width).toBe(40);
});

test('a stack follows its children', () => {
  const stack = new VBox();
  stack.gap = 5;
  const nodes = [10, 20, 30].map((height) => stack.addChild(shape('red', 0, 0, 10, height)));
  // Each y is the one before plus height and gap: 0, 10 + 5 = 15, 15 + 20 + 5 = 40; the last ends
  // at 70. Hiding the middle one takes away its height and one gap.
  expect([...nodes.map((node) => node.y), stack.height]).toEqual([0, 15, 40, 70]);
  if (nodes[1]) nodes[1].visible = false;
  expect([nodes[2]?.y, stack.height]).toEqual([15, 45]);
});

test('children are drawn by zOrder and keep their child order', () => {
  const nodes = ['#ff0000', '#00ff00', '#0000ff'].map((color) =>
    stage.addChild(shape(color, 0, 0, 100, 100)),
  );
  expect(pixelAt(50, 50)).toBe('0,0,255');
  if (nodes[1]) nodes[1].zOrder = 1;
  expect(pixelAt(50, 50)).toBe('0,255,0');
  // `zOrder` changes what is drawn on top, but never the order of `children`.
  expect(stage.children).toEqual(nodes);
  if (nodes[1]) nodes[1].zOrder = 0;
  expect(pixelAt(50, 50)).toBe('0,0,255');
  // Adding a child that is here already moves it to the end, so red now covers the others.
  if (nodes[0]) stage.addChild(nodes[0]);
  expect(pixelAt(50, 50)).toBe('255,0,0');
});

test('grey and clip', () => {
  const box = stage.addChild(new Box());
  box.addChild(shape('#ff0000', 0, 0, 100, 100));
  box.grey = true;
  expect(pixelAt(50, 50)).toBe('76,76,76');
  box.grey = false;
  box.clip = { x: 0, y: 0, width: 40, height: 100 };
  // The clip ends at x = 40: the pixel at 20 stays red, and the one at 50 shows the background.
  expect([pixelAt(20, 50), pixelAt(50, 50)]).toEqual(['255,0,0', '0,0,0']);
  box.clip = null;
  expect(pixelAt(50, 50)).toBe('255,0,0');
});

test('scripts follow the stage', () => {
  const log: string[] = [];
  class Noting extends Script {
    override onAwake = () => log.push('awake');
    override onEnable = () => log.push('enable');
    override onDisable = () => log.push('disable');
  }
  const box = new Box();
  const child = box.addChild(new Box());
  child.addScript(Noting);
  stage.addChild(box);
  expect(log).toEqual(['awake', 'enable']);
  // Same parent: the box just moves to the top, so its scripts hear nothing.
  stage.addChild(box);
  expect(log).toEqual(['awake', 'enable']);
  const other = stage.addChild(new Box());
  // Another parent means leaving the stage and coming back, which gives one disable and one
  // enable; awake doesn't run again.
  other.addChild(box);
  other.remove();
  expect(log).toEqual(['awake', 'enable', 'disable', 'enable', 'disable']);
});

test('a listener is its kind, handler and owner', () => {
  const heard: unknown[][] = [];
  const node = new Box();
  const owner = { hear: (...args: unknown[]) => void heard.push(args) };
  const late = (): void => void heard.push(['late']);
  // The same kind, handler and owner replace the earlier entry, so one call is left, with the last
  // argument, 9, ahead of what `emit` gives.
  for (let i = 0; i < 10; i++) node.on('click', owner.hear, owner, [i]);
  // Added while the event is being sent, `late` must wait for the next `emit`.
  node.once('click', () => node.on('click', late, owner), owner);
  node.emit('click', 'event');
  expect(heard).toEqual([[9, 'event']]);
  node.emit('click');
  expect(heard.slice(1)).toEqual([[9], ['late']]);
  const reported = vi.spyOn(globalThis, 'reportError').mockImplementation(() => {});
  node.offAll();
  node.on('click', () => JSON.parse('{'), owner);
  node.on('click', late, owner);
  node.emit('click');
  // Three calls were heard before; `late` makes it four, although the listener ahead of it threw.
  expect([heard.length, reported.mock.calls.length]).toEqual([4, 1]);
  reported.mockRestore();
});

test('a real tap reaches the node and then its parents', async () => {
  const clicked = vi.fn();
  const box = stage.addChild(new Box());
  const button = box.addChild(shape('#ff0000', 100, 100, 100, 100));
  button.on('click', () => clicked('button'), button);
  box.on('click', () => clicked('box'), box);
  await tap(150, 150);
  // The box reaches to 200 by 200 around its button, so this tap misses it; both calls come from
  // the first tap.
  await tap(350, 350);
  expect(clicked.mock.calls).toEqual([['button'], ['box']]);
});

test('calls on a destroyed node do nothing', () => {
  const box = stage.addChild(new Box());
  const child = box.addChild(shape('#ff0000', 0, 0, 100, 100));
  // This ends the child too, although it was never removed from the box. Each write below must
  // then pass without an error, and `addChild` adds nothing.
  box.destroy();
  set(child, {
    x: 5,
    scaleX: 2,
    anchorX: 1,
    width: 7,
    clip: { x: 0, y: 0, width: 1, height: 1 },
    grey: true,
  });
  child.addChild(new Box());
  expect([pixelAt(50, 50), child.children.length]).toEqual(['0,0,0', 0]);
});
