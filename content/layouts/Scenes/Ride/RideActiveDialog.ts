import {
  box,
  caption,
  color,
  cover,
  fill,
  image,
  middle,
  modelBox,
  node,
  primaryButton,
  title,
  view,
} from '../../kit';

/** The garage door is up, and a new mount stands before it. */
export default view([
  cover('UImask'),
  box('img_bg', { ...fill, hit: 'area' }),
  box('', { ...middle, width: 750, height: 880, hit: 'through' }, [
    node('Shape', '', {
      color: color.ink,
      alpha: 0.7,
      left: 0,
      top: 0,
      width: 750,
      height: 880,
      hit: 'through',
    }),
    image('', 'uiRes/ride/garage.png', { left: 0, top: 150, hit: 'through' }),
    node('Shape', '', { color: color.amber, left: 0, top: 148, width: 750, height: 3, hit: 'through' }),
    node('Shape', '', { color: color.amber, left: 0, top: 766, width: 750, height: 3, hit: 'through' }),
    caption('', '新 座 驾', { centerX: 0, top: 24, fontSize: 28, color: color.gold }),
    title('txt_name', '', { centerX: 0, top: 68, fontSize: 52 }),
    modelBox(
      'hero_show_box',
      'mount_texture',
      { left: 0, right: 0, top: 244, height: 500 },
      { size: 800, y: 10, turn: -38 },
    ),
    primaryButton('btn_ok', '确 定', { centerX: 0, top: 796, width: 290, height: 84 }),
  ]),
]);
