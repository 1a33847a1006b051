import { worldPlaces } from '../../../tables/kit/road/worldPlaces';
import {
  box,
  caption,
  closeButton,
  cover,
  fill,
  image,
  label,
  popup,
  primaryButton,
  scrollPanel,
  title,
  ui,
  view,
} from '../../kit';

/** Hides a region until the player comes there. */
const covers = worldPlaces.map(([x, y], i) =>
  image(`area${i + 1}`, 'uiRes/battle/world_unknown.png', { x: x - 128, y: y - 190, hit: 'through' }),
);

/** Half of the clouds that part when the map opens. */
const cloud = (ref: string, name: string, x: number) =>
  image(ref, `uiRes/battle/${name}.png`, { x, top: 0, bottom: 0, width: 620, hit: 'through' });

/** All regions, and a window that tells about one. */
export default view([
  cover('UImask', { alpha: 1, color: '#0d131b' }),
  scrollPanel('map_panel', { scroll: 'horizontal', ...fill }, [
    box('parent_box', { height: 1667, centerY: 0, hit: 'through' }, [
      image('', 'uiRes/imgs/map/world.jpg'),
      ...covers,
    ]),
  ]),
  cloud('left_cloud', 'cloud_left', 0),
  cloud('right_cloud', 'cloud_right', 380),
  cover('win_mask', { visible: false }),
  image('', ui.titleBar, { left: 0, right: 0, top: 0, hit: 'area' }, [
    image('', ui.title, { left: 0, top: 13, width: 220 }, [title('', '世界地图', { left: 30, centerY: -1 })]),
    closeButton('btn_close', { right: 4, top: 9 }),
  ]),
  popup(
    'win_box',
    { width: 660, height: 640, title: '', titleRef: 'map_name', close: 'box_close', visible: false },
    [
      image('', ui.emptyCell, { left: 36, right: 36, top: 98, height: 308 }, [
        image('map_op', '', { left: 4, right: 4, top: 4, bottom: 4 }),
      ]),
      label('details', '', { left: 40, width: 580, top: 426, leading: 8 }),
      primaryButton('btn_go', '立即前往', { centerX: 0, bottom: 36, width: 290, height: 84 }),
      caption('map_tips', '', { centerX: 0, bottom: 60, fontSize: 30, bold: true }),
    ],
  ),
  box('mask_box', { ...fill, hit: 'area' }),
]);
