import { closeButton, color, image, itemCell, label, plainButton, ui, view } from '../../kit';

/** Offers to use what has just come, over the main screen. */
export default view([
  image('card', ui.glass, { left: 8, bottom: 476, width: 470, height: 112, hit: 'area' }, [
    itemCell('goods', { left: 10, centerY: 0 }),
    label('g_name', '', { left: 116, centerY: 0, bold: true, color: color.value }),
    plainButton('use_sure', '使用', { right: 74, centerY: 0, width: 124 }),
    closeButton('close_sure', { right: 4, centerY: 0 }),
  ]),
]);
