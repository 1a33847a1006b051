import { expect, test } from 'vitest';
import type { LayoutNode } from '../../engine/layout/LayoutFile';
import { ClassTypes } from './ClassTypes';
import { LayoutCheck } from './LayoutCheck';
import { LayoutFiles } from './LayoutFiles';
import { readClasses } from './readClasses';
import { rootClass } from './rootClass';

const types = new ClassTypes(readClasses('engine', 'src/Bus/Common'));

/** What the check says of a layout in which only `icon.png`, `Item.scene` and `Common/Window` exist. */
function faults(children: readonly LayoutNode[]): string[] {
  // Both kinds of fault land in one list, in the order in which they are found.
  const found: string[] = [];
  const report = {
    // The check writes "source at path"; only the path is kept, so expectations needn't name the
    // source file.
    error: (where: string, what: string) => found.push(`${where.split(' at ')[1]}: ${what}`),
    // Missing things are reported for the layout as a whole, so these lines have no path.
    missing: (kind: string, name: string) => found.push(`no ${kind} ${name}`),
  };
  const known = {
    types,
    isLayout: (path: string) => path === 'Item.scene',
    isFile: (path: string) => path === 'icon.png',
    classOf: (path: string) => (path === 'Common/Window' ? 'PopUpWindowComp' : undefined),
  };
  // The nodes under test hang below a Box, which is why expected paths start with "Box/".
  new LayoutCheck(known, report, 'Test').check({ kind: 'Box', children });
  return found;
}

test('a sound layout has no faults', () => {
  // Holds cases that are near to faults: null for a property, a script that refers to the node it
  // sits on, and the reference "ok" both outside and inside a cell, which are separate scopes.
  const children: LayoutNode[] = [
    {
      kind: 'Image',
      ref: 'icon',
      props: {
        skin: 'icon.png',
        width: 20,
        clip: { x: 0, y: 0, width: 5, height: 5 },
      },
    },
    { kind: 'Shape', props: { color: '#ffffff', left: null } },
    {
      kind: 'Button',
      ref: 'ok',
      props: { labelStyle: { fontSize: 30 } },
      scripts: [{ path: 'Common/Window', props: { closeBtn: { ref: 'ok' } } }],
    },
    { kind: 'Tab', props: { count: 2, direction: 'vertical' } },
    {
      kind: 'List',
      props: { scroll: 'vertical' },
      cell: { kind: 'Box', children: [{ kind: 'Label', ref: 'ok' }] },
    },
    { kind: 'Item.scene', ref: 'item', props: { x: 5 } },
    { kind: 'RichText', props: { markup: '<img src="icon.png"> × 3' } },
  ];
  expect(faults(children)).toEqual([]);
});

// Each row is the one fault expected and the node that causes it. Some names are derived: a
// ProgressBar with the skin "icon.png" also needs "icon$bar.png", and the font "red" stands for a
// file under uiRes/bmfonts.
test.each<[string, LayoutNode]>([
  ['Box/Label: a Label has no property "skin"', { kind: 'Label', props: { skin: 'icon.png' } }],
  ['Box/Label: a Label has no property "textWidth"', { kind: 'Label', props: { textWidth: 5 } }],
  ['Box/Panel: "scroll" can\'t be "up"', { kind: 'Panel', props: { scroll: 'up' } }],
  ['Box/Image: "width" can\'t be "5"', { kind: 'Image', props: { width: '5' } }],
  ['Box/Button: "labelStyle" can\'t be {"size":3}', { kind: 'Button', props: { labelStyle: { size: 3 } } }],
  [
    'Box/Box: nothing has the reference "ok"',
    { kind: 'Box', scripts: [{ path: 'Common/Window', props: { closeBtn: { ref: 'ok' } } }] },
  ],
  ['no picture other.png', { kind: 'RichText', props: { markup: "<img src='other.png'>" } }],
  ['no layout Other.scene', { kind: 'Other.scene' }],
  [
    'Box/Box: a PopUpWindowComp has no property "closeButton"',
    { kind: 'Box', scripts: [{ path: 'Common/Window', props: { closeButton: null } }] },
  ],
  ['no class Common/Other', { kind: 'Box', scripts: [{ path: 'Common/Other' }] }],
  ['no picture icon$bar.png', { kind: 'ProgressBar', props: { skin: 'icon.png' } }],
  ['no font uiRes/bmfonts/red.fnt', { kind: 'Label', props: { font: 'red' } }],
])('%s', (fault, node) => {
  // Comparing with a list of one also fails when a fault brings others along, as an unknown class
  // would if its properties were checked too.
  expect(faults([node])).toEqual([fault]);
});

