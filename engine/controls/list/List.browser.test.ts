/*
 * Builds lists of rows of 200 × 50 on a stage opened anew for each test, and checks reuse of
 * cells, drawing, selection, scrolling and places. Records begin equal to their index, so a cell's
 * data tells which one it shows. Changes to a list only mark work as due: frames() lets it happen,
 * while getCell and cells carry it out at once.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { type Cell, type LayoutNode, List, Shape, set, stage } from '#engine';
import { drag, finger, frames, openStage, tap } from '../../../test/stage';

beforeEach(openStage);

const row: LayoutNode = {
  kind: 'Box',
  props: { width: 200, height: 50 },
  children: [{ kind: 'Shape', name: 'mark', props: { width: 20, height: 20 } }],
};

/** A list of rows of 200 × 50 with 0 to count − 1 as records. */
function listOf(count: number, props: Partial<List> = {}): List {
  const list = stage.addChild(new List());
  list.cellTemplate = row;
  set(list, { repeatX: 1, ...props });
  list.fill(Array.from({ length: count }, (_, i) => i));
  return list;
}

const scrolling = { scroll: 'vertical', width: 200, height: 350 } as const;

test('a long list keeps few cells and reuses them', () => {
  const create = vi.spyOn(List.prototype as unknown as { createCell(): void }, 'createCell');
  const list = listOf(1000, scrolling);
  // 350 / 50 makes 7 rows, and the window adds one for a row cut at the edge: 8 cells.
  expect(list.cells.length).toBeLessThanOrEqual(9);
  const made = create.mock.calls.length;
  // Record 10 is now first (500 / 50). Cells 0 to 7 become spare and are taken again for 10 to 17,
  // so createCell must not run.
  list.scrollBar.value = 500;
  expect(list.getCell(10)?.data).toBe(10);
  expect(list.getCell(0)).toBeNull();
  expect(create.mock.calls.length).toBe(made);
  expect(list.scrollBar.max).toBe(1000 * 50 - 350);
  create.mockRestore();
});

test('cells are drawn once a frame, after the handler that changed the data', () => {
  const draw = vi.fn();
  const list = listOf(3);
  list.renderHandler = draw;
  frames();
  draw.mockClear();
  list.fill([5, 6, 7]);
  list.refresh();
  // Merges into the full draw that is already due, so index 1 isn't drawn twice.
  list.refresh(1);
  expect(draw).not.toHaveBeenCalled();
  frames();
  expect(draw.mock.calls.map(([, index]) => index)).toEqual([0, 1, 2]);
  list.fill([8, 9]);
  expect(list.getCell(0)?.data).toBe(8);
  expect(list.getCell(2)).toBeNull();
});

test('a hidden list keeps its new data for its return', () => {
  const list = listOf(3);
  frames();
  const draw = vi.fn();
  list.renderHandler = draw;
  list.remove();
  list.fill([1]);
  frames(3);
  expect(draw).not.toHaveBeenCalled();
  stage.addChild(list);
  frames();
  expect(draw).toHaveBeenCalledTimes(1);
});

test('the selection tells every real change and nothing else', () => {
  const list = listOf(4);
  const chosen: number[] = [];
  list.selectHandler = (index) => chosen.push(index);
  for (const index of [2, 2, -1, 2]) list.selectedIndex = index;
  expect(chosen).toEqual([2, -1, 2]);
  list.clearSelection();
  list.selectedIndex = 3;
  // Pulls the selection from 3 to the last record, 1, without running the handler; the fourth call
  // came from the 3.
  list.fill([0, 1]);
  expect([chosen.length, list.selectedIndex]).toEqual([4, 1]);
});

test('taps on the selected cell reach the pointer handler each time', async () => {
  const list = listOf(3, { selectEnable: true });
  list.selectHandler = vi.fn();
  const clicks: number[] = [];
  list.pointerHandler = (event, index) => event.kind === 'click' && clicks.push(index);
  frames();
  for (let i = 0; i < 3; i++) await tap(100, 75);
  expect(clicks).toEqual([1, 1, 1]);
  expect(list.selectHandler).toHaveBeenCalledExactlyOnceWith(1);
});

