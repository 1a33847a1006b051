import { beforeEach, expect, test, vi } from 'vitest';
import { Box, Panel, Shape, set, stage, tween } from '#engine';
import { drag, finger, frames, openStage, pixelAt, tap } from '../../test/stage';

beforeEach(openStage);

function panel(scroll: Panel['scroll'], width: number, height: number): Panel {
  const node = new Panel();
  set(node, { scroll, width, height });
  return node;
}

function area(x: number, y: number, width: number, height: number, color = '#ff0000'): Shape {
  return set(new Shape(), { x, y, width, height, color, hit: 'area' as const });
}

test('the range follows the visible content', () => {
  const pages = stage.addChild(panel('horizontal', 100, 100));
  const all = [0, 1, 2, 3, 4, 5].map((i) => pages.addChild(area(i * 100, 0, 100, 100)));
  expect(pages.scrollBar.max).toBe(500);
  for (const page of all.slice(3)) page.visible = false;
  expect(pages.scrollBar.max).toBe(200);
});

test('children keep to both edges across the way that it scrolls', () => {
  const list = stage.addChild(panel('vertical', 100, 100));
  const row = list.addChild(set(area(0, 0, 10, 300), { left: 10, right: 20 }));
  expect([row.width, list.scrollBar.max]).toEqual([70, 200]);
  list.width = 200;
  expect(row.width).toBe(170);
});

test('what is scrolled out is neither drawn nor hit', async () => {
  const list = stage.addChild(panel('vertical', 100, 100));
  const first = list.addChild(area(0, 0, 100, 100));
  list.addChild(area(0, 100, 100, 300, '#00ff00'));
  expect([pixelAt(50, 50), pixelAt(50, 150)]).toEqual(['255,0,0', '0,0,0']);
  list.scrollBar.value = 250;
  expect(pixelAt(50, 50)).toBe('0,255,0');
  expect(first.display.culled).toBe(true);
});

test('a finger moves the strip sideways and the list around it upwards', async () => {
  const list = stage.addChild(panel('vertical', 200, 200));
  const strip = list.addChild(panel('horizontal', 200, 100));
  strip.addChild(area(0, 0, 600, 100));
  list.addChild(area(0, 100, 200, 600));
  frames();
  await drag([150, 50], [130, 50], [100, 50]);
  expect([strip.scrollBar.value > 20, list.scrollBar.value]).toEqual([true, 0]);
  strip.scrollBar.stop();
  const sideways = strip.scrollBar.value;
  await drag([100, 90], [100, 70], [100, 40]);
  expect([strip.scrollBar.value, list.scrollBar.value > 20]).toEqual([sideways, true]);
});

test('a quick swipe runs on until a finger catches it, which clicks nothing', async () => {
  const list = stage.addChild(panel('vertical', 200, 300));
  const clicked = vi.fn();
  list.addChild(area(0, 0, 200, 20000)).on('click', clicked, list);
  frames();
  await drag([100, 250], [100, 50]);
  expect(list.scrollBar.value).toBeCloseTo(200, 3);
  frames(5);
  const { value } = list.scrollBar;
  expect(value).toBeGreaterThan(400);
  await tap(100, 100);
  frames(5);
  expect([list.scrollBar.value, clicked.mock.calls.length]).toEqual([value, 0]);
  await tap(100, 100);
  expect(clicked).toHaveBeenCalledTimes(1);
});

test('what only creeps stands still under a finger, which may tap', async () => {
  const list = stage.addChild(panel('vertical', 200, 300));
  const clicked = vi.fn();
  list.addChild(area(0, 0, 200, 20000)).on('click', clicked, list);
  frames();
  await drag([100, 250], [100, 150]);
  frames(7, 200);
  const { value } = list.scrollBar;
  await finger('down', 100, 100);
  frames(5);
  await finger('up', 100, 100);
  expect([list.scrollBar.value, clicked.mock.calls.length]).toEqual([value, 1]);
});

test('the wheel moves the list under it, and a strip where nothing else moves', () => {
  const list = stage.addChild(panel('vertical', 200, 300));
  const strip = list.addChild(panel('horizontal', 200, 100));
  strip.addChild(area(0, 0, 1000, 100));
  const rest = list.addChild(area(0, 100, 200, 2000));
  const turn = (): number[] => {
    frames();
    const place = { deltaY: 7, clientX: 100, clientY: 50, bubbles: true };
    stage.host.querySelector('canvas')?.dispatchEvent(new WheelEvent('wheel', place));
    return [list, strip].map(({ scrollBar }) => Math.round(scrollBar.value));
  };
  expect(turn()).toEqual([7, 0]);
  list.scrollBar.value = 0;
  rest.remove();
  expect(turn()).toEqual([0, 7]);
});

test('a swipe that begins across the way still scrolls; a tween under way leaves it to the finger', async () => {
  const list = stage.addChild(panel('vertical', 200, 300));
  list.addChild(area(0, 0, 200, 20000));
  tween.to(list.scrollBar, { value: 5000 }, 1000);
  frames(10, 10);
  const start = list.scrollBar.value;
  await drag([100, 250], [112, 245], [115, 205]);
  expect(list.scrollBar.value).toBeCloseTo(start + 40, 3);
  list.scrollBar.stop();
  frames(10, 10);
  expect(list.scrollBar.value).toBeCloseTo(start + 40, 3);
});

test('of two fingers the newest leads, and nothing jumps when they change', () => {
  const list = stage.addChild(panel('vertical', 200, 300));
  list.addChild(area(0, 0, 200, 20000));
  const touch = (kind: string, pointerId: number, clientY: number): number => {
    const place = { pointerId, clientX: 100, clientY, buttons: kind === 'up' ? 0 : 1, bubbles: true };
    stage.host.querySelector('canvas')?.dispatchEvent(new PointerEvent(`pointer${kind}`, place));
    return list.scrollBar.value;
  };
  touch('down', 11, 250);
  expect(touch('move', 11, 200)).toBe(50);
  expect(touch('down', 12, 100)).toBe(50);
  expect(touch('move', 11, 150)).toBe(50);
  expect(touch('move', 12, 80)).toBe(70);
  touch('up', 12, 80);
  expect([touch('move', 11, 140), touch('move', 11, 130)]).toEqual([70, 80]);
  touch('up', 11, 130);
});

test('a panel finds its children with and without its content in the path', () => {
  const root = new Box();
  const list = root.addChild(panel('none', 10, 10));
  list.name = 'list';
  const child = list.addChild(new Box());
  child.name = 'a';
  expect([root.find('list/a'), root.find('list/content/a')]).toEqual([child, child]);
});
