import { box, color, grid, image, label, prefab } from '../kit';

/** An attribute; `bg` lights it under a finger. */
const attribute = box('', { width: 250, height: 24 }, [
  image('', 'uiRes/common2/ty_lab_carve.png', {
    name: 'bg',
    grid: '2,2,2,2,1',
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    visible: false,
  }),
  image('', '', { name: 'icon', left: 0, top: 0, width: 25, height: 25 }),
  label('', '', { name: 'name', x: 35, width: 100, height: 24, fontSize: 22, color: color.caption }),
  label('', '', { name: 'val', x: 150, width: 120, height: 24, fontSize: 22, color: color.value }),
]);

/** A group of a hero's attributes in two columns; as high as it has lines. */
export default prefab({ width: 600 }, [
  image('', 'uiRes/common2/ty_lab_attribute.png', {
    grid: '0,40,0,12',
    left: 0,
    right: 0,
    top: 6,
    height: 38,
  }),
  label('title', '', { x: 25, y: 13, fontSize: 22, bold: true }),
  grid('attributes', attribute, { x: 55, y: 60, width: 540, repeatX: 2, gapX: 10, gapY: 8 }),
]);
