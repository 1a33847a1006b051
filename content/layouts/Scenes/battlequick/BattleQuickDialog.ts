import {
  caption,
  color,
  image,
  label,
  middle,
  payButton,
  popupView,
  richText,
  timesLeft,
  ui,
} from '../../kit';

/** The simulator: what the next quick battle gives, and what it costs. */
export default popupView({ width: 654, height: 742, title: '速战训练', close: 'box_close' }, [
  image('', 'uiRes/battlequick/simulator.png', { left: 32, top: 96, width: 590, height: 250 }),
  richText('desc1', '', { left: 32, top: 372, width: 590, style: { fontSize: 28, align: 'center' } }),
  richText('desc2', '', { left: 32, top: 420, width: 590, style: { fontSize: 22, align: 'center' } }),
  image('', ui.glass, { left: 32, right: 32, top: 468, height: 64 }, [
    label('validTime', '', { ...middle, fontSize: 22, color: color.energy }),
  ]),
  caption('', '每日5点重置次数', { left: 32, top: 560 }),
  caption('resetTime', '次数重置：12:34:56', { right: 32, top: 560 }),
  timesLeft('remianNum', 'uiRes/main-view/play_quick.png', { left: 32, bottom: 36 }),
  payButton('btn_ok', 'btnprice', '加速', { right: 32, bottom: 36, width: 320, height: 84 }),
]);
