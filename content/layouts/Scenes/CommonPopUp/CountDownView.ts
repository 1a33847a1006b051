import { countdown } from '../../../art/battle';
import { box, fill, image, view } from '../../kit';

const top = 560;

/** Three, two, one: halves of each digit come from either side, then two words on their grounds. */
export default view([
  box('main_box', fill, [
    image('num_top', '', { x: -100, y: top, width: 90, height: 62 }),
    image('num_bottom', '', { x: 750, y: top + 62, width: 90, height: 62 }),
    image('img_left_bg', countdown.count_ground, { x: -300, y: top, width: 200, height: 124 }),
    image('img_right_bg', countdown.count_ground, { x: 750, y: top, width: 200, height: 124 }),
    image('img_left', countdown.count_start, { x: -300, y: top + 16 }),
    image('img_right', countdown.count_fight, { x: 750, y: top + 16 }),
  ]),
]);