test('a drag scrolls and neither selects nor works the row; a tap does', async () => {
  const list = listOf(100, { ...scrolling, selectEnable: true });
  const opened = vi.fn();
  list.renderHandler = (cell) => cell.on('up', opened, list);
  frames();
  await drag([100, 300], [100, 270], [100, 240]);
  expect(opened).not.toHaveBeenCalled();
  expect(list.scrollBar.value).toBeGreaterThan(25);
  expect(list.selectedIndex).toBe(-1);
  list.scrollBar.stop();
  await tap(100, 10);
  expect(opened).toHaveBeenCalledTimes(1);
});

test('new data disturbs neither a scrolling finger nor a held button', async () => {
  const list = listOf(100, scrolling);
  const clicked = vi.fn();
  list.renderHandler = (cell) => cell.getChildByName('mark')?.on('click', clicked, list);
  frames();
  await finger('down', 100, 300);
  await finger('move', 100, 280);
  await finger('move', 100, 260);
  const { value } = list.scrollBar;
  // Length and scroll position stay, so the cells keep their indexes and the drag goes on from its
  // value: 260 to 250 adds 10.
  list.fill(Array.from({ length: 100 }, () => 1));
  frames();
  expect(list.scrollBar.value).toBe(value);
  await finger('move', 100, 250);
  expect(list.scrollBar.value).toBeCloseTo(value + 10, 3);
  await finger('up', 100, 250);
  list.scrollBar.value = 0;
  frames();
  // Within the 20 × 20 mark of row 0. The cell must stay the same node until the finger lifts, or
  // press and release meet different nodes.
  await finger('down', 10, 10);
  list.fill(Array.from({ length: 100 }, () => 2));
  frames(3);
  await finger('up', 10, 10);
  expect(clicked).toHaveBeenCalledTimes(1);
});

test('what code puts into a cell survives redraws and a shorter list', () => {
  const list = listOf(3);
  const frame = new Shape();
  list.getCell(2)?.addChild(frame);
  list.refresh();
  frames();
  expect(frame.parent).toBe(list.getCell(2));
  list.fill([1]);
  // Cell 2 is a spare one by now; clearing the pool takes the frame out of it before destroying
  // it.
  list.destroy();
  expect(frame.destroyed).toBe(false);
});

test('a cell under way in a tween is not put back by a redraw', () => {
  const list = listOf(3);
  const cell = list.getCell(1) as Cell;
  cell.offsetY = 5;
  cell.x = 30;
  // The pool remembers that it put this cell at 0, 50 and skips an equal place, so x stays 30.
  list.fill([3, 4, 5]);
  frames();
  expect([cell.x, cell.y, cell.offsetY]).toEqual([30, 50, 5]);
});

test('lines of their own lengths, and a foreign node between them', () => {
  const lengths = [61, 256, 61, 61, 61, 61];
  const list = listOf(6, { ...scrolling, lineLength: (line) => lengths[line] ?? 0 });
  expect([0, 1, 2].map((index) => list.getCell(index)?.y)).toEqual([0, 61, 317]);
  expect(list.scrollBar.max).toBe(561 - 350);

  const uniform = listOf(5, scrolling);
  const box = new Shape();
  box.height = 300;
  uniform.inset = { node: box, after: 2 };
  expect([box.y, uniform.getCell(3)?.y, uniform.scrollBar.max]).toEqual([150, 450, 200]);
  uniform.fill([1, 2, 3, 4, 5]);
  uniform.scrollBar.value = 200;
  expect(uniform.getCell(4)?.y).toBe(500);
  // Reaches the grid through childChanged: record 4 moves from 200 + 300 to 200 + 100.
  box.height = 100;
  expect(uniform.getCell(4)?.y).toBe(300);
  expect(box.onStage).toBe(true);
});
