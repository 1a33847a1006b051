import { box, caption, color, hbox, heading, image, label, popupView, ui } from '../../kit';

/** What is known of a player, beside the picture of his class. */
export default popupView({ title: '名片', width: 620, height: 520 }, [
  image('', ui.heroFrame, { left: 36, top: 104, width: 240, height: 372 }),
  box('', { left: 40, top: 108, width: 232, height: 364, clip: { x: 0, y: 0, width: 232, height: 364 } }, [
    image('figure', '', { centerX: 0, top: 8, width: 350, height: 500 }),
  ]),
  heading('txt_name', '', { left: 308, top: 118, fontSize: 32 }),
  label('txt_class', '', { left: 308, top: 168, color: color.caption }),
  hbox('box_state', { left: 308, top: 212, height: 32, gap: 8 }, [
    image('', '', { name: 'light', centerY: 0 }),
    caption('', '', { name: 'state', centerY: 0, fontSize: 24 }),
  ]),
  label('txt_notes', '', {
    left: 308,
    top: 264,
    width: 276,
    wordWrap: true,
    leading: 12,
    color: color.gold,
  }),
]);
