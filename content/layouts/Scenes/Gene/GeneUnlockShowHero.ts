import { box, color, cover, fill, heading, image, middle, primaryButton, view } from '../../kit';

const stage = {
  path: 'Bus/Common/UID3ModelShowComp',
  props: { renderTarget: { ref: 'img_model' }, enableCtrlModel: true },
};

/** The hero steps forward with his new glow. */
export default view([
  cover('black', { alpha: 1 }),
  box('box_show', { ...fill, scripts: [stage] }, [
    image('img_model', '', { ...middle, width: 1334, height: 1334, hit: 'through' }),
  ]),
  heading('mtitle', '基因觉醒', { centerX: 0, top: 150, fontSize: 64, color: color.amber, stroke: 8 }),
  primaryButton('btn_close', '确 定', { centerX: 0, bottom: 120, width: 280, height: 84 }),
]);
