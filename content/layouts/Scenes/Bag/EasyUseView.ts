import { closeButton, color, image, itemCell, label, plainButton, ui, view } from '../../kit';

/** Offers to use what has just come, over the main screen. */
export default view([
  image('card', ui.glass, { left: 8, bottom: 476, width: 470, height: 112, hit: 'area' }, [
    itemCell('goods', { left: 10, centerY: 0 }),
    label('g_name', '', { left: 116, top: 18, bold: true, color: color.value }),
    plainButton('use_sure', '使用', { left: 244, bottom: 8, width: 150, height: 72 }),
    closeButton('close_sure', { right: 0, top: 0 }),
  ]),
]);
