import { box, color, heading, image, label, middle, modelBox, primaryButton, revealView } from '../../kit';

/** Of the size that the hero pages give it. */
const small = 0.7;

/** What has opened, as a model on the stand of the heroes. */
export default revealView({ centerY: null, top: 210, width: 620, height: 850 }, [
  heading('open_name', '', { centerX: 0, top: 36, fontSize: 38 }),
  image('', 'uiRes/hero_stand.png', { centerX: 0, top: 66, width: 520 * small, height: 700 * small }),
  modelBox(
    'item',
    'img_model',
    { centerX: 0, top: 90, width: 480, height: 520 },
    { size: 1250 * small, y: -32, enableCtrlModel: false },
  ),
  label('open_des', '', { centerX: 0, top: 660, width: 520, align: 'center', wordWrap: true }),
  primaryButton('btn_get', '', { centerX: 0, bottom: 40, width: 280, height: 80 }, [
    box('box_get', { ...middle, width: 180, height: 40 }, [
      label('label_get', '', { left: 20, centerY: 0, fontSize: 30, bold: true, color: color.onAmber }),
      label('label_time', '', { left: 98, centerY: 0, fontSize: 26, color: color.onAmber }),
    ]),
  ]),
]);
