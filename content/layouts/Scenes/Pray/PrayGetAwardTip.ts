import { box, fill, grid, image, number, popupView, primaryButton } from '../../kit';

const thing = box('', { width: 100, height: 100 }, [
  image('', '', { name: 'frame', ...fill }),
  image('', '', { name: 'icon', left: 4, top: 4, width: 92, height: 92 }),
  number('', '', { name: 'num', right: 8, bottom: 5 }),
]);

/** What the machine has given: one thing in the middle, or ten in two lines. */
export default popupView({ dim: 0.84, title: '获得奖励', width: 720, height: 540 }, [
  image('', 'uiRes/shop/vip_rays.png', { centerX: 0, top: -170, touchable: false }),
  box('ue_title', { centerX: 0, top: 40, width: 280, height: 80, hit: 'through' }),
  box('lab_more', { centerX: 0, top: 90, width: 200, height: 60, hit: 'through' }),
  grid('list_item', thing, { x: 51, y: 151, width: 620, height: 224, repeatX: 5, gapX: 29, gapY: 24 }),
  primaryButton('btn_ok', '确 定', { centerX: 0, bottom: 36, width: 290, height: 84 }),
]);
