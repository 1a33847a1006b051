import { expect, test, vi } from 'vitest';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { frames, openStage } from '../../../../test/stage';
import { watchDot } from './watchDot';

test('the dots of a button are asked once a frame, whatever has changed', async () => {
  await openStage();
  const asked: number[][] = [];
  const updateBtns = (ids: Iterable<number>) => asked.push([...ids]);
  const refreshETabViewBtns = vi.fn();
  Object.assign(m, { main_m: { updateBtns }, common_tab: { refreshETabViewBtns } });
  const [bag, genes] = [new Signal(), new Signal<number>()];
  watchDot(100, bag, genes);
  watchDot(405, bag);
  frames();
  expect(refreshETabViewBtns).not.toHaveBeenCalled();

  bag.dispatch();
  genes.dispatch(1);
  bag.dispatch();
  frames(3);
  expect(asked).toEqual([[100, 405]]);
  expect(refreshETabViewBtns).toHaveBeenCalledTimes(1);
});
