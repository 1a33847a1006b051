import { box, caption, fill, grid, image, label, prefab } from '../kit';

/** An attribute that the hero lacks; `bg` lights it under a finger. */
const attribute = box('', { width: 144, height: 34 }, [
  image('', 'uiRes/common2/ty_lab_carve.png', {
    name: 'bg',
    grid: '2,2,2,2,1',
    ...fill,
    visible: false,
  }),
  image('', '', { name: 'icon', left: 2, centerY: 0, width: 24, height: 24, alpha: 0.4 }),
  caption('', '', { name: 'name', left: 34, centerY: 0, fontSize: 20, alpha: 0.75 }),
  label('', '', { name: 'val', visible: false }),
]);

/** What a hero may still get, small and without values. */
export default prefab({ width: 600 }, [
  image('', 'uiRes/common2/ty_lab_attribute.png', {
    grid: '0,40,0,12',
    left: 0,
    right: 0,
    top: 6,
    height: 38,
    alpha: 0.5,
  }),
  label('title', '', { x: 25, y: 13, fontSize: 22, alpha: 0.75 }),
  grid('attributes', attribute, { x: 0, y: 54, width: 600, repeatX: 4, gapX: 8, gapY: 4 }),
]);
