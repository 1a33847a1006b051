/*
 * Checks two variants of the list: one that opens a box beneath the selected row, and one that
 * lays out its columns from the right. The combo list is made from a plain one 800 high with 200
 * rows of 100, and the box is 150 high, so positions can be worked out by hand. `judgeFunc`
 * answers asynchronously from `isAllowed`, which is why tests call `settle` after a tap before
 * they look.
 */
import { beforeEach, expect, test } from 'vitest';
import { Box, List, type Node, set, stage } from '#engine';
import { drag, frames, openStage, tap } from '../../../test/stage';
import { ComboList } from './ComboList';
import { ReverseListRunTime } from './ReverseListRuntime';

/** A cell of 200 × 100. */
class Row extends Box {
  constructor() {
    super();
    set<Box>(this, { width: 200, height: 100 });
  }
}

const records = (count: number): object[] => Array.from({ length: count }, (_, id) => ({ id }));
/** Lets the answer of the judge through, and draws. */
async function settle(): Promise<void> {
  await new Promise((done) => setTimeout(done));
  frames(2, 200);
}
/**
 * Rows on both sides of row 3, to show which of them the open box pushes down.
 */
const tops = (list: List): (number | undefined)[] => [2, 3, 4, 5].map((index) => list.getCell(index)?.y);

let list: ComboList;
let details: Node;
let isAllowed: boolean;

beforeEach(async () => {
  await openStage();
  const plain = stage.addChild(new List());
  set(plain, { width: 200, height: 800, repeatX: 1, scroll: 'vertical', cellTemplate: Row });
  list = ComboList.copyAndReplace(plain);
  details = set(new Box(), { width: 200, height: 150 });
  isAllowed = true;
  set(list, { selectEnable: true, combox: details, judgeFunc: async () => isAllowed });
  list.fill(records(200));
  frames();
});

test('a tap opens the box under a row, which the others make room for; the next one closes it', async () => {
  await tap(100, 350);
  await settle();
  // Row 3 ends at 400, where the box begins; row 4 moves from 400 to 550 by the 150 of the box.
  expect([list.selectedIndex, details.y, ...tops(list)]).toEqual([3, 400, 200, 300, 550, 650]);
  isAllowed = false;
  await tap(100, 50);
  await settle();
  // A refused choice leaves the row that was open as it is.
  expect(list.selectedIndex).toBe(3);
  isAllowed = true;
  await tap(100, 350);
  await settle();
  expect([list.selectedIndex, details.parent, ...tops(list)]).toEqual([-1, null, 200, 300, 400, 500]);
});

test('a button in a row leaves the open one as it is', async () => {
  list.buttons = ['log'];
  const log = set(new Box(), { name: 'log', x: 150, width: 50, height: 100, hit: 'area' });
  list.getCell(3)?.addChild(log);
  // x 175 lies on the button, which spans 150 to 200, and x 100 beside it.
  for (const [x, open] of [
    [175, -1],
    [100, 3],
    [175, 3],
  ] as const) {
    await tap(x, 350);
    await settle();
    expect(list.selectedIndex).toBe(open);
  }
});

test('the box comes into view with the last row, and its rows keep their places when the list scrolls', async () => {
  list.selectedIndex = 7;
  await settle();
  // Row 7 ends at 800 and its box at 950, so a view of 800 has to scroll by 150.
  expect(list.scrollBar.value).toBe(150);
  const places = (): string => [...list.cells].map(({ index, y }) => `${index}:${y}`).join(' ');
  const before = places();
  expect(list.cells.length).toBeLessThan(12);
  list.scrollTo(150);
  frames();
  // Only rows near the view have cells. Row 150 stands at 150 × 100 plus the 150 of the box above
  // it.
  expect([list.cells.length < 12, list.getCell(150)?.y]).toEqual([true, 15_150]);
  list.scrollBar.value = 150;
  frames();
  expect(places()).toBe(before);

  list.fill(records(3));
  frames();
  // With three rows left, selection 7 falls back to the last one, 2. Rows and box take 450 of 800,
  // so nothing is left to scroll.
  expect([list.selectedIndex, details.y, list.scrollBar.max]).toEqual([2, 300, 0]);
  list.fill([]);
  expect(details.parent).toBe(null);
});

test('a drag scrolls and chooses nothing', async () => {
  await drag([100, 600], [100, 500], [100, 400], [100, 250]);
  await settle();
  expect(list.selectedIndex).toBe(-1);
  expect(list.scrollBar.value).toBeGreaterThan(300);
});

test('a mirrored list grows to the left, column by column', () => {
  const buttons = stage.addChild(new ReverseListRunTime());
  set(buttons, { x: 100, width: 600, repeatX: 3, repeatY: 2, cellTemplate: Row });
  buttons.init();
  buttons.fill(records(5));
  frames();
  // Three columns of 200 fill the width of 600; the first stands at 400 and takes two rows before
  // the next begins to its left.
  expect(buttons.cells.map(({ x, y }) => `${x},${y}`)).toEqual([
    '400,0',
    '400,100',
    '200,0',
    '200,100',
    '0,0',
  ]);
});
