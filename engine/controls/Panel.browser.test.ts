import { beforeEach, expect, test } from 'vitest';
import { Box, Panel, Shape, stage } from '#engine';
import { drag, frames, openStage, pixelAt } from '../../test/stage';

beforeEach(openStage);

function panel(scroll: Panel['scroll'], width: number, height: number): Panel {
  const node = new Panel();
  Object.assign(node, { scroll, width, height });
  return node;
}

function area(x: number, y: number, width: number, height: number, color = '#ff0000'): Shape {
  return Object.assign(new Shape(), { x, y, width, height, color, hit: 'area' as const });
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
  const row = list.addChild(Object.assign(area(0, 0, 10, 300), { left: 10, right: 20 }));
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

test('a panel finds its children with and without its content in the path', () => {
  const root = new Box();
  const list = root.addChild(panel('none', 10, 10));
  list.name = 'list';
  const child = list.addChild(new Box());
  child.name = 'a';
  expect([root.find('list/a'), root.find('list/content/a')]).toEqual([child, child]);
});
