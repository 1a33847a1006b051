/*
 * Draws pages of bag cells, a field of labels and a built layout with the engine alone, without
 * modules or game data. The set-up loads the atlases and fonts, builds the panel of lists and the
 * labels once, and leaves them off the stage. Measurements that need one of them call show, which
 * puts it there alone, so they can follow each other in any order. The lists for new data and new
 * cells are made and destroyed within their own measurement.
 */
import { Box, buildLayout, Label, type LayoutNode, List, loader, Panel, set, stage } from '#engine';
import { repeat } from '../measure';
import { bag, cellsOf, labelCount, labelPlace, labelText } from './scene';

/**
 * The names are the keys by which a record fills a cell: frame, icon, star0 to star3 and count. A
 * cell comes to eight nodes, with its own box.
 */
const cell: LayoutNode = {
  kind: 'Box',
  props: { width: bag.cell, height: bag.cell },
  children: [
    { kind: 'Image', name: 'frame' },
    {
      kind: 'Image',
      name: 'icon',
      props: { x: bag.icon.x, y: bag.icon.y, width: bag.icon.size, height: bag.icon.size },
    },
    ...[0, 1, 2, 3].map((i) => ({
      kind: 'Image' as const,
      name: `star${i}`,
      props: {
        x: bag.star.x + i * bag.star.size,
        y: bag.star.y,
        width: bag.star.size,
        height: bag.star.size,
      },
    })),
    {
      kind: 'Label',
      name: 'count',
      props: {
        x: bag.count.x,
        y: bag.count.y,
        anchorX: 1,
        fontSize: bag.count.size,
        stroke: bag.count.stroke,
        strokeColor: '#0d131b',
        bold: true,
        color: '#ffffff',
      },
    },
  ],
};

/**
 * Spreads the stars into keys of their own, to match the template: two stars give star0 and star1,
 * and the other keys are absent.
 */
const records = Array.from({ length: bag.pages }, (_, page) =>
  cellsOf(page).map(({ stars, ...record }) => ({
    ...record,
    ...Object.fromEntries(stars.map((star, i) => [`star${i}`, star])),
  })),
);

const frame = (): void => stage.runFrame(16);

loader.basePath = '/';
await stage.start();
// With the loop stopped, pictures come only from frame, so a step holds exactly the frames it asks
// for.
stage.loop.stop();
await loader.load([...bag.atlases, 'fonts/vorlane-regular.woff2', 'fonts/vorlane-bold.woff2']);

const panel = set(new Panel(), { scroll: 'horizontal', width: bag.width, height: bag.height });
/**
 * Counts a gap after the last column too, so neighbouring pages stand as far apart as neighbouring
 * cells.
 */
const pageWidth = bag.columns * (bag.cell + bag.gap);
for (const [page, array] of records.entries()) {
  const list = panel.addChild(new List());
  list.cellTemplate = cell;
  set(list, {
    repeatX: bag.columns,
    repeatY: bag.rows,
    gapX: bag.gap,
    gapY: bag.gap,
    x: page * pageWidth,
  });
  list.fill(array);
}

const labels = Array.from({ length: labelCount }, (_, i) => {
  const [x, y] = labelPlace(i);
  return set(new Label(), { x, y, fontSize: 24, color: '#ffffff' });
});
const labelBox = new Box();
for (const label of labels) labelBox.addChild(label);

/** Shows one thing alone. */
function show(node: Panel | Box): void {
  if (node.parent === stage) return;
  stage.removeChildren();
  stage.addChild(node);
  frame();
  frame();
}

/** A layout of 400 nodes as a real view has them. */
const layoutNodes = 400;
/**
 * Fifty cells of eight nodes make the 400. They differ only in x.
 */
const layout: LayoutNode = {
  kind: 'Box',
  children: Array.from({ length: layoutNodes / 8 }, (_, i) => ({ ...cell, props: { ...cell.props, x: i } })),
};
// Gives the loader a blob to fetch under this name; it has to be loaded before
// buildLayout('bench') can find it.
loader.versions = { 'bench.scene': URL.createObjectURL(new Blob([JSON.stringify(layout)])) };
await loader.load(['bench.scene']);

window.measurements = {
  picture: () => {
    show(panel);
    panel.scrollBar.value = 0;
    frame();
    return 1;
  },
  still: () => {
    show(panel);
    return repeat(100, frame);
  },
  scrolling: () => {
    show(panel);
    const steps = repeat(40, (i) => {
      // Moves on by 25 a step and starts over at the end of the bar, so the value stays below max.
      panel.scrollBar.value = (i * 25) % panel.scrollBar.max;
      frame();
    });
    panel.scrollBar.value = 0;
    return steps;
  },
  labels: () => {
    show(labelBox);
    return repeat(20, (step) => {
      for (const [i, label] of labels.entries()) {
        label.text = labelText(i, step);
        // Reading the width right after the text asks for the new size at once, so that work
        // counts in the step.
        void label.width;
      }
      frame();
    });
  },
  newData: () => {
    const list = stage.addChild(new List());
    list.cellTemplate = cell;
    // The first 35 records repeat: row 35 is the same object as row 0.
    const rows = Array.from({ length: 1000 }, (_, i) => records[0]?.[i % 35]);
    set(list, {
      repeatX: bag.columns,
      scroll: 'vertical',
      width: bag.width,
      height: bag.height,
    });
    list.fill(rows);
    frame();
    const steps = repeat(30, () => {
      // The array is new in each step, but its records are the same objects in the same order.
      list.fill([...rows]);
      frame();
    });
    list.destroy();
    return steps;
  },
  newCells: () =>
    repeat(3, () => {
      const list = stage.addChild(new List());
      list.cellTemplate = cell;
      const rows = Array.from({ length: 1000 }, (_, i) => records[0]?.[i % 35]);
      // Nothing scrolls here, so the list is asked for 200 full rows of cells, which are made anew
      // in each of the three steps.
      set(list, { repeatX: bag.columns, repeatY: 200 });
      list.fill(rows);
      frame();
      list.destroy();
    }),
  layout: () =>
    repeat(50, () => {
      // Throws when there is no layout or its width is 0, so that an empty build cannot pass for a
      // fast one.
      if (!buildLayout('bench')?.width) throw new Error('no layout');
    }),
};
