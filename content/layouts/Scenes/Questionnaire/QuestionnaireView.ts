import { bubble } from '../../../art/chat';
import { caption, color, image, label, node, page, primaryButton, scrollPanel, ui, vbox } from '../../kit';

/** The radio operator asks, and writes down what he hears; the questions stand on a page of his notebook. */
export default page([
  image('', 'uiRes/Questionnaire/desk.jpg', { left: 0, top: 92, touchable: false }),
  node('Panel', '', { left: 18, top: 92, width: 250, height: 232, scroll: 'none', touchable: false }, [
    image('', 'hero_pics/radio.png', { x: -12, y: -30, width: 270, height: 386 }),
  ]),
  image('', bubble, { x: 436, y: 112, width: 200, height: 88, scaleX: -1, touchable: false }),
  label('says', '', {
    left: 262,
    top: 126,
    width: 160,
    fontSize: 22,
    leading: 6,
    wordWrap: true,
    color: color.text,
  }),
  image('', ui.panel, { left: 24, right: 24, top: 392, bottom: 236 }, [
    scrollPanel('v_panel', { left: 24, right: 24, top: 34, bottom: 6 }, [
      vbox('quesVbox', { width: 650, gap: 16 }, []),
    ]),
    image('', ui.panelShade, { left: 3, right: 24, bottom: 3, height: 56, touchable: false }),
  ]),
  image('', 'uiRes/Questionnaire/binding.png', { left: 24, top: 366, touchable: false }),
  caption('', '想到什么写什么，\n小周一个字都不改', { left: 34, bottom: 152, leading: 8, fontSize: 22 }),
  primaryButton('submitBtn', '交给小周', { right: 24, bottom: 140, width: 330, height: 84 }),
]);
