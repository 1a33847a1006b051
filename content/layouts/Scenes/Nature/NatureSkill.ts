import { box, image, prefab, scrollPanel, ui } from '../../kit';

/** The tree of one page: three columns of cells that scroll upright. */
export default prefab({ width: 666, height: 780 }, [
  scrollPanel('pan', { left: 0, right: 0, top: 0, bottom: 0 }, [box('show', { width: 666 })]),
  image('', ui.panelShade, { left: 0, right: 0, bottom: 0, height: 64, hit: 'through' }),
]);
