import { beforeEach, expect, test } from 'vitest';
import { Box, type Node, type PointerKind, set, stage } from '#engine';
import { drag, finger, frames, openStage, tap } from '../../test/stage';

beforeEach(openStage);

const kinds: PointerKind[] = ['down', 'move', 'up', 'out', 'click', 'doubleClick', 'dragStart', 'dragEnd'];

/** A box that writes down what it hears. */
function listener(parent: Node, name: string, x: number, y: number, heard: string[]): Box {
  const box = parent.addChild(new Box());
  set(box, { name, x, y, width: 100, height: 100 });
  for (const kind of kinds) if (kind !== 'move') box.on(kind, () => heard.push(`${name} ${kind}`), box);
  return box;
}

test('released on another node, neither is clicked', async () => {
  const heard: string[] = [];
  listener(stage, 'a', 0, 0, heard);
  listener(stage, 'b', 200, 0, heard);
  await drag([50, 50], [250, 50]);
  expect(heard).toEqual(['a down', 'a dragStart', 'a out', 'a dragEnd', 'b up']);
});

test('a finger that slides off sends out; a cancelled one out and up, and no click', async () => {
  const heard: string[] = [];
  listener(stage, 'a', 0, 0, heard);
  await finger('down', 50, 50);
  await finger('move', 50, 300);
  await finger('up', 50, 300);
  expect(heard).toContain('a out');
  expect(heard).not.toContain('a click');
  heard.length = 0;
  await finger('down', 50, 50);
  await finger('cancel', 50, 50);
  expect(heard).toEqual(['a down', 'a out', 'a up']);
});

test('a hole in a mask lets one tap through, though the mask closes on the release', async () => {
  const heard: string[] = [];
  listener(stage, 'button', 0, 0, heard);
  const mask = stage.addChild(new Box());
  set(mask, { width: 750, height: 1334, hit: 'area' });
  mask.hitTest = (x, y) => x > 100 || y > 100;
  stage.once('up', () => set(mask, { hitTest: null }), mask);
  await tap(50, 50);
  await tap(50, 50);
  expect(heard).toEqual(['button down', 'button up', 'button click']);
});

test('a node that is gone by the release still gets its click, a destroyed one does not', async () => {
  for (const [end, clicks] of [
    ['remove', 1],
    ['destroy', 0],
  ] as const) {
    const heard: string[] = [];
    const node = listener(stage, 'a', 0, 0, heard);
    stage.once('up', () => node[end](), node);
    await tap(50, 50);
    expect(heard.filter((line) => line === 'a click').length).toBe(clicks);
  }
});

test('a node that leaves the stage under the finger hears that at once', async () => {
  const heard: string[] = [];
  const node = listener(stage, 'a', 0, 0, heard);
  await finger('down', 50, 50);
  node.remove();
  expect(heard).toEqual(['a down', 'a out']);
  await finger('up', 50, 50);
});

test('a button that shrinks under the finger is clicked at its edge too', async () => {
  const heard: string[] = [];
  const node = listener(stage, 'a', 100, 100, heard);
  set(node, { pivotX: 50, pivotY: 50 });
  await finger('down', 148, 100);
  set(node, { scaleX: 0.9, scaleY: 0.9 });
  await finger('up', 148, 100);
  expect(heard).toEqual(['a down', 'a up', 'a click']);
});

test('a node that is hidden under the finger hears that when the finger is lifted', async () => {
  const heard: string[] = [];
  const node = listener(stage, 'a', 0, 0, heard);
  await finger('down', 50, 50);
  node.visible = false;
  await finger('up', 50, 50);
  expect(heard).toEqual(['a down', 'a out']);
});

test('what is hit: parts that stick out, areas, and nodes that let through', async () => {
  const heard: string[] = [];
  const parent = listener(stage, 'parent', 0, 0, heard);
  listener(parent, 'child', 150, 0, heard);
  const cover = stage.addChild(new Box());
  set(cover, { width: 750, height: 1334, hit: 'through' });
  cover.on('click', () => heard.push('cover'), cover);
  await tap(200, 50);
  expect(heard.filter((line) => line.endsWith('click') || line === 'cover')).toEqual([
    'child click',
    'parent click',
  ]);
  cover.hit = 'area';
  heard.length = 0;
  frames(1, 400);
  await tap(200, 50);
  expect(heard).toEqual(['cover']);
});

test.each(['remove', 'destroy'] as const)(
  'a double tap that closes something (%s) spares what lay under it',
  async (end) => {
    const heard: string[] = [];
    listener(stage, 'below', 0, 0, heard);
    const above = listener(stage, 'above', 0, 0, heard);
    above.on('click', above[end], above);
    for (let i = 0; i < 3; i++) await tap(50, 50);
    expect(heard.filter((line) => line.endsWith('click'))).toEqual(['above click', 'below click']);
  },
);

test('two quick clicks are a double click', async () => {
  const heard: string[] = [];
  listener(stage, 'a', 0, 0, heard);
  await tap(50, 50);
  await tap(50, 50);
  expect(heard.at(-1)).toBe('a doubleClick');
});
