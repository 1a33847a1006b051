import { beforeEach, expect, test, vi } from 'vitest';
import { List, set, stage } from '#engine';
import { frames, openStage } from '../../../../test/stage';
import { EffectUtil } from './EffectUtil';

beforeEach(openStage);

/** Twenty rows, of which about five are in sight. */
function openList(): List {
  const list = stage.addChild(new List());
  list.cellTemplate = { kind: 'Box', props: { width: 200, height: 50 } };
  set(list, { scroll: 'vertical', repeatX: 1, height: 250 });
  list.fill(Array.from({ length: 20 }, (_, i) => ({ i })));
  return list;
}

const places = (list: List): unknown[] => list.cells.map((cell) => [cell.offsetX, cell.offsetY, cell.alpha]);

test('rows slide in from the top one, and rest at their places', () => {
  const list = openList();
  list.scrollBar.value = 300;
  EffectUtil.tweenListAppear(list);
  expect([list.scrollBar.value, list.getCell(0)?.offsetX, list.getCell(4)?.alpha]).toEqual([0, 80, 0]);
  frames(2, 400);
  expect(new Set(places(list).map(String))).toEqual(new Set(['0,0,1']));
});

test('a row leaves and those below close up; then all are back for the new data', () => {
  const list = openList();
  const [first, second] = list.cells;
  const onEnd = vi.fn();
  EffectUtil.tweenListDisappear(list, first, onEnd);
  frames(2, 100);
  expect(first?.alpha).toBeLessThan(1);
  expect(second?.offsetY).toBeLessThan(0);
  frames(2, 100);
  expect(onEnd).toHaveBeenCalledOnce();
  expect(new Set(places(list).map(String))).toEqual(new Set(['0,0,1']));
});
