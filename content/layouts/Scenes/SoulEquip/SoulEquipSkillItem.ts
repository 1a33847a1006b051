import { fill, image, number, prefab, ui } from '../../kit';

/** A skill of a machine with the level that it has reached. */
export default prefab({ width: 96, height: 96, hit: 'area' }, [
  image('img_bg', ui.itemFrames[2], fill),
  image('img_icon', '', { centerX: 0, centerY: -6, width: 62, height: 62 }),
  number('txt_lv', '', { right: 8, bottom: 5 }),
]);