// The second node is the one at fault, and its path ends in the reference, not in its kind Label.
test('a reference can be given once', () => {
  const twice: LayoutNode[] = [
    { kind: 'Box', ref: 'a' },
    { kind: 'Label', ref: 'a' },
  ];
  expect(faults(twice)).toEqual(['Box/a: the reference "a" is taken']);
});

// "name" gets no field because the root has such a member already, and "img - black" has to be
// quoted. Inside the cell the names count and not the references: the label is known as num, not
// as inside.
test('the typed root has a field for each reference but those that the root has as a member, and knows its cells', () => {
  const root: LayoutNode = {
    kind: 'Box',
    children: [
      { kind: 'Button', ref: 'btn_use' },
      { kind: 'Box', ref: 'name' },
      { kind: 'Image', ref: 'img - black' },
      { kind: 'Box', ref: 'card', class: 'Common/Card' },
      { kind: 'prefab/numBatchBox.prefab', ref: 'reward0' },
      {
        kind: 'List',
        ref: 'list',
        cell: {
          kind: 'Box',
          children: [
            { kind: 'Label', ref: 'inside', name: 'num' },
            { kind: 'Box', name: 'hero', children: [{ kind: 'Image', name: 'skin' }] },
          ],
        },
      },
    ],
  };
  const source = rootClass('Scenes/Bag/useView.scene', root, {
    types,
    classes: new Map([['Common/Card', { name: 'Card', module: '#src/Common/Card' }]]),
    // The same empty Box stands for any layout that is asked for.
    layout: () => ({ kind: 'Box' }),
    filesOf: (path) => [path],
  });
  // Takes only the field declarations out of the source. Comparing the whole list also proves
  // their order and that "name" is absent.
  const fields = source.match(/declare readonly .*/g);
  expect(fields).toEqual([
    'declare readonly btn_use: Button;',
    'declare readonly "img - black": Image;',
    "declare readonly card: import('#src/Common/Card').Card;",
    "declare readonly reward0: import('#layouts/prefab/numBatchBox').NumBatchBoxLayout;",
    'declare readonly list: ListOf<[Box, { num: Label; hero: [Box, { skin: Image }] }]>;',
  ]);
  expect(source).toContain('class UseViewLayout extends LayoutRoot');
});

// The picture packed.png is in two atlases, the smaller one first, but other.png is only in
// big.atlas. As that one is needed anyway, it serves for both and small.atlas isn't loaded.
test('a layout needs its own file, those that it names at any depth, and few atlases in place of what they hold', () => {
  const layouts: Record<string, LayoutNode> = {
    'Page.scene': {
      kind: 'Box',
      props: { skin: 'packed.png' },
      children: [
        { kind: 'List', cell: { kind: 'Cell.prefab' } },
        { kind: 'Image', props: { skin: 'gone.png' } },
        { kind: 'Image', props: { skin: 'other.png' } },
      ],
    },
    'Cell.prefab': { kind: 'Label', props: { font: 'red', text: '<img src="alone.jpg">' } },
  };
  const atlases: Record<string, string[]> = {
    'packed.png': ['small.atlas', 'big.atlas'],
    'other.png': ['big.atlas'],
  };
  const files = new LayoutFiles((path) => layouts[path], {
    // Every file exists but gone.png, which therefore has to be absent from the result without an
    // error.
    has: (path) => path !== 'gone.png',
    // A picture in no atlas, such as alone.jpg, is loaded as a file of its own.
    atlasesOf: (picture) => atlases[picture] ?? [],
  });
  // Layouts come first in the order in which they are reached; the other files follow sorted by
  // name. The font and alone.jpg are named only in the cell's layout, so they show that the search
  // goes down into it.
  expect(files.of('Page.scene')).toEqual([
    'Page.scene',
    'Cell.prefab',
    'alone.jpg',
    'big.atlas',
    'uiRes/bmfonts/red.fnt',
  ]);
});
