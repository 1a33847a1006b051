import { box, color, image, label, middle, plainButton, view } from '../../kit';

/** A ring that turns and pulses around its middle. */
const ring = (ref: string, picture: string) =>
  image(ref, `uiRes/guide/${picture}.png`, { anchorX: 0.5, anchorY: 0.5, visible: false, touchable: false });

/** What leads a newcomer's finger. */
export default view([
  box('main_box', { width: 750, height: 1334, touchable: false }),
  ring('focusFrame_big_circle', 'ring_big'),
  ring('focusFrame_small_circle', 'ring_small'),
  image('img_text', 'uiRes/guide/say.png', { grid: '20,20,20,20', height: 84, touchable: false }, [
    label('_txt', '', { ...middle, fontSize: 30, bold: true, color: color.value }),
    image('arrow', 'uiRes/guide/arrow.png', { anchorX: 0.5 }),
  ]),
  plainButton('shipBtn', '跳过', { right: 20, top: 150, width: 130, height: 64 }),
]);
