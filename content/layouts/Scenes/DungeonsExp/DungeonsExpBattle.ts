import {
  box,
  caption,
  color,
  exitButton,
  fightClock,
  fightSign,
  heading,
  image,
  inspireSign,
  label,
  progressBar,
  readySign,
  richText,
  ui,
  worldView,
} from '../../kit';

/** Over a night at the wall: the letter that one has reached, and how many more make it a better one. */
export default worldView(460, 260, [
  box('_tip', { left: 0, right: 0, top: 0, height: 760, hit: 'through' }, [
    fightClock({ left: 24, top: 24 }),
    readySign({ top: 318 }),
  ]),
  exitButton('btn_exit'),
  image('_tip2', ui.glass, { left: 24, top: 108, width: 264, height: 132 }, [
    caption('_cycle', '', { left: 16, top: 14, fontSize: 20 }),
    label('_kill', '', { left: 16, top: 48, fontSize: 20, color: color.value }),
    label('_allExp', '', { left: 16, top: 84, fontSize: 22, bold: true, color: color.gold }),
    box('expEndPoint', { left: 100, top: 98, width: 2, height: 2 }),
  ]),
  box('_record', { centerX: 0, top: 56, width: 460, height: 300, hit: 'through' }, [
    box('_bgEff', { centerX: 0, top: 0, width: 300, height: 176, hit: 'through' }),
    box('box_val', { centerX: 0, top: 0, width: 300, height: 176, hit: 'through' }, [
      image('_val', '', { left: 0, top: 0, width: 300, height: 176 }),
    ]),
    progressBar('next_bar', 'amber', { centerX: 0, top: 184, width: 260 }),
    richText('_des', '', {
      centerX: 0,
      top: 204,
      width: 440,
      height: 98,
      style: { fontSize: 22, align: 'center', stroke: 4, strokeColor: color.ink },
    }),
    heading('_expNum', '', {
      left: 220,
      width: 64,
      align: 'center',
      top: 233,
      fontSize: 20,
      color: color.gold,
      stroke: 4,
      strokeColor: color.ink,
    }),
  ]),
  inspireSign({ right: 24, top: 108, width: 216 }),
  fightSign('btn_inspire', '鼓 舞', 'uiRes/guild/icon_hearten.png', { top: 372 }),
  fightSign('btn_chat', '聊 天', 'uiRes/guild/icon_chat.png', { top: 476 }),
]);
