import { color, fill, heading, image, number, prefab, redDot } from '../../kit';

const plate = { ...fill, grid: '16,16,16,16' };
const sign = { left: 18, centerY: 0, width: 56, height: 56 };

/** A machine to choose. */
export default prefab({ width: 343, height: 84 }, [
  image('image_bg', 'uiRes/SoulEquip/bg.png', { ...plate, hit: 'area' }),
  image('image_bg2', 'uiRes/SoulEquip/bg_on.png', plate),
  image('image_title', '', sign),
  image('image_title2', '', sign),
  heading('txt_name', '', { left: 90, centerY: 0 }),
  number('txt_lv', '', { right: 24, centerY: 0, fontSize: 26, color: color.gold }),
  redDot('img_dot', { right: 2, top: 0 }),
]);
