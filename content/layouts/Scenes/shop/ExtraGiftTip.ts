import { box, caption, fill, grid, image, label, number, popupView, primaryButton } from '../../kit';

const thing = box('', { width: 102, height: 102 }, [
  image('', '', { name: 'frame', ...fill }),
  image('', '', { name: 'skin', left: 4, top: 4, width: 94, height: 94 }),
  number('', '', { name: 'num', right: 8, bottom: 5 }),
]);

/** What waits at the end of a chain of gifts. */
export default popupView({ title: '神秘礼包大预览', close: 'btn_close', width: 654, height: 560 }, [
  image('', 'uiRes/shop/vip_crate.png', { left: 36, top: 96 }),
  label('', '购买60钻石，可以获得以下物品：', {
    left: 246,
    top: 130,
    width: 370,
    wordWrap: true,
    leading: 10,
  }),
  caption('', '购买完该档次的全部礼包即可获得以下奖励哦~', {
    left: 246,
    top: 204,
    width: 370,
    wordWrap: true,
    leading: 8,
  }),
  grid('list_item', thing, {
    left: 36,
    top: 300,
    width: 582,
    height: 102,
    repeatY: 1,
    gapX: 18,
    scroll: 'horizontal',
  }),
  primaryButton('btn_ok', '我知道啦', { centerX: 0, bottom: 36, width: 290, height: 84 }),
]);
