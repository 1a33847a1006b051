import { box, fill, grid, image, prefab, scrollPanel, ui } from '../../kit';

const cells = { repeatX: 3, gapX: 0, gapY: 0, left: 0, top: 0 };

/** The tree of one page: three columns of talents that scroll upright, over the conduits between them. */
export default prefab({ width: 666, height: 780 }, [
  scrollPanel('pan', fill, [
    box('show', { width: 666 }, [
      grid('conduits', 'Scenes/Nature/lineItem.scene', cells),
      grid('talents', 'Scenes/Nature/natureItem.scene', cells),
    ]),
  ]),
  image('', ui.panelShade, { left: 0, right: 0, bottom: 0, height: 64, hit: 'through' }),
]);
