import { beforeEach, expect, test } from 'vitest';
import { Box, List, Panel, set, stage } from '#engine';
import { drag, frames, openStage, tap } from '../../../../test/stage';
import { PagedGrid } from './PagedGrid';

beforeEach(openStage);

/** Pages of 2 × 1 cells of 100 × 100, 20 apart, in a panel at the left edge. */
function openGrid(count: number) {
  const panel = set(stage.addChild(new Panel()), { width: 220, height: 100, scroll: 'horizontal' });
  const first = set(panel.addChild(new List<Box>()), {
    width: 220,
    height: 100,
    repeatX: 2,
    repeatY: 1,
    gapX: 20,
  });
  first.cellTemplate = { kind: 'Box', props: { width: 100, height: 100 } };
  const arrows = [300, 400].map((x) =>
    set(stage.addChild(new Box()), { hit: 'area', x, width: 50, height: 50 }),
  );
  const grid = new PagedGrid(panel, first, arrows);
  const show = (length: number): void => grid.show(Array.from({ length }, (_, i) => i));
  show(count);
  frames();
  /** A slow swipe from one place to another; gives the page that is open after it. */
  const swipe = async (from: number, to: number): Promise<number> => {
    await drag([from, 50], [(from + to) / 2, 50], [to, 50]);
    frames(4, 50);
    expect(panel.scrollBar.value).toBe(grid.page * 240);
    return grid.page;
  };
  return { grid, panel, arrows, show, swipe };
}

test('a page turns when the finger went 80 px, wherever it is lifted, and never beyond the ends', async () => {
  const { swipe, arrows } = openGrid(6);
  expect(await swipe(200, 121)).toBe(0);
  expect(await swipe(200, 120)).toBe(1);
  expect(arrows.map(({ alpha }) => alpha)).toEqual([1, 1]);
  expect(await swipe(200, 10)).toBe(2);
  expect(arrows.map(({ alpha }) => alpha)).toEqual([1, 0.2]);
  expect(await swipe(200, 50)).toBe(2);
  expect(await swipe(10, 400)).toBe(1);
  expect(await swipe(10, 90)).toBe(0);
  expect(await swipe(10, 210)).toBe(0);
});

test('an arrow turns to the page that it tells of', async () => {
  const { grid } = openGrid(4);
  const pages: number[] = [];
  for (const x of [310, 410, 410, 310]) {
    await tap(x, 10);
    frames(1, 400);
    pages.push(grid.page);
  }
  expect(pages).toEqual([0, 1, 1, 0]);
});

test('a tap hits the record of its page, and the open page stays open while there is one', async () => {
  const { grid, panel, show, swipe } = openGrid(6);
  const drawn: number[] = [];
  const tapped: number[] = [];
  grid.renderHandler = (_, index) => drawn.push(index);
  grid.clickHandler = (index) => tapped.push(index);
  grid.refresh();
  frames();
  expect(drawn).toEqual([0, 1]);
  await swipe(200, 50);
  await swipe(200, 50);
  await tap(150, 50);
  expect(tapped).toEqual([5]);

  show(8);
  expect([grid.page, grid.pageCount]).toEqual([2, 4]);
  show(3);
  frames();
  expect([grid.page, panel.scrollBar.value, panel.scrollBar.max]).toEqual([1, 240, 240]);
  show(0);
  frames();
  expect([grid.page, grid.pageCount, panel.scrollBar.max]).toEqual([0, 1, 0]);
});
