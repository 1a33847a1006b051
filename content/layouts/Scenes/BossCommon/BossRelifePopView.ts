import { box, closeButton, color, fill, heading, image, label, plainButton, ui } from '../../kit';

/** A boss that one follows is back: a card on the main screen, until one goes there or closes it. */
export default box('', { centerX: 0, top: 16, width: 520, height: 112, hit: 'through' }, [
  image('', ui.glass, { ...fill, hit: 'area' }),
  image('', ui.heroFrame, { left: 12, centerY: 0, width: 88, height: 88 }, [
    image('g_skin', '', { left: 3, right: 3, top: 3, bottom: 3 }),
  ]),
  heading('g_name', '', { left: 116, top: 20, width: 170, overflow: 'ellipsis' }),
  label('', '又来上班了', { left: 116, bottom: 20, fontSize: 22, color: color.caption }),
  plainButton('go_to', '前往', { right: 76, centerY: 0, width: 128, height: 76 }),
  closeButton('close_sure', { right: 2, centerY: 0 }),
]);
