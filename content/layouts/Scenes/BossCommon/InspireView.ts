import type { LayoutNode } from '#engine';
import {
  box,
  chosenFrame,
  color,
  cover,
  fill,
  image,
  label,
  plainButton,
  popup,
  primaryButton,
  richText,
  ui,
  view,
} from '../../kit';

/** A way to pay for it; the chosen one is framed. */
const payment = (name: string, price: string, text: string, skin: string, place: object): LayoutNode =>
  box(name, { width: 280, height: 92, ...place }, [
    box(`btn_${name}`, { ...fill, hit: 'area' }, [
      image('', ui.row, fill),
      image('', skin, { left: 16, centerY: 0, width: 60, height: 60 }),
      label('', text, { left: 92, top: 14, fontSize: 21, color: color.caption }),
      label(price, '', { left: 92, bottom: 13, fontSize: 28, bold: true, color: color.value }),
      chosenFrame('', { name: 'front' }),
    ]),
  ]);

const centred = { align: 'center', leading: 0 } as const;

/** The squad takes heart before a boss: what one more costs, and what those so far give. */
export default view([
  cover('', { alpha: 0.5 }),
  popup('main_box', { width: 640, height: 640, close: 'btn_close' }, [
    image('', 'uiRes/bossCommon/rally.jpg', { left: 22, top: 22, zOrder: -1 }),
    image('', ui.glass, { centerX: 0, top: 288, width: 572, height: 100 }, [
      richText('nowState', '', {
        centerX: 0,
        top: 18,
        width: 540,
        height: 28,
        style: { ...centred, fontSize: 24 },
      }),
      richText('tips', '', {
        centerX: 0,
        top: 58,
        width: 552,
        height: 24,
        style: { ...centred, fontSize: 20, color: color.caption },
      }),
    ]),
    box('inspireType', { left: 34, top: 408, width: 572, height: 92 }, [
      payment('diamon', 'diamond_cost', '用钻石', 'uiRes/common2/icon_diamond.png', { left: 0, top: 0 }),
      payment('coin', 'coin_cost', '用金币', 'uiRes/common2/coin.png', { right: 0, top: 0 }),
    ]),
    plainButton('btn_cancel', '取 消', { left: 34, bottom: 32, width: 252, height: 84 }),
    primaryButton('btn_sure', '鼓 舞', { right: 34, bottom: 32, width: 290, height: 84 }),
  ]),
]);
