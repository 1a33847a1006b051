import { List, type Node, set } from '#engine';
import { inFrame } from '../../kit/frame';
import { loadPictures, show } from '../../kit/show';
import { thing } from '../../kit/things';

const bag = [
  thing('mecha', 5),
  thing('blade', 4),
  thing('helmet', 3),
  thing('rifle', 4),
  thing('jetpack', 6),
  thing('vest', 3),
  thing('greaves', 2),
  thing('boots', 1),
  thing('ring', 4),
  thing('necklace', 3),
  thing('elite_box', 4, 3),
  thing('supply_box', 2, 16),
  thing('crystal', 4, 37),
  thing('gears', 3, 240),
  thing('alloy', 2, 1860),
  thing('sample', 3, 58),
  thing('gene', 5, 2),
  thing('potion', 2, 99),
  thing('battery', 2, 45),
  thing('gem_fire', 3, 6),
  thing('manual', 3, 120),
  thing('exp_card', 3, 8),
  thing('ticket', 4, 2),
  thing('reset_book', 5),
  thing('buggy_key', 8),
  thing('vial', 1, 12),
  thing('pills', 1, 64),
  thing('grenade', 2, 30),
];

export default async function sample(): Promise<Node> {
  const page = await inFrame(
    'Scenes/Bag/BagView.scene',
    '背包',
    [
      ['背包', 'beibao'],
      ['仓库', 'cangku', true],
    ],
    {
      cur_good_num: `${bag.length}/200`,
      l_arrow: { alpha: 0.2 },
    },
  );
  await show('prefab/itemCell.prefab', { frame: 'uiRes/headicon/rare_00.png' });
  await loadPictures(bag);
  const grid = new List();
  set(grid, { cellTemplate: 'prefab/itemCell.prefab', repeatX: 5, repeatY: 7, gapX: 37, gapY: 26 });
  grid.fill(
    Array.from(
      { length: 35 },
      (_, i) => bag[i] ?? { frame: 'uiRes/common2/ui_cell_empty.png', skin: '', num: '' },
    ),
  );
  page.findDeep('list_panel')?.addChild(grid);
  return page;
}
