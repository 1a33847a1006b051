import { box, caption, currencyBar, heading, image, label, ui, view } from '../../kit';

export default view([
  box('bg', { width: 750 }, [image('', 'uiRes/outpost.jpg', { centerX: 0, centerY: 0 })]),
  image('', 'uiRes/outpost_shadow.png', { centerX: 0, centerY: 352 }),
  image('', ui.shade, { left: 0, right: 0, top: 0, bottom: 0 }),
  image('img_hero', '', { centerX: 0, centerY: 62, width: 1350, height: 1350 }),
  box('box_turn', { centerX: 0, centerY: 100, width: 560, height: 640 }),
  image('', ui.titleBar, { left: 0, right: 0, top: 0 }, [
    image('', 'uiRes/outpost_power.png', { left: 20, centerY: 0 }),
    heading('txt_power', '', { left: 84, centerY: 0, fontSize: 28 }),
    currencyBar('list_coins', { repeatX: 2 }),
  ]),
  // Ends where announcements run.
  image('', ui.tip, { left: 24, top: 104, width: 360, height: 56 }, [
    heading('', '黎明前哨', { left: 20, centerY: 0, fontSize: 26 }),
    caption('txt_server', '', { right: 20, width: 190, centerY: 1, align: 'right', overflow: 'ellipsis' }),
  ]),
  image('', ui.popup, { centerX: 0, bottom: 96, width: 360, height: 124 }, [
    image('', ui.accent, { left: 24, top: -2, width: 140 }),
    label('txt_name', '', { centerX: 0, top: 20, fontSize: 34, bold: true }),
    caption('txt_class', '', { centerX: 0, top: 72 }),
  ]),
]);
