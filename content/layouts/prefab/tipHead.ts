import { box, caption, color, heading, image, starRow } from '../kit';

/** Head of a tip: the thing, its name, what it is and what it asks for. */
export default box('', { width: 442, height: 138 }, [
  image('bg', 'uiRes/headicon/ty_quality_white_bg.png', { left: 0, right: 0, top: 0, height: 138 }),
  image('img_bg', 'uiRes/headicon/ty_quality_white.png', { left: 16, top: 14, width: 110, height: 110 }),
  image('img_fg', '', { left: 26, top: 24, width: 90, height: 90 }),
  starRow({ left: 30, top: 94 }),
  heading('_name', '', { left: 142, top: 16, fontSize: 30 }),
  caption('_type', '', { left: 142, top: 60, color: color.text }),
  caption('_condition', '', { left: 142, top: 92 }),
]);
