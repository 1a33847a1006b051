import { mapEdge, mapSize } from '../../../tables/kit/road/route';
import {
  box,
  closeButton,
  cover,
  fill,
  image,
  label,
  richText,
  scrollPanel,
  title,
  ui,
  view,
} from '../../kit';

/** What the foot of the map leads to; `isOpen` marks where one is. */
function tab(ref: string, icon: string, left: number, { isOpen = false, textRef = '' } = {}) {
  return box(ref, { left, top: 10, width: 132, height: 104, hit: 'area' }, [
    ...(isOpen ? [image('', ui.chosenTab, { left: 3, right: 3, top: 0, bottom: 4 })] : []),
    image('', `uiRes/imgs/map/${icon}.png`, { centerX: 0, top: 11, width: 52, height: 52 }),
    label(textRef, '', { name: '_txt', centerX: 0, bottom: 12, fontSize: 22 }),
  ]);
}

/** A region with its stages. Its `nodes` are lent to the main screen while nobody looks. */
export default view([
  cover('UImask', { alpha: 1, color: '#0d131b' }),
  scrollPanel('map_panel', { scroll: 'horizontal', ...fill }, [
    box('parent_box', { ...mapSize, centerY: 0, hit: 'through' }, [
      box('node_layer', { name: 'nodes', x: mapEdge, height: mapSize.height, hit: 'through' }, [
        image('bg', ui.page, { x: -mapEdge, width: mapSize.width, height: mapSize.height }),
        image('op', '', { x: -mapEdge }),
        box('mapfire', { width: 100, height: 100, anchorX: 0.5, anchorY: 0.5, hit: 'through' }),
      ]),
    ]),
  ]),
  image('', ui.headShade, { left: 0, right: 0, top: 92, height: 120, hit: 'through' }),
  image('', ui.footShade, { left: 0, right: 0, bottom: 120, height: 120, hit: 'through' }),
  box('main_box', { ...fill, hit: 'through' }, [
    image('', ui.titleBar, { left: 0, right: 0, top: 0, hit: 'area' }, [
      image('', ui.title, { left: 0, top: 13, width: 190 }, [title('mName', '', { left: 30, centerY: -1 })]),
      richText('mProgress', '', { right: 92, centerY: 0, style: { fontSize: 20, color: '#506E8D' } }),
      closeButton('btn_close', { right: 4, top: 9 }),
    ]),
    image('', ui.tabBar, { left: 0, right: 0, bottom: 0, hit: 'area' }, [
      tab('btn_normal', 'normal', 10, { isOpen: true }),
      tab('btn_elite', 'elite', 146),
      tab('btn_world', 'world', 608, { textRef: 'mWorld' }),
    ]),
  ]),
]);
