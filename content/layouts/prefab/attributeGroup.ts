import { box, color, fill, grid, image, label, prefab, ui } from '../kit';

/** An attribute that the hero has; `bg` lights it under a finger. */
const attribute = box('', { width: 295, height: 50 }, [
  image('', ui.row, fill),
  image('', ui.selectedRow, { name: 'bg', ...fill, visible: false }),
  image('', '', { name: 'icon', left: 12, centerY: 0, width: 32, height: 32 }),
  label('', '', { name: 'name', left: 56, centerY: 0, fontSize: 22, color: color.caption }),
  label('', '', { name: 'val', right: 16, centerY: 0, bold: true, color: color.value }),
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
  grid('attributes', attribute, { x: 0, y: 54, width: 600, repeatX: 2, gapX: 10, gapY: 8 }),
]);
