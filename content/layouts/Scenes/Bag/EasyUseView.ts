import { closeButton, image, itemCell, number, plainButton, ui, view } from '../../kit';

/** Offers to use what has just come: on the main screen, between the fight and the way to the next one. */
export default view([
  image('card', ui.glass, { right: 8, bottom: 384, width: 256, height: 80, hit: 'area' }, [
    itemCell('goods', { left: 6, top: 6, scaleX: 0.74, scaleY: 0.74 }),
    number('g_name', '', { left: 8, top: -26 }),
    plainButton('use_sure', '使用', { left: 80, top: 4, width: 104, labelStyle: { fontSize: 26 } }),
    closeButton('close_sure', { right: 0, top: 4 }),
  ]),
]);
