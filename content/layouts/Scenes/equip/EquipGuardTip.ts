import { color, heading, image, itemCell, label, middle, popupView, primaryButton, ui } from '../../kit';

/** A piece whose time is over, and what another term costs. */
export default popupView({ title: '续费', width: 560, height: 480 }, [
  itemCell('box_equip', { centerX: 0, top: 110, width: 110, height: 110 }),
  image('lab_bg', ui.badge, { centerX: 0, top: 206, width: 76, height: 32, visible: false }, [
    label('', '过期', { ...middle, fontSize: 22 }),
  ]),
  heading('lab_name', '', { centerX: 0, top: 250 }),
  primaryButton('btn_cost', '', { centerX: 0, top: 310, width: 280, height: 84 }, [
    label('', '续费', { left: 36, centerY: 0, fontSize: 30, bold: true, color: color.onAmber }),
    image('', '', { name: 'coin', left: 116, centerY: 0, width: 48, height: 48 }),
    label('', '', { name: 'price', left: 176, centerY: 0, fontSize: 30, bold: true, color: color.onAmber }),
  ]),
  label('lab_shop', '去商店看看', { centerX: 0, bottom: 5, height: 72, valign: 'middle', underline: true }),
]);
