/*
 * Checks how layout files become nodes and how records fill those nodes. Each test loads a small
 * layout object under a path, builds it with `buildLayout` and compares what the nodes then hold.
 * The last test also puts its view on the stage, once the positions have been checked off it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  type Box,
  buildLayout,
  Image,
  type Label,
  type LayoutNode,
  type List,
  loader,
  type Node,
  registerClass,
  Script,
  stage,
} from '#engine';
import { serve } from '../../test/files';
import { frames, openStage } from '../../test/stage';

beforeEach(openStage);

async function load(path: string, layout: LayoutNode): Promise<void> {
  // `buildLayout` finds just what the loader already holds, so a test awaits this before it
  // builds.
  serve(path, layout);
  loader.drop(path);
  await loader.load([path]);
}

test('one file gives independent trees, found by reference and by name', async () => {
  await load('a.scene', {
    kind: 'Box',
    props: { width: 750, height: 1334 },
    children: [
      { kind: 'Label', ref: 'bg', name: 'UImask', props: { text: '你好', x: 5 } },
      { kind: 'Label', ref: 'name', name: 'name' },
    ],
  });
  const [one, two] = [buildLayout('a'), buildLayout('a.scene')];
  const label = one?.getChildByName('UImask') as Label;
  label.text = 'x';
  label.x = 9;
  expect(two?.ref('bg')).toMatchObject({ text: '你好' });
  // `fromLayout` reads the file's 5, not the 9 written since. The reference `name` gets no field
  // on the root, because a node has a `name` already; that one stays empty.
  expect([label.fromLayout('x'), one?.name, one && 'bg' in one]).toEqual([5, '', true]);
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(buildLayout('missing.scene')).toBeNull();
  expect(logged).toHaveBeenCalledTimes(1);
  logged.mockRestore();
});

test('a script has the node of its own instance, in every cell', async () => {
  class Points extends Script {
    target: Node | null = null;
  }
  registerClass('Bus/Common/Points', Points);
  // All cells share this object, so the reference is resolved per tree: `target` is linked to the
  // `inner` built with it, after the children exist.
  const cell: LayoutNode = {
    kind: 'Box',
    props: { width: 10, height: 10 },
    scripts: [{ path: 'Bus/Common/Points.ts', props: { target: { ref: 'inner' } } }],
    children: [{ kind: 'Box', ref: 'inner' }],
  };
  await load('list.scene', { kind: 'Box', children: [{ kind: 'List', ref: 'list', cell }] });
  const list = buildLayout('list')?.ref('list') as List;
  list.fill([1, 2]);
  for (const one of list.cells) expect(one.getScript(Points)?.target).toBe(one.children[0]);
});

test('a record fills children by name, and the next one leaves nothing of it', async () => {
  await load('cell.scene', {
    kind: 'Box',
    children: [
      { kind: 'Label', name: 'num', props: { text: '0', color: '#ffffff' } },
      { kind: 'Box', name: 'dot' },
      { kind: 'Image', name: 'cur_hp' },
      { kind: 'Label', name: 'name' },
      { kind: 'ProgressBar', name: 'bar' },
    ],
  });
  const cell = buildLayout('cell') as Box;
  const read = (name: string, key: string): unknown =>
    (cell.getChildByName(name) as unknown as Record<string, unknown>)[key];
  const show = (): unknown => [
    read('num', 'text'),
    read('num', 'color'),
    read('dot', 'visible'),
    read('cur_hp', 'skin'),
    read('name', 'text'),
    read('bar', 'value'),
  ];
  // The record below has a `name` too; it must go to the child of that name and leave this one
  // alone.
  cell.name = 'item0';
  cell.data = {
    num: { text: '3/5', color: '#FD3F3F' },
    dot: false,
    cur_hp: 40,
    name: '阿尔法',
    bar: 0.5,
    list: [1],
    other: 1,
  };
  expect(show()).toEqual(['3/5', '#FD3F3F', false, '', '阿尔法', 0.5]);
  expect(cell.name).toBe('item0');
  // `num`, `dot` and `bar` are missing here, so what the first record wrote there goes back to the
  // originals: '0', '#ffffff', true and 0.
  cell.data = { name: '贝塔', cur_hp: 7 };
  expect(show()).toEqual(['0', '#ffffff', true, '', '贝塔', 0]);
  // The inner record is kept as the data of `dot` first; then its own `data` field goes through
  // the setter and replaces it with 3.
  cell.data = { name: '伽马', dot: { data: 3 } };
  expect([read('name', 'text'), read('dot', 'data')]).toEqual(['伽马', 3]);
  const icon = new Image();
  // `alpha` has a setter, but an outer record reaches the node itself with `skin`, `text` and
  // `label` alone, so it stays 1.
  icon.data = { skin: 'a.png', stars: 3, alpha: 0 };
  expect([icon.skin, icon.alpha]).toEqual(['a.png', 1]);
});

test('what a view shows is final before it is on the stage', async () => {
  await load('b.scene', {
    kind: 'Box',
    props: { width: 100, height: 50 },
    children: [{ kind: 'Box', ref: 'middle', props: { width: 20, height: 10, centerX: 0, bottom: 5 } }],
  });
  const view = buildLayout('b');
  const middle = view?.ref('middle');
  // x is (100 - 20) / 2 = 40 and y is 50 - 10 - 5 = 35, without a frame having run in between.
  expect([middle?.x, middle?.y, middle?.view]).toEqual([40, 35, view]);
  if (view) stage.addChild(view);
  frames();
  expect(middle?.onStage).toBe(true);
});
