import { color, cover, fill, heading, modelBox, primaryButton, view } from '../../kit';

/** The hero steps forward with his new glow. */
export default view([
  cover('black', { alpha: 1 }),
  modelBox('box_show', 'img_model', fill, { size: 1334 }),
  heading('mtitle', '基因觉醒', { centerX: 0, top: 150, fontSize: 64, color: color.amber, stroke: 8 }),
  primaryButton('btn_close', '确 定', { centerX: 0, bottom: 120, width: 280, height: 84 }),
]);
