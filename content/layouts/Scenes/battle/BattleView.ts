import { caption, color, image, label, plainButton, ui, worldView } from '../../kit';

/** Over a fight that runs by itself: how long it may take, and the way out. */
export default worldView(320, 260, [
  image('timer', ui.glass, { centerX: 0, top: 24, width: 300, height: 72 }, [
    caption('', '副本倒计时:', { left: 24, centerY: 0, fontSize: 22 }),
    label('timerLabel', '00:59', { right: 24, centerY: 0, fontSize: 36, bold: true, color: color.value }),
  ]),
  plainButton('skipFightBtn', '退 出', { right: 24, top: 24, width: 132 }),
]);
