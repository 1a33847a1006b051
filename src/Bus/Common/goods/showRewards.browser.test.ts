/*
 * Checks in a browser stage how rewards are drawn and how pictures fly. The first test replaces
 * the table lookups and detail tips on the global `m`, so only the list, its cells and the tap
 * handling run for real. The second steps the frames by hand until every flight has landed.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { type Box, List, set, stage } from '#engine';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { frames, openStage, tap } from '../../../../test/stage';
import { fly } from './fly';
import { showRewards } from './showRewards';

beforeEach(openStage);

test('shows items and genes by their quality, leaves out what the tables lack, and a tap tells what one is', async () => {
  const gene = vi.fn();
  const rows: Record<number, object> = { 2: { rare: 4, src: 'gold.png' }, 30: { icon: 'hunter.png' } };
  const reportMissing = vi.fn();
  const row = (id: number): object | undefined => rows[id];
  const st = { GetItemData: row, GetGeneItemData: row, getGeneLvItem: () => ({ quality: 2 }), reportMissing };
  Object.assign(m, { st, tip_m: { showDetail: async () => ({ gene }) } });
  const list = set(stage.addChild(new List<Box, object>()), {
    repeatY: 1,
    scroll: 'horizontal',
    width: 500,
    height: 90,
  });
  list.cellTemplate = { kind: 'Box', props: { width: 90, height: 90 } };

  showRewards(list, {
    items: [
      [2, 12_000],
      [9, 1],
    ],
    genes: [[30, 3, 5, 1]],
  });
  frames();
  expect(list.array).toEqual([
    { frame: rareFrameSrc[4], skin: 'gold.png', num: 'x12000' },
    { frame: rareFrameSrc[2], skin: 'hunter.png', num: '' },
  ]);
  // Item 9 has no row, so `itemThing` reports it and yields no cell; the gene therefore moves up
  // to index 1.
  expect(reportMissing).toHaveBeenCalledTimes(1);
  // Cells are 90 wide, so x 135 is the middle of the second one.
  await tap(135, 45);
  await vi.waitFor(() => expect(gene).toHaveBeenCalledWith([30, 3, 5]));
});

test('pictures fly to their end and are gone; a crowd sends no more than can be seen', async () => {
  const starts = Array.from({ length: 10 }, (_, i) => ({ x: 50 * i, y: 900 }));
  const landing = fly(starts, { x: 600, y: 100 }, { skin: '', count: 3, ms: 400 });
  // Ten starts with three pictures each ask for 30, which `fly` cuts to 24.
  expect(stage.children).toHaveLength(24);
  frames(9, 50);
  await landing;
  expect(stage.children).toHaveLength(0);
});
