import { exitButton, fightClock, image, label, readySign, richText, ui, worldView } from '../../kit';

/** Over a fight on the line: the station, the time, and what lies at the end of this stretch. */
export default worldView(320, 280, [
  image('', 'uiRes/hangouts/station_sign.png', { left: 24, top: 24 }, [
    label('title', '', { left: 64, top: 14, fontSize: 22, bold: true, color: '#f4f8fb' }),
  ]),
  fightClock({ left: 370, top: 24 }),
  exitButton('btn_exit'),
  image('reward', ui.glass, { centerX: 0, bottom: 48, width: 470, height: 96, visible: false }, [
    image('', ui.itemFrames[4], { left: 10, centerY: 0, width: 76, height: 76 }),
    image('unlock_icon', '', { left: 14, centerY: 0, width: 68, height: 68 }),
    richText('div_pass', '', { left: 104, top: 34, width: 336, height: 22, style: { fontSize: 22 } }),
  ]),
  readySign(),
]);
